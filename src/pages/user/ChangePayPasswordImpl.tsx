/*
 * Configures the shared pay password screen for changing an existing password, and adds one cell
 * below it for members who have forgotten theirs.
 */
import { useAppNavigation } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { CellList } from './menu/CellList';
import { PayPasswordScreen } from './payPassword/PayPasswordScreen';

export const screenProps = { options: standardOptions('修改积分密码') };

export default function ChangePayPasswordImpl() {
  const navigation = useAppNavigation();
  return (
    <PayPasswordScreen
      title="修改积分密码"
      behavior="edit_pay_password"
      type="user/editPayPassword"
      replaces
      submit="确认修改"
      done="修改完成"
    >
      <CellList
        data={[
          {
            icon: 'help-circle',
            title: '忘记密码？找回密码',
            // Uses navigate, so the member can come back to this screen from the recovery.
            onPress: () => navigation.navigate('user/findPayPassword'),
          },
        ]}
      />
    </PayPasswordScreen>
  );
}
