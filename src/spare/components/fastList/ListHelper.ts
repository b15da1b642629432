import { joinRows, Pages } from '@/components/list/Pages';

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

export interface FastListReport<Row> {
  success: boolean;
  /** All rows held. */
  data: Row[];
  total: number;
  /** The rows of this page. */
  rawList: Row[];
  noMore: boolean;
}

interface ListHelperOptions<Row, Params> {
  service: FastListRequest<Row, Params>;
  params: Params;
  callback?: (report: FastListReport<Row>) => void;
  onRequest?: () => void;
  onRefresh?: () => void;
  /** The field that tells the rows apart. */
  primaryKey?: string;
  pageSize?: number;
}

const FAILED = '网络错误，请重试';

const numberOf = (total: unknown) =>
  typeof total === 'number' || (typeof total === 'string' && total.trim() !== '')
    ? Number(total)
    : Number.NaN;

/** The pages of a fast list: no row twice, and no answer to what was asked before the last refresh. */
export class ListHelper<Row extends object, Params extends object> {
  params: Params;
  readonly primaryKey: string;
  readonly pageSize: number;
  readonly pages: Pages<Row, FastListReply<Row> | undefined>;
  private readonly onRefresh?: () => void;

  constructor(options: ListHelperOptions<Row, Params>) {
    const { service, callback, onRequest } = options;
    this.params = options.params;
    this.primaryKey = options.primaryKey ?? 'id';
    this.pageSize = options.pageSize || 10;
    this.onRefresh = options.onRefresh;
    this.pages = new Pages<Row, FastListReply<Row> | undefined>({
      ask: async pageCurrent => {
        onRequest?.();
        try {
          return await service({ pageCurrent, pageSize: this.pageSize, params: { ...this.params } });
        } catch {
          return undefined;
        }
      },
      read(reply) {
        const total = numberOf(reply?.total);
        const usable = reply?.success === true && Array.isArray(reply.data) && Number.isFinite(total);
        return usable && total >= 0 ? { rows: reply.data, total } : FAILED;
      },
      isLast: ({ rows, total }, _, held) => held.length >= total || rows.length === 0,
      join: (held, added) => joinRows(held, added, row => Reflect.get(row, this.primaryKey)),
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
    this.onRefresh?.();
    return this.pages.restart();
  }

  loadMore(): Promise<void> {
    return this.pages.more();
  }

  request(page = this.retryPage): Promise<void> {
    return this.pages.request(page);
  }

  /** Ends the request that runs: its answer counts for nothing. */
  dispose(): void {
    this.pages.close();
  }
}
