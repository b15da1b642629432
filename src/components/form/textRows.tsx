import type { ReactNode, Ref } from 'react';
import type { TextInputProps } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { phoneWithin } from '@/components/phoneArea/phoneArea';
import { colors } from '@/config/colors';
import { tx, txOptional } from '@/i18n/tx';
import { type VerifyCodeRequest, verifyCodeService } from '@/services/verifyCode';
import { CountdownButton } from './CountdownButton';
import { FormRow, type RowProps } from './FormRow';
import { TextBox, type TextBoxHandle } from './TextBox';

export interface TextRowProps
  extends RowProps,
    Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'style' | 'children'> {
  ref?: Ref<TextBoxHandle>;
  value?: string;
  onChange?: (text: string) => void;
}

export const TextRow = ({
  icon,
  title,
  desc,
  required,
  message,
  after,
  below,
  onChange,
  ...input
}: TextRowProps) => (
  <FormRow {...{ icon, title, desc, required, message, after, below }}>
    <TextBox accessibilityLabel={txOptional(title ?? input.placeholder)} {...input} onChangeText={onChange} />
  </FormRow>
);

/** For what is no prose: letters stay as they are typed. */
const EXACT = { maxLength: 64, autoCapitalize: 'none', autoCorrect: false } as const;

interface PhoneRowProps extends TextRowProps {
  /** Of the number alone: phones fill in their own with its calling code and blanks, which a box would cut. */
  maxLength?: number;
  /** The calling code that the number may begin with; without it that of the mainland. */
  countryCode?: string;
}

export const PhoneRow = ({ maxLength = EXACT.maxLength, countryCode, onChange, ...props }: PhoneRowProps) => (
  <TextRow
    {...EXACT}
    icon="phone"
    placeholder="手机号"
    keyboardType="phone-pad"
    autoComplete="tel"
    textContentType="telephoneNumber"
    {...props}
    onChange={typed => onChange?.(phoneWithin(maxLength, typed, countryCode, props.value))}
  />
);

interface PasswordRowProps extends TextRowProps {
  /** One that is being chosen, not the present one. */
  fresh?: boolean;
  masked: boolean;
  /** Draws the eye that shows and hides the password. */
  onToggleMask?: () => void;
}

export const PasswordRow = ({ fresh = false, masked, onToggleMask, ...props }: PasswordRowProps) => (
  <TextRow
    {...EXACT}
    icon="lock"
    placeholder="密码"
    autoComplete={fresh ? 'new-password' : 'current-password'}
    textContentType={fresh ? 'newPassword' : 'password'}
    secureTextEntry={masked}
    after={onToggleMask && <Eye masked={masked} onPress={onToggleMask} />}
    {...props}
  />
);

const Eye = ({ masked, onPress }: { masked: boolean; onPress: () => void }) => (
  <Press
    repeats
    accessibilityLabel={tx(masked ? '显示密码' : '隐藏密码')}
    hitSlop={0}
    onPress={onPress}
    style={{ margin: -12, padding: 12 }}
  >
    <LucideIcon name={masked ? 'eye-off' : 'eye'} size={20} color={colors.faint} />
  </Press>
);

interface CodeRowProps extends TextRowProps {
  /** Called at each press of the button that has a code sent. */
  getParams: () => VerifyCodeRequest;
}

export const CodeRow = ({ getParams, ...props }: CodeRowProps): ReactNode => (
  <TextRow
    {...EXACT}
    icon="message1"
    placeholder="短信验证码"
    keyboardType="number-pad"
    autoComplete="one-time-code"
    textContentType="oneTimeCode"
    after={
      <CountdownButton
        service={verifyCodeService.add}
        getParams={getParams}
        textStyle={{ color: colors.nightBrand, fontSize: 15, fontWeight: '600' }}
      />
    }
    {...props}
  />
);
