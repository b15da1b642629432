/*
 * Draws a price as a number of coins with its unit, followed by a plus sign and an amount in yuan
 * when there is cash to pay as well. Every size is derived from the one font size.
 */
import { StyleSheet, View } from 'react-native';
import { Amount } from '@/components/price/amount';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

interface Props {
  coins: number;
  /** Beside them, in yuan. */
  cash: number;
  /** Of the coins; the other parts follow from it. */
  fontSize?: number;
}

/** What a goods costs that is exchanged for coins. */
export function CoinPrice({ coins, cash, fontSize = 24 }: Props) {
  // Rounded to whole numbers: at 24 the unit gets size 14 (from 14.4) and line height 20 (from
  // 20.4). The cash is drawn at 18 and the gap between the parts is 6.
  const unit = { fontSize: Math.round(fontSize * 0.6), lineHeight: Math.round(fontSize * 0.85) };
  return (
    <View style={[styles.row, { columnGap: fontSize / 4 }]}>
      <Text style={[styles.coins, { fontSize, lineHeight: fontSize + 2 }]}>
        {coins}
        <Text style={[styles.unit, unit]}> 塔币</Text>
      </Text>
      {cash > 0.01 && (
        <>
          <Text style={[styles.unit, unit]}>+</Text>
          <GoodsPrice price={Amount.overFormat(cash)} fontSize={fontSize * 0.75} fontColor={colors.price} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  coins: { color: colors.price, fontWeight: '600' },
  unit: { color: colors.price, fontWeight: '500' },
});
