import { useEffect, useState } from 'react';
import type { LatestLoad } from '@/utils/latest';

interface Options {
  /** Whose cancelling also ends the task. */
  load: LatestLoad;
  /** From the last request until the load starts, in milliseconds. */
  debounceMs?: number;
  onLoadingChange?: (loading: boolean) => void;
  onError?: (error: unknown) => void;
}

export interface TaskRun {
  signal: AbortSignal;
  isCurrent(): boolean;
  /** The load has all it wanted: asking for its key again starts nothing. */
  complete(): void;
}

type Task = (run: TaskRun) => unknown;

class LatestTask {
  private timer: ReturnType<typeof setTimeout> | undefined;
  private completed: string | undefined;
  private loading = false;

  constructor(private readonly options: Options) {}

  /** Starts the task once its requests have paused; `key` names what it loads. */
  run = (key: string, task: Task): void => {
    this.drop();
    if (key === this.completed) this.report(false);
    else this.timer = setTimeout(() => void this.start(key, task), this.options.debounceMs ?? 0);
  };

  cancel = (): void => {
    this.drop();
    this.completed = undefined;
    this.report(false);
  };

  drop(): void {
    clearTimeout(this.timer);
    this.options.load.cancel();
  }

  private async start(key: string, task: Task): Promise<void> {
    const signal = this.options.load.start();
    const isCurrent = () => !signal.aborted;
    const complete = () => {
      if (isCurrent()) this.completed = key;
    };
    this.report(true);
    try {
      await task({ signal, isCurrent, complete });
    } catch (error) {
      if (isCurrent()) this.options.onError?.(error);
    }
    // A load that was superseded leaves this to its successor.
    if (isCurrent()) this.report(false);
  }

  private report(loading: boolean): void {
    if (loading === this.loading) return;
    this.loading = loading;
    this.options.onLoadingChange?.(loading);
  }
}

/** Of many requests in a row, runs only the last, and none whose key is already loaded. */
export function useDebouncedLatestTask(options: Options): Pick<LatestTask, 'run' | 'cancel'> {
  const [task] = useState(() => new LatestTask(options));
  useEffect(() => () => task.drop(), [task]);
  return task;
}
