/*
 * Configures the same PayPasswordScreen for setting a points password, with its own behavior,
 * request type and button texts.
 */
import { standardOptions } from '@/components/screenOptions';
import { PayPasswordScreen } from './payPassword/PayPasswordScreen';

export const screenProps = { options: standardOptions('设置积分密码') };

export default function SetPayPasswordImpl() {
  return (
    <PayPasswordScreen
      title="设置积分密码"
      behavior="set_pay_password"
      type="user/setPayPassword"
      submit="确认设置"
      done="设置完成"
    />
  );
}
