import { type ApiResponse, failure, NO_REPLY } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { MusicRequestError } from './musicService';
import { mt } from './shared/texts';

const presented = new WeakSet<object>();

/** An error passes through several layers, and the first one that can show it does. */
export function presentMusicErrorOnce(error: unknown, present: () => void): void {
  if (typeof error === 'object' && error) {
    if (presented.has(error)) return;
    presented.add(error);
  }
  present();
}

/** A fault of the app's own has nothing to tell the member. */
export const musicErrorText = (error: unknown): string =>
  (error instanceof Error && !(error instanceof TypeError) && error.message) || mt('failed');

/** The answer of a load that has thrown. */
export const unread = (error: unknown): ApiResponse<never> => failure(NO_REPLY, musicErrorText(error));

/** Tells the member why an action failed; `explain` is for what their membership doesn't include. */
export function showMusicActionError(error: unknown, explain: () => void): void {
  presentMusicErrorOnce(error, () => {
    const code = error instanceof MusicRequestError ? error.code : -1;
    if (code === 403) explain();
    else toasts.notDone(failure(code, musicErrorText(error)));
  });
}
