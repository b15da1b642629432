/*
 * Shows the member's balance, with ways on to paying in and to withdrawal. Two reads feed the
 * page: the assets, from which Figure picks the balance, and an open recharge, which
 * EarlierRecharge is given to show. The page changes no money itself; its button and link just
 * navigate to other screens.
 */
import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useAssetsLoad } from '@/components/useAssets';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { EarlierRecharge, useOpenRecharge } from './recharge/EarlierRecharge';
import { Figure } from './shared/Figure';

export const screenProps = { options: standardOptions() };

/** The money that the member has with the studio. */
export default function Balance() {
  useMembersOnly();
  const navigation = useAppNavigation();
  // The load goes to Figure as a whole together with a reader, so that Figure knows the state of
  // the load and not just the number.
  const load = useAssetsLoad();
  // Only the value is used here; BalanceRecharge also reloads and changes it through the same
  // hook.
  const recharge = useOpenRecharge();
  return (
    <ScreenFrame title="我的学分" backgroundColor={colors.white} contentStyle={styles.page}>
      <Text style={styles.caption}>当前学分</Text>
      <Figure style={styles.amount} load={load} read={assets => assets.balance} />
      <EarlierRecharge recharge={recharge.value} />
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

/**
 * The link's minHeight of 44 gives its small text an area that a finger can hit.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 48, paddingHorizontal: 24 },
  caption: { color: colors.quiet, fontSize: 15 },
  amount: { marginTop: 14 },
  button: { width: 220, marginTop: 48 },
  link: { minHeight: 44, justifyContent: 'center', marginTop: 12, paddingHorizontal: 16 },
  linkText: { color: colors.link, fontSize: 14 },
});
