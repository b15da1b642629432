import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { Agreement } from '@/components/Agreement';
import { useSubmit } from '@/components/accountForm/useSubmit';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation } from '@/components/navigation';
import { DEFAULT_PHONE_AREA, withPhoneCountryCode } from '@/components/phoneArea/phoneArea';
import { standardOptions } from '@/components/screenOptions';
import { colors } from '@/config/colors';
import { useAsk } from '@/store/hooks';
import { Link } from '@/ui/Link';
import { AccountScreen } from './form/AccountScreen';
import { AreaRow, PasswordRow, PhoneRow } from './form/rows';
import { useFreshPhoneAreas } from './form/useFreshPhoneAreas';
import { useSignedInWatch } from './form/useSignedInWatch';

export const screenProps = { options: standardOptions('登录') };

const empty = { phone_area: DEFAULT_PHONE_AREA, username: '', password: '' };

export default function Login() {
  const navigation = useAppNavigation();
  const ask = useAsk();
  const areas = useFreshPhoneAreas();
  const [masked, setMasked] = useState(true);
  const form = useForm({ defaultValues: empty });
  const needless = useSignedInWatch();
  const [submit, busy] = useSubmit(form, {
    phone: 'username',
    send(values) {
      const payload = { type: 'phone_password' as const, ...withPhoneCountryCode(values, areas) };
      return ask({ type: 'user/login', payload });
    },
  });
  const { control, setFocus } = form;

  return (
    <AccountScreen title="登录" withLogo hidden={needless}>
      <AreaRow control={control} name="phone_area" areas={areas} />
      <PhoneRow control={control} name="username" onSubmitEditing={() => setFocus('password')} />
      <PasswordRow
        control={control}
        name="password"
        masked={masked}
        onToggleMask={() => setMasked(!masked)}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <Agreement />
      <MainButton label="登录" busy={busy} onPress={submit} />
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
