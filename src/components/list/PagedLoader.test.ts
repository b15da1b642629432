/*
 * Runs the loader against a small server in memory and checks which pages it asks for, which rows
 * it then holds and what it reports. `setUp` builds both: the server slices its rows by page,
 * notes each query and can give prepared replies or hold its answers back, while `seen` collects
 * reports, toasts and scrolls in their order. Tests about overlapping requests set `held` and then
 * call `letGo`, once for each round of answers.
 */
import type { PagingQuery } from '@/store/held';
import { failure } from '@/utils/apiResponse';
import { PagedLoader, type PagedReply, type PagedSource } from './PagedLoader';
import { resolvePaginationState } from './pagination';

interface Note {
  id: number;
}

/**
 * Both ends count: `rows(101, 110)` gives ten notes. An end before the start gives none.
 */
const rows = (from: number, to: number): Note[] =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => ({ id: from + index }));
const ids = (loader: PagedLoader<Note>) => loader.getDataSource().map(row => row.id);

/** A list of `all` on a server, whose answers come when they are let go. */
function setUp(all: Note[], source: Partial<PagedSource<Note>> = {}) {
  // `next` holds replies to give in place of the usual ones, first come first served; an
  // `undefined` in it stands for a usual reply.
  const server = { all, asked: [] as PagingQuery[], next: [] as unknown[], held: false };
  const waiting: (() => void)[] = [];
  const seen: string[] = [];
  const loader = new PagedLoader<Note>(
    {
      current: {
        fetchPage: async query => {
          server.asked.push(query);
          const { page = 1, rows: size = 0 } = query;
          const list = server.all.slice((page - 1) * size, page * size);
          const reply = server.next.shift() ?? {
            code: 0,
            msg: '',
            result: { list, total_number: server.all.length },
          };
          // The reply is already made up here, so a held answer shows the rows as they were when
          // it was asked for, not when it is let go.
          if (server.held) await new Promise<void>(done => waiting.push(done));
          if (reply instanceof Error) throw reply;
          return reply as PagedReply<Note>;
        },
        getNativeData: () => seen.push(`data ${loader.totalNumber}`),
        onRefusal: words => seen.push(`toast ${words}`),
        ...source,
      },
    },
    { rows: 10, type: 2 },
  );
  // A view has to be there, since new filters ask for nothing without one.
  loader.listView = { scrollToOffset: () => seen.push('top') };
  // The timer lets the loader deal with the answers first. A request that it makes in doing so
  // waits for the next call.
  const letGo = async () => {
    for (const done of waiting.splice(0)) done();
    await new Promise(done => setTimeout(done, 0));
  };
  return { loader, server, seen, letGo };
}

// Page 2 of 20 rows reaches 40, which is short of 45 but all of 40. Numbers may come as strings, a
// page without rows ends the list whatever the total says, and page -3 counts as page 1.
test.each([
  [45, 20, 2, 20, { nextPage: 3, fetchAllow: true, noMore: false }],
  [40, 20, 2, 20, { nextPage: 3, fetchAllow: false, noMore: true }],
  ['45', '20', 1, 0, { nextPage: 2, fetchAllow: true, noMore: true }],
  [undefined, 20, 1, 20, { nextPage: 2, fetchAllow: false, noMore: true }],
  [45, -1, -3, 20, { nextPage: 2, fetchAllow: false, noMore: true }],
])('%s rows by %s, page %s with %s', (totalNumber, size, currentPage, receivedCount, expected) => {
  expect(resolvePaginationState({ totalNumber, rows: size, currentPage, receivedCount })).toEqual(expected);
});

