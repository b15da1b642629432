import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { appState } from '@/platform/appState';
import { reachability } from '@/platform/reachability';
import { coverPosition, type MusicTrack } from '../tracks';
import { CoverVideo } from './CoverVideo';
import { usePlayback } from './usePlayback';

/** A track's cover video: only in view, and on a network that nobody pays for. */
export function MovingCover({ cover }: { cover: NonNullable<MusicTrack['cover_video']> }) {
  const focused = useIsFocused();
  const [inFront, setInFront] = useState(appState.isActive);
  const [unmetered, setUnmetered] = useState(false);
  useEffect(() => appState.subscribe(setInFront), []);
  useEffect(() => reachability.subscribe(state => setUnmetered(state.unmetered)), []);
  const playing = usePlayback(({ state }) => state === 'playing');
  const rate = usePlayback(playback => playback.rate);
  const position = usePlayback(playback => coverPosition(playback.position, cover.duration));
  if (!focused || !inFront || !unmetered) return null;
  return <CoverVideo url={cover.url} playing={playing} rate={rate} position={position} />;
}
