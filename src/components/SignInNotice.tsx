import { Notice, type NoticeProps } from './Notice';
import { useAppNavigation } from './navigation';

/** To a guest, in place of what belongs to members. */
export function SignInNotice(notice: Partial<NoticeProps>) {
  const navigation = useAppNavigation();
  return (
    <Notice
      icon="user-round"
      title="请先登录"
      action="去登录"
      onPress={() => navigation.navigate('login')}
      {...notice}
    />
  );
}
