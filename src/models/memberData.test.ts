/*
 * Checks, with mocked service replies, what the store keeps of a member's unread counts and bought
 * content, after successes as well as failures.
 */
import { messageService } from '@/services/message';
import { virtualOrderService } from '@/services/virtualOrder';
import { ensureAppStore } from '@/store/appStore';
import { type ApiResponse, failure } from '@/utils/apiResponse';

const { dispatch, getState } = ensureAppStore();

const ok = <Result>(result: Result): ApiResponse<Result> => ({ code: 0, msg: '', result });
const offline = failure(999, '网络连接失败');

test('the badge counts what is unread, texts included, and falls back to 0', async () => {
  const load = jest.spyOn(messageService, 'unreadStatistics');
  const counts = { 1: { unread_number: 2 }, 2: { unread_number: '3' }, 3: { unread_number: 0 } };
  const badges: number[] = [];
  // The same counts come first signed out, then signed in, followed by a failed load.
  for (const [login, reply] of [
    [false, ok(counts)],
    [true, ok(counts)],
    [true, offline],
  ] as const) {
    load.mockResolvedValueOnce(reply);
    await dispatch({ type: 'user/_login', payload: login });
    await dispatch({ type: 'message/unreadStatistics' });
    badges.push(getState().message.tabBadgeNum);
  }
  // Signed out the badge is 0 despite the counts; signed in it is 2 + 3 + 0 = 5, with the text '3'
  // added as a number; the failure brings it back to 0.
  expect(badges).toEqual([0, 5, 0]);
});

test('bought content is kept as keys; a failed load keeps them', async () => {
  const load = jest.spyOn(virtualOrderService, 'purchased');
  const album = { relation_type: 3, relation_id: 7 };
  const lesson = { relation_type: 1, relation_id: 12 };
  const seen: unknown[] = [];
  for (const reply of [ok({ list: [album, lesson] }), offline, ok({})]) {
    load.mockResolvedValueOnce(reply);
    await dispatch({ type: 'virtualOrder/purchased' });
    seen.push(getState().virtualOrder.purchased);
  }
  // Type 3 with id 7 becomes '3_7'. The failed load leaves the keys alone, while a successful
  // reply without a list empties them.
  expect(seen).toEqual([['3_7', '1_12'], ['3_7', '1_12'], []]);
});
