import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { colors } from '@/config/colors';
import { CoverLight } from './CoverLight';
import { MovingCover } from './MovingCover';
import { usePlayback } from './usePlayback';

interface Props {
  artwork?: string;
  /** Lies over the picture. */
  children?: ReactNode;
}

/** A large cover in its own light. */
export function PlayerCover({ artwork, children }: Props) {
  const { width, height } = useWindowDimensions();
  const size = Math.round(Math.min(width * 0.62, height * 0.28));
  const box = { width: size, height: size };
  return (
    <View style={styles.ground}>
      <CoverLight artwork={artwork} />
      <View style={[styles.box, box]}>
        {artwork ? (
          <ImageCache source={{ uri: artwork }} style={box} />
        ) : (
          <LucideIcon name="music" size={size / 3} color={colors.nightHint} strokeWidth={1.5} />
        )}
        {children}
      </View>
    </View>
  );
}

/** The cover of what plays; where it costs the member nothing, its video moves over it. */
export function PlayingCover() {
  const { artwork, cover_video } = usePlayback(playback => playback.track) ?? {};
  return (
    <PlayerCover artwork={artwork}>
      {cover_video?.url && <MovingCover key={cover_video.url} cover={cover_video} />}
    </PlayerCover>
  );
}

const styles = StyleSheet.create({
  ground: { alignItems: 'center', paddingTop: 12, paddingBottom: 20, overflow: 'hidden' },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: colors.nightRaised,
  },
});
