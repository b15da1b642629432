/*
 * Draws flash sale goods in the layout that the studio has chosen, below a strip of hours if there
 * are any. useSales supplies the goods, the chosen hour and the one being waited for; the strip
 * hands a choice back to it. Each sale is turned into a card record that also carries the sale
 * itself, so that notes and buttons can read from it what a plain card lacks.
 */
import { StyleSheet, View } from 'react-native';
import type { CardGoods, GoodsCardProps } from '@/components/goods/GoodsCard';
import { ListEmptyView } from '@/components/list/ListEmptyView';
import goodsEmpty from '@/images/fetchStatus/goods_empty.png';
import type { SeckillListItem } from '@/services/seckill';
import type { PageWidgetProps } from '../renderer/contract';
import { GoodsPages } from '../rows/GoodsPages';
import { GoodsRows } from '../rows/GoodsRows';
import { HourStrip } from './flashSale/HourStrip';
import type { FlashSaleOptions } from './flashSale/hours';
import { SaleBanner } from './flashSale/SaleBanner';
import { LastUnits, SaleButton, UnitsLeft } from './flashSale/SaleParts';
import { useSales } from './flashSale/useSales';

/**
 * The whole sale travels with the card, as the functions given as more get nothing but the card.
 */
type SaleGoods = CardGoods & { sale: SeckillListItem };

/** The goods of the shop's flash sales, by the hour where the studio has set hours. */
export default function GoodsSeckill(props: PageWidgetProps<FlashSaleOptions, SeckillListItem[]>) {
  const { hours, hour, waitingFor, choose, goods } = useSales(props);
  const layout = props.payload.options?.layout_style;
  const { hidden } = props;
  // Built within the component, unlike the other two, because the button needs the chosen hour.
  const withButton = ({ sale }: SaleGoods): Partial<GoodsCardProps> => ({
    note: <UnitsLeft goods={sale} />,
    action: <SaleButton goods={sale} hour={hour} label="马上抢" />,
  });
  // While an hour is waited for, the goods stay in place at half opacity. Goods that are undefined
  // show no empty notice, as only a list of length 0 does.
  return (
    <View>
      {hours.length > 0 && (
        <HourStrip hours={hours} chosen={hour} waitingFor={waitingFor} onChoose={choose} />
      )}
      <View style={waitingFor !== undefined && styles.waiting}>
        {layout === PAGES && goods && (
          <GoodsPages goods={goods.map(onCard)} hidden={hidden} more={unitsLeft} />
        )}
        {layout === BANNERS && (
          <View style={styles.banners}>
            {goods?.map(one => (
              <SaleBanner key={one.seckill_id} goods={one} hour={hour} hidden={hidden} />
            ))}
          </View>
        )}
        {layout !== undefined && IN_ROWS.includes(layout) && (
          <GoodsRows
            goods={goods?.map(layout === COLUMNS ? onTaggedCard : onCard)}
            layout={layout}
            hidden={hidden}
            more={layout === LIST ? withButton : layout === COLUMNS ? lastUnits : unitsLeft}
          />
        )}
        {goods?.length === 0 && (
          <ListEmptyView source={goodsEmpty} desc="暂无秒杀商品~" iconStyle={styles.icon} />
        )}
      </View>
    </View>
  );
}

/**
 * The component above reads these only when it renders, after the module has run, so they may
 * stand below it.
 */
const COLUMNS = 1;
const LIST = 4;
/**
 * The layouts that GoodsRows draws. Pages and banners have branches of their own; a layout in none
 * of them draws no goods.
 */
const IN_ROWS = [COLUMNS, 2, LIST];
const PAGES = 5;
const BANNERS = 6;

/** The sale's price, the usual one struck through. */
const onCard = (sale: SeckillListItem): SaleGoods => ({
  ...sale,
  price: sale.seckill_price,
  line_price: sale.price,
  extend: { is_overseas: sale.extend?.is_overseas },
  sale,
});

/** Says before the title that the goods is in a sale. */
const onTaggedCard = (sale: SeckillListItem): SaleGoods => {
  // onCard keeps only is_overseas of the sale's extend, so the flag for the tag is added here. A
  // sale with seckill_price 80 and price 100 becomes a card with price 80 and line_price 100.
  const card = onCard(sale);
  return { ...card, extend: { ...card.extend, seckill_is_show: sale.extend?.seckill_is_show } };
};

/**
 * Both stand outside the component since they need only the card, and so stay the same functions
 * from render to render.
 */
const unitsLeft = ({ sale }: SaleGoods): Partial<GoodsCardProps> => ({ note: <UnitsLeft goods={sale} /> });
const lastUnits = ({ sale }: SaleGoods): Partial<GoodsCardProps> => ({ note: <LastUnits goods={sale} /> });

const styles = StyleSheet.create({
  waiting: { opacity: 0.5 },
  banners: { paddingHorizontal: 15, paddingTop: 10 },
  icon: { width: 50, height: 50 },
});
