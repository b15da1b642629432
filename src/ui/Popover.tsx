/*
 * Opens a menu next to the element that was pressed. A press measures the trigger, and the stored
 * rectangle both marks the menu as open and tells beside where to put it. A chosen item reaches
 * the menu through the Selected context, so the overlay's elements need no handler from the
 * caller. The menu then closes before it reports the value.
 */
import { type ComponentRef, createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { Overlay } from './Overlay';

type Select = (value: unknown) => void;

/**
 * The default does nothing, so an item drawn outside a menu can be pressed without effect.
 */
const Selected = createContext<Select>(() => {});

interface PopoverProps {
  /** The menu: `Popover.Item` elements. */
  overlay: ReactNode;
  onSelect?: Select;
  onDismiss?: () => void;
  disabled?: boolean;
  /** What a screen reader says of an element without text. */
  accessibilityLabel?: string;
  triggerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * Serves twice: as the least distance from the side of the screen, and as the gap between trigger
 * and menu.
 */
const EDGE = 8;

/** A small menu beside the element that opens it. */
function Menu(props: PopoverProps) {
  const { overlay, onSelect, onDismiss, disabled, accessibilityLabel, triggerStyle, children } = props;
  const trigger = useRef<ComponentRef<typeof View>>(null);
  const [place, setPlace] = useState<Place>();
  const screen = useWindowDimensions();

  // Measured at each press, because the trigger may have scrolled since the last one. The menu
  // shows only once the measurement has called back.
  const open = () =>
    trigger.current?.measureInWindow((x, y, width, height) => setPlace({ x, y, width, height }));
  // Runs for a choice as well as for a press beside the menu, so onDismiss doesn't mean that
  // nothing was chosen; on a choice it comes just before onSelect.
  const close = () => {
    setPlace(undefined);
    onDismiss?.();
  };

  return (
    <>
      <Press
        ref={trigger}
        accessibilityLabel={accessibilityLabel}
        disabled={disabled}
        hitSlop={8}
        onPress={open}
        style={triggerStyle}
      >
        {children}
      </Press>
      {place && (
        <Overlay title={accessibilityLabel} onClose={close}>
          <Press accessible={false} onPress={close} style={StyleSheet.absoluteFill} />
          <View style={[styles.menu, beside(place, screen)]}>
            <Selected.Provider
              value={value => {
                close();
                onSelect?.(value);
              }}
            >
              {overlay}
            </Selected.Provider>
          </View>
        </Overlay>
      )}
    </>
  );
}

/** Towards the middle of the screen, in line with the trigger's outer edge. */
function beside({ x, y, width, height }: Place, screen: { width: number; height: number }): ViewStyle {
  // On a 400 by 800 screen, a trigger at x 340, y 100, 44 wide and high, leaves 16 on its right.
  // As 340 is not less than 16, the menu gets right 16, and being in the upper half, top 100 + 44
  // + 8 = 152. At y 700 it would get bottom 800 - 700 + 8 = 108 and grow upwards.
  const right = screen.width - x - width;
  return {
    ...(x < right ? { left: Math.max(x, EDGE) } : { right: Math.max(right, EDGE) }),
    ...(y < screen.height / 2 ? { top: y + height + EDGE } : { bottom: screen.height - y + EDGE }),
  };
}

interface ItemProps {
  value: unknown;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Only a plain string gets the menu's text style; other children are drawn as they come and bring
 * their own.
 */
function Item({ value, disabled, style, children }: ItemProps) {
  const select = useContext(Selected);
  return (
    <Press
      accessibilityRole="menuitem"
      disabled={disabled}
      onPress={() => select(value)}
      style={[styles.item, disabled && styles.disabled, style]}
      pressedStyle={styles.pressed}
    >
      {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
    </Press>
  );
}

export const Popover = Object.assign(Menu, { Item });

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    minWidth: 120,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 4px 20px rgba(0,0,0,0.18)',
  },
  item: { minHeight: 44, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressed: { backgroundColor: '#f5f5f5' },
  disabled: { opacity: 0.4 },
  text: { fontSize: 15, color: colors.text },
});
