/*
 * Signs a member in with phone and password and offers the ways to registration and to a new
 * password. The form checks and sends; the store action answers, and a refusal appears at the
 * phone row. Nothing here navigates after a success: `useSignedInWatch` sees the store change and
 * closes the screen.
 */
import { StyleSheet, View } from 'react-native';
import { Agreement } from '@/components/Agreement';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { colors } from '@/config/colors';
import { useAsk } from '@/store/hooks';
import { Link } from '@/ui';
import { AccountFields } from './AccountFields';
import { AccountScreen } from './AccountScreen';
import { asking, useAccountForm } from './shared/useAccountForm';
import { useFreshPhoneAreas } from './useFreshPhoneAreas';
import { useSignedInWatch } from './useSignedInWatch';

export const screenProps = { options: standardOptions('登录') };

/**
 * Names only the fields drawn here. With a text for `code`, the form would never be sent, because
 * that field stays empty and has no box to lead to.
 */
const check = asking({ area: '请选择国家/地区', phone: '账号必填', password: '请输入密码' });

export default function Login() {
  const navigation = useAppNavigation();
  const ask = useAsk();
  // Stays false for someone who signs in on this screen, so the form doesn't vanish before the
  // screen closes.
  const needless = useSignedInWatch();
  useFreshPhoneAreas();
  const form = useAccountForm(check, ({ phone, password, phone_country_code }) =>
    ask({
      type: 'user/login',
      payload: { type: 'phone_password', username: phone, password, phone_country_code },
    }),
  );

  return (
    <AccountScreen title="登录" withLogo hidden={needless}>
      <AccountFields form={form} />
      <Agreement />
      <MainButton label="登录" busy={form.busy} onPress={form.submit} />
      <View style={styles.links}>
        <Link
          title="注册新用户"
          color={colors.nightBrand}
          hitSlop={12}
          onPress={() => navigation.replace('user/register')}
        />
        <Link
          title="找回密码"
          color={colors.nightBrand}
          hitSlop={12}
          onPress={() => navigation.replace('user/findPassword')}
        />
      </View>
    </AccountScreen>
  );
}

const styles = StyleSheet.create({ links: { flexDirection: 'row', justifyContent: 'space-between' } });
