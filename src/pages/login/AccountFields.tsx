import { useState } from 'react';
import { PhoneAreaRow } from '@/components/form/choiceRows';
import { CodeRow, PasswordRow, PhoneRow } from '@/components/form/textRows';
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
  const { row, textRow, areas, codeFor, setFocus, submit } = form;
  const [masked, setMasked] = useState(true);
  const password = { masked, fresh: behavior !== undefined };
  const last = { returnKeyType: 'go', onSubmitEditing: submit } as const;
  return (
    <>
      <PhoneAreaRow {...row('area')} areas={areas} />
      <PhoneRow
        {...textRow('phone')}
        autoComplete="username"
        textContentType="username"
        onSubmitEditing={() => setFocus(behavior ? 'code' : 'password')}
      />
      {behavior && (
        <CodeRow
          {...textRow('code')}
          getParams={codeFor(behavior)}
          onSubmitEditing={() => setFocus('password')}
        />
      )}
      <PasswordRow
        {...textRow('password')}
        {...password}
        placeholder={replaces ? '新密码' : '密码'}
        onToggleMask={() => setMasked(!masked)}
        {...(replaces ? { onSubmitEditing: () => setFocus('again') } : last)}
      />
      {replaces && <PasswordRow {...textRow('again')} {...password} placeholder="确认新密码" {...last} />}
    </>
  );
}
