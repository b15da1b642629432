/*
 * Holds suppliers in a slice for everyone; info is null inside its result until a reply comes, so
 * readers must check it.
 */
import { type SupplierRecord, supplierService } from '@/services/catalogue';
import { emptyList, type Held } from '@/store/held';
import { createModel, createSlice, forEveryone, plainEffects } from '@/store/model';

export const supplier = createModel(
  forEveryone(
    createSlice('supplier', {
      list: emptyList<SupplierRecord>(),
      info: { result: { info: null } } as Held<SupplierRecord, { info: null }>,
    }),
  ),
  plainEffects(supplierService, 'list', 'info'),
);
