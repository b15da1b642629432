/*
 * Shows a selling price through PriceRow and is drawn again only when a prop changes; a style
 * object made inline counts as a change.
 */
import { memo } from 'react';
import { colors } from '@/config/colors';
import { Amount } from './amount';
import { type PriceProps, PriceRow, splitPrice } from './PriceRow';

/** A selling price: "¥12.50" with the integer part largest. */
export const GoodsPrice = memo(function GoodsPrice({
  price = 0,
  fontSize = 14,
  fontColor = colors.price,
  style,
}: PriceProps) {
  // Amount.amount cuts and does not round: 12.999 gives "12" and "99".
  const [whole, decimals] = splitPrice(Amount.amount(price));
  return (
    <PriceRow
      color={fontColor}
      style={style}
      parts={[
        { text: '¥', size: fontSize - 4, style: { marginRight: 2, paddingBottom: 1 } },
        { text: whole, size: fontSize },
        { text: `.${decimals}`, size: fontSize - 2 },
      ]}
    />
  );
});
