import type { HostInstance } from 'react-native';

export interface ScreenReader {
  /** Says what else is only read in passing. Browsers say what has the role "alert" by themselves. */
  say(text: string): void;
  /** A control has been pressed. */
  pressed(control: HostInstance): void;
  /** Leads the member into what has opened. The answer leads them back to where they were. */
  enter(view: HostInstance | null): () => void;
}
