/*
 * Backs the customer service chat with goods to pick from, the goods viewed before, and the user's
 * details. The fields start as empty lists or infos, except isService, whose readers must handle
 * two shapes: state at the top, or inside result.
 */
import type { GoodsRecord } from '@/services/goodsRecords';
import { customerServiceService } from '@/spare/services/customerService';
import { emptyInfo, emptyList } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { ApiResponse } from '@/utils/apiResponse';

export const customerService = createModel(
  createSlice('customerService', {
    goodsList: emptyList<GoodsRecord>(),
    footprint: emptyList<GoodsRecord>(),
    list: emptyList<unknown>(),
    /** A bare flag until the first reply takes its place. */
    isService: { state: 0 } as { state: number } | ApiResponse<{ state: number }>,
    userInfo: emptyInfo<unknown>(),
  }),
  plainEffects(customerServiceService, 'goodsList', 'footprint', 'list', 'isService', 'userInfo'),
);
