import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Press } from '@/components/Press';
import { Swiped } from '@/components/swiped';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

interface SwipeButton {
  text?: ReactNode;
  onPress?: () => void;
  backgroundColor?: string;
  color?: string;
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
}

interface SwipeActionProps {
  left?: SwipeButton[];
  right?: SwipeButton[];
  /** A pressed button closes the row again. */
  closeOnAction?: boolean;
  children?: ReactNode;
}

/** A row that uncovers buttons when it is swiped aside. */
export function SwipeAction({ left = [], right = [], closeOnAction = true, children }: SwipeActionProps) {
  const swiped = useRef(false);
  const start = () => {
    swiped.current = true;
  };
  const end = () => {
    swiped.current = false;
  };
  const buttons = (list: SwipeButton[]) =>
    list.length === 0
      ? undefined
      : (_progress: unknown, _move: unknown, row: SwipeableMethods) =>
          list.map(
            (
              { text, onPress, backgroundColor = '#f4333c', color = colors.white, disabled, style },
              index,
            ) => (
              <Press
                key={index}
                disabled={disabled}
                onPress={() => {
                  onPress?.();
                  if (closeOnAction) row.close();
                }}
                style={[styles.button, { backgroundColor }]}
              >
                <Text style={[styles.text, { color }, style]}>{text}</Text>
              </Press>
            ),
          );
  return (
    <Swipeable
      friction={1.5}
      overshootFriction={8}
      renderLeftActions={buttons(left)}
      renderRightActions={buttons(right)}
      onSwipeableOpenStartDrag={start}
      onSwipeableCloseStartDrag={start}
      onSwipeableOpen={end}
      onSwipeableClose={end}
    >
      <Swiped value={swiped}>{children}</Swiped>
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 76, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 15 },
});
