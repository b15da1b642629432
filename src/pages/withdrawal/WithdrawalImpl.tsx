/*
 * Shows the member's balance as one large figure under a caption. `useAssetsLoad` supplies the
 * load, and `Figure` takes it together with a function that picks `balance` from the assets and
 * formats it.
 */
import { StyleSheet, View } from 'react-native';
import { nightHeader } from '@/components/header/NavHeader';
import { Amount } from '@/components/price/amount';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useAssetsLoad } from '@/components/useAssets';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { Figure } from '@/pages/balance/shared/Figure';

export const screenProps = { options: standardOptions() };

/** The money that the member could withdraw. */
export default function WithdrawalImpl() {
  // Called for its effect alone: the result is not used, and the screen's content does not depend
  // on it.
  useMembersOnly();
  const load = useAssetsLoad();
  return (
    <ScreenFrame header={nightHeader('我的积分')}>
      <View style={styles.block}>
        <Text style={styles.caption}>学员积分</Text>
        <Figure load={load} read={({ balance }) => Amount.overFormat(balance)} />
      </View>
    </ScreenFrame>
  );
}

/**
 * The white block spans the figure and its caption, both centred.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10, paddingVertical: 36, backgroundColor: colors.white },
  caption: { color: colors.quiet, fontSize: 14 },
});
