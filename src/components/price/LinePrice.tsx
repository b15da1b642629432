/*
 * Shows a struck-through price in the theme's muted colour unless another is given.
 */
import type { TextStyle } from 'react-native';
import { useLook } from '@/theme/look';
import { type PriceProps, PriceRow, splitPrice } from './PriceRow';

/**
 * Goes on the digits only; the currency sign stays unstruck.
 */
const struck: TextStyle = { textDecorationLine: 'line-through' };

/** A list price, struck through; what has none shows nothing. */
export function LinePrice({ price = 0, fontSize = 12, fontColor, style }: PriceProps) {
  const { muted } = useLook();
  // Written as a negation so that text which is no number, being NaN, is dropped along with zero
  // and negatives. The hook above must stay before this return.
  if (!(Number(price) > 0)) return null;
  const [whole, decimals] = splitPrice(String(price));
  return (
    <PriceRow
      color={fontColor ?? muted}
      style={style}
      parts={[
        { text: '¥', size: fontSize - 4, style: { marginRight: 2 } },
        { text: whole, size: fontSize, style: struck },
        { text: `.${decimals}`, size: fontSize - 2, style: struck },
      ]}
    />
  );
}
