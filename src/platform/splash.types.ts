export interface Splash {
  /** Fades the system's start picture out. */
  hide(): void;
}
