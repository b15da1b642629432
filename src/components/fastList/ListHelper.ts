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

const isUsable = <Row>(reply: FastListReply<Row> | undefined): reply is FastListReply<Row> => {
  const total = numberOf(reply?.total);
  return reply?.success === true && Array.isArray(reply.data) && Number.isFinite(total) && total >= 0;
};

/** The pages of a fast list: no row twice, and no answer to what was asked before the last refresh. */
export class ListHelper<Row extends object, Params extends object> {
  params: Params;
  service: FastListRequest<Row, Params>;
  pageCurrent = 1;
  list: Row[] = [];
  total = 0;
  noMore = false;
  loading = false;
  /** The page to ask for next: the one after the last, or a failed one again. */
  retryPage = 1;
  private readonly options: ListHelperOptions<Row, Params>;
  private generation = 0;

  constructor(options: ListHelperOptions<Row, Params>) {
    this.options = options;
    this.params = options.params;
    this.service = options.service;
  }

  async refresh(): Promise<void> {
    this.generation++;
    this.options.onRefresh?.();
    this.noMore = false;
    this.retryPage = 1;
    await this.request(1);
  }

  async loadMore(): Promise<void> {
    if (!this.noMore && !this.loading) await this.request();
  }

  async request(page = this.retryPage): Promise<void> {
    const { generation } = this;
    this.loading = true;
    this.options.onRequest?.();
    const reply = await this.ask(page);
    if (generation !== this.generation) return;
    this.loading = false;
    const usable = isUsable(reply);
    if (usable) this.apply(page, reply);
    this.options.callback?.({
      success: usable,
      data: this.list,
      total: this.total,
      rawList: usable ? reply.data : [],
      noMore: this.noMore,
    });
  }

  /** Ends the request that runs: its answer counts for nothing. */
  dispose(): void {
    this.generation++;
  }

  private async ask(page: number): Promise<FastListReply<Row> | undefined> {
    const pageSize = this.options.pageSize || 10;
    try {
      return await this.service({ pageCurrent: page, pageSize, params: { ...this.params } });
    } catch {
      return undefined;
    }
  }

  private apply(page: number, { data, total }: FastListReply<Row>) {
    const { primaryKey = 'id' } = this.options;
    const rows = new Map<unknown, Row>();
    for (const row of page === 1 ? data : [...this.list, ...data]) {
      const key: unknown = Reflect.get(row, primaryKey);
      if (!rows.has(key)) rows.set(key, row);
    }
    this.list = [...rows.values()];
    this.total = Number(total);
    this.noMore = this.list.length >= this.total || data.length === 0;
    this.pageCurrent = page;
    this.retryPage = page + 1;
  }
}
