import type { ReactNode } from 'react';
import { Loaded } from '@/components/Loaded';
import type { Load } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { CheckoutScreen, type Cost } from '@/pages/cart/shared/CheckoutScreen';
import { OrderGoods } from '@/pages/cart/shared/OrderGoods';
import { type CheckoutSteps, useCheckout } from '@/pages/cart/shared/useCheckout';
import type { OrderAmounts } from '@/services/buy';
import type { OrderedGoods } from './orderedGoods';

interface Props<Choices extends object, Amounts extends OrderAmounts>
  extends Pick<
    CheckoutSteps<Choices, Amounts>,
    'choices' | 'calculate' | 'create' | 'invoiced' | 'onPlaced'
  > {
  title?: string;
  /** In place of the title. */
  header?: ReactNode;
  goods: Load<OrderedGoods>;
  num: number;
  /** On the button when nothing is left. */
  soldOut?: string;
  costs: (amounts: Partial<Amounts>) => Cost[];
  total?: (amounts: Partial<Amounts>) => ReactNode;
}

/** The checkout of one goods outside the cart, on the terms of an offer or as a gift. */
export function OfferCheckout<Choices extends object, Amounts extends OrderAmounts>({
  title,
  header,
  goods,
  num,
  soldOut = '已被抢空',
  costs,
  total,
  ...steps
}: Props<Choices, Amounts>) {
  useMembersOnly();
  const { value } = goods;
  const isSoldOut = value !== undefined && value.stock <= 0;
  const checkout = useCheckout({
    ...steps,
    isOverseas: value?.isOverseas,
    blocked: value === undefined || isSoldOut,
  });
  const amounts: Partial<Amounts> = checkout.amounts ?? {};
  return (
    <CheckoutScreen
      checkout={checkout}
      title={title}
      header={header}
      goods={<Loaded load={goods}>{line => <OrderGoods {...line} num={num} />}</Loaded>}
      costs={costs(amounts)}
      total={total?.(amounts)}
      label={isSoldOut ? soldOut : undefined}
    />
  );
}

export const yuan = (amount: string | number = '0.00') => `¥${amount}`;
