import { tx } from '@/i18n/tx';
import { ThemeStyle } from '@/theme/styles';
import { type PriceProps, PriceRow, splitPrice } from './PriceRow';

/** A discount as a share of ten: "8.5折". */
export function GoodsDiscount({
  price = 0,
  fontSize = 14,
  fontColor = ThemeStyle.priceColor,
  style,
}: PriceProps) {
  const [whole, decimals] = splitPrice(String(price));
  return (
    <PriceRow
      color={fontColor}
      style={style}
      parts={[
        { text: whole, size: fontSize },
        { text: `.${decimals}`, size: fontSize - 4 },
        { text: tx('折'), size: fontSize - 6, style: { marginRight: 2, paddingBottom: 1 } },
      ]}
    />
  );
}
