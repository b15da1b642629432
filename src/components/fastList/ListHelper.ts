import { joinRows, Pages } from '@/components/list/Pages';
import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';

export interface FastListQuery<Params> {
  pageCurrent: number;
  pageSize: number;
  params: Params;
}

export interface FastListReply<Row> {
  success: boolean;
  data: Row[];
  /** How many rows the server has; also as text. */
  total: number | string;
}

export type FastListRequest<Row, Params> = (query: FastListQuery<Params>) => Promise<FastListReply<Row>>;

/** Asks a service of the studio for the pages. */
export const pagesOf =
  <Row, Params extends object>(
    service: (query: PagingQuery) => Promise<ApiResponse<PagedList<Row>>>,
  ): FastListRequest<Row, Params> =>
  async ({ pageCurrent, pageSize, params }) => {
    const reply = await service({ ...params, page: pageCurrent, rows: pageSize });
    if (!succeeded(reply)) return { success: false, data: [], total: 0 };
    return { success: true, data: reply.result.list, total: reply.result.total_number };
  };

export interface FastListReport<Row> {
  success: boolean;
  /** All rows held. */
  data: Row[];
  total: number;
  /** The rows of this page. */
  rawList: Row[];
  noMore: boolean;
}

export interface ListHelperOptions<Row, Params> {
  service: FastListRequest<Row, Params>;
  params: Params;
  callback?: (report: FastListReport<Row>) => void;
  onRequest?: () => void;
  onRefresh?: () => void;
  primaryKey?: string;
  pageSize?: number;
}

const numberOf = (total: unknown) =>
  typeof total === 'number' || (typeof total === 'string' && total.trim() !== '')
    ? Number(total)
    : Number.NaN;

/** The pages of a fast list: no row twice, and no answer to what was asked before the last refresh. */
export class ListHelper<Row extends object, Params extends object> {
  params: Params;
  readonly pages: Pages<Row, FastListReply<Row> | undefined>;
  private readonly options: ListHelperOptions<Row, Params>;

  constructor(options: ListHelperOptions<Row, Params>) {
    const { callback, primaryKey = 'id' } = options;
    this.options = options;
    this.params = options.params;
    this.pages = new Pages<Row, FastListReply<Row> | undefined>({
      ask: page => this.ask(page),
      read(reply) {
        const total = numberOf(reply?.total);
        const usable = reply?.success === true && Array.isArray(reply.data) && Number.isFinite(total);
        return usable && total >= 0 ? { rows: reply.data, total } : '网络错误，请重试';
      },
      isLast: ({ rows, total }, _, held) => held.length >= total || rows.length === 0,
      join: (held, added) => joinRows(held, added, row => Reflect.get(row, primaryKey)),
      onReply: (_, received) =>
        callback?.({
          success: received !== undefined,
          data: this.list,
          total: this.total,
          rawList: received?.rows ?? [],
          noMore: this.noMore,
        }),
    });
  }

  get list(): Row[] {
    return this.pages.getState().rows;
  }
  get total(): number {
    return this.pages.getState().total;
  }
  get noMore(): boolean {
    return this.pages.getState().ended;
  }
  get loading(): boolean {
    return this.pages.getState().loading;
  }
  get pageCurrent(): number {
    return this.pages.getState().page || 1;
  }
  /** The page to ask for next: the one after the last, or a failed one again. */
  get retryPage(): number {
    return this.pages.getState().page + 1;
  }

  refresh(): Promise<void> {
    this.options.onRefresh?.();
    return this.pages.restart();
  }

  loadMore = (): Promise<void> => this.pages.more();

  request = (page = this.retryPage): Promise<void> => this.pages.request(page);

  /** Starts anew with other filters. */
  filter(params: Params): void {
    this.params = params;
    void this.refresh();
  }

  /** Ends the request that runs: its answer counts for nothing. */
  dispose(): void {
    this.pages.close();
  }

  private async ask(page: number): Promise<FastListReply<Row> | undefined> {
    this.options.onRequest?.();
    const pageSize = this.options.pageSize || 10;
    try {
      return await this.options.service({ pageCurrent: page, pageSize, params: { ...this.params } });
    } catch {
      return undefined;
    }
  }
}
