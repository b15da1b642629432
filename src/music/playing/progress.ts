import type { Playback } from '@/platform/audioQueue';
import type { MusicTrack } from '../tracks';

const lengthOf = ({ track, duration }: Playback<MusicTrack>) => Math.max(track?.duration ?? 0, duration);

export function progressOf(playback: Playback<MusicTrack>) {
  const length = lengthOf(playback);
  return { length, position: length ? Math.min(playback.position, length) : playback.position };
}

/** What stands under a title: the artist, unless it only repeats the title. */
export function musicSubtitle(title = '', artist = ''): string {
  const fold = (text: string) => text.trim().replace(/\s+/g, ' ');
  return fold(title) === fold(artist) ? '' : artist.trim();
}