test('pages follow one another to the last row, one request at a time', async () => {
  const { loader, server, seen } = setUp(rows(1, 45));
  // The second call comes while the first is under way and adds no request, hence a single report.
  await Promise.all([loader.fetchData(), loader.fetchData()]);
  expect(seen).toEqual(['data 45']);
  // Two of these four calls bring pages 2 and 3; the other two find the list at its end and ask
  // for nothing.
  for (let i = 0; i < 4; i++) await loader.fetchData();
  expect(ids(loader)).toEqual(rows(1, 45).map(row => row.id));
  expect(server.asked).toEqual([1, 2, 3].map(page => ({ page, rows: 20, type: 2 })));
});

test('a failed page keeps the rows, says so and is asked for again', async () => {
  const { loader, server, seen } = setUp(rows(1, 30));
  await loader.fetchData();
  server.next = [
    failure(42, '维护中'),
    { code: 500 },
    new Error('socket hang up'),
    { code: 0, result: null },
  ];
  seen.length = 0;
  // The three failures after the first bring no message from the server and add just one toast
  // between them. The page number stays at 2 until that page has arrived.
  for (let i = 0; i < 4; i++) await loader.fetchData();
  expect(seen).toEqual(['toast 维护中', 'toast 网络请求失败']);
  expect([ids(loader).length, loader.pages.getState().failed]).toEqual([20, '网络请求失败']);
  await loader.fetchData();
  expect([ids(loader).length, loader.pages.getState().failed]).toEqual([30, undefined]);
  expect(server.asked.map(query => query.page)).toEqual([1, 2, 2, 2, 2, 2]);
});

test('an overtaken answer and one to a closed list count for nothing', async () => {
  const { loader, server, seen, letGo } = setUp(rows(1, 60));
  await loader.fetchData();
  server.held = true;
  void loader.fetchData();
  server.all = rows(101, 110);
  void loader.refresh();
  // A refresh keeps the old rows on show until its answer is there.
  expect(ids(loader)).toHaveLength(20);
  seen.length = 0;
  await letGo();
  expect(ids(loader)).toEqual(rows(101, 110).map(row => row.id));
  // Both answers were let go, but page 2 of the old rows is neither merged nor reported.
  expect(seen).toEqual(['data 10']);

  void loader.refresh();
  loader.close();
  seen.length = 0;
  await letGo();
  expect(seen).toEqual([]);
});

test('new filters clear the rows and go on with what was set before', async () => {
  const { loader, server, seen } = setUp(rows(1, 30));
  await loader.fetchData();
  const loaded = loader.setFetchParams({ keywords: '舞', category_id: 0, rows: 10 });
  // Read before the answer is awaited: the rows go and the view scrolls up at once.
  expect([ids(loader), seen.at(-1)]).toEqual([[], 'top']);
  await loaded;
  await loader.setFetchParams({ keywords: '', type: null, tags: [] });
  // An empty string, `null` and an empty array each take a filter out of the query, whereas 0 is a
  // value and stays.
  expect(server.asked.slice(1)).toEqual([
    { page: 1, rows: 10, type: 2, category_id: 0, keywords: '舞' },
    { page: 1, rows: 10, category_id: 0 },
  ]);
  loader.listView = null;
  await loader.setFetchParams({ type: 3 });
  expect(server.asked).toHaveLength(3);
});

test('rows that come or go on the server between two pages are neither repeated nor missed', async () => {
  const { loader, server } = setUp(rows(1, 70));
  await loader.fetchData();
  server.all = [{ id: 0 }, ...server.all];
  await loader.fetchData();
  // The new row moves the others down by one, so page 2 begins with row 20 again, which is held
  // already and must not appear twice.
  expect(ids(loader)).toEqual(rows(1, 39).map(row => row.id));

  // With row 5 gone, row 40 moves up into the last place of page 2. Going straight on to page 3,
  // which now starts at row 41, would miss it.
  server.all = server.all.filter(row => row.id !== 5);
  loader.setDataSource(loader.getDataSource().filter(row => row.id !== 5));
  await loader.fetchData();
  await loader.fetchData();
  await loader.fetchData();
  expect(ids(loader)).toEqual(
    rows(1, 70)
      .map(row => row.id)
      .filter(id => id !== 5),
  );
});

