/*
 * Carries an exchange of points from the list and the detail through the calculation to the order,
 * with one field for the reply of each step.
 */
import type { OrderPayment } from '@/services/buy';
import {
  type PointsExchangeCalculation,
  type PointsExchangeListRow,
  type PointsExchangeRecord,
  pointsExchangeService,
} from '@/services/pointsExchange';
import { emptyInfo, emptyList, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import { moneyEffect } from './shared/moneyEffect';

/**
 * create goes through moneyEffect, so the member's assets are read again after it; the other calls
 * move nothing and stay plain.
 */
export const pointsExchange = createModel(
  createSlice('pointsExchange', {
    list: emptyList<PointsExchangeListRow>(),
    info: emptyInfo<PointsExchangeRecord>(),
    skuInfo: emptyInfo<unknown>(),
    calculate: emptyInfo<PointsExchangeCalculation>(),
    create: emptyInfo<OrderPayment>(),
    buyNum: { result: { buy_num: 0 } } as Held<{ buy_num: number }>,
  }),
  {
    ...plainEffects(pointsExchangeService, 'list', 'info', 'skuInfo', 'calculate', 'buyNum'),
    create: moneyEffect(pointsExchangeService.create, 'create'),
  },
);
