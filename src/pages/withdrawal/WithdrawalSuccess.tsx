/*
 * Tells the member that the withdrawal has been handed in, and offers one button that goes back.
 * It sends and checks nothing itself, so it should be opened only after the request has gone
 * through.
 */
import { StyleSheet, View } from 'react-native';
import { nightHeader } from '@/components/header/NavHeader';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { MainButton } from '@/components/MainButton';
import { useGoBack } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

export const screenProps = { options: standardOptions() };

export default function WithdrawalSuccess() {
  // The button uses the app's own way back, so where it leads depends on how this screen was
  // reached.
  const goBack = useGoBack();
  return (
    <ScreenFrame header={nightHeader('提现成功')} backgroundColor={colors.white} contentStyle={styles.page}>
      <LucideIcon name="check-circle" size={60} strokeWidth={1.5} color="#27BB30" />
      <Text accessibilityRole="header" style={styles.title}>
        已提交
      </Text>
      <Text style={styles.text}>您的提现申请已成功提交，审核成功后，资金将在2小时内到账</Text>
      <View style={styles.button}>
        <MainButton label="完成" onPress={goBack} />
      </View>
    </ScreenFrame>
  );
}

/**
 * The page centres its children, which would shrink the button to its label; `stretch` gives it
 * the full width within the padding.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 14, paddingTop: 60, paddingHorizontal: 32 },
  title: { color: colors.text, fontSize: 19, fontWeight: '600' },
  text: { color: colors.quiet, fontSize: 14, lineHeight: 21, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 24 },
});
