/*
 * Holds the list and the detail of virtual orders, each read by the orderVirtualService call of
 * the same name.
 */
import { orderVirtualService, type VirtualOrderInfo, type VirtualOrderRow } from '@/services/orderVirtual';
import { emptyInfo, type Held, type PagedList } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

/**
 * The list starts as an empty array, so it can be walked before a reply.
 */
export const orderVirtual = createModel(
  createSlice('orderVirtual', {
    list: { result: { list: [] } } as Held<PagedList<VirtualOrderRow>>,
    info: emptyInfo<VirtualOrderInfo>(),
  }),
  plainEffects(orderVirtualService, 'list', 'info'),
);
