/*
 * Shows a picture and a short text in place of the cart's rows.
 */
import { ListEmptyView } from '@/components/list/ListEmptyView';
import emptyCart from '@/images/fetchStatus/cart_empty.png';

export const CartEmpty = () => <ListEmptyView source={emptyCart} desc="购物车空空如也" />;
