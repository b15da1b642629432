import { reportCaughtError } from '@/diagnostics/diagnostics';
import type { PageModule, PageRecord } from '@/services/pageRecords';
import { succeeded } from '@/utils/apiResponse';
import { Listeners } from '@/utils/listeners';
import { listOf } from '@/utils/listOf';
import type { Further, PageWidget } from './contract';
import { PAGE_REQUEST_TYPES } from './widgets';

export interface BlockState {
  module: PageModule<object>;
  /** The same block with its rows as the page before had them: it stays in view until this one has loaded. */
  before: PageModule<object> | undefined;
  /** Away from the view, or the whole page is. */
  hidden: boolean;
  /** Its own data could not be loaded. */
  failed: boolean;
  further: Further | 'loading';
  /** At the end of the page, where further rows can follow. */
  goesOn: boolean;
}

/** Blocks that count as near the view until the list has told which are. */
const FIRST_BLOCKS = 6;

/** One block of an installed page. It loads its own data once, when it first comes near the view. */
export class PageBlock {
  readonly place: number;
  /** Another key draws the block anew: that stops its paging, while pictures that have not changed stay as they are. */
  readonly key: string;
  private readonly page: InstalledPage;
  private readonly sent: string;
  private state: BlockState;
  private near: boolean;
  private widget: PageWidget | null = null;
  private requested = false;
  private readonly listeners = new Listeners();

  constructor(page: InstalledPage, place: number, module: PageModule, before?: PageBlock) {
    this.page = page;
    this.place = place;
    this.near = place < FIRST_BLOCKS || before?.near === true;
    this.sent = JSON.stringify(module);
    const same = before?.sent === this.sent ? before : undefined;
    // The studio sends null for a block without settings.
    const settled = { ...module, options: module.options ?? undefined };
    this.state = {
      module: settled,
      before: same?.loaded(),
      hidden: this.isHidden(),
      failed: false,
      further: 'more',
      goesOn: false,
    };
    this.key = same && !this.loadsItself() ? same.key : `${page.generation}:${place}`;
  }

  readonly subscribe = this.listeners.subscribe;

  readonly read = () => this.state;

  /** Takes the operations of the widget that draws the block, and null when it goes. */
  readonly attach = (widget: PageWidget | null) => {
    this.widget = widget;
    if (this.near || this.page.eager) void this.load();
  };

  readonly change = (module: PageModule<object>) => {
    const { isRequest = module.isRequest } = this.state.module;
    // Another choice within the block can have further rows again. Its footer goes, for the page to look for its end anew.
    const isSame = JSON.stringify(module.options) === this.choice();
    const further = this.state.further === 'end' && !isSame ? 'more' : this.state.further;
    const goesOn = this.state.goesOn && isSame;
    const failed = this.state.failed && isRequest === undefined;
    const next = isRequest === undefined ? module : { ...module, isRequest };
    this.update({ further, goesOn, failed, module: next });
  };

  readonly fail = () => this.update({ failed: true });

  readonly retry = () => {
    this.requested = false;
    this.update({ failed: false });
    void this.load();
  };

  setNear(near: boolean): void {
    this.near = near;
    this.setHidden();
    if (near) void this.load();
  }

  setHidden(): void {
    const hidden = this.isHidden();
    if (hidden !== this.state.hidden) this.update({ hidden });
  }

  /** False while the block still waits for its first rows. */
  reachBottom(): boolean {
    if (!this.loadsItself()) return true;
    if (this.state.module.isRequest === undefined) return false;
    // After a failure it is for the member to try again: what then tells of it moves the end of the page.
    if (this.state.further === 'more') void this.loadMore();
    return true;
  }

  readonly loadMore = async () => {
    const { widget, state } = this;
    if (!widget?.onReachBottom || state.further === 'loading') return;
    this.update({ further: 'loading', goesOn: true });
    this.update({ further: await widget.onReachBottom() });
  };

  private loaded = () => (this.state.module.isRequest === undefined ? this.state.before : this.state.module);

  private choice = () => JSON.stringify(this.state.module.options);

  private isHidden = () => this.page.covered || !this.near;

  private loadsItself = () => PAGE_REQUEST_TYPES.has(this.state.module.type);

  private async load(): Promise<void> {
    const request = this.widget?.request;
    if (!request || this.requested || this.page.ended || !this.loadsItself()) return;
    this.requested = true;
    const answer = request();
    const asked = this.choice();
    const reply = await answer.catch((error: unknown) => reportCaughtError(error, 'load'));
    // Meanwhile the member has chosen something else in the block, and its rows are there.
    if (asked !== this.choice()) return;
    const list = reply && succeeded(reply) && reply.result?.list;
    if (Array.isArray(list)) {
      const { module } = this.state;
      const goesOn = this.page.blocks.at(-1) === this && this.widget?.onReachBottom !== undefined;
      this.update({ goesOn, module: { ...module, isRequest: true, picked: module.data ?? [], data: list } });
    } else {
      this.fail();
    }
  }

  private update(changes: Partial<BlockState>) {
    if (this.page.ended) return;
    this.state = { ...this.state, ...changes };
    if (this.state.module.isRequest !== undefined) this.state.before = undefined;
    this.listeners.tell();
  }
}

/** A decorated page as it is shown. The next one begins with what the one `before` has shown. */
export class InstalledPage {
  readonly record: Partial<PageRecord>;
  readonly generation: number;
  readonly blocks: readonly PageBlock[];
  readonly backgroundColor: string | undefined;
  /** Loads all its blocks as soon as they are drawn. */
  readonly eager: boolean;
  covered: boolean;
  ended = false;

  constructor(record: Partial<PageRecord>, before?: InstalledPage, eager = false) {
    this.eager = eager;
    const { body, background_color } = record;
    this.record = record;
    this.generation = (before?.generation ?? 0) + 1;
    this.covered = before?.covered ?? false;
    this.backgroundColor = background_color;
    const modules = listOf(body);
    this.blocks = modules.map(
      (module, place) => new PageBlock(this, place, module ?? { type: '' }, before?.blocks[place]),
    );
  }

  /** The list tells which blocks are in view: they and their neighbours are near. */
  see(places: readonly number[]): void {
    const near = new Set(places.flatMap(place => [place - 1, place, place + 1]));
    for (const block of this.blocks) block.setNear(near.has(block.place));
  }

  /** Hides all blocks while another screen covers the page. */
  cover(covered: boolean): void {
    this.covered = covered;
    for (const block of this.blocks) block.setHidden();
  }

  /** Tells the last block; false while it still waits for its first rows. */
  reachBottom(): boolean {
    return this.blocks.at(-1)?.reachBottom() ?? true;
  }

  /** Drops what is still on its way to it. */
  end(): void {
    this.ended = true;
  }
}
