/*
 * Checks the three answers of `nextPage` against a block at page 2 that holds rows 1 and 2.
 * `block` itself never changes, so each call starts from the same page, and `changes` collects
 * what would be written back.
 */
import { failure } from '@/utils/apiResponse';
import { nextPage } from './nextPage';

const rows = (...ids: number[]) => ({
  code: 0,
  msg: '',
  result: { list: ids.map(id => ({ id })), total_number: 9 },
});

test('a page is added to what the block holds, without rows that have moved into it', async () => {
  const changes: object[] = [];
  const ask = jest.fn(async (_page: number) => rows(2, 3));
  const block = { type: 'article2', page: 2, data: [{ id: 1 }, { id: 2 }] };
  const add = (reply = rows(2, 3)) =>
    nextPage(
      () => block,
      ask.mockResolvedValueOnce(reply),
      one => changes.push(one),
    );
  expect(await add()).toBe('more');
  expect(ask).toHaveBeenCalledWith(3);
  // Row 2 is in the reply too, but the block holds it already, so only 3 is added.
  expect(changes).toEqual([{ type: 'article2', page: 3, data: [{ id: 1 }, { id: 2 }, { id: 3 }] }]);
  expect(await add(rows())).toBe('end');
  expect(
    await nextPage(
      () => block,
      async () => failure(999, ''),
      () => changes.push({}),
    ),
  ).toBe('failed');
  // Neither an empty page nor a failure has written to the block.
  expect(changes).toHaveLength(1);
});
