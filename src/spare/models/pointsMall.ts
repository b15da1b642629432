/*
 * Keeps what the points mall shows around its goods: the portal page, the id of the rule page and
 * the list of states.
 */
import type { PageRecord } from '@/services/pageRecords';
import { pointsMallService } from '@/services/pointsMall';
import { emptyInfo, emptyList } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

export const pointsMall = createModel(
  createSlice('pointsMall', {
    pagePortal: emptyInfo<PageRecord>(),
    pageRule: emptyInfo<{ id: number }>(),
    stateList: emptyList<unknown>(),
  }),
  plainEffects(pointsMallService, 'pagePortal', 'pageRule', 'stateList'),
);
