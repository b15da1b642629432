import { reportCaughtError } from '@/diagnostics/diagnostics';
import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, failure, succeeded } from '@/utils/apiResponse';
import { removeEmpty } from '@/utils/removeEmpty';
import { joinRows, Pages } from './Pages';
import { resolvePaginationState, toNonNegativeInteger } from './pagination';

const PAGE_ROWS = 20;
const NO_WORDS = '网络请求失败';
const THROWN = -1;

const idOf = (row: unknown): unknown =>
  typeof row === 'object' && row !== null && 'id' in row ? row.id : undefined;

function pageOf<Row>(result: PagedList<Row>) {
  if (!Array.isArray(result.list)) result.list = [];
  return { rows: result.list, total: toNonNegativeInteger(result.total_number) };
}

export type PagedReply<Row> = ApiResponse<PagedList<Row>>;

export interface PagedSource<Row> {
  fetchPage(query: PagingQuery, signal: AbortSignal): Promise<PagedReply<Row>>;
  /** How many rows a page has, in place of the usual 20. */
  pageRows?: number;
  /** By default rows are told apart by their `id`. */
  keyExtractor?: (row: Row, index: number) => string;
  /** Returns the rows to hold, in place of adding the new ones at the end. Page 1 comes with no rows held. */
  changeDataStructurese?: (rows: Row[], held: Row[]) => Row[];
  /** Gets each reply that brings a page, with whatever else came along. */
  getNativeData?: (reply: PagedReply<Row> & { result: PagedList<Row> }) => void;
  onRefusal?: (message: string) => void;
}

/** What a `FlatListCom` gives its owner as `ref`: reloads the list, filters it and changes rows. */
export class PagedLoader<Row> {
  /** The list view while it is shown. */
  listView: { scrollToOffset(to: { offset: number; animated: boolean }): void } | null = null;
  readonly pages: Pages<Row, PagedReply<Row>>;
  private readonly source: { readonly current: PagedSource<Row> };
  private query: PagingQuery;
  private removedRows = 0;
  /** The member is at the end of the rows, and the next page hasn't come yet. */
  private atEnd = false;

  constructor(source: { readonly current: PagedSource<Row> }, fetchParams: PagingQuery = {}) {
    this.source = source;
    this.query = { ...fetchParams, rows: source.current.pageRows ?? PAGE_ROWS };
    this.pages = new Pages<Row, PagedReply<Row>>({
      ask: (page, signal) => this.ask({ ...this.query, page }, signal),
      read: reply => {
        if (!succeeded(reply)) return reply.msg || NO_WORDS;
        return pageOf(reply.result);
      },
      isLast: ({ rows, total }, page) =>
        resolvePaginationState({
          totalNumber: total,
          rows: this.query.rows,
          currentPage: page,
          receivedCount: rows.length,
        }).noMore,
      join(held, added) {
        const { changeDataStructurese, keyExtractor } = source.current;
        if (changeDataStructurese) return changeDataStructurese(added, held);
        return joinRows(held, added, keyExtractor ?? (row => idOf(row) ?? Symbol()));
      },
      onReply: reply => {
        const { getNativeData, onRefusal } = source.current;
        if (succeeded(reply)) getNativeData?.(reply);
        else if (reply.code !== THROWN) onRefusal?.(reply.msg || NO_WORDS);
      },
    });
  }

  get totalNumber(): number {
    return this.pages.getState().total;
  }

  getDataSource(): Row[] {
    return this.pages.getState().rows;
  }

  /** Replaces the rows held. A row that has changed must be a new record: the view redraws no other. */
  setDataSource(rows: Row[], done?: () => void): void {
    const held = this.getDataSource().length;
    this.removedRows += Math.max(0, held - rows.length);
    this.pages.change({ rows });
    done?.();
    if (rows.length === 0 && held > 0) void this.fetchData();
  }

  /** Asks for the next page, unless a request runs or there is none. */
  async fetchData(): Promise<void> {
    const { loading, ended, rows } = this.pages.getState();
    if (ended) return;
    this.atEnd = rows.length > 0;
    if (loading) return;
    this.stepBack();
    const { page } = this.pages.getState();
    await this.pages.more();
    const now = this.pages.getState();
    if (now.page <= page) return;
    this.atEnd = false;
    // A page of nothing but repeats leaves the view as it was, so it would not ask again.
    if (now.page > 1 && now.rows.length === rows.length) void this.fetchData();
  }

  /** Starts again from page 1 with the same filters. The rows stay until it has come. */
  refresh = (): Promise<void> => this.readAnew(() => this.pages.restart());

  /** For a screen that comes back into view: reads all pages that are held, and keeps the member's place. */
  reread = (): Promise<void> => this.readAnew(() => this.pages.reread());

  /** Changes filters: an empty value clears one. */
  async setFetchParams(changes: PagingQuery): Promise<void> {
    if (!this.listView) return;
    this.listView.scrollToOffset({ offset: 0, animated: false });
    this.query = removeEmpty({ ...this.query, ...changes });
    this.removedRows = 0;
    this.atEnd = false;
    this.pages.clear();
    await this.pages.more();
  }

  /** The view that shows the rows comes or goes. */
  showIn = (view: PagedLoader<Row>['listView']): void => {
    this.listView = view;
  };

  /** Ends the request that runs: its answer changes nothing and calls nothing. */
  close(): void {
    this.atEnd = false;
    this.pages.close();
  }

  /** The view tells of an end once: who is there meanwhile has the next page afterwards. */
  private async readAnew(read: () => Promise<void>): Promise<void> {
    this.removedRows = 0;
    await read();
    if (this.atEnd && this.pages.getState().failed === undefined) void this.fetchData();
  }

  private async ask(query: PagingQuery, signal: AbortSignal): Promise<PagedReply<Row>> {
    try {
      const reply = await this.source.current.fetchPage(query, signal);
      if (reply.code !== 0 || reply.result) return reply;
    } catch (error) {
      // What was thrown tells a member nothing.
      if (!signal.aborted) reportCaughtError(error, 'load');
    }
    return failure(THROWN, NO_WORDS);
  }

  /** After rows were removed, those behind them have moved up into a page that was already asked for. */
  private stepBack() {
    const size = toNonNegativeInteger(this.query.rows);
    const { page, rows } = this.pages.getState();
    const hasKeys = this.source.current.keyExtractor || rows.some(row => idOf(row) !== undefined);
    const back = hasKeys && size > 0 ? Math.ceil(this.removedRows / size) : 0;
    this.removedRows = 0;
    if (back > 0) this.pages.change({ page: Math.max(0, page - back) });
  }
}
