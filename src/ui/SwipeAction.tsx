/*
 * Puts buttons behind a row, uncovered by a swipe, and offers the same actions to those who can't
 * swipe. The row's content gets two things through SwipedRow: the offers, and a ref that says
 * whether the row is moving. The uncovered state, set by the swipe's callbacks, decides whether
 * the buttons themselves can be reached.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Platform, type PressableProps, StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { outOfReach } from '@/components/outOfReach';
import { Press } from '@/components/Press';
import { SwipedRow } from '@/components/swipedRow';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { ActionSheet } from './ActionSheet';

interface SwipeButton {
  text: string;
  onPress: () => void;
  backgroundColor?: string;
  color?: string;
}

interface SwipeActionProps {
  /** From the edge inwards. */
  right: SwipeButton[];
  /** A pressed button closes the row again. */
  closeOnAction?: boolean;
  children: ReactNode;
}

/** Screen readers of phones list the actions; browsers open a menu, by the keyboard's menu key or the mouse's other button. */
function offersOf(buttons: SwipeButton[]): PressableProps {
  // Keeps the order of the buttons, so an index into the names is also an index into the buttons.
  const names = buttons.map(({ text }) => tx(text));
  if (Platform.OS !== 'web') {
    return {
      accessibilityActions: names.map(name => ({ name, label: name })),
      // The action comes back by its translated name, so the names must differ: of two alike, the
      // first button would answer. An unknown name gives index -1, which finds no button.
      onAccessibilityAction: ({ nativeEvent }) => buttons[names.indexOf(nativeEvent.actionName)]?.onPress(),
    };
  }
  const menu = {
    'aria-haspopup': 'menu',
    'aria-keyshortcuts': 'Shift+F10',
    onContextMenu(event: Event) {
      // Without this the browser's own menu would open as well.
      event.preventDefault();
      // Cancel stands behind the last button: with two buttons it has index 2, where there is no
      // button, so choosing it does nothing.
      const config = { options: [...names, tx('取消')], cancelButtonIndex: names.length };
      ActionSheet.showActionSheetWithOptions(config, index => buttons[index]?.onPress());
    },
  };
  return menu as PressableProps;
}

/** A row that uncovers buttons when it is swiped aside. */
export function SwipeAction({ right, closeOnAction = true, children }: SwipeActionProps) {
  // A ref, because a change of it should not redraw the row in the middle of a swipe; it is read
  // through current.
  const aside = useRef(false);
  const [uncovered, setUncovered] = useState(false);
  // Called during drawing to make a handler. The mark is set when a drag starts and taken back
  // only when the row has come to rest, open or closed.
  const moves = (moving: boolean) => () => {
    aside.current = moving;
  };
  const buttons = (_progress: unknown, _move: unknown, row: SwipeableMethods) => (
    <View {...outOfReach(!uncovered)} style={styles.buttons}>
      {right.map(({ text, onPress, backgroundColor = '#f4333c', color = colors.white }) => (
        <Press
          key={text}
          focusable={uncovered}
          onPress={() => {
            // The action runs first and the row closes after it, without waiting for anything the
            // action started.
            onPress();
            if (closeOnAction) row.close();
          }}
          style={[styles.button, { backgroundColor }]}
        >
          <Text style={[styles.text, { color }]}>{text}</Text>
        </Press>
      ))}
    </View>
  );
  return (
    <Swipeable
      friction={1.5}
      overshootFriction={8}
      renderRightActions={buttons}
      onSwipeableOpenStartDrag={moves(true)}
      onSwipeableCloseStartDrag={moves(true)}
      onSwipeableWillOpen={() => setUncovered(true)}
      onSwipeableWillClose={() => setUncovered(false)}
      onSwipeableOpen={moves(false)}
      onSwipeableClose={moves(false)}
    >
      <SwipedRow value={{ aside, offers: offersOf(right) }}>{children}</SwipedRow>
    </Swipeable>
  );
}

/**
 * The reversed row is what puts the first button of the list at the outer edge.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row-reverse' },
  button: { minWidth: 76, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 15 },
});
