/*
 * Picks what stands in the cart: a sign-in notice, a failure, a waiting sign, the empty cart or
 * the swipeable rows. A row's presses go to `cart`, except that while managing its checkbox
 * changes `managing.chosen` instead of the tick.
 */
import { LoadFailed } from '@/components/LoadFailed';
import { useAppNavigation } from '@/components/navigation';
import { SignInNotice } from '@/components/SignInNotice';
import { Waiting } from '@/components/Waiting';
import { colors } from '@/config/colors';
import { CartEmpty } from '@/pages/cart/rows/CartEmpty';
import { CartItem } from '@/pages/cart/rows/CartItem';
import { SwipeAction } from '@/ui';
import type { Cart } from './useCart';
import type { Managing } from './useManaging';

interface Props {
  cart: Cart;
  managing: Managing;
  /** The line above the first row, where something else stands above it. */
  ruledFirst?: boolean;
  /** A swiped row closes once one of its buttons was pressed. */
  closeOnAction?: boolean;
}

/** The lines of the cart, or why there are none. */
export function CartLines({ cart, managing, ruledFirst = false, closeOnAction }: Props) {
  const navigation = useAppNavigation();
  const { login, lines, load } = cart;
  // Has to come first: the cart isn't loaded for a guest, who would otherwise be left with the
  // waiting sign.
  if (!login) return <SignInNotice icon="cart" title="请登录后查看相关信息" />;
  // A failure is shown only while there is no list to show, and a retry brings the waiting sign
  // back.
  if (!load.value) {
    return load.failed && !load.loading ? (
      <LoadFailed reason={load.failed} onRetry={load.reload} />
    ) : (
      <Waiting />
    );
  }
  // `lines` is also empty before the first list arrives, so this may only be asked once
  // `load.value` is there.
  if (lines.length === 0) return <CartEmpty />;
  return lines.map((line, index) => (
    <SwipeAction
      key={line.id}
      closeOnAction={closeOnAction}
      right={[
        { text: '移入收藏', backgroundColor: '#E5E5E5', color: '#333', onPress: () => cart.collect([line]) },
        { text: '删除', backgroundColor: colors.brand, onPress: () => cart.remove([line]) },
      ]}
    >
      <CartItem
        line={line}
        ruled={ruledFirst || index > 0}
        checked={managing.on ? managing.chosen.includes(line) : line.is_check === 1}
        onCheck={on => (managing.on ? managing.choose(line, on) : cart.check([line], on))}
        onCount={count => cart.count(line, count)}
        onOpen={() => navigation.navigate('goods/detail', { id: line.goods_id })}
      />
    </SwipeAction>
  ));
}
