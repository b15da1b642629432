/*
 * Keeps the replies of the order calls in one slice and defines the effects that make those calls.
 * An effect has the name of the field it belongs to, and the fields start in a shape that can be
 * read before a reply has come.
 */
import {
  type OrderGoodsInfo,
  type OrderInfo,
  type OrderRecord,
  type OrderStateCounts,
  orderService,
} from '@/services/order';
import { emptyInfo, emptyList, emptyReply, type Held, type PagedList } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import { moneyEffect } from './shared/moneyEffect';

/**
 * Zero for each state, so that a count can be read from stateNum before the first reply.
 */
const noOrders: OrderStateCounts = {
  state_new: 0,
  state_pay: 0,
  state_send: 0,
  state_success: 0,
  state_close: 0,
  state_unevaluate: 0,
  state_refund: 0,
};

/**
 * cancel stays out of the plainEffects names because moneyEffect wraps it: once the call has run,
 * 'user/assetsInfo' is put, and a call that throws skips that.
 */
export const order = createModel(
  createSlice('order', {
    stateNum: { result: noOrders } as Held<OrderStateCounts>,
    list: emptyInfo<PagedList<OrderRecord>>(),
    info: { result: { info: null, order_log: null } } as Held<OrderInfo, { info: null; order_log: null }>,
    cancel: emptyReply(),
    confirmReceipt: emptyReply(),
    deliverInfo: emptyList<unknown>(),
    logistics: emptyInfo<{ url: string }>(),
    goodsList: emptyReply(),
    goodsInfo: emptyInfo<OrderGoodsInfo>(),
  }),
  {
    ...plainEffects(
      orderService,
      'stateNum',
      'list',
      'info',
      'confirmReceipt',
      'deliverInfo',
      'logistics',
      'goodsList',
      'goodsInfo',
    ),
    cancel: moneyEffect(orderService.cancel, 'cancel'),
  },
);
