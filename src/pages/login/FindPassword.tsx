/*
 * Lets a member replace a forgotten password and closes the screen once that has worked.
 * `useAccountForm` holds what is typed and calls the function given here only when `check` finds
 * nothing missing. The reply goes back to the form, which shows a refusal at the phone row.
 */
import { useState } from 'react';
import { MainButton } from '@/components/MainButton';
import { standardOptions } from '@/components/screenOptions';
import { useCloseWhen } from '@/components/useCloseWhen';
import { useAsk } from '@/store/hooks';
import { succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { AccountFields } from './AccountFields';
import { AccountScreen } from './AccountScreen';
import { asking, useAccountForm } from './shared/useAccountForm';

export const screenProps = { options: standardOptions('找回密码') };

/**
 * The order of these texts doesn't matter: the form leads to the first gap in its own order, so an
 * empty code comes before an empty password.
 */
const check = asking({
  area: '请选择国家/地区',
  phone: '账号必填',
  password: '请输入密码',
  code: '请输入短信验证码',
  again: '请输入确认密码',
});

/** Sets a new sign-in password, which a code sent to the phone allows. */
export default function FindPassword() {
  const ask = useAsk();
  const [changed, setChanged] = useState(false);
  useCloseWhen(changed);
  const form = useAccountForm(check, async ({ phone, code, password, again, phone_country_code }) => {
    // Phone and code each go out under two names, and the repeated password as `re_password`.
    const payload = {
      type: 'phone_password_code',
      username: phone,
      code,
      phone,
      password,
      re_password: again,
      verify_code: code,
      phone_country_code,
    };
    const reply = await ask({ type: 'user/editPasswordByFind', payload });
    if (succeeded(reply)) toasts.success('修改成功');
    setChanged(succeeded(reply));
    return reply;
  });

  return (
    <AccountScreen title="找回密码">
      <AccountFields form={form} behavior="find_password" replaces />
      <MainButton label="找回密码" busy={form.busy} onPress={form.submit} />
    </AccountScreen>
  );
}
