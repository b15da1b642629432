import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, failure } from '@/utils/apiResponse';
import type { CallOptions } from '@/utils/service';
import { Pages } from './Pages';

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

type Service<Result, Query> = (query: Query, options?: CallOptions) => Promise<ApiResponse<Result>>;

interface ListHelperOptions<Result extends PagedList<unknown>, Query extends object> {
  service?: Service<Result, Query>;
  /** Filters laid over `page` and `rows` in every request; leave `page` out. */
  extraParams?: Partial<Query>;
  requestParams?: PagingQuery;
  callback?: (report: ListReport<Result>) => void;
}

/** Pages through a server list for a component that draws the rows itself inside a larger scroll view. */
export class ListHelper<Result extends PagedList<unknown>, Query extends object = PagingQuery> {
  requestParams: PagingQuery = { page: 1, rows: 6 };
  extraParams: Partial<Query> = {};
  private service: Service<Result, Query> | undefined;
  private readonly pages: Pages<Row<Result>, ApiResponse<Result | null>>;

  constructor({ service, extraParams, requestParams, callback }: ListHelperOptions<Result, Query> = {}) {
    this.service = service;
    this.setRequestParams(requestParams ?? {});
    if (extraParams) this.extraParams = extraParams;
    this.pages = new Pages({
      ask: (page, signal) => this.ask(page, signal),
      read: ({ code, msg, result }) =>
        code === 0 && result && Array.isArray(result.list)
          ? { rows: result.list, total: result.total_number }
          : msg,
      join: (held, added) => [...held, ...added],
      isLast: ({ rows }) => rows.length === 0,
      onReply: ({ code, msg, result }, received) => {
        const { list, noMore, totalNumber } = this;
        callback?.({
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
    return this.pages.getState().failed !== undefined ? this.requestParams.page : undefined;
  }

  setService(service: Service<Result, Query>): void {
    this.service = service;
  }

  setExtraParams(params: Partial<Query>): void {
    this.extraParams = params;
  }

  setRequestParams(params: PagingQuery): void {
    this.requestParams = { ...this.requestParams, ...params };
  }

  /** Starts again from page 1; what is still on its way is dropped. */
  async onRefresh(): Promise<void> {
    this.pages.clear();
    await this.pages.more();
  }

  /** Asks for the next page, or for the failed one again. */
  onReachBottom = (): Promise<void> => this.pages.more();

  request = (): Promise<void> => this.pages.request(this.requestParams.page ?? 1);

  /** Takes a reply that the owner has fetched itself for the page held. */
  setRequestResponse(reply: ApiResponse<Result>): void {
    this.pages.receive(this.requestParams.page ?? 1, reply);
  }

  private async ask(page: number, signal: AbortSignal): Promise<ApiResponse<Result | null>> {
    this.requestParams = { page, rows: this.requestParams.rows, ...this.extraParams };
    try {
      // The owner's filters and the paging keys together are what its service asks for.
      return (await this.service?.({ ...this.requestParams } as Query, { signal })) ?? failure(-1, '');
    } catch {
      return failure(-1, '');
    }
  }
}
