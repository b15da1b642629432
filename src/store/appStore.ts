import { reportStoreError } from '@/diagnostics/diagnostics';
import { createModelStore } from './createStore';
import { registry } from './registry';
import type { AppStore, StoreModel } from './types';

declare global {
  /** The one store of the running app; set before the first view is drawn. */
  var appStore: AppStore | undefined;
}

/** A second load of the module, as after a development reload, keeps the store that is there. */
export function ensureAppStore(): AppStore {
  global.appStore ??= createModelStore(
    Object.values(registry) as unknown as StoreModel[],
    reportStoreError,
  ) as unknown as AppStore;
  return global.appStore;
}
