import { Toast } from '@/ui/Toast';
import { toastStyles } from '@/utils/alert';

const UNTIL_REMOVED = 60_000;
// Low on the screen, where they hide nothing that they speak of.
const passing = {
  duration: 2,
  mask: false,
  stackable: false,
  position: 'bottom',
  styles: toastStyles,
} as const;

/** The booking screens' short messages. Each takes the place of the one before. */
export const toasts = {
  info: (content: string) => void Toast.info({ ...passing, content }),
  success: (content: string) => void Toast.success({ ...passing, content }),
  /** Covers the screen while a write runs, until the next message or `clear`. */
  busy: (content: string) => void Toast.loading({ content, duration: UNTIL_REMOVED, stackable: false }),
  clear: () => Toast.removeAll(),
};
