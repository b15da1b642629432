/*
 * Shows a discount in the small-print layout of PriceRow, choosing by locale between the share of
 * ten and the percentage taken off.
 */
import { colors } from '@/config/colors';
import { getCurrentLocale } from '@/i18n/locale';
import { tx } from '@/i18n/tx';
import { percentOff } from './amount';
import { type PriceProps, PriceRow, splitPrice } from './PriceRow';

/** A discount as a share of ten, in English as what it takes off. */
export function GoodsDiscount({ price = 0, fontSize = 14, fontColor = colors.price, style }: PriceProps) {
  // 8.5 becomes "8" and ".5", a whole 8 becomes "8" and ".00". In English percentOff(8.5) gives 15
  // and these two go unused.
  const [whole, decimals] = splitPrice(String(price));
  return (
    <PriceRow
      color={fontColor}
      style={style}
      parts={[
        ...(getCurrentLocale() === 'en-US'
          ? [{ text: String(percentOff(price)), size: fontSize }]
          : [
              { text: whole, size: fontSize },
              { text: `.${decimals}`, size: fontSize - 4 },
            ]),
        { text: tx('折'), size: fontSize - 6, style: { marginRight: 2, paddingBottom: 1 } },
      ]}
    />
  );
}
