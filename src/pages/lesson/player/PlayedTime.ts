/** Between two looks at a playing video; whatever is longer was a jump. */
const LONGEST_STEP = 2;

/** Counts the seconds of a video that really play, and knows where it is. */
export class PlayedTime {
  /** Undefined until it plays. */
  place: number | undefined;
  private seconds = 0;

  at(time: number): void {
    const step = time - (this.place ?? time);
    if (step > 0 && step < LONGEST_STEP) this.seconds += step;
    this.place = time;
  }

  /** The whole seconds that were not taken yet. */
  take(): number {
    const whole = Math.floor(this.seconds);
    this.seconds -= whole;
    return whole;
  }
}
