/** Holds the idempotency key of a form, so that sending the same again can't take effect twice. */
export class FormKey {
  private last?: { subject: string; key: string };

  /** The key of the last try, or a new one for another subject. */
  take(subject: string, prefix: string, now: number): string {
    if (this.last?.subject !== subject) this.last = { subject, key: `${prefix}${now}` };
    return this.last.key;
  }

  /** The write has succeeded, or the form says something else now. */
  drop(): void {
    this.last = undefined;
  }
}
