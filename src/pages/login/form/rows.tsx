import type { ReactNode } from 'react';
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import { StyleSheet, type TextInputProps } from 'react-native';
import { CountdownButton } from '@/components/accountForm/CountdownButton';
import { FormItem } from '@/components/accountForm/FormItem';
import { formStyles } from '@/components/accountForm/formStyles';
import { InputItem } from '@/components/accountForm/InputItem';
import { SvgComponent } from '@/components/accountForm/SvgComponent';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { PhoneAreaSelect } from '@/components/phoneArea/PhoneAreaSelect';
import { toPhoneAreaPickerData } from '@/components/phoneArea/phoneArea';
import { tx } from '@/i18n/tx';
import type { PhoneArea } from '@/services/user';
import { type VerifyCodeRequest, verifyCodeService } from '@/services/verifyCode';
import { AntTheme } from '@/theme/tokens';

interface FieldProps<Values extends FieldValues> {
  control: Control<Values>;
  name: FieldPath<Values>;
}

interface InputProps<Values extends FieldValues>
  extends FieldProps<Values>,
    Pick<TextInputProps, 'placeholder' | 'onSubmitEditing' | 'returnKeyType'> {}

const Leading = ({ icon }: { icon: IconName }) => (
  <LucideIcon name={icon} size={20} color="rgba(255,255,255,0.6)" style={styles.leading} />
);

interface TextRowProps<Values extends FieldValues>
  extends FieldProps<Values>,
    Omit<TextInputProps, 'style' | 'onChange' | 'onBlur' | 'value'> {
  icon: IconName;
  /** Stands below the row when it is empty. */
  missing: string;
  after?: ReactNode;
}

function TextRow<Values extends FieldValues>({
  control,
  name,
  icon,
  missing,
  after,
  ...input
}: TextRowProps<Values>) {
  const { field, fieldState } = useController({ control, name, rules: { required: missing } });
  return (
    <InputItem
      {...look}
      {...input}
      ref={field.ref}
      value={String(field.value)}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      maxLength={64}
      autoCapitalize="none"
      autoCorrect={false}
      accessibilityLabel={tx(input.placeholder ?? '')}
      placeholderTextColor="rgba(255,255,255,0.4)"
      inputStyle={formStyles.inputTextDark}
      addonBefore={<Leading icon={icon} />}
      addonAfter={after}
      validateMessage={fieldState.error?.message}
    />
  );
}

export function AreaRow<Values extends FieldValues>({
  control,
  name,
  areas,
}: FieldProps<Values> & { areas: PhoneArea[] }) {
  const missing = '请选择国家/地区';
  const { field, fieldState } = useController({ control, name, rules: { required: missing } });
  return (
    <FormItem {...look} addonBefore={<Leading icon="earth" />} validateMessage={fieldState.error?.message}>
      <PhoneAreaSelect
        data={toPhoneAreaPickerData(areas, tx)}
        value={field.value}
        onChange={([area]) => area && field.onChange(area)}
        placeholder={missing}
        textColor="#FFFFFF"
      />
    </FormItem>
  );
}

export const PhoneRow = <Values extends FieldValues>(props: InputProps<Values>) => (
  <TextRow
    placeholder="手机号"
    {...props}
    icon="phone"
    missing="账号必填"
    keyboardType="phone-pad"
    autoComplete="username"
    textContentType="username"
  />
);

interface PasswordRowProps<Values extends FieldValues> extends InputProps<Values> {
  /** One that is being chosen, not the present one. */
  fresh?: boolean;
  missing?: string;
  masked: boolean;
  /** Draws the eye that shows and hides the password. */
  onToggleMask?: () => void;
}

export const PasswordRow = <Values extends FieldValues>({
  fresh = false,
  missing = '请输入密码',
  masked,
  onToggleMask,
  ...props
}: PasswordRowProps<Values>) => (
  <TextRow
    placeholder="密码"
    {...props}
    icon="lock"
    missing={missing}
    secureTextEntry={masked}
    autoComplete={fresh ? 'new-password' : 'current-password'}
    textContentType={fresh ? 'newPassword' : 'password'}
    after={
      onToggleMask && (
        <Press
          accessibilityLabel={tx(masked ? '显示密码' : '隐藏密码')}
          hitSlop={12}
          onPress={onToggleMask}
          style={!masked && styles.open}
        >
          <SvgComponent color="#FFFFFF" />
        </Press>
      )
    }
  />
);

export const CodeRow = <Values extends FieldValues>({
  getParams,
  ...props
}: InputProps<Values> & { getParams: () => VerifyCodeRequest }) => (
  <TextRow
    placeholder="短信验证码"
    {...props}
    icon="message1"
    missing="请输入短信验证码"
    keyboardType="number-pad"
    autoComplete="one-time-code"
    textContentType="oneTimeCode"
    after={
      <CountdownButton service={verifyCodeService.add} getParams={getParams} textStyle={styles.sendCode} />
    }
  />
);

const styles = StyleSheet.create({
  // Keeps the text in its place when the border of a wrong row shows.
  border: { borderWidth: 1, borderColor: 'transparent' },
  leading: { marginRight: 12 },
  open: { opacity: 0.5 },
  sendCode: { color: AntTheme.brand_primary, fontSize: 15, fontWeight: '600' },
});

/** What every row of the sign-in forms looks like. */
const look = {
  style: [formStyles.accountInputWrap, styles.border],
  errorWrapStyle: formStyles.accountErrorWrapStyle,
};
