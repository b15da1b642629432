/*
 * Lists the member's security entries: linked accounts, login password and points password. The
 * last one opens an action sheet that leads to the change or the find screen. What the login
 * password row says and does depends on the phone number held in the store.
 */
import { StyleSheet } from 'react-native';
import { useAppNavigation } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { useStore } from '@/store/hooks';
import { ActionSheet } from '@/ui';
import { toasts } from '@/utils/toasts';
import { CellList } from './menu/CellList';

export const screenProps = { options: standardOptions('账户安全') };

/**
 * Positions in the sheet's options array. The order of those texts and these numbers must change
 * together, or a tap opens the wrong screen.
 */
const [CHANGE, FIND, CANCEL] = [0, 1, 2];

export default function UserAccountSaftyImpl() {
  useMembersOnly();
  const navigation = useAppNavigation();
  const phone = useStore(state => state.user.self.phone);

  const askForPayPassword = () =>
    ActionSheet.showActionSheetWithOptions(
      {
        title: tx('积分密码管理'),
        options: ['修改积分密码', '忘记积分密码', '取消'].map(text => tx(text)),
        destructiveButtonIndex: FIND,
        cancelButtonIndex: CANCEL,
      },
      index => {
        // Cancelling arrives as index 2, matches neither test and leaves the member where they
        // are.
        if (index === CHANGE) navigation.navigate('user/changePayPassword');
        if (index === FIND) navigation.navigate('user/findPayPassword');
      },
    );

  return (
    <ScreenFrame dark title="账户安全" contentStyle={styles.content}>
      <Text style={styles.tip}>为了您的账户安全，建议定期修改密码</Text>
      <CellList
        data={[
          { icon: 'link', title: '账号关联', onPress: () => navigation.navigate('user/relation') },
          {
            icon: 'lock',
            title: '修改登录密码',
            note: phone ? '已绑定手机' : '请先绑定手机',
            // Without a phone the row still reacts, but with a hint in place of the password form.
            onPress: () => (phone ? navigation.navigate('user/changePassword') : toasts.info('请先绑定手机')),
          },
          { icon: 'key-round', title: '积分密码管理', onPress: askForPayPassword },
        ]}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, gap: 12 },
  tip: { paddingHorizontal: 4, color: colors.nightSecond, fontSize: 13 },
});
