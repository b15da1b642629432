/*
 * Tests the list helper that an owner drives with onRefresh and onReachBottom. `setUp` scripts the
 * replies and records each query and report, so the tests can check which page is asked for after
 * a success, a failure, a refresh or a first page supplied from outside.
 */
import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, failure } from '@/utils/apiResponse';
import { ListHelper, type ListReport } from './ListHelper';

type Comments = PagedList<string> & { comment_total_number: number };
type Reply = ApiResponse<Comments>;

/**
 * The totals are fixed and don't follow the rows given, which lets a test show that the total
 * doesn't end the list.
 */
const page = (...list: string[]): Reply => ({
  code: 0,
  msg: '',
  result: { list, total_number: 2, comment_total_number: 9 },
});

/** Answers the requests in turn with `replies`. */
function setUp(
  replies: (Reply | ApiResponse<null> | Promise<Reply> | Error)[],
  extraParams: PagingQuery = {},
) {
  const asked: PagingQuery[] = [];
  const reports: ListReport<Comments>[] = [];
  const helper = new ListHelper<Comments>({
    extraParams,
    callback: report => reports.push(report),
    service: async query => {
      asked.push(query);
      // An Error in the queue is thrown, a promise is waited for, and anything else is returned as
      // the reply.
      const reply = await replies.shift();
      if (reply instanceof Error) throw reply;
      return reply as Reply;
    },
  });
  return { helper, asked, reports };
}

// Three rows are held against a total of 2 and the second page is short, yet the list goes on
// until the empty third page.
test('only an empty page ends the list', async () => {
  const { helper, asked, reports } = setUp([page('a', 'b'), page('c'), page()], {
    rows: 10,
    microblog_id: 5,
  });
  await helper.onRefresh();
  // Of the three calls, the last sends nothing, because the empty page has already ended the list.
  for (let i = 0; i < 3; i++) await helper.onReachBottom();
  expect(asked).toEqual([1, 2, 3].map(number => ({ page: number, rows: 10, microblog_id: 5 })));
  expect(reports.map(report => [report.rawList, report.noMore])).toEqual([
    [['a', 'b'], false],
    [['c'], false],
    [[], true],
  ]);
  expect(reports.at(-1)?.result).toEqual({ list: ['a', 'b', 'c'], total_number: 2, comment_total_number: 9 });
});

test('a failed page keeps the rows and is asked for again', async () => {
  // A success code without a result counts as a failure, and its code 0 is reported as -1.
  const broken = { code: 0, msg: '', result: null };
  const { helper, asked, reports } = setUp([
    page('a'),
    failure(42, '维护中'),
    new Error(),
    broken,
    page('b'),
  ]);
  await helper.onRefresh();
  for (let i = 0; i < 4; i++) await helper.onReachBottom();
  // Page 2 is repeated after the refusal, the thrown error and the broken reply, and succeeds on
  // the fourth try.
  expect(asked.map(query => query.page)).toEqual([1, 2, 2, 2, 2]);
  expect(reports.map(({ code, msg, result }) => [code, msg, result.list.length])).toEqual([
    [0, '', 1],
    [42, '维护中', 1],
    [-1, '', 1],
    [-1, '', 1],
    [0, '', 2],
  ]);
});

test('the answer to what was asked before a refresh is dropped', async () => {
  let late = (_: Reply) => {};
  const { helper, reports } = setUp([new Promise<Reply>(done => (late = done)), page('second note')]);
  const first = helper.onRefresh();
  // Does nothing, as the first request is still running; otherwise it would take the reply meant
  // for the second refresh.
  await helper.onReachBottom();
  await helper.onRefresh();
  late(page('first note'));
  await first;
  expect([helper.list, reports.length, helper.loading]).toEqual([['second note'], 1, false]);
});

test('goes on from a first page that its owner fetched', async () => {
  const { helper, asked } = setUp([page('b')]);
  // No request goes out for this page. It is taken as page 1, the default, so the next query asks
  // for page 2 with the default 6 rows.
  helper.setRequestResponse(page('a'));
  await helper.onReachBottom();
  expect([helper.list, asked]).toEqual([['a', 'b'], [{ page: 2, rows: 6 }]]);
});

test('a request goes out as its owner has set it', async () => {
  const { helper, asked } = setUp([page('a'), page('b')], { sort: 1 });
  helper.setRequestParams({ page: 3, keywords: '鞋' });
  await helper.request();
  await helper.onReachBottom();
  // The first query merges the owner's settings over the defaults. The next one is built anew from
  // the page, the row count and the extra filters, so `keywords` is gone and `sort` appears.
  expect(asked).toEqual([
    { page: 3, rows: 6, keywords: '鞋' },
    { page: 4, rows: 6, sort: 1 },
  ]);
});
