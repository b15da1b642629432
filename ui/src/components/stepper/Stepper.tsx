/*
 * Draws a number field between a minus and a plus button. The buttons and the field share one
 * value, and numbers from either go through `allowed`, which clamps and rounds them before they
 * are stored and reported. What is being typed is kept apart from that value, so the field can
 * show an unfinished or excessive entry while the value already keeps to the rules.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '../icon/Icon';
import { TextInput, type TextInputProps } from '../TextInput';
import { TouchableOpacity } from '../TouchableOpacity';
import { usePropsValue } from '../usePropsValue';
import { allowed, canStep, type Rules, type StepperValue, shownValue, stepped } from './stepperValue';

interface StepperProps extends Rules, Pick<TextInputProps, 'ref' | 'onFocus' | 'onBlur'> {
  value?: StepperValue;
  /** Also what an entry that is no number falls back to. */
  defaultValue?: StepperValue;
  onChange?: (value: StepperValue) => void;
  step?: number | string;
  /** An entry that is no number empties the value. */
  allowEmpty?: boolean;
  disabled?: boolean;
  formatter?: (value: StepperValue) => string;
  /** Makes a number of what is typed. */
  parser?: (text: string) => number | string;
  size?: number;
  minusIconColor?: string;
  plusIconColor?: string;
  disabledIconColor?: string;
  iconWrapperStyle?: StyleProp<ViewStyle>;
  minusIconWrapperStyle?: StyleProp<ViewStyle>;
  plusIconWrapperStyle?: StyleProp<ViewStyle>;
  inputWrapperStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  inputAddonBefore?: ReactNode;
}

export function Stepper(props: StepperProps) {
  const {
    defaultValue = 0,
    step = 1,
    allowEmpty = false,
    disabled = false,
    digits,
    formatter,
    parser,
  } = props;
  // Without a `value` the stepper keeps its own. Null counts as a held value: the empty field.
  const [value, setValue] = usePropsValue({ ...props, defaultValue });
  // Undefined while nobody types; the field then shows the value itself. An empty text is still an
  // entry and is shown as such.
  const [typed, setTyped] = useState<string>();

  function set(candidate: number | string) {
    // Undefined means that the candidate is no number. A result equal to the present value is not
    // reported: with a maximum of 10, typing 12 and then 13 calls `onChange` once, with 10.
    const next = allowed(candidate, props);
    if (next !== undefined && next !== value) setValue(next);
  }

  function type(text: string) {
    setTyped(text);
    // An empty text skips the parser, so clearing the field always leads to the fallback below.
    const entry = text && parser ? parser(text) : text;
    // A text that the parser makes no number of leaves the value alone. Without a parser, such a
    // text falls back like an empty one: to null with `allowEmpty`, else to `defaultValue`.
    if (allowed(entry, props) !== undefined) set(entry);
    else if (!text || !parser) {
      const fallback = allowEmpty ? null : defaultValue;
      if (fallback !== value) setValue(fallback);
    }
  }

  const button = (name: 'minus' | 'plus') => {
    const direction = name === 'plus' ? 1 : -1;
    // Room for part of a step is enough: at 9.5 with a maximum of 10 and a step of 1, plus is
    // enabled, and `set` clamps 10.5 to 10.
    const able = !disabled && canStep(value, props, direction);
    const color = props[`${name}IconColor`] ?? '#000';
    return (
      <TouchableOpacity
        activeOpacity={0.9}
        accessibilityLabel={name === 'plus' ? '增加' : '减少'}
        disabled={!able}
        onPress={() => set(stepped(value, step, direction))}
        style={[props.iconWrapperStyle, props[`${name}IconWrapperStyle`]]}
      >
        <Icon
          name={name}
          size={props.size ?? 20}
          color={able ? color : (props.disabledIconColor ?? '#ccc')}
        />
      </TouchableOpacity>
    );
  };

  return (
    <View style={styles.row}>
      {button('minus')}
      <View style={props.inputWrapperStyle}>
        {props.inputAddonBefore}
        <TextInput
          ref={props.ref}
          keyboardType="number-pad"
          editable={!disabled}
          value={typed ?? (formatter && value !== null ? formatter(value) : shownValue(value, digits))}
          onChangeText={type}
          onFocus={event => {
            // Editing starts from the plain value, without formatter or fixed decimals: 9 with one
            // digit is shown as 9.0 and becomes 9 on focus.
            setTyped(shownValue(value));
            props.onFocus?.(event);
          }}
          onBlur={event => {
            // Dropping the entry brings the value back into view, so a typed 12 turns into 10 if
            // that is the maximum.
            setTyped(undefined);
            props.onBlur?.(event);
          }}
          style={[styles.input, props.inputStyle]}
        />
      </View>
      {button('plus')}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  input: { textAlign: 'center' },
});
