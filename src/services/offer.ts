import { failure, succeeded } from '@/utils/apiResponse';
import { listOf } from '@/utils/listOf';
import { get, type ServiceFunction } from '@/utils/service';

const GONE = 404;

/**
 * Reads goods with the offer that they are in. One that has been withdrawn may come without its offer, which is then
 * gone, or without its lists.
 */
export function getOffer<Data extends object, Goods extends object>(
  url: string,
  offer: keyof Goods,
  lists: readonly (keyof Goods)[],
): ServiceFunction<Data, Goods> {
  const read = get<Data, Goods>(url);
  return async (...asked) => {
    const reply = await read(...asked);
    if (!succeeded(reply)) return reply;
    const goods = reply.result;
    if (!goods?.[offer]) return failure(GONE, '活动已结束');
    const whole = Object.fromEntries(lists.map(name => [name, listOf(goods[name] as unknown[])]));
    return { ...reply, result: { ...goods, ...whole } };
  };
}
