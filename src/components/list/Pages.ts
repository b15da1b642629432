import { LatestLoad } from '@/utils/latest';
import { Listeners } from '@/utils/listeners';

export interface ReceivedPage<Row> {
  rows: Row[];
  /** How many the server has. */
  total: number;
}

export interface PagesSource<Row, Reply> {
  /** Never throws: a request that breaks off has a reply of its own. */
  ask: (page: number, signal: AbortSignal) => Promise<Reply>;
  /** The page that a reply brings, or why there is none. */
  read: (reply: Reply) => ReceivedPage<Row> | string;
  /** Whether nothing follows this page. `held` holds its rows already. */
  isLast: (received: ReceivedPage<Row>, page: number, held: Row[]) => boolean;
  /** Adds the rows of a page to those before it; page 1 comes with none. */
  join: (held: Row[], added: Row[]) => Row[];
  /** Called after each reply that counts, with the state it has led to. */
  onReply?: (reply: Reply, received: ReceivedPage<Row> | undefined) => void;
}

export interface PagesState<Row> {
  rows: Row[];
  total: number;
  /** The page read last; 0 before the first one of a new start. */
  page: number;
  loading: boolean;
  /** The first page is read again, while its rows are still there. */
  refreshing: boolean;
  /** Why the last request failed; `more` repeats it. */
  failed: string | undefined;
  /** These are all. */
  ended: boolean;
  /** The rows are the server's answer, even if there are none. */
  known: boolean;
}

const IDLE = { loading: false, refreshing: false };

/** Rows move between pages while the member scrolls, so a page can repeat some: the first of each key stays. */
export function joinRows<Row>(held: Row[], added: Row[], keyOf: (row: Row, index: number) => unknown): Row[] {
  const keys = new Set<unknown>();
  return [...held, ...added].filter((row, index) => {
    const key = keyOf(row, index);
    return !keys.has(key) && keys.add(key);
  });
}

/**
 * A server list, page by page, behind every list of the app. One request runs at a time, a new start makes the one
 * before count for nothing, and a failed page keeps the rows and is asked for again.
 */
export class Pages<Row, Reply> {
  private readonly source: PagesSource<Row, Reply>;
  private readonly latest = new LatestLoad();
  private readonly listeners = new Listeners();
  private state: PagesState<Row> = {
    rows: [],
    total: 0,
    page: 0,
    loading: false,
    refreshing: false,
    failed: undefined,
    ended: false,
    known: false,
  };

  constructor(source: PagesSource<Row, Reply>) {
    this.source = source;
  }

  readonly getState = () => this.state;

  readonly subscribe = this.listeners.subscribe;

  change(change: Partial<PagesState<Row>>): void {
    this.state = { ...this.state, ...change };
    this.listeners.tell();
  }

  /** Reads the next page, or the failed one again, unless a request runs or there is none. */
  async more(): Promise<void> {
    if (!this.state.loading && !this.state.ended) await this.request(this.state.page + 1);
  }

  /** Starts again from page 1; the rows stay until it has come. */
  async restart(): Promise<void> {
    this.change({ page: 0, ended: false, refreshing: true });
    await this.request(1);
  }

  /** Reads every page anew that is there and shows them together, so that the member keeps their place. */
  async reread(): Promise<void> {
    const last = this.state.page;
    if (last < 2) return this.restart();
    const signal = this.latest.start();
    this.change({ loading: true, failed: undefined });
    let rows: Row[] = [];
    for (let page = 1; ; page += 1) {
      const reply = await this.source.ask(page, signal);
      if (signal.aborted) return;
      const received = this.source.read(reply);
      if (typeof received === 'string') return this.receive(page, reply);
      const joined = this.source.join(rows, received.rows);
      if (page === last || this.source.isLast(received, page, joined)) {
        this.state = { ...this.state, rows };
        return this.receive(page, reply);
      }
      rows = joined;
    }
  }

  /** Forgets the rows, as for another filter. */
  clear(): void {
    this.close();
    this.change({ rows: [], total: 0, page: 0, failed: undefined, ended: false, known: false });
  }

  async request(page: number): Promise<void> {
    const signal = this.latest.start();
    this.change({ loading: true, failed: undefined });
    const reply = await this.source.ask(page, signal);
    if (!signal.aborted) this.receive(page, reply);
  }

  /** Takes the reply for a page, also one that the owner has asked for itself. */
  receive(page: number, reply: Reply): void {
    this.latest.cancel();
    const received = this.source.read(reply);
    if (typeof received !== 'string') this.add(page, received);
    else this.change({ ...IDLE, failed: received });
    this.source.onReply?.(reply, typeof received === 'string' ? undefined : received);
  }

  /** Puts the rows of a page behind those held, or in their place if it is the first. */
  add(page: number, received: ReceivedPage<Row>): void {
    const rows = this.source.join(page === 1 ? [] : this.state.rows, received.rows);
    const ended = this.source.isLast(received, page, rows);
    this.change({ ...IDLE, rows, total: received.total, page, ended, known: true });
  }

  /** Ends the request that runs: its reply changes nothing and calls nothing. */
  close(): void {
    this.latest.cancel();
    if (this.state.loading) this.change({ loading: false, refreshing: false });
  }
}