test('the owner may merge pages its own way', async () => {
  const merge = jest.fn((page: Note[], held: Note[]) => [...page, ...held]);
  const { loader } = setUp(rows(1, 21), { changeDataStructurese: merge });
  await loader.fetchData();
  await loader.fetchData();
  expect(ids(loader)[0]).toBe(21);
  // The merge gets the new page first and the held rows second, even for the first page, when none
  // are held.
  expect(merge.mock.calls.map(([page, held]) => [page.length, held.length])).toEqual([
    [20, 0],
    [1, 20],
  ]);
});

test('a list that comes back into view has its pages anew, all at once', async () => {
  const { loader, server, seen } = setUp(rows(1, 45));
  await loader.fetchData();
  await loader.fetchData();
  server.all = [{ id: 99 }, ...rows(1, 45)];
  await loader.reread();
  // Two pages were held, so two are read: row 99 and rows 1 to 39 make up the 40.
  expect(ids(loader)).toEqual([99, ...rows(1, 39).map(row => row.id)]);
  await loader.fetchData();
  expect(ids(loader)).toHaveLength(46);

  // The first page succeeds and the second is refused: all 46 rows stay, as a reread replaces them
  // whole or not at all.
  server.next = [undefined, failure(500, '忙')];
  await loader.reread();
  expect([ids(loader).length, seen.at(-1)]).toEqual([46, 'toast 忙']);

  server.all = rows(1, 3);
  await loader.reread();
  expect(ids(loader)).toEqual([1, 2, 3]);
});

// The columns are the method, the pages held at first, whether the end is reached before or after
// the call, and the last page asked for. The wish for a further page must outlast the read that
// overtakes it.
test.each([
  ['refresh', 1, 'before', 2],
  ['refresh', 1, 'after', 2],
  ['reread', 2, 'before', 3],
  ['reread', 2, 'after', 3],
] as const)(
  'a %s of %s pages, %s whose begin their end is reached, goes on to page %s',
  async (read, held, when, last) => {
    const { loader, server, letGo } = setUp(rows(1, 100));
    for (let page = 0; page < held; page++) await loader.fetchData();
    server.held = true;
    if (when === 'before') void loader.fetchData();
    void loader[read]();
    if (when === 'after') void loader.fetchData();
    for (let answers = 0; answers < 5; answers++) await letGo();
    expect([server.asked.at(-1)?.page, ids(loader).length]).toEqual([last, last * 20]);
    // Now nobody reaches the end, so no further page follows: a refresh is back at 20 rows, a
    // reread keeps its 60.
    void loader[read]();
    for (let answers = 0; answers < 5; answers++) await letGo();
    expect(ids(loader)).toHaveLength(read === 'refresh' ? 20 : last * 20);
  },
);

test('a next page that has failed is asked for again after a return', async () => {
  const { loader, server } = setUp(rows(1, 45));
  await loader.fetchData();
  const refused = failure(500, '忙');
  // Page 2 is refused, page 1 is reread, and page 2 is refused again; the second return then gets
  // usual replies.
  server.next = [refused, undefined, refused];
  await loader.fetchData();
  for (let returns = 0; returns < 2; returns++) {
    await loader.reread();
    // Gives the further page, asked for after the reread, time to be answered.
    await new Promise(done => setTimeout(done, 0));
  }
  expect(server.asked.map(query => query.page)).toEqual([1, 2, 1, 2, 1, 2]);
  expect(ids(loader)).toHaveLength(40);
});

test('a list that is closed on its way to a further page asks for nothing more', async () => {
  const { loader, server, letGo } = setUp(rows(1, 100));
  await loader.fetchData();
  await loader.fetchData();
  server.held = true;
  void loader.fetchData();
  loader.close();
  await letGo();
  // The third request was out before the list closed; its answer must not lead to a fourth.
  expect(server.asked).toHaveLength(3);
});
