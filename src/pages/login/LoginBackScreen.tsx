import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextRow } from '@/components/form/textRows';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation, useGoBack } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { colors } from '@/config/colors';
import { Checkbox } from '@/ui/Checkbox';
import { Link } from '@/ui/Link';
import { Title } from '@/ui/Title';

export const screenProps = { options: standardOptions('') };

/** A greeting for members who come back. Nothing in the app opens it: it leads on to the real forms. */
export default function LoginBackScreen() {
  const navigation = useAppNavigation();
  const goBack = useGoBack();
  const { top } = useSafeAreaInsets();
  return (
    <ScreenFrame
      header={null}
      backgroundColor="#FFFFFF"
      contentStyle={[styles.content, { paddingTop: top + 30 }]}
      footer={
        <View style={styles.footer}>
          <Press accessibilityLabel="Back" onPress={goBack} style={styles.back}>
            <LucideIcon name="left" size={24} />
          </Press>
          <View style={styles.signIn}>
            <MainButton label="Sign in" onPress={() => navigation.replace('login')} />
          </View>
        </View>
      }
    >
      <Title level={1}>Welcome back</Title>
      <TextRow
        placeholder="Password"
        secureTextEntry
        after={<LucideIcon name="eye" size={20} color={colors.faint} />}
      />
      <View style={styles.row}>
        <Checkbox>Remember Password</Checkbox>
        <Link title="Forgot password?" onPress={() => navigation.replace('user/findPassword')} />
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, gap: 24 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  footer: { flexDirection: 'row', gap: 12 },
  back: {
    width: 66,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: '#F2F2F2',
  },
  signIn: { flex: 1 },
});
