/*
 * Tests the paging helper against a scripted service. Each test queues its replies through
 * `setUp`, drives the helper with refresh and loadMore, and then compares the queries sent, the
 * reports received and the rows held.
 */
import { type FastListQuery, type FastListReply, type FastListReport, ListHelper } from './ListHelper';

interface Lesson {
  id: number;
}
type Reply = FastListReply<Lesson>;

/**
 * Builds a reply with the ids from `from` to `to`, both included: page(29, 43) has 15 rows, and
 * page(1, 0) has none.
 */
const page = (from: number, to: number, total: number | string = 45): Reply => ({
  success: true,
  data: Array.from({ length: to - from + 1 }, (_, index) => ({ id: from + index })),
  total,
});

function setUp(...replies: (Reply | Promise<Reply>)[]) {
  const asked: FastListQuery<{ kind: string }>[] = [];
  const reports: FastListReport<Lesson>[] = [];
  const helper = new ListHelper<Lesson, { kind: string }>({
    pageSize: 30,
    params: { kind: 'ballet' },
    callback: report => reports.push(report),
    service: async query => {
      asked.push(query);
      // Replies are used up in order. Once the queue is empty, shift gives undefined and the
      // service throws, which stands for a lost connection.
      const reply = await replies.shift();
      if (!reply) throw new Error('offline');
      return reply;
    },
  });
  return { helper, asked, reports };
}

test('ends when all rows are there, counting a repeated row once', async () => {
  const { helper, asked } = setUp(page(1, 30, '45'), page(29, 43), page(1, 0));
  await helper.refresh();
  await helper.loadMore();
  // Ids 1 to 30 and 29 to 43 make 45 rows, but 29 and 30 repeat, so 43 are held. That is below the
  // total of 45, and the list goes on until the empty page ends it.
  expect([helper.list.length, helper.noMore]).toEqual([43, false]);
  await helper.loadMore();
  expect(helper.noMore).toBe(true);
  await helper.loadMore();
  expect(asked.map(query => query.pageCurrent)).toEqual([1, 2, 3]);
  expect(asked[0]).toEqual({ pageCurrent: 1, pageSize: 30, params: { kind: 'ballet' } });
});

// The second request meets the bad reply and the third finds the queue empty, so both fail and
// page 2 is asked for twice.
test.each<[string, Reply | undefined]>([
  ['a refusal', { success: false, data: [], total: 0 }],
  ['an impossible total', page(31, 45, -1)],
  ['a total in words', page(31, 45, 'many')],
  ['no connection', undefined],
])('%s keeps the rows, and the page is asked for again', async (_, reply) => {
  const { helper, asked, reports } = setUp(page(1, 30), ...(reply ? [reply] : []));
  await helper.refresh();
  await helper.loadMore();
  await helper.loadMore();
  expect(reports[1]).toMatchObject({ success: false, total: 45, rawList: [], noMore: false });
  expect(reports[1]?.data).toHaveLength(30);
  expect(asked.map(query => query.pageCurrent)).toEqual([1, 2, 2]);
});

test('a refresh leaves the answers before it out', async () => {
  // Replaced by the promise's resolver, so the test decides when the answer to page 2 arrives.
  let late = (_: Reply) => {};
  const { helper, reports } = setUp(
    page(1, 30),
    new Promise<Reply>(done => (late = done)),
    page(101, 110, 10),
  );
  await helper.refresh();
  const second = helper.loadMore();
  helper.params = { kind: 'jazz' };
  await helper.refresh();
  // Page 2 of the old filter arrives after the refresh is done. Neither its rows nor a report may
  // show up, hence 10 rows from id 101 and two reports.
  late(page(31, 45));
  await second;
  expect([helper.list[0]?.id, helper.list.length, reports.length, helper.loading]).toEqual([
    101,
    10,
    2,
    false,
  ]);
});
