import { type CartChange, type CartRowRecord, cartService } from '@/services/cart';
import { ask } from '@/store/ask';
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
import { inTurn } from '@/utils/inTurn';
import { changeOnce } from '@/utils/once';
import { countAfter, type SetAside, setAside } from './shared/setAside';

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
async function readLine(goods_sku_id: number): Promise<ApiResponse<CartRowRecord | null>> {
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

/** The SKU of each open checkout that has one in the cart for itself alone. */
const inCheckout: number[] = [];

/** Gives a line the count that it had, and tells whether that is done. */
async function putBack(one: SetAside, member: number, put: Ops['put']): Promise<boolean> {
  const { goods_sku_id, is_check } = one;
  const line = await readLine(goods_sku_id);
  if (!succeeded(line)) return false;
  const quantity = countAfter(one, line.result?.goods_num);
  if (quantity === undefined) return true;
  const goods_sku_ids = [goods_sku_id];
  if (quantity === 0)
    return succeeded(await ask(put.resolve, { type: 'cart/del', payload: { goods_sku_ids } }));
  if (line.result) {
    const payload = {
      goods_sku_id,
      quantity: Math.min(quantity, Number(line.result.goods_stock) || quantity),
    };
    return succeeded(await ask(put.resolve, { type: 'cart/edit', payload }));
  }
  // Should the answer get lost, the next look finds the line, and leaves it.
  await setAside.keep(member, { ...one, held: quantity, bought: 0 });
  const added = await ask(put.resolve, { type: 'cart/add', payload: { goods_sku_id, quantity } });
  if (succeeded(added) && !is_check) await cartService.check({ goods_sku_ids, is_check });
  return succeeded(added);
}

const oneAtATime = inTurn(1);

export const cart = createModel(slice, {
  ...plainEffects(cartService, 'list', 'exist', 'info', 'check', 'destroy', 'totalNum', 'usefulPoints'),
  add: countedEffect(cartService.add, 'add'),
  edit: countedEffect(cartService.edit, 'edit'),
  del: countedEffect(cartService.del, 'del'),

  /** Adds a quantity to what the cart holds. Asked again after an answer that got lost, it adds only what is not there. */
  async change({ payload, callback }: Action<CartChange>, { put, select }: Ops): Promise<void> {
    const { goods_sku_id, quantity } = payload;
    await put.resolve({ type: 'cart/putBack' });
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
      () => ask(put.resolve, { type, payload: { goods_sku_id, quantity: sum } }),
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

  /**
   * Puts what is bought at once into the cart, in place of what it holds of it, and calls back with the line. Once its
   * checkout is left, `putBack` undoes it.
   */
  async buyAtOnce(
    { payload, callback }: EffectAction<CartChange, ApiResponse<CartRowRecord>>,
    { put, select }: Ops,
  ): Promise<void> {
    const { goods_sku_id, quantity } = payload;
    await put.resolve({ type: 'cart/putBack' });
    inCheckout.push(goods_sku_id);
    const before = await readLine(goods_sku_id);
    if (!succeeded(before)) return callback?.({ ...before, result: null });
    const member = select(state => state.user.self.id ?? 0);
    const { goods_num: held = 0, is_check = 1 } = before.result ?? {};
    const earlier = (await setAside.of(member)).find(one => one.goods_sku_id === goods_sku_id);
    const own = earlier?.bought === held ? earlier : { goods_sku_id, held, is_check };
    await setAside.keep(member, { ...own, bought: quantity });
    const saved = await changeOnce()<unknown>(
      () => (before.result ? cartService.edit(payload) : cartService.add(payload)),
      async () => mapResult(await readHeld(goods_sku_id), now => now === quantity),
    );
    if (!succeeded(saved)) return callback?.({ ...saved, result: null });
    callback?.(before.result ? success(before.result) : await cartService.info({ goods_sku_id }));
  },

  /** Gives the cart what was set aside for checkouts that are no longer open, as the one of `payload` from now on. */
  async putBack({ payload }: EffectAction<{ goods_sku_id: number } | undefined>, { put, select }: Ops) {
    const left = payload ? inCheckout.indexOf(payload.goods_sku_id) : -1;
    if (left >= 0) inCheckout.splice(left, 1);
    await oneAtATime(async () => {
      const member = select(state => state.user.self.id ?? 0);
      for (const one of await setAside.of(member)) {
        if (inCheckout.includes(one.goods_sku_id)) continue;
        if (await putBack(one, member, put)) await setAside.forget(member, one);
      }
    });
  },

  /** Replaces a line by one of another SKU; the old line stays when the new one could not be saved. */
  async changeSku(
    { payload, callback }: Action<CartChange & { to_goods_sku_id: number }>,
    { put }: Ops,
  ): Promise<void> {
    const { goods_sku_id, to_goods_sku_id, quantity } = payload;
    const saved = await ask(put.resolve, {
      type: 'cart/save',
      payload: { goods_sku_id: to_goods_sku_id, quantity },
    });
    if (!succeeded(saved) || to_goods_sku_id === goods_sku_id) return callback?.(saved);
    callback?.(await ask(put.resolve, { type: 'cart/del', payload: { goods_sku_ids: [goods_sku_id] } }));
  },
});
