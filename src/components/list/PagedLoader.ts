import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, failure, succeeded } from '@/utils/apiResponse';
import { removeEmpty } from '@/utils/removeEmpty';
import { resolvePaginationState, toNonNegativeInteger } from './pagination';

const PAGE_ROWS = 20;
const NO_WORDS = '网络请求失败';
const THROWN = -1;

export type PagedReply<Row> = ApiResponse<PagedList<Row>>;

export interface PagedSource<Row> {
  fetchPage(query: PagingQuery): Promise<PagedReply<Row>>;
  keyExtractor?: (row: Row, index: number) => string;
  /** Returns the rows to hold, in place of adding the new ones at the end. Page 1 comes with no rows held. */
  changeDataStructurese?: (rows: Row[], held: Row[]) => Row[];
  getNativeData?: (reply: PagedReply<Row>) => void;
  onAfterRequest?: (reply: PagedReply<Row>) => void;
  onRefusal?: (message: string) => void;
}

interface PagedState<Row> {
  dataSource: Row[];
  /** The query of the next request. */
  fetchParams: PagingQuery;
  /** A request may start: none runs, and the last page is not reached. */
  fetchAllow: boolean;
  noMore: boolean;
  isRefreshing: boolean;
  isRequested: boolean;
  totalNumber: number;
  /** Why the last request failed. */
  failed?: string;
}

/** The rows, pages and requests of a paged list; also what its owner gets as `ref`. */
export class PagedLoader<Row> {
  source: PagedSource<Row>;
  /** The list view while it is shown. */
  listView: { scrollToOffset(to: { offset: number; animated: boolean }): void } | null = null;
  private state: PagedState<Row>;
  private requestSequence = 0;
  private removedRows = 0;
  private listeners = new Set<() => void>();

  constructor(source: PagedSource<Row>, fetchParams: PagingQuery = {}) {
    this.source = source;
    this.state = {
      dataSource: [],
      fetchParams: { ...fetchParams, page: 1, rows: PAGE_ROWS },
      fetchAllow: true,
      noMore: false,
      isRefreshing: false,
      isRequested: false,
      totalNumber: 0,
    };
  }

  getState = () => this.state;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private setState(change: Partial<PagedState<Row>>) {
    this.state = { ...this.state, ...change };
    for (const listener of this.listeners) listener();
  }

  get totalNumber(): number {
    return this.state.totalNumber;
  }

  getDataSource(): Row[] {
    return this.state.dataSource;
  }

  /** Replaces the rows held. A row that has changed must be a new record: the view redraws no other. */
  setDataSource(rows: Row[], done?: () => void): void {
    this.removedRows += Math.max(0, this.state.dataSource.length - rows.length);
    this.setState({ dataSource: rows });
    done?.();
    if (rows.length === 0 && this.state.isRequested) void this.fetchData();
  }

  /** Asks for the next page, unless a request runs or there is none. */
  async fetchData(): Promise<void> {
    if (!this.state.fetchAllow || this.state.noMore) return;
    const request = ++this.requestSequence;
    const fetchParams = { ...this.state.fetchParams, page: this.nextPage() };
    this.setState({ fetchParams, fetchAllow: false, failed: undefined });

    const held = this.state.dataSource;
    const reply = await this.ask(fetchParams);
    if (request !== this.requestSequence) return;
    if (succeeded(reply)) {
      this.listViewRender(reply.result);
      this.source.getNativeData?.(reply);
    } else {
      const failed = (reply.code !== THROWN && reply.msg) || NO_WORDS;
      this.setState({ isRefreshing: false, fetchAllow: true, noMore: false, isRequested: true, failed });
      if (reply.code !== THROWN) this.source.onRefusal?.(failed);
    }
    this.source.onAfterRequest?.(reply);
    // A page of nothing but repeats leaves the view as it was, so it would not ask again.
    const grew = this.state.dataSource.length !== held.length;
    if (succeeded(reply) && fetchParams.page > 1 && !grew) void this.fetchData();
  }

  private async ask(query: PagingQuery): Promise<PagedReply<Row>> {
    try {
      const reply = await this.source.fetchPage({ ...query });
      if (reply.code === 0 && !reply.result) throw new Error(NO_WORDS);
      return reply;
    } catch (error) {
      const words = error instanceof Error ? error.message : NO_WORDS;
      return { ...failure(THROWN, words), result: { total_number: 0, list: [] } };
    }
  }

  /** Applies the `result` of a page. */
  listViewRender(result: PagedList<Row>): void {
    const { fetchParams, dataSource } = this.state;
    if (!Array.isArray(result.list)) result.list = [];
    const totalNumber = toNonNegativeInteger(result.total_number);
    const { nextPage, fetchAllow, noMore } = resolvePaginationState({
      totalNumber,
      rows: fetchParams.rows,
      currentPage: fetchParams.page,
      receivedCount: result.list.length,
    });
    this.setState({
      dataSource: this.join(result.list, fetchParams.page === 1 ? [] : dataSource),
      fetchParams: { ...fetchParams, page: nextPage },
      isRefreshing: false,
      isRequested: true,
      totalNumber,
      fetchAllow,
      noMore,
    });
  }

  /** Starts again from page 1 with the same filters. The rows stay until it has come. */
  refresh = (): Promise<void> => this.restart({}, this.state.fetchParams);
  onRefresh = this.refresh;
  manuallyRefresh = this.refresh;

  /** Changes filters: an empty value clears one. */
  async setFetchParams(changes: PagingQuery): Promise<void> {
    if (!this.listView) return;
    this.listView.scrollToOffset({ offset: 0, animated: false });
    await this.restart({ dataSource: [] }, removeEmpty({ ...this.state.fetchParams, ...changes }));
  }

  /** Ends the request that runs: its answer changes nothing and calls nothing. */
  close(): void {
    this.requestSequence++;
    this.setState({ fetchAllow: true });
  }

  private restart(change: Partial<PagedState<Row>>, query: PagingQuery): Promise<void> {
    this.removedRows = 0;
    this.setState({
      ...change,
      fetchParams: { ...query, page: 1 },
      isRefreshing: true,
      fetchAllow: true,
      noMore: false,
    });
    return this.fetchData();
  }

  /** After rows were removed, those behind them have moved up into a page that was already asked for. */
  private nextPage(): number {
    const { page = 1, rows } = this.state.fetchParams;
    const size = toNonNegativeInteger(rows);
    const back = this.source.keyExtractor && size > 0 ? Math.ceil(this.removedRows / size) : 0;
    this.removedRows = 0;
    return Math.max(1, page - back);
  }

  private join(rows: Row[], held: Row[]): Row[] {
    const { changeDataStructurese, keyExtractor } = this.source;
    if (changeDataStructurese) return changeDataStructurese(rows, held);
    if (!keyExtractor) return [...held, ...rows];
    // Rows move between pages while the member scrolls, so a page can repeat some.
    const keys = new Set(held.map(keyExtractor));
    return [...held, ...rows.filter((row, index) => !keys.has(keyExtractor(row, held.length + index)))];
  }
}
