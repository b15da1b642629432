import { Pages } from '@/components/list/Pages';
import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, failure } from '@/utils/apiResponse';
import type { CallOptions } from '@/utils/service';

type Row<Result extends PagedList<unknown>> = Result['list'][number];

/** What the owner is told after each request. `result.list` holds all rows so far, `rawList` those of this page. */
export interface ListReport<Result extends PagedList<unknown>> {
  code: number;
  msg: string;
  /** After a success with whatever else the server sent beside the list. */
  result: Result | PagedList<Row<Result>>;
  rawList: Row<Result>[];
  noMore: boolean;
}

type Service<Result> = (query: PagingQuery, options?: CallOptions) => Promise<ApiResponse<Result>>;

interface ListHelperOptions<Result extends PagedList<unknown>> {
  service?: Service<Result>;
  /** Filters laid over `page` and `rows` at each refresh and next page; leave `page` out. */
  extraParams?: PagingQuery;
  requestParams?: PagingQuery;
  callback?: (report: ListReport<Result>) => void;
}

const BROKEN_OFF = failure(-1, '');

/** Pages through a server list for a component that draws the rows itself inside a larger scroll view. */
export class ListHelper<Result extends PagedList<unknown>> {
  /** The query of the current or the next request. */
  requestParams: PagingQuery = { page: 1, rows: 6 };
  extraParams: PagingQuery;
  service: Service<Result> | undefined;
  callback: ListHelperOptions<Result>['callback'];
  private readonly pages: Pages<Row<Result>, ApiResponse<Result | null>>;

  constructor({ service, extraParams = {}, requestParams = {}, callback }: ListHelperOptions<Result> = {}) {
    this.service = service;
    this.extraParams = extraParams;
    this.callback = callback;
    this.setRequestParams(requestParams);
    this.pages = new Pages<Row<Result>, ApiResponse<Result | null>>({
      ask: async (_, signal) => {
        try {
          return (await this.service?.({ ...this.requestParams }, { signal })) ?? BROKEN_OFF;
        } catch {
          return BROKEN_OFF;
        }
      },
      read: ({ code, msg, result }) =>
        code === 0 && result && Array.isArray(result.list)
          ? { rows: result.list, total: result.total_number }
          : msg,
      join: (held, added) => [...held, ...added],
      isLast: ({ rows }) => rows.length === 0,
      onReply: ({ code, msg, result }, received) => {
        const { list, noMore, totalNumber } = this;
        this.callback?.({
          code: received ? 0 : code || -1,
          msg,
          result: received && result ? { ...result, list } : { list, total_number: totalNumber },
          rawList: received?.rows ?? [],
          noMore,
        });
      },
    });
  }

  get list(): Row<Result>[] {
    return this.pages.getState().rows;
  }
  get totalNumber(): number {
    return this.pages.getState().total;
  }
  get noMore(): boolean {
    return this.pages.getState().ended;
  }
  get loading(): boolean {
    return this.pages.getState().loading;
  }
  get failedPage(): number | undefined {
    return this.pages.getState().failed === undefined ? undefined : this.requestParams.page;
  }

  setService(service: Service<Result>): void {
    this.service = service;
  }

  setExtraParams(params: PagingQuery): void {
    this.extraParams = params;
  }

  setRequestParams(params: PagingQuery): void {
    this.requestParams = { ...this.requestParams, ...params };
  }

  /** Starts again from page 1; what is still on its way is dropped. */
  onRefresh(): Promise<void> {
    this.pages.clear();
    return this.ask(1);
  }

  /** Asks for the next page, or for the failed one again. */
  async onReachBottom(): Promise<void> {
    if (!this.noMore && !this.loading) await this.ask(this.failedPage ?? this.pages.getState().page + 1);
  }

  /** Sends `requestParams` as they stand. */
  request(): Promise<void> {
    return this.pages.request(this.requestParams.page ?? 1);
  }

  /** Takes a reply that the owner has fetched itself for the page held. */
  setRequestResponse(reply: ApiResponse<Result>): void {
    this.pages.receive(this.requestParams.page ?? 1, reply);
  }

  private ask(page: number): Promise<void> {
    this.requestParams = { page, rows: this.requestParams.rows, ...this.extraParams };
    return this.request();
  }
}
