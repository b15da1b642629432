import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, failure } from '@/utils/apiResponse';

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

interface ListHelperOptions<Result extends PagedList<unknown>, Query extends object> {
  service?: (query: Query) => Promise<ApiResponse<Result>>;
  /** Filters laid over `page` and `rows` in every request; leave `page` out. */
  extraParams?: Partial<Query>;
  requestParams?: PagingQuery;
  callback?: (report: ListReport<Result>) => void;
}

/** Pages through a server list for a component that draws the rows itself inside a larger scroll view. */
export class ListHelper<Result extends PagedList<unknown>, Query extends object = PagingQuery> {
  list: Row<Result>[] = [];
  requestParams: PagingQuery = { page: 1, rows: 6 };
  extraParams: Partial<Query> = {};
  noMore = false;
  totalNumber = 0;
  loading = false;
  failedPage: number | undefined;
  private service: ListHelperOptions<Result, Query>['service'];
  private callback: ListHelperOptions<Result, Query>['callback'];
  private generation = 0;

  constructor({ service, extraParams, requestParams, callback }: ListHelperOptions<Result, Query> = {}) {
    this.service = service;
    this.callback = callback;
    this.setRequestParams(requestParams ?? {});
    if (extraParams) this.extraParams = extraParams;
  }

  setService(service: (query: Query) => Promise<ApiResponse<Result>>): void {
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
    this.generation++;
    this.noMore = false;
    this.failedPage = undefined;
    this.totalNumber = 0;
    this.list = [];
    this.turnTo(1);
    await this.request();
  }

  /** Asks for the next page, or for the failed one again. */
  async onReachBottom(): Promise<void> {
    if (this.noMore || this.loading) return;
    this.turnTo(this.failedPage ?? (this.requestParams.page ?? 1) + 1);
    await this.request();
  }

  async request(): Promise<void> {
    const { generation } = this;
    this.loading = true;
    const reply = await this.ask();
    if (generation === this.generation) this.receive(reply);
  }

  /** Takes a reply that the owner has fetched itself for the page held. */
  setRequestResponse(reply: ApiResponse<Result>): void {
    this.generation++;
    this.receive(reply);
  }

  private turnTo(page: number) {
    this.requestParams = { page, rows: this.requestParams.rows, ...this.extraParams };
  }

  private async ask(): Promise<ApiResponse<Result | null>> {
    try {
      // The owner's filters and the paging keys together are what its service asks for.
      return (await this.service?.({ ...this.requestParams } as Query)) ?? failure(-1, '');
    } catch {
      return failure(-1, '');
    }
  }

  private receive({ code, msg, result }: ApiResponse<Result | null>) {
    this.loading = false;
    if (code === 0 && result && Array.isArray(result.list)) {
      const rawList: Row<Result>[] = result.list;
      this.failedPage = undefined;
      this.noMore = rawList.length === 0;
      this.totalNumber = result.total_number;
      this.list = this.requestParams.page === 1 ? rawList : [...this.list, ...rawList];
      this.callback?.({ code, msg, result: { ...result, list: this.list }, rawList, noMore: this.noMore });
      return;
    }
    this.failedPage = this.requestParams.page;
    const held = { list: this.list, total_number: this.totalNumber };
    this.callback?.({ code: code || -1, msg, result: held, rawList: [], noMore: this.noMore });
  }
}
