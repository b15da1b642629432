import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { Agreement } from '@/components/Agreement';
import { codeRequest } from '@/components/accountForm/codeRequest';
import { useSubmit } from '@/components/accountForm/useSubmit';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation } from '@/components/navigation';
import { DEFAULT_PHONE_AREA, withPhoneCountryCode } from '@/components/phoneArea/phoneArea';
import { standardOptions } from '@/components/screenOptions';
import { colors } from '@/config/colors';
import { useAsk } from '@/store/hooks';
import { Link } from '@/ui/Link';
import { AccountScreen } from './form/AccountScreen';
import { AreaRow, CodeRow, PasswordRow, PhoneRow } from './form/rows';
import { useFreshPhoneAreas } from './form/useFreshPhoneAreas';
import { useSignedInWatch } from './form/useSignedInWatch';

export const screenProps = { options: standardOptions('注册') };

const empty = {
  phone_area: DEFAULT_PHONE_AREA,
  username: '',
  password: '',
  code: '',
  invitation_code: '',
};

/** Makes an account and signs its member in. */
export default function Register() {
  const navigation = useAppNavigation();
  const ask = useAsk();
  const areas = useFreshPhoneAreas();
  const [masked, setMasked] = useState(true);
  const form = useForm({ defaultValues: empty });
  const needless = useSignedInWatch();
  const [submit, busy] = useSubmit(form, {
    phone: 'username',
    send(values) {
      const payload = { type: 'phone_password_code', ...withPhoneCountryCode(values, areas) };
      return ask({ type: 'user/register', payload });
    },
  });
  const { control, getValues, setFocus } = form;

  return (
    <AccountScreen title="注册" withLogo hidden={needless}>
      <AreaRow control={control} name="phone_area" areas={areas} />
      <PhoneRow control={control} name="username" onSubmitEditing={() => setFocus('code')} />
      <CodeRow
        control={control}
        name="code"
        onSubmitEditing={() => setFocus('password')}
        getParams={() => codeRequest('register', getValues('username'), areas, getValues('phone_area'))}
      />
      <PasswordRow
        fresh
        control={control}
        name="password"
        masked={masked}
        onToggleMask={() => setMasked(!masked)}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <Agreement centred />
      <MainButton label="注册" busy={busy} onPress={submit} />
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
