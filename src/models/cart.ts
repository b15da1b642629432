import { type CartChange, type CartRowRecord, cartService } from '@/services/cart';
import { emptyInfo, emptyList, emptyReply, emptyResult, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import { type ApiResponse, NO_REPLY, succeeded } from '@/utils/apiResponse';

const slice = createSlice('cart', {
  list: emptyList<CartRowRecord>(),
  add: emptyReply(),
  edit: emptyReply(),
  del: emptyReply(),
  exist: emptyReply<{ state: boolean | number | string }>(),
  info: emptyInfo<CartRowRecord>(),
  check: emptyReply(),
  destroy: emptyReply(),
  totalNum: { result: { total_num: 0 } } as Held<{ total_num: number }>,
  usefulPoints: emptyResult(),
});

type Ops = EffectOps<typeof slice>;
type Action<Payload> = EffectAction<Payload, ApiResponse>;

/** The usual effect, which refreshes the count of goods before it calls back. */
function countedEffect<Data>(service: (data: Data) => Promise<ApiResponse>, key: 'add' | 'del') {
  return async (
    { payload, callback }: { payload: Data; callback?: (reply: ApiResponse) => void },
    { put }: Ops,
  ): Promise<void> => {
    const reply = await service(payload);
    put({ type: `_${key}`, payload: reply });
    await put.resolve({ type: 'cart/totalNum' });
    callback?.(reply);
  };
}

/** What was last added without an answer, and what its line then holds if it stands. */
let unanswered: { addition: string; sum: number } | undefined;

export const cart = createModel(slice, {
  ...plainEffects(
    cartService,
    'list',
    'edit',
    'exist',
    'info',
    'check',
    'destroy',
    'totalNum',
    'usefulPoints',
  ),
  add: countedEffect(cartService.add, 'add'),
  del: countedEffect(cartService.del, 'del'),

  /** Adds a quantity to what the cart holds. Asked again after an answer that got lost, it adds only what is not there. */
  async change({ payload, callback }: Action<CartChange>, { put, select }: Ops): Promise<void> {
    const { goods_sku_id, quantity } = payload;
    const exist = await cartService.exist({ goods_sku_id });
    if (!succeeded(exist)) return callback?.(exist);
    const line = exist.result.state ? await cartService.info({ goods_sku_id }) : undefined;
    if (line && !succeeded(line)) return callback?.(line);
    const held = line ? Number(line.result.goods_num) : 0;
    const addition = `${select(state => state.user.self.id)} ${goods_sku_id} ${quantity}`;
    if (unanswered?.addition === addition && unanswered.sum === held) {
      unanswered = undefined;
      await put.resolve({ type: 'cart/totalNum' });
      return callback?.(exist);
    }
    const sum = held + Number(quantity);
    await put.resolve({
      type: line ? 'cart/edit' : 'cart/add',
      payload: { goods_sku_id, quantity: sum },
      callback(reply) {
        unanswered = reply.code === NO_REPLY ? { addition, sum } : undefined;
        callback?.(reply);
      },
    });
  },

  /** Sets the quantity, in a new line where the cart has none. */
  async save({ payload, callback }: Action<CartChange>, { put }: Ops): Promise<void> {
    const exist = await cartService.exist({ goods_sku_id: payload.goods_sku_id });
    if (!succeeded(exist)) return callback?.(exist);
    const type = exist.result.state === true ? 'cart/edit' : 'cart/add';
    await put.resolve({ type, payload, callback });
  },

  /** Replaces a line by one of another SKU; the old line stays when the new one could not be saved. */
  async changeSku(
    { payload, callback }: Action<CartChange & { to_goods_sku_id: number }>,
    { put }: Ops,
  ): Promise<void> {
    const { goods_sku_id, to_goods_sku_id, quantity } = payload;
    let reply: ApiResponse | undefined;
    const keep = (latest: ApiResponse) => {
      reply = latest;
    };
    await put.resolve({
      type: 'cart/save',
      payload: { goods_sku_id: to_goods_sku_id, quantity },
      callback: keep,
    });
    if (reply && succeeded(reply) && to_goods_sku_id !== goods_sku_id) {
      await put.resolve({ type: 'cart/del', payload: { goods_sku_ids: [goods_sku_id] }, callback: keep });
    }
    if (reply) callback?.(reply);
  },
});
