/*
 * Loads the tree or list of goods categories and the details of one, through plain effects named
 * as the fields they fill.
 */
import { type GoodsCategoryRecord, goodsCategoryService } from '@/services/catalogue';
import { emptyInfo, emptyList } from '@/store/held';
import { createModel, createSlice, forEveryone, plainEffects } from '@/store/model';

export const goodsCategory = createModel(
  forEveryone(
    createSlice('goodsCategory', {
      list: emptyList<GoodsCategoryRecord>(),
      info: emptyInfo<GoodsCategoryRecord>(),
    }),
  ),
  plainEffects(goodsCategoryService, 'list', 'info'),
);
