/*
 * Holds the steps of a purchase, from the calculated price to the order and its payment. Reading
 * steps use plain effects; create and pay go through moneyEffect. The price starts as a null
 * result, so readers must check it first.
 */
import { buyService, type OrderCalculation, type OrderPayment, type PayReply } from '@/services/buy';
import { emptyInfo, emptyReply, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import { moneyEffect } from './shared/moneyEffect';

export const buy = createModel(
  createSlice('buy', {
    calculate: { result: null } as Held<OrderCalculation, null>,
    info: emptyInfo<unknown>(),
    create: emptyReply<OrderPayment>(),
    pay: emptyReply<PayReply>(),
  }),
  {
    ...plainEffects(buyService, 'calculate', 'info'),
    create: moneyEffect(buyService.create, 'create'),
    pay: moneyEffect(buyService.pay, 'pay'),
  },
);
