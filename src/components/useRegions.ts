/*
 * Reads the regions through `useLoad`, but hands them out from the store, where every screen finds
 * the same list.
 */
import { useDispatch, useStore } from '@/store/hooks';
import type { ApiResponse } from '@/utils/apiResponse';
import { type AreaOption, getAntAreaList } from '@/utils/areaOptions';
import { type Load, useLoad } from './useLoad';

/** All regions, for a picker. They are read once for all screens. */
export function useRegions(): Pick<Load<unknown>, 'failed' | 'reload'> & { regions: AreaOption[] } {
  const dispatch = useDispatch();
  const list = useStore(state => state.area.list);
  const read = () => new Promise<ApiResponse>(callback => void dispatch({ type: 'area/list', callback }));
  // A list that already has entries is not asked for again; an empty one is read on mount.
  const { failed, reload } = useLoad(read, { wait: list.length > 0 });
  return { regions: getAntAreaList(list), failed, reload };
}
