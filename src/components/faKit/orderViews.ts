/*
 * Exports one component that draws nothing under the name of each order and refund view, so that
 * `index.ts` can pass the names on.
 */
import type { ComponentType } from 'react';

/** Stands for each order and refund view until its own is there. */
const view: ComponentType<object> = () => null;

/**
 * These names all point to the same function, so a change to `view` reaches every one of them.
 */
export {
  view as OrderAddress,
  view as OrderBaseInfo,
  view as OrderButton,
  view as OrderCard,
  view as OrderCardButton,
  view as OrderCardFooter,
  view as OrderCardGoods,
  view as OrderCardHeader,
  view as OrderContact,
  view as OrderCostList,
  view as OrderFooterAction,
  view as OrderGoodsList,
  view as OrderInvoice,
  view as OrderLogistics,
  view as OrderStateCard,
  view as RefundBaseInfo,
  view as RefundCard,
  view as RefundGoodsCard,
  view as RefundGoodsInfo,
  view as RefundStateCard,
  view as RefundStateReason,
  view as RefundStateSteps,
};
