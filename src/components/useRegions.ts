import { useDispatch, useStore } from '@/store/hooks';
import type { ApiResponse } from '@/utils/apiResponse';
import { type AreaOption, getAntAreaList } from '@/utils/areaOptions';
import { useLoad } from './useLoad';

/** All regions, for a picker. They are read once for all screens. */
export function useRegions(): AreaOption[] {
  const dispatch = useDispatch();
  const regions = useStore(state => state.area.list);
  useLoad(() => new Promise<ApiResponse>(callback => void dispatch({ type: 'area/list', callback })), {
    wait: regions.length > 0,
  });
  return getAntAreaList(regions);
}
