/*
 * Holds the goods offered for points in a slice apart from other goods, with list as its effect.
 */
import type { GoodsRecord } from '@/services/goodsRecords';
import { pointsGoodsService } from '@/services/pointsMall';
import { emptyInfo, emptyList } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

export const pointsGoods = createModel(
  createSlice('pointsGoods', { list: emptyList<GoodsRecord>(), info: emptyInfo<GoodsRecord>() }),
  plainEffects(pointsGoodsService, 'list'),
);
