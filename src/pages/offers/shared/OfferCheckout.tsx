/*
 * Joins an offer to the shared checkout. The loaded offer is turned into one line of goods, that
 * line decides whether the order may be placed, and the amounts from useCheckout feed the costs
 * and the total. The caller supplies the steps that calculate and create the order.
 */
import type { ReactNode } from 'react';
import { Loaded } from '@/components/Loaded';
import { LoadFailed } from '@/components/LoadFailed';
import type { Load } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { CartOrderFillGoodsItem } from '@/pages/cart/shared/CartOrderFillGoodsItem';
import { CheckoutScreen, type Cost } from '@/pages/cart/shared/CheckoutScreen';
import { type CheckoutSteps, useCheckout } from '@/pages/cart/shared/useCheckout';
import type { OrderAmounts } from '@/services/buy';
import type { OrderedGoods } from './orderedGoods';

interface Props<Offer, Choices extends object, Amounts extends OrderAmounts>
  extends Pick<
    CheckoutSteps<Choices, Amounts>,
    'choices' | 'calculate' | 'create' | 'invoiced' | 'onPlaced'
  > {
  title?: string;
  /** In place of the title. */
  header?: ReactNode;
  offer: Load<Offer>;
  /** What is bought, as the offer stands now. */
  goods: (offer: Offer) => OrderedGoods | undefined;
  num: number;
  /** On the button when nothing is left. */
  soldOut?: string;
  /**
   * Gets an empty object until there are amounts, so it has to cope with each field being absent.
   */
  costs: (amounts: Partial<Amounts>) => Cost[];
  total?: (amounts: Partial<Amounts>) => ReactNode;
}

/** The checkout of one goods outside the cart, on the terms of an offer or as a gift. */
export function OfferCheckout<Offer, Choices extends object, Amounts extends OrderAmounts>({
  title,
  header,
  offer,
  goods,
  num,
  soldOut = '已被抢空',
  costs,
  total,
  ...steps
}: Props<Offer, Choices, Amounts>) {
  useMembersOnly();
  // Undefined both while the offer has no value and when the offer no longer has the goods. Only
  // the second case reaches the notice inside Loaded.
  const line = offer.value ? goods(offer.value) : undefined;
  // A missing line doesn't count as sold out, so the button keeps its usual label while the offer
  // loads.
  const isSoldOut = line !== undefined && line.stock <= 0;
  // The two values set here come after the spread steps, so they win. Blocking on a missing line
  // keeps an order from being placed before its goods are known.
  const checkout = useCheckout({
    ...steps,
    isOverseas: line?.isOverseas,
    blocked: line === undefined || isSoldOut,
  });
  const amounts: Partial<Amounts> = checkout.amounts ?? {};
  return (
    <CheckoutScreen
      checkout={checkout}
      title={title}
      header={header}
      goods={
        <Loaded load={offer}>
          {() =>
            line ? (
              <CartOrderFillGoodsItem {...line} num={num} />
            ) : (
              <LoadFailed reason="商品已下架或规格已变" onRetry={offer.reload} />
            )
          }
        </Loaded>
      }
      costs={costs(amounts)}
      total={total?.(amounts)}
      label={isSoldOut ? soldOut : undefined}
    />
  );
}
