import type { Playback } from '@/platform/audioQueue';
import type { MusicTrack } from '../tracks';

const two = (value: number) => String(value).padStart(2, '0');

/** 59.9 is 00:59, an hour and two minutes 01:02:00. */
export function formatSeconds(value: number): string {
  const seconds = Math.floor(value);
  const parts = [Math.floor(seconds / 60) % 60, seconds % 60];
  return (seconds < 3600 ? parts : [Math.floor(seconds / 3600), ...parts]).map(two).join(':');
}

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
