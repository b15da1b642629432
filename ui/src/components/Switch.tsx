/*
 * Draws a switch whose knob slides from left to right and whose text fills the side that the knob
 * leaves free. It does not keep the value itself: a press reports the opposite of `value`, and
 * knob, colour and text change once the owner passes the new one.
 */
import { Animated, StyleSheet, Text, type TextStyle } from 'react-native';
import { TouchableOpacity } from './TouchableOpacity';
import { useMoving } from './useMoving';

interface SwitchProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  /** Of the knob, within the `switchWidth` of the whole. */
  buttonWidth?: number;
  switchWidth?: number;
  buttonPadding?: number;
  switchBackgroundColor?: string;
  onSwitchBackgroundColor?: string;
  /** What is read left of the knob when on, and right of it when off. */
  switchLeftText?: string;
  switchRightText?: string;
  /**
   * Replaces the default style as a whole, size and weight included.
   */
  switchLeftTextStyle?: TextStyle;
  switchRightTextStyle?: TextStyle;
}

const textStyle = { fontSize: 14, fontWeight: 'bold' } as const;

export function Switch({
  value = false,
  onValueChange,
  buttonWidth = 48,
  switchWidth = 160,
  buttonPadding = 3,
  switchBackgroundColor = '#F3F3F3',
  onSwitchBackgroundColor = '#000',
  switchLeftText,
  switchRightText,
  switchLeftTextStyle = { ...textStyle, color: '#FFFFFF' },
  switchRightTextStyle = { ...textStyle, color: '#000000' },
}: SwitchProps) {
  // How far the knob travels: 160 - 48 - 2 * 3 = 106 with the defaults. `switchWidth` has to
  // exceed the knob and both paddings, or there is no way left to go.
  const way = switchWidth - buttonWidth - 2 * buttonPadding;
  const { value: translateX } = useMoving(value ? way : 0, { from: value ? way : 0 });
  // The room kept free for the knob, 51 by default, which leaves 160 - 51 = 109 for the text: from
  // 0 to 109 when on, from 51 to 160 when off.
  const beside = buttonWidth + buttonPadding;
  return (
    <TouchableOpacity
      activeOpacity={1}
      role="switch"
      aria-checked={value}
      onPress={() => onValueChange?.(!value)}
      style={{
        width: switchWidth,
        padding: buttonPadding,
        borderRadius: buttonWidth,
        backgroundColor: value ? onSwitchBackgroundColor : switchBackgroundColor,
      }}
    >
      <Animated.View
        style={[
          styles.knob,
          { width: buttonWidth, height: buttonWidth, borderRadius: buttonWidth, transform: [{ translateX }] },
        ]}
      />
      <Text
        numberOfLines={1}
        style={[
          styles.text,
          { top: buttonPadding, lineHeight: buttonWidth },
          value
            ? [{ left: 0, right: beside }, switchLeftTextStyle]
            : [{ left: beside, right: 0 }, switchRightTextStyle],
        ]}
      >
        {value ? switchLeftText : switchRightText}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  knob: { backgroundColor: '#FFFFFF' },
  text: { position: 'absolute', textAlign: 'center' },
});
