/*
 * Checks that a failed save ends in exactly one message: an alert without the right to the album,
 * a toast with it.
 */
import { album } from '@/platform/album';
import { systemAlert } from '@/platform/systemAlert';
import { toasts } from '@/utils/toasts';
import { downloadLocalImage } from './saveImage';

jest.mock('@/platform/systemAlert');

test.each([
  ['a refused right', false, 1, 0],
  ['a full phone', true, 0, 1],
])('%s is told when a picture cannot be saved', async (_, allowed, refusals, failures) => {
  // Holds for repeated calls, as the failure branch asks for the right again.
  jest.spyOn(album, 'mayAdd').mockResolvedValue(allowed);
  jest.spyOn(album, 'save').mockRejectedValue(new Error('not saved'));
  const failed = jest.spyOn(toasts, 'fail').mockReturnValue();
  // Both rows share this mock, so the alert of the first must not be counted in the second.
  jest.mocked(systemAlert).mockClear();
  expect(await downloadLocalImage('/poster.png')).toBeUndefined();
  expect([jest.mocked(systemAlert).mock.calls.length, failed.mock.calls.length]).toEqual([
    refusals,
    failures,
  ]);
});
