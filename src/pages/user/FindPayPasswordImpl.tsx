/*
 * Configures the shared PayPasswordScreen for resetting a forgotten points password; the checks
 * and the request are left to that screen.
 */
import { standardOptions } from '@/components/screenOptions';
import { PayPasswordScreen } from './payPassword/PayPasswordScreen';

export const screenProps = { options: standardOptions('找回积分密码') };

export default function FindPayPasswordImpl() {
  return (
    <PayPasswordScreen
      title="找回积分密码"
      behavior="find_pay_password"
      type="user/editPayPasswordByForget"
      submit="确认重置"
      done="重置完成"
    />
  );
}
