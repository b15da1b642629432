import { useSyncExternalStore } from 'react';
import type { Playback } from '@/platform/audioQueue';
import { player } from '../player';
import type { MusicTrack } from '../tracks';

/** One value of what plays; a component that reads no position isn't drawn with every second. */
export const usePlayback = <Value extends string | number | boolean | object | undefined>(
  select: (playback: Playback<MusicTrack>) => Value,
): Value => useSyncExternalStore(player.subscribe, () => select(player.read()));
