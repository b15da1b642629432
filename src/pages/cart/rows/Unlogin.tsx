import { Notice } from '@/components/Notice';
import { useAppNavigation } from '@/components/navigation';

/** To a guest, in place of what belongs to members. */
export function Unlogin() {
  const navigation = useAppNavigation();
  return (
    <Notice
      icon="cart"
      title="请登录后查看相关信息"
      action="去登录"
      onPress={() => navigation.navigate('login')}
    />
  );
}
