/** Lets each thing happen at most once in so many milliseconds. */
export class Pace {
  private readonly next = new Map<string, number>();

  constructor(private readonly every: number) {}

  /** `first` tells whether something may happen that has never been asked about. */
  isDue(what: string, first = true): boolean {
    const from = this.next.get(what) ?? (first ? 0 : Number.POSITIVE_INFINITY);
    const due = Date.now() >= from;
    if (due || !this.next.has(what)) this.next.set(what, Date.now() + this.every);
    return due;
  }

  /** It may happen now. */
  free(what: string): void {
    this.next.set(what, 0);
  }
}
