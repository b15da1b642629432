/*
 * Checks that repeated reports of one error object reach the member once, as an explanation or as
 * a toast.
 */
import { toasts } from '@/utils/toasts';
import { showMusicActionError } from './musicErrors';
import { MusicRequestError } from './musicService';

test('an error is shown once: a missing membership is explained, the rest is said', () => {
  const toast = jest.spyOn(toasts, 'notDone').mockReturnValue(undefined);
  const explain = jest.fn();
  const refusal = new MusicRequestError('请先开通会员', 403);
  const lost = new MusicRequestError('网络连接失败', 999);
  // A text can't be remembered the way an object is, so 'oops' is shown twice, in general words
  // because it is no `Error`.
  for (const error of [refusal, refusal, lost, lost, 'oops', 'oops']) showMusicActionError(error, explain);
  expect(explain).toHaveBeenCalledTimes(1);
  expect(toast.mock.calls.map(([reply]) => reply.msg)).toEqual([
    '网络连接失败',
    '操作失败，请稍后重试',
    '操作失败，请稍后重试',
  ]);
});
