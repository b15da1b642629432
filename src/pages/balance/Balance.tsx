import { StyleSheet, View } from 'react-native';
import { noHeader } from '@/components/header/NavHeader';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useAssets } from '@/components/useAssets';
import { colors } from '@/config/colors';

export const screenProps = { options: standardOptions() };

/** The money that the member has with the studio. */
export default function Balance() {
  const navigation = useAppNavigation();
  const assets = useAssets();
  return (
    <ScreenFrame header={noHeader} backgroundColor={colors.white} contentStyle={styles.page}>
      <Text style={styles.caption}>当前学分</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {assets?.balance ?? ' '}
      </Text>
      <View style={styles.button}>
        <MainButton label="去充值" onPress={() => navigation.navigate('balance/recharge')} />
      </View>
      <Press
        accessibilityRole="link"
        onPress={() => navigation.navigate('withdrawal/index')}
        style={styles.link}
      >
        <Text style={styles.linkText}>提现服务</Text>
      </Press>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 96, paddingHorizontal: 24 },
  caption: { color: colors.faint, fontSize: 15 },
  amount: {
    marginTop: 14,
    color: colors.text,
    fontSize: 48,
    lineHeight: 58,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
  },
  button: { width: 220, marginTop: 48 },
  link: { minHeight: 44, justifyContent: 'center', marginTop: 12, paddingHorizontal: 16 },
  linkText: { color: colors.link, fontSize: 14 },
});
