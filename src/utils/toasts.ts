import { createElement } from 'react';
// biome-ignore lint/style/noRestrictedImports: the app's own text stands on a floor above, and this one is translated
import { Keyboard, Text, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { screenReader } from '@/platform/screenReader';
import { type ApiResponse, isUnsure, reasonOf } from './apiResponse';

/** The look of every toast of the app. */
export const toastStyles: { innerContainer: ViewStyle; content: TextStyle } = {
  innerContainer: { maxWidth: '70%' },
  content: { color: colors.white, fontSize: 15, textAlign: 'center' },
};

let place = Promise.resolve();
let open: () => void = () => undefined;

/** While the app starts there is no place for toasts yet: they wait for `releaseToasts`. */
export function holdToasts(): void {
  place = new Promise(done => {
    open = done;
  });
}

export const releaseToasts = () => open();

// Loaded with the first toast: the models stand on this module, and the start does without the kit's toast.
const kit = () => place.then(() => import('@ant-design/react-native/es/toast')).then(kit => kit.default);

/** The text of a toast, which a screen reader says at once. */
function spoken(text: string) {
  const told = tx(text);
  screenReader.say(told);
  return createElement(Text, { role: 'alert', style: toastStyles.content }, told);
}

export type ToastKind = 'info' | 'success' | 'fail';

/**
 * Shows a short message in place of the one before. The screen stays usable below it. `typing` is for a keyboard that is
 * about to come.
 */
export function say(kind: ToastKind, text: string, seconds: number, typing = Keyboard.isVisible()): void {
  const options = {
    content: spoken(text),
    duration: seconds,
    mask: false,
    stackable: false,
    styles: toastStyles,
    // Low on the screen it hides nothing that it speaks of.
    position: typing ? 'top' : 'bottom',
  } as const;
  void kit().then(toast => toast[kind](options));
}

const SECONDS = 2;
const UNTIL_CLEARED = 60_000;

/** The success that is in view. */
let done = { text: '', until: 0 };
/** Until then the member reads that nobody knows how a write ended. */
let unsureUntil = 0;

/** The app's short messages. Each takes the place of the one before. */
export const toasts = {
  info: (text: string) => say('info', text, SECONDS),
  fail: (text: string) => say('fail', text, SECONDS),
  /** Says why a write wasn't done, or that this isn't known yet. */
  notDone(reply: ApiResponse): void {
    const seconds = isUnsure(reply) ? 2 * SECONDS : SECONDS;
    if (isUnsure(reply)) unsureUntil = Date.now() + seconds * 1000;
    say(isUnsure(reply) ? 'info' : 'fail', reasonOf(reply), seconds);
  },
  success(text: string): void {
    done = { text, until: Date.now() + SECONDS * 1000 };
    say('success', text, SECONDS);
  },
  /** Covers the screen while a write runs, until the next message or `clear`. */
  busy(text: string): void {
    const options = { content: spoken(text), duration: UNTIL_CLEARED, stackable: false, styles: toastStyles };
    void kit().then(toast => toast.loading(options));
  },
  /** The load that follows a write must not read as if the write had failed. */
  loadFailed(reason: string): void {
    if (Date.now() < unsureUntil) return;
    toasts.info(Date.now() < done.until ? `${tx(done.text)}，${tx('页面暂未更新')}` : reason);
  },
  clear: () => void kit().then(toast => toast.removeAll()),
};
