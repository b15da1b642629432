/*
 * Holds the replies of a seckill purchase, from the list and the record to the calculation and the
 * created order.
 */
import type { OrderPayment } from '@/services/buy';
import {
  type SeckillCalculation,
  type SeckillListItem,
  type SeckillRecord,
  seckillService,
} from '@/services/seckill';
import { emptyInfo, emptyList } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

/**
 * Field and effect share a name, so a new call needs both an entry here and its name below.
 */
export const seckill = createModel(
  createSlice('seckill', {
    list: emptyList<SeckillListItem>(),
    info: emptyInfo<SeckillRecord>(),
    skuInfo: emptyInfo<unknown>(),
    calculate: emptyInfo<SeckillCalculation>(),
    create: emptyInfo<OrderPayment>(),
  }),
  plainEffects(seckillService, 'list', 'info', 'skuInfo', 'calculate', 'create'),
);
