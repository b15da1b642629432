import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';

export interface PriceProps {
  price?: number | string;
  /** The size of the integer part; the other parts follow from it. */
  fontSize?: number;
  fontColor?: string;
  style?: StyleProp<ViewStyle>;
}

interface PricePart {
  text: string;
  size: number;
  style?: TextStyle;
}

/** "12.5" in its two parts; a whole number has the decimals "00". */
export function splitPrice(price: string): [whole: string, decimals: string] {
  const [whole = '', decimals = '00'] = price.split('.');
  return [whole, decimals];
}

/** The parts of a price, each in its size, on one bottom line. */
export const PriceRow = ({
  parts,
  color,
  style,
}: {
  parts: PricePart[];
  color: string;
  style?: StyleProp<ViewStyle>;
}) => (
  <View accessible accessibilityLabel={parts.map(part => part.text).join('')} style={[styles.row, style]}>
    {parts.map(({ text, size, style: own }, index) => (
      <Text key={index} style={[styles.part, { color, fontSize: size, lineHeight: size }, own]}>
        {text}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'flex-start' },
  part: { fontWeight: '500' },
});
