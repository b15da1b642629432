/*
 * Puts a text input into a Row, so that the field gets its icon, its frame and the message under
 * it. It keeps no state: the text and whether it is hidden both come from the caller, and changes
 * go back through callbacks.
 */
import type { ReactNode, Ref } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { Input, type InputHandle } from '@/components/accountForm/Input';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { tx } from '@/i18n/tx';
import { Row, type RowProps } from './Row';

interface InputItemProps
  extends Omit<RowProps, 'children'>,
    Pick<
      TextInputProps,
      'keyboardType' | 'maxLength' | 'autoComplete' | 'textContentType' | 'onSubmitEditing' | 'returnKeyType'
    > {
  ref?: Ref<InputHandle>;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  onBlur?: () => void;
  /**
   * Flips only when the caller changes it in onToggleSecure; the eye by itself hides nothing.
   */
  secure?: boolean;
  /** Draws the eye that shows and hides the text. */
  onToggleSecure?: () => void;
  /**
   * Drawn last, after the eye when both are given.
   */
  right?: ReactNode;
}

/**
 * The caller's remaining props are spread first, so the settings written after them win. Capitals
 * and correction stay off, and the length is 64 unless the caller gives another.
 */
export const InputItem = ({
  ref,
  icon,
  message,
  placeholder,
  secure = false,
  onToggleSecure,
  right,
  maxLength = 64,
  ...input
}: InputItemProps) => (
  <Row icon={icon} message={message}>
    <Input
      {...input}
      ref={ref}
      placeholder={placeholder}
      accessibilityLabel={tx(placeholder)}
      placeholderTextColor="rgba(255,255,255,0.4)"
      secureTextEntry={secure}
      maxLength={maxLength}
      autoCapitalize="none"
      autoCorrect={false}
      style={styles.input}
    />
    {onToggleSecure && (
      <Press accessibilityLabel={tx(secure ? '显示密码' : '隐藏密码')} hitSlop={12} onPress={onToggleSecure}>
        <LucideIcon name={secure ? 'eye-off' : 'eye'} size={20} color="rgba(255,255,255,0.6)" />
      </Press>
    )}
    {right}
  </Row>
);

const styles = StyleSheet.create({ input: { color: '#FFFFFF', fontWeight: '400' } });
