/** Those who want to know of a change. */
export class Listeners<Told extends unknown[] = []> {
  private readonly all = new Set<(...told: Told) => void>();

  /** Gives what ends it. */
  readonly subscribe = (listener: (...told: Told) => void) => {
    this.all.add(listener);
    return () => void this.all.delete(listener);
  };

  tell(...told: Told): void {
    for (const listener of [...this.all]) listener(...told);
  }
}
