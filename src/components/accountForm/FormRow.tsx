import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Paragraph } from '@/ui/Paragraph';
import { AddIcon } from './AddIcon';
import { InputFrame } from './InputFrame';

export interface FormRowProps {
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
}

interface Props extends FormRowProps {
  filled: boolean;
  focused: boolean;
  children?: ReactNode;
}

/** The row around a field of the account forms, with what is wrong with it below. */
export function FormRow({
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
  filled,
  focused,
  children,
}: Props) {
  const badge = (
    <Paragraph level={1} color={validate ? '#42937D' : '#EE3425'}>
      {validate ? 'Verified' : 'Unverified'}
    </Paragraph>
  );
  const mark = type === 'primary' ? <AddIcon filled={filled} focused={focused} /> : undefined;
  return (
    <View style={wrapperStyle}>
      <InputFrame
        gutter={[0, 0]}
        addonBefore={addonBefore ?? mark}
        addonAfter={useValidate ? badge : addonAfter}
        style={[styles.frame, style, !!validateMessage && errorWrapStyle, focused && focusStyle]}
      >
        {children}
        {inputAfter}
      </InputFrame>
      {!!validateMessage && (
        <View style={styles.message} accessibilityLiveRegion="polite">
          <Paragraph level={1} color="#EE3425">
            {validateMessage}
          </Paragraph>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { borderRadius: 6 }, message: { marginTop: 8 } });
