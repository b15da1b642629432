import { displayImageUri } from '@/components/image/displayImageUri';
import { createAudioQueue, prepareAudio } from '@/platform/audioPlayer';
import type { MusicTrack } from './tracks';

/** Android decodes the lock screen's picture whole: a large one could take all of the app's memory. */
const COVER = { width: 512 };

/** What sounds, for the whole app. Changes of its queue go through `playback.ts`. */
export const player = createAudioQueue<MusicTrack>(artwork => displayImageUri(artwork, COVER, 1));

let ready: Promise<void> | undefined;

/** Sets the device's sound up, once; a failed try is made again by the next caller. */
export function ensureTrackPlayerReady(): Promise<void> {
  ready ??= prepareAudio().catch((error: unknown) => {
    ready = undefined;
    throw error;
  });
  return ready;
}
