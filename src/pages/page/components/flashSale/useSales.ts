/*
 * Keeps a flash sale block on one hour's goods and loads them for the first draw, for paging and
 * for a tap on another hour. All three go through the same query and write their outcome into the
 * block's record with onChange, from which the goods are read back.
 */
import { useImperativeHandle, useState } from 'react';
import { type SeckillListItem, seckillService } from '@/services/seckill';
import { reasonOf, succeeded, success } from '@/utils/apiResponse';
import { useLatestLoad } from '@/utils/latest';
import { listOf } from '@/utils/listOf';
import { toasts } from '@/utils/toasts';
import type { PageWidgetProps } from '../../renderer/contract';
import { nextPage } from '../../rows/nextPage';
import { type FlashSaleOptions, firstHour, hourOf, hourQuery, saleQuery } from './hours';

type Props = Pick<
  PageWidgetProps<FlashSaleOptions, SeckillListItem[]>,
  'payload' | 'read' | 'onChange' | 'ref'
>;

const nothing = success({ list: [], total_number: 0 });

/** The goods of one hour at a time. The hour in view changes once the goods of the other one are there. */
export function useSales({ payload, read, onChange, ref }: Props) {
  const { options = {} } = payload;
  const hours = listOf(options.hours);
  // Worked out once, at the first draw: loading replaces payload.data with loaded rows, which must
  // not be taken for the picked goods later.
  const [{ query, first, nonePicked }] = useState(() => {
    const picked = listOf(payload.picked ?? payload.data);
    return {
      query: saleQuery(options, picked),
      first: firstHour(hours, hourOf(Date.now())),
      nonePicked: options.source_type === 'choose' && picked.length === 0,
    };
  });
  const hour = options.hour ?? first;
  const [waitingFor, setWaitingFor] = useState<number>();
  const load = useLatestLoad();

  const ask = async (of: number | undefined, page: number, signal?: AbortSignal) =>
    nonePicked ? nothing : seckillService.list({ page, ...query, ...hourQuery(of, Date.now()) }, { signal });

  // request writes the hour before it asks. PageBlock.load notes the options right after this call
  // and drops the reply if they differ by then, so a later write would lose the first rows.
  useImperativeHandle(ref, () => ({
    request() {
      // Drawn again at another time, the block still knows whose goods it holds.
      onChange({ ...read(), options: { ...options, hour } });
      return ask(hour, 1);
    },
    async onReachBottom() {
      // While another hour is on its way, paging must not start a load of its own.
      if (waitingFor !== undefined) return 'more';
      const signal = load.start();
      const change: typeof onChange = block => signal.aborted || onChange(block);
      const further = await nextPage(read, page => ask(read().options?.hour, page, signal), change);
      return signal.aborted ? 'more' : further;
    },
  }));

  async function choose(next: number) {
    const signal = load.start();
    setWaitingFor(next);
    const reply = await ask(next, 1, signal);
    if (signal.aborted) return;
    setWaitingFor(undefined);
    // On failure the record is untouched, so the former hour stays in view with its goods.
    if (!succeeded(reply)) return toasts.info(reasonOf(reply));
    const data = listOf(reply.result.list);
    onChange({ ...read(), isRequest: true, options: { ...options, hour: next }, page: 1, data });
  }

  // Undefined means not loaded yet, an empty list means no goods.
  const goods = payload.isRequest === undefined ? undefined : listOf(payload.data);
  return { hours, hour, waitingFor, choose, goods };
}
