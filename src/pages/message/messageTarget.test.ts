/*
 * Checks which screen a message's action leads to, for well-formed actions and for broken ones.
 * The first test compares whole targets, the second feeds in values that are no action at all.
 */
import { messageTarget } from './messageTarget';

const comment = { id: 9, microblog_id: 4, floor_id: 7 };

// `toEqual` passes over undefined properties, so `param: {}` also matches the `{ id: undefined }`
// that the string 'broken' yields. 'constructor' guards against names found on the prototype.
test.each<[string, unknown, unknown]>([
  ['order.detail', { id: 42 }, { name: 'order/detail', param: { id: 42 } }],
  ['order.detail', null, undefined],
  ['order.detail', 'broken', { name: 'order/detail', param: {} }],
  ['Order.Detail', { id: 42 }, undefined],
  ['constructor', {}, undefined],
  ['points.refund', { id: 5 }, { name: 'points/index', param: { id: 5 } }],
  ['distributor.unbecome', undefined, undefined],
  [
    'microblog.comment',
    { ...comment, type: 1 },
    { name: 'microblog/detail', param: { id: 4, current_comment_id: 9 } },
  ],
  [
    'checkinMicroblog.comment',
    { ...comment, type: 2 },
    {
      name: 'checkin/microblogCommentList',
      param: { comment_id: 7, microblog_id: 4, showOriginal: 1, current_comment_id: 9 },
    },
  ],
  ['microblog.comment', { ...comment, type: '1' }, undefined],
])('%s with %j', (name, param, target) => {
  expect(messageTarget({ name, param } as never)).toEqual(target);
});

test('what is no action leads nowhere', () => {
  for (const action of [undefined, null, 5, 'order.detail', []]) {
    expect(messageTarget(action as never)).toBeUndefined();
  }
});
