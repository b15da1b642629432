import type { AppNavigation } from './navigation';
import { outsideRoute } from './outsideRoute';

/**
 * The screens the fake navigator knows. coupon/myList is missing on purpose, so that case leads
 * nowhere, while the names that get replaced need only their replacement here.
 */
const routeNames = [
  'album/comment',
  'card/list',
  'checkin/medals',
  'microblog/comment/list',
  'pay',
  'search/result',
  'seckill/detail',
];

// An expected undefined means that nothing may be dispatched: a needed parameter is missing or of
// the wrong kind, or the screen is unknown or opened by the app alone.
test.each<[string, unknown, string | undefined]>([
  [
    'microblog/detail',
    { id: '7', current_comment_id: 9 },
    'microblog/comment/list {"id":7,"current_comment_id":9}',
  ],
  [
    'microblog/commentList',
    { comment_id: 7, microblog_id: 4, showOriginal: 1 },
    'album/comment {"comment_id":7,"microblog_id":4,"showOriginal":1}',
  ],
  ['microblog/commentList', { comment_id: 7 }, undefined],
  ['checkin/modals', { id: 1 }, 'checkin/medals {}'],
  ['card/buy', undefined, 'card/list {}'],
  ['search/result', { brand_ids: 'x' }, 'search/result {}'],
  ['seckill/detail', { id: '3', hour: '0' }, 'seckill/detail {"id":3,"hour":0}'],
  ['pay', { pay_amount: 0, order_type: 'goods_buy', orderInfo: {} }, undefined],
  ['microblog/detail', { id: { $gt: 0 } }, undefined],
  ['coupon/myList', { id: 1 }, undefined],
  ['constructor', undefined, undefined],
])('%s with %j leads to %s', (name, given, expected) => {
  const seen: string[] = [];
  const navigation = {
    getState: () => ({ routeNames }),
    dispatch: ({ payload }: { payload: { name: string; params: object } }) =>
      seen.push(`${payload.name} ${JSON.stringify(payload.params)}`),
  } as unknown as AppNavigation;
  // The first call only finds the way, the second takes it; without a way the optional call skips
  // the second and seen stays empty.
  outsideRoute(navigation, name, given)?.();
  expect(seen).toEqual(expected ? [expected] : []);
});
