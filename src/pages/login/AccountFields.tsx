import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { PhoneAreaRow } from '@/components/form/choiceRows';
import { CodeRow, PasswordRow, PhoneRow } from '@/components/form/textRows';
import { useRow } from '@/components/form/useRow';
import type { VerifyCodeRequest } from '@/services/verifyCode';
import type { AccountForm } from './shared/useAccountForm';

interface Props {
  form: AccountForm;
  /** What a code by text message allows; without it none is asked for. */
  behavior?: VerifyCodeRequest['behavior'];
  /** The password replaces a forgotten one, and is typed twice. */
  replaces?: boolean;
}

/** Phone, code and password, as far as the form needs them. Each leads on to the next, the last one sends. */
export function AccountFields({ form, behavior, replaces = false }: Props) {
  const { control, areas, setFocus, submit } = form;
  const [masked, setMasked] = useState(true);
  const password = { form, masked, fresh: behavior !== undefined };
  const last = { returnKeyType: 'go', onSubmitEditing: submit } as const;
  return (
    <>
      <PhoneAreaRow {...useRow(control, 'area', { required: '请选择国家/地区' })} areas={areas} />
      <PhoneRow
        {...useRow(control, 'phone', { required: '账号必填' })}
        autoComplete="username"
        textContentType="username"
        onSubmitEditing={() => setFocus(behavior ? 'code' : 'password')}
      />
      {behavior && <Code form={form} behavior={behavior} />}
      <Password
        {...password}
        name="password"
        missing="请输入密码"
        placeholder={replaces ? '新密码' : '密码'}
        onToggleMask={() => setMasked(!masked)}
        {...(replaces ? { onSubmitEditing: () => setFocus('again') } : last)}
      />
      {replaces && (
        <Password {...password} name="again" missing="请输入确认密码" placeholder="确认新密码" {...last} />
      )}
    </>
  );
}

function Code({ form, behavior }: Required<Pick<Props, 'form' | 'behavior'>>) {
  const row = useRow(form.control, 'code', { required: '请输入短信验证码' });
  return (
    <CodeRow {...row} getParams={form.codeFor(behavior)} onSubmitEditing={() => form.setFocus('password')} />
  );
}

interface PasswordProps extends Pick<TextInputProps, 'placeholder' | 'returnKeyType' | 'onSubmitEditing'> {
  form: AccountForm;
  name: 'password' | 'again';
  missing: string;
  fresh: boolean;
  masked: boolean;
  onToggleMask?: () => void;
}

const Password = ({ form, name, missing, ...input }: PasswordProps) => (
  <PasswordRow {...useRow(form.control, name, { required: missing })} {...input} />
);
