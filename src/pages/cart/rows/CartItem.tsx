/*
 * Draws one cart line with its checkbox, picture, title, spec, price and stepper. It holds no
 * state: a press only calls one of the callbacks, and the row changes when a new `line` or
 * `checked` comes in. The stock is turned into a number once and then serves both the shortage
 * text and the stepper's upper limit.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { Goods } from '@/models/shared/goodsRules';
import { GoodsStepper } from '@/pages/goods/shared/GoodsStepper';
import type { CartRowRecord } from '@/services/cart';
import { CartCheckbox } from './CartCheckbox';

interface Props {
  line: CartRowRecord;
  checked: boolean;
  /** Parted from what stands above it. */
  ruled: boolean;
  /**
   * Told the state wanted, not the present one.
   */
  onCheck: (checked: boolean) => void;
  /**
   * Told the new count, not the step: plus on 2 tells 3.
   */
  onCount: (count: number) => void;
  onOpen: () => void;
}

const UNTOLD = 99;

/** The most of a cart line: 99 where the shop tells no stock. */
const mostOf = ({ goods_stock }: { goods_stock?: CartRowRecord['goods_stock'] | null }) =>
  goods_stock === undefined || goods_stock === null || goods_stock === '' ? UNTOLD : Number(goods_stock);

/** A line of the cart. */
export function CartItem({ line, checked, ruled, onCheck, onCount, onOpen }: Props) {
  const { goods_title: title, goods_num } = line;
  // An empty string would become 0 as a number and read as sold out, so `mostOf` takes it as
  // untold; '2' becomes 2.
  const most = mostOf(line);
  const spec = Goods.getSkuSpecSimpleString({ spec: line.goods_spec });
  // React Native takes no bare text inside a `View`, so `!!` turns an empty `spec` into false. The
  // shortage text needs a stock below the count: 2 against 5 tells what is left, 0 tells that
  // there is none, and 2 against 2 shows nothing.
  return (
    <View style={[styles.row, ruled && styles.ruled]}>
      <CartCheckbox checked={checked} accessibilityLabel={title} onPress={onCheck} />
      <Press accessibilityLabel={title} onPress={onOpen}>
        <ThemeFastImage source={{ uri: line.goods_sku_img }} style={styles.cover} />
      </Press>
      <View style={styles.texts}>
        <Press accessibilityRole="link" hitSlop={0} onPress={onOpen}>
          <Text numberOfLines={2} style={styles.title}>
            {written(title)}
          </Text>
        </Press>
        {!!spec && (
          <Text numberOfLines={2} style={styles.spec}>
            {written(spec)}
          </Text>
        )}
        {most < goods_num && <Text style={styles.short}>{most > 0 ? `仅剩 ${most} 件` : '没有库存了'}</Text>}
        <View style={styles.foot}>
          <GoodsPrice price={line.goods_price} fontSize={17} />
          <GoodsStepper stock={most} value={goods_num} onChange={onCount} />
        </View>
      </View>
    </View>
  );
}

/**
 * The texts are at least as high as the 90 of the picture and `foot` takes the height left over,
 * which keeps price and stepper at the bottom; they wrap when large text leaves no room side by
 * side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, backgroundColor: colors.white },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#EAEAEA' },
  cover: { width: 90, height: 90, borderRadius: 8 },
  texts: { flex: 1, minHeight: 90, gap: 4 },
  title: { color: colors.text, fontSize: 14, lineHeight: 20 },
  spec: { color: colors.quiet, fontSize: 12, lineHeight: 17 },
  short: { color: colors.error, fontSize: 12, lineHeight: 17 },
  foot: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    rowGap: 6,
    justifyContent: 'space-between',
    paddingTop: 4,
  },
});
