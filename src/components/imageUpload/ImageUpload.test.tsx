/*
 * Runs the upload list inside a small form whose server replies are held back, so that each test
 * decides when and in what order uploads finish. `form` collects the reply functions, abort
 * signals, reported lists and toasts; the tests press buttons, answer calls by index and compare
 * what was collected.
 */
import { act } from 'react';
import { uploadService } from '@/services/upload';
import { draw } from '@/testing/draw';
import { toasts } from '@/utils/toasts';
import { ImageUpload } from './ImageUpload';
import type { PhotoUploads } from './PhotoUploads';
import { usePhotoUploads } from './usePhotoUploads';

// The picker returns as many photos as it is allowed, so one press fills all the room left in the
// list.
jest.mock('@/platform/mediaLibrary', () => ({
  pickMedia: jest.fn(async (_kind, limit) => Array.from({ length: limit }, (_, at) => ({ uri: `p${at}` }))),
  readPhoto: jest.fn(async () => ({ base64: 'QUJD' })),
}));

type Answer = (path?: string) => Promise<void>;

function form({ maxNum, defaultValue }: { maxNum: number; defaultValue?: string[] }) {
  const answers: Answer[] = [];
  const signals: (AbortSignal | undefined)[] = [];
  // Each call stays pending until its entry in `answers` is run: with a path it succeeds, without
  // one it fails.
  jest.spyOn(uploadService, 'addImage').mockImplementation((_photo, { signal } = {}) => {
    signals.push(signal);
    return new Promise(done => {
      answers.push(path =>
        act(async () =>
          done(
            path
              ? { code: 0, msg: '', result: { origin: { path } } }
              : { code: 999, msg: '网络连接失败', result: null },
          ),
        ),
      );
    });
  });
  jest.spyOn(window, 'confirm').mockReturnValue(true);
  const said = jest.spyOn(toasts, 'info').mockReturnValue();
  jest.spyOn(toasts, 'fail').mockReturnValue();
  const lists: string[][] = [];
  let photos: PhotoUploads | undefined;
  function Form() {
    const uploads = usePhotoUploads();
    photos = uploads;
    return (
      <ImageUpload
        uploads={uploads}
        maxNum={maxNum}
        defaultValue={defaultValue}
        onChange={({ images }) => lists.push(images)}
      />
    );
  }
  return { ...draw(<Form />), answers, signals, lists, said, ready: () => photos?.ready() };
}

test('each upload joins the list as it then is', async () => {
  // Two of four places are taken, so two photos are picked and the add box goes while they are
  // under way.
  const { press, find, answers, lists } = form({ maxNum: 4, defaultValue: ['old', 'kept'] });
  await press('添加图片');
  expect(answers).toHaveLength(2);
  expect(() => find('添加图片')).toThrow();

  // The second upload is answered first, and a stored photo is deleted before the other reply, so
  // a list remembered from the start would bring `old` back.
  await answers[1]?.('second');
  await press('删除图片');
  await answers[0]?.('first');
  expect(lists).toEqual([
    ['old', 'kept', 'second'],
    ['kept', 'second'],
    ['kept', 'second', 'first'],
  ]);
  find('添加图片');
});

test('a few photos at a time; a form waits for all, and a failed one can be sent again', async () => {
  const { press, answers, lists, said, ready } = form({ maxNum: 5 });
  expect(ready()).toBe(true);
  await press('添加图片');
  expect(answers).toHaveLength(3);
  expect(ready()).toBe(false);

  await answers[0]?.();
  // Order matters here: calls 3 and 4 exist only after earlier replies have freed places among the
  // three sent at a time.
  for (const at of [1, 2, 3, 4]) await answers[at]?.(`stored ${at}`);
  expect(lists.at(-1)).toHaveLength(4);
  expect(ready()).toBe(false);
  // One message for each refused `ready()`: first while photos are being sent, then when only the
  // failed one is left.
  expect(said.mock.calls).toEqual([['照片正在上传，请稍候'], ['有照片未上传成功，请重试或删除']]);

  await press('重新上传');
  // The retry is a new call, the sixth, hence index 5.
  await answers[5]?.('at last');
  expect(lists.at(-1)).toContain('at last');
  expect(ready()).toBe(true);
});

test('photos of a form that was left are not sent on', async () => {
  const { press, update, answers, signals, lists } = form({ maxNum: 4 });
  await press('添加图片');
  update(null);
  expect(signals.map(signal => signal?.aborted)).toEqual([true, true, true]);
  for (const answer of answers) await answer('late');
  // The fourth photo was still waiting its turn; its signal was aborted by then, so it never
  // reached the service.
  expect(answers).toHaveLength(3);
  expect(lists).toEqual([]);
});
