/*
 * Joins a text field to a form row and keeps the typed text and the focus in local state. Typing
 * updates that state first and then tells the parent, and a changed `value` from the parent
 * replaces the text. The row gets its filled and focused marks from the same state.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, TextInputProps, TextStyle } from 'react-native';
import { FormRow, type FormRowProps } from './FormRow';
import { Input, type InputHandle } from './Input';

export interface FocusHandle {
  /** Shows the row as focused without touching the field. */
  setFocus(focused: boolean): void;
}

interface InputItemHandle extends FocusHandle {
  focus(): void;
}

interface InputItemProps
  extends FormRowProps,
    Omit<TextInputProps, 'value' | 'style' | 'onChange' | 'onChangeText' | 'onBlur'> {
  ref?: Ref<InputItemHandle>;
  /**
   * The field also works without it, since the typed text is kept here.
   */
  value?: string;
  onChangeText?: (text: string) => void;
  /** Called after `onChangeText`, with the same text. */
  onChange?: (text: string) => void;
  onBlur?: () => void;
  /**
   * Changes only what the field displays; the stored text and the callbacks get what the field
   * reports.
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
  type,
  addonBefore,
  addonAfter,
  inputAfter,
  useValidate,
  validate,
  validateMessage,
  style,
  errorWrapStyle,
  focusStyle,
  wrapperStyle,
  ...field
}: InputItemProps) {
  const input = useRef<InputHandle>(null);
  const [text, setText] = useState(value ?? '');
  // The last `value` taken over from the parent, kept to tell a new one from a mere re-render.
  const [seen, setSeen] = useState(value);
  const [focused, setFocus] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus(), setFocus }), []);

  // Setting state during render makes React render again before the old text is shown. If the
  // parent stays at "ab" while "abc" is typed, nothing differs here and "abc" stays.
  if (seen !== value) {
    setSeen(value);
    setText(value ?? '');
  }
  const row = {
    type,
    addonBefore,
    addonAfter,
    inputAfter,
    useValidate,
    validate,
    validateMessage,
    style,
    errorWrapStyle,
    focusStyle,
    wrapperStyle,
  };
  return (
    <FormRow {...row} filled={text !== ''} focused={focused}>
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
    </FormRow>
  );
}
