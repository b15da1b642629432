/*
 * Draws a greeting with a password field and leads on to other screens. It asks nothing of the
 * store and keeps no state of its own; its buttons only navigate. Signing in and finding the
 * password replace this screen, so going back from there doesn't return to the greeting, while the
 * arrow in the footer goes back to whatever was open before.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Input } from '@/components/accountForm/Input';
import { InputFrame } from '@/components/accountForm/InputFrame';
import { SvgComponent } from '@/components/accountForm/SvgComponent';
import { SvgIcon } from '@/components/accountForm/SvgIcon';
import { useAppNavigation, useGoBack } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { ThemeButton } from '@/components/theme/ThemeButton';
import { colors } from '@/config/colors';
import { Checkbox, Link, Title } from '@/ui';

export const screenProps = { options: standardOptions('') };

/** A greeting for members who come back. Nothing in the app opens it: it leads on to the real forms. */
export default function LoginBackScreen() {
  const navigation = useAppNavigation();
  const goBack = useGoBack();
  // The frame gets no header, so the content must keep clear of the status bar itself: an inset of
  // 47 gives a padding of 77. The inset differs by device, which is why this padding is set while
  // drawing and not in the styles below.
  const { top } = useSafeAreaInsets();
  return (
    <ScreenFrame
      header={null}
      backgroundColor={colors.white}
      contentStyle={[styles.content, { paddingTop: top + 30 }]}
      footer={
        <View style={styles.footer}>
          <Press accessibilityLabel="Back" onPress={goBack} style={styles.back}>
            <SvgIcon name="left" />
          </Press>
          <ThemeButton type="primary" style={styles.signIn} onPress={() => navigation.replace('login')}>
            Sign in
          </ThemeButton>
        </View>
      }
    >
      <Title level={1}>Welcome back</Title>
      <InputFrame addonAfter={<SvgComponent color="#9E9E9E" />} style={styles.field}>
        <Input placeholder="Password" secureTextEntry />
      </InputFrame>
      <View style={styles.row}>
        <Checkbox>Remember Password</Checkbox>
        <Link title="Forgot password?" onPress={() => navigation.replace('user/findPassword')} />
      </View>
    </ScreenFrame>
  );
}

/**
 * In the footer the back button keeps its 66 points and the sign-in button takes the rest. `row`
 * may wrap, so that a narrow screen or large type moves the link below the checkbox.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, gap: 24 },
  field: { paddingHorizontal: 16, borderRadius: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, justifyContent: 'space-between' },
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
