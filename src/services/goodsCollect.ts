/*
 * Reads and changes the member's favourite goods. `setCollected` hands `changeOnce` two functions:
 * one sends the write, the other reads back the state of each id to tell whether the wanted state
 * holds.
 */
import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, mapResult, succeeded, success } from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';
import { get, post } from '@/utils/service';
import type { GoodsRecord } from './goodsRecords';

export const goodsCollectService = {
  list: get<PagingQuery, PagedList<GoodsRecord>>('/server/goodsCollect/mine'),
  add: post<{ goods_ids: number[] }>('/server/goodsCollect/add'),
  del: post<{ goods_id: number }>('/server/goodsCollect/del'),
  state: get<{ goods_id: number }, { state: number | boolean }>('/server/goodsCollect/state'),
};

/** Puts goods among the member's favourites, or takes one out. */
export const setCollected = (goods_ids: number[], on: boolean): Promise<ApiResponse> =>
  changeOnce()<unknown>(
    () =>
      on ? goodsCollectService.add({ goods_ids }) : goodsCollectService.del({ goods_id: goods_ids[0] ?? 0 }),
    async () => {
      const replies = await Promise.all(goods_ids.map(goods_id => goodsCollectService.state({ goods_id })));
      // One failed read leaves the outcome unknown, so that reply is returned instead of a yes or
      // no.
      const unread = replies.find(reply => !succeeded(reply));
      // `Boolean` makes 1 and true compare alike; with `on` true, states 1 and 0 give false.
      const stands = replies.every(({ result }) => Boolean(result?.state) === on);
      return unread ? mapResult(unread, () => null) : success(stands);
    },
  );
