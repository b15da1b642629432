import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { codeRequest } from '@/components/accountForm/codeRequest';
import { useSubmit } from '@/components/accountForm/useSubmit';
import { MainButton } from '@/components/MainButton';
import { DEFAULT_PHONE_AREA, withPhoneCountryCode } from '@/components/phoneArea/phoneArea';
import { standardOptions } from '@/components/screenOptions';
import { useCloseWhen } from '@/components/useCloseWhen';
import { useAsk, useStore } from '@/store/hooks';
import { succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { AccountScreen } from './form/AccountScreen';
import { AreaRow, CodeRow, PasswordRow, PhoneRow } from './form/rows';

export const screenProps = { options: standardOptions('找回密码') };

const empty = { phone_area: DEFAULT_PHONE_AREA, phone: '', password: '', re_password: '', verify_code: '' };

/** Sets a new sign-in password, which a code sent to the phone allows. */
export default function FindPassword() {
  const ask = useAsk();
  const areas = useStore(state => state.user.phoneAreaList);
  const [masked, setMasked] = useState(true);
  const [changed, setChanged] = useState(false);
  useCloseWhen(changed);
  const form = useForm({ defaultValues: empty });
  const [submit, busy] = useSubmit(form, {
    phone: 'phone',
    send(values) {
      const payload = {
        type: 'phone_password_code',
        username: values.phone,
        code: values.verify_code,
        ...withPhoneCountryCode(values, areas),
      };
      return ask({ type: 'user/editPasswordByFind', payload });
    },
    onReply(reply) {
      if (!succeeded(reply)) return;
      toasts.success('修改成功');
      setChanged(true);
    },
  });
  const { control, getValues, setFocus } = form;

  return (
    <AccountScreen title="找回密码">
      <AreaRow control={control} name="phone_area" areas={areas} />
      <PhoneRow control={control} name="phone" onSubmitEditing={() => setFocus('verify_code')} />
      <CodeRow
        control={control}
        name="verify_code"
        onSubmitEditing={() => setFocus('password')}
        getParams={() => codeRequest('find_password', getValues('phone'), areas, getValues('phone_area'))}
      />
      <PasswordRow
        fresh
        control={control}
        name="password"
        placeholder="新密码"
        masked={masked}
        onToggleMask={() => setMasked(!masked)}
        onSubmitEditing={() => setFocus('re_password')}
      />
      <PasswordRow
        fresh
        control={control}
        name="re_password"
        placeholder="确认新密码"
        missing="请输入确认密码"
        masked={masked}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <MainButton label="找回密码" busy={busy} onPress={submit} />
    </AccountScreen>
  );
}
