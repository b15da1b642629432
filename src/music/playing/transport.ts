import { toasts } from '@/utils/toasts';
import { retryMusicTrack } from '../keepPlaying';
import { player } from '../player';
import { mt } from '../shared/texts';
import { progressOf } from './progress';

/** What the buttons of the player and of the mini player do. */
export async function togglePlayback(account: number): Promise<void> {
  const { state, wanted } = player.read();
  if (state === 'failed') await retryMusicTrack(account);
  else if (wanted) player.pause();
  else player.play();
}

/** The first track of the queue begins again. */
export function skipToPrevious(): void {
  if (player.read().index > 0) player.previous();
  else void player.seekTo(0);
}

export async function seekMusicBy(seconds: number): Promise<void> {
  const { length, position } = progressOf(player.read());
  if (length > 0) await player.seekTo(Math.min(length, Math.max(0, position + seconds)));
}

export const seekOrSay = (seconds: number) =>
  void seekMusicBy(seconds).catch(() => toasts.fail(mt('seekFailed')));

export const MUSIC_PLAYBACK_RATES = [0.8, 0.85, 0.9, 0.95, 1, 1.05, 1.1, 1.15, 1.2];
