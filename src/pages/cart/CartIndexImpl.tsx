/*
 * Shows the cart at the head of a page whose other blocks are loaded through pageService. One cart
 * object from useCart, and the managing state built on it, are shared by the lines, the footer and
 * the switch in the header. CartLines is the list header of BasePage, so the frame's own scrolling
 * is turned off.
 */
import { NavHeader } from '@/components/header/NavHeader';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { BasePage } from '@/pages/page/shared/BasePage';
import { pageService } from '@/services/page';
import { CartFooter } from './list/CartFooter';
import { CartLines } from './list/CartLines';
import { ManageSwitch } from './list/ManageSwitch';
import { useCart } from './list/useCart';
import { useManaging } from './list/useManaging';

export const screenProps = { options: standardOptions('购物车') };

const SIGNS = { member: 20002, guest: 20001 };
/**
 * Used while page.value is missing, so the cart shows without waiting for the blocks.
 */
const NO_BLOCKS = { background_color: colors.page };

/** The cart, with what the studio recommends below it. */
export default function CartIndexImpl() {
  const cart = useCart();
  const managing = useManaging(cart);
  // Logging in or out changes the sign, which is both the argument of the request and the subject
  // of the load.
  const sign = cart.login ? SIGNS.member : SIGNS.guest;
  const page = useLoad(signal => pageService.extra({ sign }, { signal }), { subject: sign, quiet: true });
  return (
    <ScreenFrame
      scroll={false}
      header={
        <NavHeader
          left
          title="购物车"
          backgroundColor={colors.page}
          right={<ManageSwitch cart={cart} managing={managing} />}
        />
      }
      footer={cart.lines.length > 0 && <CartFooter cart={cart} managing={managing} />}
    >
      <BasePage
        page={page.value ?? NO_BLOCKS}
        onPullDownRefresh={cart.refresh}
        ListHeaderComponent={<CartLines ruledFirst closeOnAction={false} cart={cart} managing={managing} />}
      />
    </ScreenFrame>
  );
}
