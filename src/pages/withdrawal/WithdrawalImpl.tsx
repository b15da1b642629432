import { StyleSheet, View } from 'react-native';
import { nightHeader } from '@/components/header/NavHeader';
import { Amount } from '@/components/price/amount';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useAssets } from '@/components/useAssets';
import { colors } from '@/config/colors';

export const screenProps = { options: standardOptions() };

/** The money that the member could withdraw. */
export default function Withdrawable() {
  const balance = useAssets()?.balance;
  return (
    <ScreenFrame header={nightHeader('我的积分')}>
      <View style={styles.block}>
        <Text style={styles.caption}>学员积分</Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
          {balance === undefined ? ' ' : Amount.overFormat(balance)}
        </Text>
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 10, paddingVertical: 36, backgroundColor: '#fff' },
  caption: { color: colors.faint, fontSize: 14 },
  amount: {
    color: colors.text,
    fontSize: 50,
    lineHeight: 60,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
  },
});
