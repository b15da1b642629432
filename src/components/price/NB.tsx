/*
 * Shows a coin picture beside an amount that Amount.overFormat brings to two decimals: 5 becomes
 * "5.00", 12.999 is cut to "12.99", and an empty text gives "0.00".
 */
import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { antdTheme } from '@/config/antdTheme';
import coin from '@/images/goods/coin.png';
import { Amount } from './amount';

interface NBProps {
  price?: number | string;
  iconSize?: number;
  /**
   * Comes after the default text style and so wins over it, as the password modal does with its
   * larger size.
   */
  fontStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** An amount of the in-app coin. */
export const NB = ({ price = 0, iconSize = 18, fontStyle, style }: NBProps) => (
  <View style={[styles.row, style]}>
    <Image source={coin} resizeMode="contain" style={{ width: iconSize, height: iconSize }} />
    <Text style={[styles.amount, fontStyle]}>{Amount.overFormat(price)}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  amount: { fontSize: 18, fontWeight: 'bold', color: antdTheme.brand_primary },
});
