import { type CartChange, type CartRowRecord, cartService } from '@/services/cart';
import { emptyInfo, emptyList, emptyReply, emptyResult, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';
import type { EffectAction, EffectOps } from '@/store/types';
import {
  type ApiResponse,
  isUnsure,
  mapResult,
  NO_REPLY,
  succeeded,
  success,
  unsure,
} from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';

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
function countedEffect<Data>(service: (data: Data) => Promise<ApiResponse>, key: 'add' | 'edit' | 'del') {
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

/** The cart's line of a SKU, if it has one. */
export async function readLine(goods_sku_id: number): Promise<ApiResponse<CartRowRecord | null>> {
  const exist = await cartService.exist({ goods_sku_id });
  if (!succeeded(exist)) return { ...exist, result: null };
  return exist.result.state ? cartService.info({ goods_sku_id }) : success(null);
}

const readHeld = async (goods_sku_id: number) =>
  mapResult(await readLine(goods_sku_id), line => Number(line?.goods_num ?? 0));

/** What was last added without an answer, and what its line then holds if it stands. */
let unanswered: { addition: string; sum: number } | undefined;

/** The member has seen what the cart holds: what they add now is meant. */
export const settleAddition = () => {
  unanswered = undefined;
};

export const cart = createModel(slice, {
  ...plainEffects(cartService, 'list', 'exist', 'info', 'check', 'destroy', 'totalNum', 'usefulPoints'),
  add: countedEffect(cartService.add, 'add'),
  edit: countedEffect(cartService.edit, 'edit'),
  del: countedEffect(cartService.del, 'del'),

  /** Adds a quantity to what the cart holds. Asked again after an answer that got lost, it adds only what is not there. */
  async change({ payload, callback }: Action<CartChange>, { put, select }: Ops): Promise<void> {
    const { goods_sku_id, quantity } = payload;
    const held = await readHeld(goods_sku_id);
    const addition = `${select(state => state.user.self.id)} ${goods_sku_id} ${quantity}`;
    const again = unanswered?.addition === addition ? unanswered : undefined;
    if (!succeeded(held)) return callback?.(again ? unsure() : held);
    if (again?.sum === held.result) {
      unanswered = undefined;
      await put.resolve({ type: 'cart/totalNum' });
      return callback?.(held);
    }
    const sum = held.result + Number(quantity);
    const type = held.result > 0 ? 'cart/edit' : 'cart/add';
    const reply = await changeOnce()<unknown>(
      async () => {
        let written: ApiResponse = unsure();
        const callback = (latest: ApiResponse) => {
          written = latest;
        };
        await put.resolve({ type, payload: { goods_sku_id, quantity: sum }, callback });
        return written;
      },
      async () => mapResult(await readHeld(goods_sku_id), now => now === sum),
    );
    unanswered = reply.code === NO_REPLY || isUnsure(reply) ? { addition, sum } : undefined;
    callback?.(reply);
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
