import { Listeners } from '@/utils/listeners';

/** How far the saving of a track is: `{}` waits, and one that goes on has its percentage. */
export interface OfflineTransfer {
  percent?: number;
  failed?: true;
}

export type OfflineTransfers = Readonly<Record<string, OfflineTransfer | undefined>>;

/** How far a member's tracks are on their way to the phone, by their ids. */
export class Transfers {
  private now: OfflineTransfers = {};
  private readonly listeners = new Listeners();
  private readonly requests = new Map<string, Promise<unknown>>();

  readonly read = (): OfflineTransfers => this.now;

  readonly subscribe = this.listeners.subscribe;

  set(trackId: string, state?: OfflineTransfer): void {
    const { [trackId]: _, ...rest } = this.now;
    this.now = state ? { ...rest, [trackId]: state } : rest;
    this.listeners.tell();
  }

  /** Runs all that the saving of a track takes; whoever asks for the same track meanwhile shares it. */
  request<Result>(trackId: string, work: () => Promise<Result>): Promise<Result> {
    const running = this.requests.get(trackId) as Promise<Result> | undefined;
    if (running) return running;
    this.set(trackId, {});
    const end = (state?: OfflineTransfer) => {
      this.requests.delete(trackId);
      this.set(trackId, state);
    };
    const run = Promise.resolve()
      .then(work)
      .then(
        result => {
          end();
          return result;
        },
        (error: unknown) => {
          end({ failed: true });
          throw error;
        },
      );
    this.requests.set(trackId, run);
    return run;
  }
}
