import { act } from 'react';
import { uploadService } from '@/services/upload';
import { draw } from '@/testing/draw';
import { ImageUpload } from './ImageUpload';

jest.mock('@/platform/mediaLibrary', () => ({
  pickMedia: jest.fn(async (_kind, limit) => Array(limit).fill({})),
  readPhoto: jest.fn(async () => ({ base64: 'QUJD' })),
}));

test('each upload joins the list as it then is', async () => {
  const answers: ((path?: string) => Promise<void>)[] = [];
  jest.spyOn(uploadService, 'addImage').mockImplementation(
    () =>
      new Promise(done => {
        answers.push(path =>
          act(async () =>
            done(
              path
                ? { code: 0, msg: '', result: { origin: { path } } }
                : { code: 1, msg: '图片过大', result: null },
            ),
          ),
        );
      }),
  );
  jest.spyOn(window, 'confirm').mockReturnValue(true);
  const lists: string[][] = [];
  const { press, find } = draw(
    <ImageUpload maxNum={5} defaultValue={['old', 'kept']} onChange={({ images }) => lists.push(images)} />,
  );

  await press('添加图片');
  expect(answers).toHaveLength(3);
  expect(() => find('添加图片')).toThrow();

  await answers[2]?.('third');
  await press('删除图片');
  await answers[0]?.();
  await answers[1]?.('second');
  expect(lists).toEqual([
    ['old', 'kept', 'third'],
    ['kept', 'third'],
    ['kept', 'third', 'second'],
  ]);
  find('添加图片');
});
