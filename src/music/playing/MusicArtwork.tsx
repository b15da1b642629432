import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { colors } from '@/config/colors';
import { appState } from '@/platform/appState';
import { reachability } from '@/platform/reachability';
import { coverPosition, type MusicTrack } from '../tracks';
import { CoverVideo } from './CoverVideo';
import { usePlayback } from './usePlayback';

/** The cover of what plays; where it costs the member nothing, its video moves over it. */
export function MusicArtwork({ size }: { size: number }) {
  const track = usePlayback(playback => playback.track);
  const box = { width: size, height: size };
  return (
    <View style={[styles.box, box]}>
      {track?.artwork ? (
        <ImageCache source={{ uri: track.artwork }} style={box} />
      ) : (
        <LucideIcon name="music" size={size / 3} color={colors.nightHint} strokeWidth={1.5} />
      )}
      {track?.cover_video?.url && <MovingCover key={track.cover_video.url} cover={track.cover_video} />}
    </View>
  );
}

function MovingCover({ cover }: { cover: NonNullable<MusicTrack['cover_video']> }) {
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

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: colors.nightRaised,
  },
});
