/*
 * Checks how a goods detail is loaded in one run: which requests go out and in what order, what
 * the member can save, and what is still delivered when a request fails. Tests start as a visitor
 * with no faults and an empty call log, and those about savings sign in themselves.
 */
import { ensureAppStore } from '@/store/appStore';
import { signInSample } from '@/testing/signInSample';
import { control } from '../../studio/control';
import type { GoodsDetailBundle } from './goods';

const studio = process.env.STUDIO_WORLD ?? '';
const { dispatch } = ensureAppStore();

const load = (id: number) =>
  new Promise<GoodsDetailBundle>(
    callback => void dispatch({ type: 'goods/infoBiz', payload: { id }, callback }),
  );

/**
 * The four reply codes in loading order; null marks a reply that was not asked for.
 */
const codes = (bundle: GoodsDetailBundle) =>
  [bundle.skuListReponse, bundle.goodsReponse, bundle.brandListResponse, bundle.evaluateListResponse].map(
    reply => reply.code,
  );

async function asked() {
  const { calls } = await control(studio);
  return calls.map(call => call.path.replace('/server/', ''));
}

/** Sets the points as the store holds them, whatever the wallet says. */
const setPoints = (points: number) => {
  const assets = ensureAppStore().getState().user.assetsInfo;
  return dispatch({ type: 'user/_assetsInfo', payload: { ...assets, points } });
};

beforeEach(async () => {
  // The store is shared by all tests here, so a session from an earlier one has to be ended.
  await dispatch({ type: 'user/invalidateSession' });
  await control(studio, { clearFaults: true, clearCalls: true });
});

test('a visitor gets the goods, its brand, evaluations and body', async () => {
  const bundle = await load(1);
  expect(codes(bundle)).toEqual([0, 0, 0, 0]);
  expect(bundle.maxDiscountPrice).toBe(0);
  expect(bundle.goodsBody.map(block => block.type)).toEqual([
    'title',
    'image_gallery',
    'auxiliary_blank',
    'title',
    'rich_text',
    'auxiliary_blank',
    'goods_guess_like',
  ]);
  // The first two requests follow one another, as the SKU list decides where the goods is read.
  // The others start together, so their order is not fixed and they are sorted before comparing.
  const [first, second, ...rest] = await asked();
  expect([first, second]).toEqual(['goods/skuList', 'goods/info']);
  expect(rest.sort()).toEqual(['goods/bodyInfo', 'goods/evaluateList', 'goods/list']);
});

test('a goods in a flash sale comes with the sale', async () => {
  const { goodsReponse } = await load(7);
  expect(goodsReponse.result).toMatchObject({ id: 7, seckill: { id: 1 } });
  // The default SKU belongs to a sale, so the sale's own record takes the place of the goods
  // request.
  expect(await asked()).not.toContain('goods/info');
});

// 25 points are worth 2.5. Without a card that is the whole saving, with one its 46.8 is added to
// make 49.3, and when the card's discount cannot be loaded the result is 0, coins included.
test.each([
  ['without a card', { path: 'membercard/myCard', code: 1 }, 2.5],
  ['with a card', undefined, 46.8 + 2.5],
  ['with a card whose discount is not known', { path: 'memberCardDiscount', code: 1 }, 0],
])('what a member with 25 points can save %s', async (_, fault, most) => {
  await signInSample();
  await setPoints(25);
  await control(studio, { fault });
  expect((await load(1)).maxDiscountPrice).toBeCloseTo(most);
});

test('coins that are not known yet are read before the saving is told', async () => {
  await signInSample();
  await control(studio, { fault: { path: 'membercard/myCard', code: 1 } });
  const { maxDiscountPrice } = await load(1);
  // Had the points not been read in time they would count as 0, and the next comparison alone
  // could pass with 0 on both sides.
  expect(maxDiscountPrice).toBeGreaterThan(0);
  expect(maxDiscountPrice).toBe(ensureAppStore().getState().user.assetsInfo.points / 10);
});

// A failed SKU list or goods stops the run, so what follows stays null. The later requests are
// independent: a failed one leaves the others at 0, and the body has no code of its own in the
// bundle.
test.each([
  ['skuList', [5, null, null, null]],
  ['goods/info', [0, 5, null, null]],
  ['goods/list', [0, 0, 5, 0]],
  ['evaluateList', [0, 0, 0, 5]],
  ['bodyInfo', [0, 0, 0, 0]],
])('calls back with the rest when %s fails', async (path, expected) => {
  await control(studio, { fault: { path, code: 5, msg: '维护中' } });
  expect(codes(await load(1))).toEqual(expected);
});

// Even when handling such a reply throws, the callback still comes, with the saving at its initial
// 0.
test.each(['skuList', 'goods/info', 'bodyInfo'])('calls back also after an odd reply of %s', async path => {
  await control(studio, { fault: { path, code: 0 } });
  expect(await load(1)).toMatchObject({ maxDiscountPrice: 0 });
});

test('the goods itself is handed over before what belongs to it has come', async () => {
  const onGoods = jest.fn<void, [GoodsDetailBundle]>();
  await dispatch({ type: 'goods/infoBiz', payload: { id: 1, onGoods } });
  // onGoods is called once, with a copy, so the codes of the later replies are still null there
  // even though the run has ended.
  expect(onGoods.mock.calls.map(([bundle]) => codes(bundle))).toEqual([[0, 0, null, null]]);
});
