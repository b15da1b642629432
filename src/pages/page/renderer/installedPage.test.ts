/*
 * Runs InstalledPage and its blocks without drawing anything: play stands in for a widget,
 * attaches itself to a block and holds each request open until the test answers it. The tests then
 * look at the state the block publishes. Between them they follow a block through its first load,
 * failure and retry, a change by the member, paging, and the handover from one page to the next.
 */
import type { PageModule } from '@/services/pageRecords';
import { failure } from '@/utils/apiResponse';
import type { Further } from './contract';
import { InstalledPage, type PageBlock } from './installedPage';

const rows = (...list: unknown[]) => ({ code: 0, msg: '', result: { list, total_number: list.length } });
const albums = (count: number): PageModule[] => Array.from({ length: count }, () => ({ type: 'album' }));

/** Draws a block with a widget that answers when the test lets it. */
function play(block: PageBlock | undefined) {
  // Does nothing until a request is made. Each request puts its own resolver here, so after a
  // retry the answer goes to the newest one.
  let settle: (reply: unknown) => void = () => undefined;
  const request = jest.fn(() => new Promise<never>(done => (settle = done as typeof settle)));
  const onReachBottom = jest.fn(async (): Promise<Further> => 'more');
  block?.attach({ request, onReachBottom });
  return {
    request,
    onReachBottom,
    read: () => block?.read(),
    // The timeout lets the promise callbacks in PageBlock.load finish before the test reads the
    // state.
    async answer(reply: unknown) {
      settle(reply);
      await new Promise(done => setTimeout(done, 0));
    },
  };
}

// Places 0 to 5 count as near at the start. Seeing 6 and 7 adds their neighbours, so 5 to 8 are
// near and nine blocks have asked. Going back to the top asks for nothing twice. Seeing 10 brings
// in 9, while the title at 10 has no data of its own to load.
test('each block loads once, when it first comes near the view', () => {
  const page = new InstalledPage({ body: [...albums(10), { type: 'title' }] });
  const widgets = page.blocks.map(play);
  const asked = () => widgets.map(({ request }) => request.mock.calls.length).join('');
  expect(asked()).toBe('11111100000');
  expect(
    new InstalledPage({ body: albums(8) }, undefined, true).blocks.map(play).at(-1)?.request,
  ).toBeCalled();
  page.see([6, 7]);
  expect(asked()).toBe('11111111100');
  page.see([0, 1]);
  page.see([10]);
  expect(asked()).toBe('11111111110');
  expect(page.blocks.filter(block => !block.read().hidden).map(({ place }) => place)).toEqual([9, 10]);
});

// Loading moves the studio's data to picked and puts the rows in its place. A change replaces the
// whole record, so picked goes unless the caller passes it on; isRequest alone is carried over.
test('a block keeps what it has loaded through a change, and tells of a failure until it is tried again', async () => {
  const [first, second] = new InstalledPage({ body: [{ type: 'album', data: [2] }, ...albums(1)] }).blocks;
  const loaded = play(first);
  await loaded.answer(rows(1, 2));
  expect(loaded.read()?.module).toEqual({ type: 'album', isRequest: true, picked: [2], data: [1, 2] });
  first?.change({ type: 'album', data: [1, 2, 3] });
  expect(loaded.read()?.module).toEqual({ type: 'album', isRequest: true, data: [1, 2, 3] });

  const refused = play(second);
  await refused.answer(failure(999, ''));
  expect(refused.read()).toMatchObject({ failed: true, module: { type: 'album' } });
  second?.retry();
  expect(refused.read()?.failed).toBe(false);
  await refused.answer(rows());
  expect(refused.read()).toMatchObject({ failed: false, module: { isRequest: true, data: [] } });
});

// The request went out without options. The change to hour 20 makes them differ when the reply
// comes, so row 8 is dropped.
test('rows of another choice in the block are not replaced by those that it began with', async () => {
  const [block] = new InstalledPage({ body: albums(1) }).blocks;
  const sale = play(block);
  block?.change({ type: 'album', isRequest: true, options: { hour: 20 }, data: [20] });
  await sale.answer(rows(8));
  expect(sale.read()?.module).toMatchObject({ options: { hour: 20 }, data: [20] });
});

// Once ended, a page ignores both the late reply and a change. The unchanged picture keeps its key
// and is not drawn anew, while the album, which loads its own rows, gets a key of the new
// generation.
test('the next page drops what is on its way to the one before', async () => {
  const picture = { type: 'image_ads', data: [1] };
  const before = new InstalledPage({ body: [picture, ...albums(1)] });
  const album = play(before.blocks[1]);
  const after = new InstalledPage({ body: [picture, ...albums(1)] }, before);
  before.end();
  await album.answer(rows(1));
  before.blocks[1]?.change({ type: 'album', data: [2] });
  expect([before, after].map(({ blocks }) => blocks[1]?.read().module)).toEqual([
    { type: 'album' },
    { type: 'album' },
  ]);
  const keys = [before, after].map(({ blocks }) => blocks.map(({ key }) => key));
  expect(keys[0]?.[0]).toBe(keys[1]?.[0]);
  expect(keys[0]?.[1]).not.toBe(keys[1]?.[1]);
});

test('a refreshed page shows the rows from before until it has its own', async () => {
  const before = new InstalledPage({ body: albums(2) });
  const widgets = before.blocks.map(play);
  for (const widget of widgets) await widget.answer(rows(1));
  // The first block is the same as before and takes over its rows; the second has other options,
  // so its old rows would not fit.
  const after = new InstalledPage(
    { body: [{ type: 'album' }, { type: 'album', options: { sort_type: 2 } }] },
    before,
  );
  const [same, changed] = after.blocks.map(play);
  expect([same?.read()?.before?.data, changed?.read()?.before]).toEqual([[1], undefined]);
  await same?.answer(failure(999, ''));
  expect(same?.read()).toMatchObject({ failed: true, before: { data: [1] } });
  after.blocks[0]?.retry();
  await same?.answer(rows(2));
  expect(same?.read()).toMatchObject({ failed: false, before: undefined, module: { data: [2] } });
});

test('the end of the page reaches the last block once that has its first rows', async () => {
  const page = new InstalledPage({ body: albums(1) });
  const last = play(page.blocks[0]);
  expect(page.reachBottom()).toBe(false);
  await last.answer(rows(1));
  expect(page.reachBottom()).toBe(true);
  expect(last.onReachBottom).toHaveBeenCalledTimes(1);
  // Lets the first paging settle. While further is still "loading", loadMore returns at once and
  // the failure below would not be used up.
  await Promise.resolve();
  last.onReachBottom.mockResolvedValueOnce('failed');
  await page.blocks[0]?.loadMore();
  expect(last.read()?.further).toBe('failed');
  // Trying again is a direct call: reachBottom does not load after a failure, only while further
  // is "more".
  await page.blocks[0]?.loadMore();
  expect(last.read()?.further).toBe('more');
  expect(new InstalledPage({ body: [{ type: 'title' }] }).reachBottom()).toBe(true);
  expect(new InstalledPage({}).reachBottom()).toBe(true);
});

// The cover is taken over in the constructor, before any block works out whether it is hidden.
// Both blocks are among the first six, so uncovering shows them.
test('a covered page hides all its blocks, also those of a page that comes meanwhile', () => {
  const page = new InstalledPage({ body: albums(2) });
  page.cover(true);
  const next = new InstalledPage({ body: albums(2) }, page);
  expect(next.blocks.every(block => block.read().hidden)).toBe(true);
  next.cover(false);
  expect(next.blocks.some(block => block.read().hidden)).toBe(false);
});
