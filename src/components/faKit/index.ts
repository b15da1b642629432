export { AddressCard } from './AddressCard';
export { Area } from './Area';
export { Cell } from './Cell';
export { Countdown } from './Countdown';
export { Field } from './Field';
export { FieldCell } from './FieldCell';
export { FixedBottom } from './FixedBottom';
export {
  OrderAddress,
  OrderBaseInfo,
  OrderButton,
  OrderCard,
  OrderCardButton,
  OrderCardFooter,
  OrderCardGoods,
  OrderCardHeader,
  OrderContact,
  OrderCostList,
  OrderFooterAction,
  OrderGoodsList,
  OrderInvoice,
  OrderLogistics,
  OrderStateCard,
  RefundBaseInfo,
  RefundCard,
  RefundGoodsCard,
  RefundGoodsInfo,
  RefundStateCard,
  RefundStateReason,
  RefundStateSteps,
} from './orderViews';
export { Rater } from './Rater';
export { TimeFormat } from './TimeFormat';
