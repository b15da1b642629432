import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { InputFrame } from '@/components/accountForm/InputFrame';
import { colors } from '@/config/colors';
import { Paragraph } from '@/ui';
import { AddIcon } from './AddIcon';

export interface FocusHandle {
  /** Shows the row as focused without touching the field. */
  setFocus(focused: boolean): void;
}

export interface FormItemProps {
  ref?: Ref<FocusHandle>;
  value?: string;
  /** "primary" starts an empty row with an "add" mark unless it has an addon of its own. */
  type?: string;
  addonBefore?: ReactNode;
  addonAfter?: ReactNode;
  /** Drawn inside the frame, after the field. */
  inputAfter?: ReactNode;
  /** Shows whether the value is verified, in place of the trailing addon. */
  useValidate?: boolean;
  validate?: boolean;
  /** What is wrong with the value; the row takes its error style while there is something. */
  validateMessage?: string;
  style?: StyleProp<ViewStyle>;
  errorWrapStyle?: StyleProp<ViewStyle>;
  focusStyle?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A row of an account form around any control. */
export function FormItem({ ref, value, type, validate, validateMessage, ...row }: FormItemProps) {
  const [focused, setFocus] = useState(false);
  useImperativeHandle(ref, () => ({ setFocus }), []);
  const badge = (
    <Paragraph level={1} color={validate ? colors.success : colors.error}>
      {validate ? 'Verified' : 'Unverified'}
    </Paragraph>
  );
  return (
    <InputFrame
      gutter={[0, 0]}
      addonBefore={row.addonBefore ?? (type === 'primary' && <AddIcon filled={!!value} focused={focused} />)}
      addonAfter={row.useValidate ? badge : row.addonAfter}
      message={validateMessage}
      wrapperStyle={row.wrapperStyle}
      style={[
        { borderRadius: 6 },
        row.style,
        !!validateMessage && row.errorWrapStyle,
        focused && row.focusStyle,
      ]}
    >
      {row.children}
      {row.inputAfter}
    </InputFrame>
  );
}
