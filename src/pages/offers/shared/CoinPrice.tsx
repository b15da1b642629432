import { StyleSheet, View } from 'react-native';
import { Amount } from '@/components/price/amount';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { ThemeStyle } from '@/theme/styles';

interface Props {
  coins: number;
  /** Beside them, in yuan. */
  cash: number;
}

/** What a goods costs that is exchanged for coins. */
export const CoinPrice = ({ coins, cash }: Props) => (
  <View style={styles.row}>
    <Text style={styles.coins}>
      {coins}
      <Text style={styles.unit}> 塔币</Text>
    </Text>
    {cash > 0.01 && (
      <>
        <Text style={styles.unit}>+</Text>
        <GoodsPrice price={Amount.overFormat(cash)} fontSize={18} fontColor={ThemeStyle.themeColor} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 6 },
  coins: { color: ThemeStyle.themeColor, fontSize: 24, lineHeight: 26, fontWeight: '600' },
  unit: { color: ThemeStyle.themeColor, fontSize: 14, lineHeight: 20, fontWeight: '500' },
});
