import { Toast } from '@/ui/Toast';
import { toastStyles } from '@/utils/alert';
import { appointmentLoadErrorMessage } from '../api/errors';

const UNTIL_REMOVED = 60_000;
// Low on the screen, where they hide nothing that they speak of.
const passing = {
  duration: 2,
  mask: false,
  stackable: false,
  position: 'bottom',
  styles: toastStyles,
} as const;

/** The success that is in view. */
let done = { content: '', until: 0 };

/** The booking screens' short messages. Each takes the place of the one before. */
export const toasts = {
  info: (content: string) => void Toast.info({ ...passing, content }),
  success(content: string): void {
    done = { content, until: Date.now() + passing.duration * 1000 };
    Toast.success({ ...passing, content });
  },
  /** Covers the screen while a write runs, until the next message or `clear`. */
  busy: (content: string) => void Toast.loading({ content, duration: UNTIL_REMOVED, stackable: false }),
  /** The load that follows a write must not read as if the write had failed. */
  loadFailed(): void {
    const { content, until } = done;
    const text = Date.now() < until ? `${content}，页面暂未更新` : appointmentLoadErrorMessage();
    toasts.info(text);
  },
  clear: () => Toast.removeAll(),
};
