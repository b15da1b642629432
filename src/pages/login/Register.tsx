/*
 * Registers a phone number with a password and a code by text message. The `behavior` given to the
 * fields both draws the code row and tells what the code is asked for. The form sends only when
 * the four checked fields are filled, and the screen closes when the store says that the member is
 * signed in, not on the reply itself.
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

export const screenProps = { options: standardOptions('注册') };

/**
 * There is no text for `again`: the password is typed once here, and a text for a row that isn't
 * drawn would block every try.
 */
const check = asking({
  area: '请选择国家/地区',
  phone: '账号必填',
  password: '请输入密码',
  code: '请输入短信验证码',
});

/** Makes an account and signs its member in. */
export default function Register() {
  const navigation = useAppNavigation();
  const ask = useAsk();
  const needless = useSignedInWatch();
  useFreshPhoneAreas();
  // Only what the payload names is sent; the area goes as its country code, and the phone arrives
  // already made plain by the form.
  const form = useAccountForm(check, ({ phone, password, code, phone_country_code }) =>
    ask({
      type: 'user/register',
      payload: { type: 'phone_password_code', username: phone, password, code, phone_country_code },
    }),
  );

  return (
    <AccountScreen title="注册" withLogo hidden={needless}>
      <AccountFields form={form} behavior="register" />
      <Agreement centred />
      <MainButton label="注册" busy={form.busy} onPress={form.submit} />
      <View style={styles.link}>
        <Link
          title="已注册过的，立即登录"
          color={colors.nightBrand}
          hitSlop={12}
          onPress={() => navigation.replace('login')}
        />
      </View>
    </AccountScreen>
  );
}

const styles = StyleSheet.create({ link: { alignItems: 'center' } });
