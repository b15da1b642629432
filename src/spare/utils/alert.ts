import { say } from '@/utils/toasts';

export interface AlertOptions {
  title?: string;
  /** Seconds. */
  time?: number;
  /** "info", "success" or "fail"; any other kind shows as "info". */
  type?: string;
}

/** Toasts that stay as long as the last caller has set. */
export class Alert {
  durationTime = 1;

  show({ title = '', time = 1, type = 'fail' }: AlertOptions = {}): void {
    this.durationTime = time;
    say(type === 'success' || type === 'fail' ? type : 'info', title, time);
  }

  info(title: string): void {
    say('info', title, this.durationTime);
  }

  success(title: string): void {
    say('success', title, this.durationTime);
  }

  fail(title: string): void {
    say('fail', title, this.durationTime);
  }

  setDurationTime(seconds: number): void {
    this.durationTime = seconds;
  }
}
