/*
 * Draws the cart's bar in one of two forms, picked by `managing.on`. The settling form works from
 * the ticks that the lines carry and changes them through `cart.check`; the managing form works
 * from the separate `managing.chosen`, so choosing there leaves the ticks alone. Both share one
 * checkbox for all lines.
 */
import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { SmallButton } from '@/components/SmallButton';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { CartCheckbox } from '@/pages/cart/rows/CartCheckbox';
import { useTextScale } from '@/theme/fonts';
import { totalsOf } from './cartLines';
import type { Cart } from './useCart';
import type { Managing } from './useManaging';

interface Props {
  cart: Cart;
  managing: Managing;
}

/** What the ticked lines cost and the way to the checkout; while managing, what can be done with the chosen ones. */
export const CartFooter = ({ cart, managing }: Props) =>
  managing.on ? <ManageFooter cart={cart} managing={managing} /> : <SettleFooter cart={cart} />;

/**
 * Totals are worked out from `lines` at each render, so a change counts as soon as it shows. Two
 * pieces at 89.00 and one at 10.50, all ticked, give 3 pieces and "188.50".
 */
function SettleFooter({ cart }: { cart: Cart }) {
  const { lines } = cart;
  const { cart_ids, pieces, total } = totalsOf(lines);
  // Grows with the text scale, to 105 at a scale of 1.5, so that the row wraps before the total is
  // squeezed below it.
  const minWidth = 70 * useTextScale();
  return (
    <View style={styles.row}>
      <All checked={cart_ids.length === lines.length} onChange={on => cart.check(lines, on)} />
      <View style={[styles.total, { minWidth }]}>
        <Text style={styles.text}>合计：</Text>
        <GoodsPrice price={total} fontSize={18} />
      </View>
      <MainButton
        label={`去结算(${pieces}件)`}
        disabled={pieces === 0}
        busy={cart.settling}
        onPress={cart.settle}
      />
    </View>
  );
}

/**
 * The buttons stay enabled with nothing chosen, since the actions of `useManaging` answer that
 * with a notice.
 */
const ManageFooter = ({ cart, managing }: Props) => (
  <View style={styles.row}>
    <All checked={managing.chosen.length === cart.lines.length} onChange={managing.chooseAll} />
    <View style={styles.actions}>
      <SmallButton large label="移入收藏" onPress={managing.collect} />
      <SmallButton large kind="brandLine" label="删除" onPress={managing.remove} />
    </View>
  </View>
);

const All = ({ checked, onChange }: { checked: boolean; onChange: (on: boolean) => void }) => (
  <CartCheckbox checked={checked} onPress={onChange} accessibilityLabel={tx('全选')}>
    <Text style={styles.text}>全选</Text>
  </CartCheckbox>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  text: { color: colors.text, fontSize: 14 },
  total: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
  actions: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
});
