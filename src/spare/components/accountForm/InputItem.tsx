/*
 * Joins a text field to a `FormItem` row and keeps the typed text in its own state, so typing
 * shows even if the parent never passes it back. The field's focus and blur are handed to the row
 * through a ref, which lets the frame change its style.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, TextInputProps, TextStyle } from 'react-native';
import { Input } from '@/components/accountForm/Input';
import type { TextBoxHandle } from '@/components/form/TextBox';
import { type FocusHandle, FormItem, type FormItemProps } from './FormItem';

interface InputItemHandle extends FocusHandle {
  focus(): void;
}

interface InputItemProps
  extends Omit<FormItemProps, 'ref' | 'children'>,
    Omit<TextInputProps, 'value' | 'style' | 'onChange' | 'onChangeText' | 'onBlur' | 'children'> {
  ref?: Ref<InputItemHandle>;
  onChangeText?: (text: string) => void;
  /** Called after `onChangeText`, with the same text. */
  onChange?: (text: string) => void;
  onBlur?: () => void;
  /**
   * Applied to the shown text only; the state, the row and both callbacks hold the text as typed.
   */
  format?: (text: string) => string;
  disabled?: boolean;
  inputStyle?: StyleProp<TextStyle>;
}

/** A row of an account form with a text field. */
export function InputItem({
  ref,
  value,
  onChangeText,
  onChange,
  onFocus,
  onBlur,
  format,
  disabled = false,
  inputStyle,
  ...props
}: InputItemProps) {
  // What neither of these two lines names ends up in `field` and goes to `Input`, so a new prop of
  // the row has to be added here and below.
  const { type, addonBefore, addonAfter, inputAfter, useValidate, validate, validateMessage, ...more } =
    props;
  const { style, errorWrapStyle, focusStyle, wrapperStyle, ...field } = more;
  const row = useRef<FocusHandle>(null);
  const input = useRef<TextBoxHandle>(null);
  const [text, setText] = useState(value ?? '');
  const [seen, setSeen] = useState(value);
  const setFocus = (focused: boolean) => row.current?.setFocus(focused);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus(), setFocus }));

  // Compares with the last `value` given, not with the text: after '1' and typing '138', another
  // '1' changes nothing, while '139' replaces the text. Setting state during render is allowed
  // only under such a condition, as it would otherwise loop.
  if (seen !== value) {
    setSeen(value);
    setText(value ?? '');
  }
  return (
    <FormItem
      {...{ type, addonBefore, addonAfter, inputAfter, useValidate, validate, validateMessage }}
      {...{ style, errorWrapStyle, focusStyle, wrapperStyle }}
      ref={row}
      value={text}
    >
      <Input
        editable={!disabled}
        {...field}
        ref={input}
        style={[{ textAlignVertical: 'center' }, inputStyle]}
        value={format ? format(text) : text}
        onChangeText={next => {
          setText(next);
          onChangeText?.(next);
          onChange?.(next);
        }}
        onFocus={event => {
          setFocus(true);
          onFocus?.(event);
        }}
        onBlur={() => {
          setFocus(false);
          onBlur?.();
        }}
      />
    </FormItem>
  );
}
