/*
 * Puts together the top of a flash sale's page: the price bar, then the head with the usual price,
 * the limit for each member, the share button, stock and sales. The bar is left out when the goods
 * carries no `seckill`, while the head is drawn either way.
 */
import { StyleSheet } from 'react-native';
import { LinePrice } from '@/components/price/LinePrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { GoodsRecord } from '@/services/goodsRecords';
import type { SeckillActivity, SeckillGoodsRecord } from '@/services/seckill';
import { GoodsHead } from './GoodsHead';
import { SalePriceBar } from './SalePriceBar';
import { ShareGoods } from './ShareGoods';
import { limitText } from './saleLimit';

interface Props {
  goods: GoodsRecord & { seckill?: SeckillActivity; seckill_goods?: SeckillGoodsRecord[] };
  sales: number;
  /** Of the page in the mini-program. */
  path: string;
}

/** The name and price of a goods in a flash sale. */
export function SaleHead({ goods, sales, path }: Props) {
  const { seckill, seckill_goods = [] } = goods;
  // Adds up the stocks of all sale SKUs; one that is missing or no number counts as 0, so '3',
  // undefined and 4 give 7.
  const stock = seckill_goods.reduce((sum, one) => sum + (Number(one.seckill_stock) || 0), 0);
  // The bar takes the price of the first sale SKU, or the usual one if there is none. Sharing uses
  // `||`, so an empty title or picture falls back too.
  return (
    <>
      {seckill && <SalePriceBar sale={seckill} price={seckill_goods[0]?.seckill_price ?? goods.price} />}
      <GoodsHead
        goods={goods}
        price={
          <>
            <LinePrice price={goods.price} fontSize={16} />
            <Text style={styles.limit}>{limitText(seckill?.each_limit)}</Text>
          </>
        }
        action={
          <ShareGoods
            path={path}
            title={seckill?.share_title || goods.title}
            img={seckill?.share_img || goods.img}
          />
        }
        foot={[`库存 ${stock}`, `销量 ${sales}`]}
      />
    </>
  );
}

const styles = StyleSheet.create({ limit: { color: colors.faint, fontSize: 13 } });
