/*
 * Shows the cart without further blocks around it. The cart object and its managing state are
 * created once here and handed to the lines, footer and switch, so these act on the same state.
 * Refreshing is offered only with a login, and the footer only while there are lines.
 */
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { CartFooter } from './list/CartFooter';
import { CartLines } from './list/CartLines';
import { ManageSwitch } from './list/ManageSwitch';
import { useCart } from './list/useCart';
import { useManaging } from './list/useManaging';

export const screenProps = { options: standardOptions('购物车') };

/** The cart on its own, as flash sales and exchanges open it. */
export default function CartListImpl() {
  const cart = useCart();
  const managing = useManaging(cart);
  return (
    <ScreenFrame
      title="购物车"
      right={<ManageSwitch cart={cart} managing={managing} />}
      onRefresh={cart.login ? cart.refresh : undefined}
      footer={cart.lines.length > 0 && <CartFooter cart={cart} managing={managing} />}
    >
      <CartLines cart={cart} managing={managing} />
    </ScreenFrame>
  );
}
