/*
 * Runs the cart model's effects through the real app store against a studio server whose faults
 * can be set per path. Each test starts signed in with an empty cart, sends actions, and then
 * reads the cart back from the server to see what really stands there. Faults come in two kinds: a
 * dropped request changes nothing, while a lost one takes effect but its answer does not arrive.
 */
import { cartService } from '@/services/cart';
import { ensureAppStore } from '@/store/appStore';
import { signInSample } from '@/testing/signInSample';
import { type ApiResponse, failure, isUnsure, NO_REPLY } from '@/utils/apiResponse';
import { control } from '../../studio/control';
import { settleAddition } from './cart';

const studio = process.env.STUDIO_WORLD ?? '';
const { dispatch, getState } = ensureAppStore();

type Line = { goods_sku_id: number; quantity: number };

/**
 * Resolves with the reply that the effect hands to its callback, not with the end of the dispatch.
 * An effect that does not call back leaves the test waiting until it times out.
 */
const send = (type: 'cart/change' | 'cart/save' | 'cart/buyAtOnce', payload: Line) =>
  new Promise<ApiResponse>(callback => void dispatch({ type, payload, callback }));
const move = (payload: Line & { to_goods_sku_id: number }) =>
  new Promise<ApiResponse>(callback => void dispatch({ type: 'cart/changeSku', payload, callback }));

/**
 * Loads the cart anew and returns it as counts by SKU, such as { 101: 5 }; a list without a result
 * gives {}. It also clears the faults, so a test that needs one afterwards has to set it again.
 */
async function held(): Promise<Record<number, number>> {
  await control(studio, { clearFaults: true });
  await dispatch({ type: 'cart/list' });
  const { result } = getState().cart.list;
  return Object.fromEntries(result?.list.map(line => [line.goods_sku_id, line.goods_num]) ?? []);
}

beforeAll(signInSample);

beforeEach(async () => {
  // Faults go first, since one left over from the test before could make emptying the cart fail.
  await control(studio, { clearFaults: true });
  await dispatch({ type: 'cart/destroy' });
});

test('change adds to the line of the SKU, save sets it', async () => {
  const payload = { goods_sku_id: 101, quantity: 2 };
  expect(await send('cart/change', payload)).toMatchObject({ code: 0 });
  // The count of goods is refreshed before the callback, so it can be read without waiting any
  // further.
  expect(getState().cart.totalNum.result).toEqual({ total_num: 2 });
  await send('cart/change', { ...payload, quantity: 3 });
  // 2 from the first change and 3 from the second make 5.
  expect(await held()).toEqual({ 101: 5 });
  await send('cart/save', { ...payload, quantity: 1 });
  await send('cart/save', { goods_sku_id: 102, quantity: 4 });
  expect(await held()).toEqual({ 101: 1, 102: 4 });
});

// Each row names an effect and a request it depends on: the looks at the line (exist, info) as
// well as the write (edit). The line exists already, so neither effect takes the add path.
test.each([
  ['cart/change', 'cart/exist'],
  ['cart/change', 'cart/info'],
  ['cart/change', 'cart/edit'],
  ['cart/save', 'cart/exist'],
  ['cart/save', 'cart/edit'],
] as const)('%s tells when %s fails, and leaves the line as it was', async (type, path) => {
  await send('cart/save', { goods_sku_id: 101, quantity: 2 });
  await control(studio, { fault: { path, drop: true } });
  expect(await send(type, { goods_sku_id: 101, quantity: 3 })).toMatchObject({ code: 999 });
  // Neither the 3 that save would set nor the 5 that change would reach has been written.
  expect(await held()).toEqual({ 101: 2 });
});

