import { type Load, useLoad } from '@/components/useLoad';
import { useAsk, useStore } from '@/store/hooks';
import { type AreaOption, getAntAreaList } from '@/utils/areaOptions';

/** All regions, for a picker. They are read once for all screens. */
export function useRegions(): Pick<Load<unknown>, 'failed' | 'reload'> & { regions: AreaOption[] } {
  const ask = useAsk();
  const list = useStore(state => state.area.list);
  const { failed, reload } = useLoad(() => ask({ type: 'area/list' }), { wait: list.length > 0 });
  return { regions: getAntAreaList(list), failed, reload };
}
