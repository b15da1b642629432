/*
 * Gathers the settings entries and runs three actions itself: clearing the image cache, signing
 * out and destroying the account. Each has its own useWrite. Signing out and a successful
 * destruction both set left, which closes the screen through useCloseWhen. The screen also works
 * for guests, who see no sign-out button and have to pass ensureLogin before destroying anything.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { askFirst } from '@/components/askFirst';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useCloseWhen } from '@/components/useCloseWhen';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWrite } from '@/components/useWrite';
import { AppBuildNumber, AppVersion } from '@/config/config';
import { imageCache } from '@/platform/imageCache';
import { useAsk, useDispatch, useStore } from '@/store/hooks';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { CellList } from './menu/CellList';

export const screenProps = { options: standardOptions('设置') };

/**
 * The most milliseconds that signing out waits for its answer.
 */
const LONGEST_WAIT = 1000;

export default function UserSettingImpl() {
  const navigation = useAppNavigation();
  const ask = useAsk();
  const dispatch = useDispatch();
  const login = useStore(state => state.user.login);
  const ensureLogin = useEnsureLogin();
  const [left, setLeft] = useState(false);
  useCloseWhen(left);

  const [clearCache] = useWrite(async () => {
    toasts.info('清理中...');
    // Success and failure are both handled in this one then, so a failed clearing ends in a toast
    // and not in a rejected write.
    await imageCache.clear().then(
      () => toasts.success('缓存已清除'),
      () => toasts.fail('清理失败，请稍后重试'),
    );
  });

  const [signOut, signingOut] = useWrite(async () => {
    // The phone has forgotten the member at once: a slow answer keeps nobody here.
    const slow = new Promise(done => setTimeout(done, LONGEST_WAIT));
    // The first to settle ends the wait: an answer after 200 ms closes the screen right then, one
    // after 5 seconds is overtaken at 1000 ms. Losing the race does not cancel the logout, which
    // carries on.
    await Promise.race([dispatch({ type: 'user/logout' }), slow]);
    setLeft(true);
  });

  const [destroy, destroying] = useWrite(async () => {
    const reply = await ask({ type: 'user/destroy' });
    // Unlike signing out, this waits for the answer however long it takes, and a refusal keeps the
    // member here with its reason.
    if (!succeeded(reply)) return toasts.info(reasonOf(reply));
    toasts.success('账号已注销');
    setLeft(true);
  });
  // The login check comes first and cuts the chain short, so the confirmation is not opened when
  // it fails.
  const askToDestroy = () =>
    ensureLogin() &&
    askFirst('注销账号', () => void destroy(), {
      text: '注销后账号无法恢复，未使用的课程和会员权益也将失效，确定要继续吗？',
      label: '确定注销',
      final: true,
    });

  // The footer also tests signingOut because login can turn false while the logout is still
  // running, and the busy button would vanish halfway. It is disabled during a destruction so that
  // the two do not overlap.
  return (
    <ScreenFrame
      dark
      title="设置"
      contentStyle={styles.content}
      footer={
        (login || signingOut) && (
          <MainButton
            quiet
            label="退出登录"
            busyLabel="退出中..."
            busy={signingOut}
            disabled={destroying}
            onPress={signOut}
          />
        )
      }
    >
      <CellList
        data={[
          { icon: 'user-round', title: '个人资料', onPress: () => navigation.navigate('user/info') },
          { icon: 'Safety', title: '账户安全', onPress: () => navigation.navigate('user/accountSafty') },
        ]}
      />
      <CellList
        data={[
          {
            icon: 'info-circle',
            title: '关于我们',
            note: `v${AppVersion} (${AppBuildNumber})`,
            onPress: () => navigation.navigate('user/about'),
          },
          { icon: 'square-pen', title: '意见反馈', onPress: () => navigation.navigate('user/feedback') },
          { icon: 'trash', title: '清除缓存', onPress: clearCache },
          { icon: 'triangle-alert', title: '注销账号', danger: true, onPress: askToDestroy },
        ]}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, gap: 16 } });