test('what was added without an answer is not added again until the member has seen the cart', async () => {
  const payload = { goods_sku_id: 101, quantity: 2 };
  // Taken before the spy replaces it, so that a mocked first look can still use the real method.
  const { exist } = cartService;
  const looks = jest.spyOn(cartService, 'exist');
  async function lose(path: string, canLook: boolean) {
    await control(studio, { fault: { path, lost: true, times: 1 } });
    // Without canLook the first look, which reads the count to add to, works as usual, but the
    // second, which should find out whether the lost change took effect, fails. The reply is then
    // unsure.
    if (!canLook)
      looks.mockImplementationOnce(exist).mockResolvedValueOnce(failure(NO_REPLY, '网络连接失败'));
    return send('cart/change', payload);
  }
  // The answer is lost, but the look after it finds the expected 2, so the change counts as done.
  expect(await lose('cart/add', true)).toMatchObject({ code: 0 });
  expect(await held()).toEqual({ 101: 2 });
  expect(isUnsure(await lose('cart/edit', false))).toBe(true);
  // The unsure edit has brought the line from 2 to 4. The same addition sent again finds exactly
  // that sum and adds nothing.
  expect(await send('cart/change', payload)).toMatchObject({ code: 0 });
  expect(await held()).toEqual({ 101: 4 });
  expect(isUnsure(await lose('cart/edit', false))).toBe(true);
  // The third addition has again been lost after reaching 6. Once it is settled, the same payload
  // counts as a new wish and brings the line to 8 instead of being taken for a repeat.
  settleAddition();
  await send('cart/change', payload);
  expect(await held()).toEqual({ 101: 8 });
  expect(getState().cart.totalNum.result).toEqual({ total_num: 8 });
});

test('changeSku lets go of the old line only once the new one is there', async () => {
  await send('cart/save', { goods_sku_id: 101, quantity: 2 });
  const payload = { goods_sku_id: 101, to_goods_sku_id: 102, quantity: 2 };
  await control(studio, { fault: { path: 'cart/add', code: 1, msg: '库存不足' } });
  expect(await move(payload)).toMatchObject({ msg: '库存不足' });
  expect(await held()).toEqual({ 101: 2 });
  // The same move succeeds now because held() has cleared the fault in between.
  expect(await move(payload)).toMatchObject({ code: 0 });
  expect(await held()).toEqual({ 102: 2 });
});

// Each row gives the count before the purchase, what happens while the checkout is open, and the
// cart expected afterwards. With 6 before and 1 bought, an emptied cart gets 5 back, while a line
// that was set to 3 meanwhile is left at 3.
test.each<[what: string, before: number, meanwhile: () => unknown, after: object]>([
  ['leaves a cart without it as it was', 0, () => undefined, {}],
  ['gives the line its count again', 6, () => undefined, { 101: 6 }],
  ['keeps what the order did not take', 6, () => dispatch({ type: 'cart/destroy' }), { 101: 5 }],
  [
    'leaves what the member has changed since',
    6,
    () => send('cart/save', { goods_sku_id: 101, quantity: 3 }),
    { 101: 3 },
  ],
])('buying one at once %s', async (_, quantity, meanwhile, after) => {
  const payload = { goods_sku_id: 101 };
  if (quantity) await send('cart/save', { ...payload, quantity });
  expect(await send('cart/buyAtOnce', { ...payload, quantity: 1 })).toMatchObject({ code: 0 });
  // Without a payload no checkout is closed, so the line still holds the 1 being bought.
  await dispatch({ type: 'cart/putBack' });
  expect(await held()).toEqual({ 101: 1 });
  // The same is bought again from a screen above.
  expect(await send('cart/buyAtOnce', { ...payload, quantity: 1 })).toMatchObject({ code: 0 });
  // This closes one of the two open checkouts of the SKU. The other still holds the line, so
  // nothing is given back yet.
  await dispatch({ type: 'cart/putBack', payload });
  expect(await held()).toEqual({ 101: 1 });
  await meanwhile();
  // Without a network it waits for the next occasion.
  await control(studio, { fault: { path: 'server/cart/', drop: true } });
  // The last checkout closes here, but the line cannot be read, so what was set aside is kept.
  await dispatch({ type: 'cart/putBack', payload });
  await control(studio, { clearFaults: true });
  // The first run gives back what was waiting; the second shows that repeating it does not change
  // the cart again.
  for (const _ of [1, 2]) await dispatch({ type: 'cart/putBack' });
  expect(await held()).toEqual(after);
});
