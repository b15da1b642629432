import type { TextStyle } from 'react-native';
import type { GoodsExtend, GoodsRecord, GoodsTag } from '@/services/goodsRecords';
import { PublicStyles } from '@/theme/styles';
import { Arr } from '@/utils/arr';

/** Which price a goods card shows, and which one struck through. */
export class GoodsItemUtils {
  private price: GoodsRecord['price'];
  private linePrice: GoodsRecord['line_price'];

  constructor(private goods: Pick<GoodsRecord, 'price' | 'line_price' | 'extend'>) {
    this.price = goods.price;
    this.linePrice = goods.line_price;
  }

  /** Takes the flash-sale price, with the usual one struck through, while there is one. */
  matchLowestPrice(): void {
    const { price, line_price, extend } = this.goods;
    const sale = extend?.seckill_is_show ? extend.seckill_price : undefined;
    const inSale = sale !== undefined && Number.parseFloat(String(sale)) > 0;
    this.price = inSale ? sale : price;
    this.linePrice = inSale ? price : line_price;
  }

  getPrice = () => this.price;
  getLinePrice = () => this.linePrice;
}

export interface TitleTag {
  text: string;
  style?: TextStyle;
}

export const Tags = {
  /** The tags before a goods' title, but for the kinds not wanted. */
  forTitle: (extend: GoodsExtend | undefined, unwanted: ('seckill' | 'overseas')[] = []): TitleTag[] => [
    ...(extend?.seckill_is_show === 1 && !Arr.inArray('seckill', unwanted)
      ? [{ text: ' 秒杀 ', style: PublicStyles.seckillTag }]
      : []),
    ...(extend?.is_overseas === 1 && !Arr.inArray('overseas', unwanted)
      ? [{ text: ' 海外直邮 ', style: PublicStyles.overseasTag }]
      : []),
  ],
};

export const Ratio = {
  /** A ratio without trailing zeros: "12.50" is "12.5". */
  simple: (ratio: number | string): string =>
    String(ratio).replace(/^([^.]*)\.([^.]*?)0+$/, (_, whole: string, decimals: string) =>
      decimals ? `${whole}.${decimals}` : whole,
    ),
};

export const Hidden = {
  /** The row, from 1, of a card in a grid of two columns. */
  getRow2: (index: number): number => Math.floor(index / 2) + 1,
};

/** A tag for what coins can do. */
export const coinTag = (title: string): GoodsTag => ({
  title,
  background_color: '#FCF7F0',
  font_color: '#ac8356',
  border_color: '#EBD9C3',
});

/** The goods with a tag, before its own, that tells how much of its price coins can pay. */
export function withPayable<Goods extends Pick<GoodsRecord, 'tags' | 'extend'>>(goods: Goods): Goods {
  const ratio = goods.extend?.points_exchange_ratio ?? 0;
  if (!(Number(ratio) > 0)) return goods;
  return { ...goods, tags: [coinTag(`可抵扣${Ratio.simple(ratio)}%`), ...(goods.tags ?? [])] };
}
