import { useImperativeHandle, useRef, useState } from 'react';
import { type SeckillListItem, seckillService } from '@/services/seckill';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { useLatestLoad } from '@/utils/latest';
import { toasts } from '@/utils/toasts';
import type { PageWidgetProps } from '../../shared/contract';
import { listOf } from '../../shared/listOf';
import { type FlashSaleOptions, firstHour, hourQuery, saleQuery } from './hours';

type Props = Pick<PageWidgetProps<FlashSaleOptions, SeckillListItem[]>, 'payload' | 'onChange' | 'ref'>;

const nothing = { code: 0, msg: '', result: { list: [], total_number: 0 } };

/** The goods of one hour at a time. The hour in view changes once the goods of the other one are there. */
export function useSales({ payload, onChange, ref }: Props) {
  const { options = {} } = payload;
  const hours = listOf(options.hours);
  const [query] = useState(() => saleQuery(options, listOf(payload.data)));
  const [hour, setHour] = useState(() => firstHour(hours, new Date().getHours()));
  const [waitingFor, setWaitingFor] = useState<number>();
  const page = useRef(1);
  const load = useLatestLoad();

  const ask = async (of: number | undefined, page: number, signal?: AbortSignal) =>
    listOf(query.ids as unknown[]).length === 0 && options.source_type === 'choose'
      ? nothing
      : seckillService.list({ page, ...query, ...hourQuery(of) }, { signal });

  useImperativeHandle(ref, () => ({
    request: () => ask(hour, 1),
    async onReachBottom() {
      if (waitingFor !== undefined) return 'more';
      const signal = load.start();
      const reply = await ask(hour, page.current + 1, signal);
      if (signal.aborted) return 'more';
      if (!succeeded(reply)) return 'failed';
      const list = listOf(reply.result.list);
      if (list.length === 0) return 'end';
      page.current++;
      onChange({ ...payload, data: [...listOf(payload.data), ...list] });
      return 'more';
    },
  }));

  async function choose(next: number) {
    const signal = load.start();
    setWaitingFor(next);
    const reply = await ask(next, 1, signal);
    if (signal.aborted) return;
    setWaitingFor(undefined);
    if (!succeeded(reply)) return toasts.info(reasonOf(reply));
    page.current = 1;
    setHour(next);
    onChange({ ...payload, data: listOf(reply.result.list) });
  }

  const goods = payload.isRequest === undefined ? undefined : listOf(payload.data);
  return { hours, hour, waitingFor, choose, goods };
}
