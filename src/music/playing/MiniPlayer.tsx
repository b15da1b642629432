import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { outOfReach } from '@/components/outOfReach';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import { useMemberId } from '@/store/hooks';
import { useFloatPlayer } from '../FloatPlayerProvider';
import { player } from '../player';
import { PlayerSwipe } from './PlayerSwipe';
import { progressOf } from './progress';
import { Transport } from './Transport';
import { togglePlayback } from './transport';
import { usePlayback } from './usePlayback';

const FOLD = { duration: 250, easing: Easing.inOut(Easing.ease) };
const HEIGHT = 118;

/** What plays, at the bottom of a screen. Folded up it is a thumb that floats over the screen. */
export function MiniPlayer() {
  const active = usePlayback(({ track }) => Boolean(track?.title));
  return active ? <Foldable /> : null;
}

function Foldable() {
  const { isCollapsed, toggleCollapse } = useFloatPlayer();
  const { width } = useWindowDimensions();
  const [height, setHeight] = useState(HEIGHT);
  const folded = useSharedValue(isCollapsed ? 1 : 0);
  useEffect(() => {
    folded.set(withTiming(isCollapsed ? 1 : 0, FOLD));
  }, [folded, isCollapsed]);

  const room = useAnimatedStyle(() => ({ height: (1 - folded.get()) * height }));
  const slide = useAnimatedStyle(() => ({
    opacity: 1 - folded.get(),
    transform: [{ translateX: -folded.get() * width }],
  }));
  const thumb = useAnimatedStyle(() => ({ opacity: folded.get() }));
  // In no room at all a phone lays the bar out without a height, and it would never unfold again.
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    nativeEvent.layout.height > 0 && setHeight(nativeEvent.layout.height);
  return (
    <>
      <Animated.View
        style={[styles.room, room]}
        {...outOfReach(isCollapsed)}
        pointerEvents={isCollapsed ? 'none' : 'auto'}
      >
        <Animated.View style={slide} onLayout={measure}>
          <Bar onFold={toggleCollapse} />
        </Animated.View>
      </Animated.View>
      <Animated.View style={[styles.thumb, thumb]} pointerEvents={isCollapsed ? 'auto' : 'none'}>
        {isCollapsed && <Thumb onPress={toggleCollapse} />}
      </Animated.View>
    </>
  );
}

function Bar({ onFold }: { onFold: () => void }) {
  const navigation = useAppNavigation();
  const track = usePlayback(playback => playback.track);
  const userId = useMemberId();

  const open = () => {
    if (track && navigation.isFocused())
      navigation.push('album/catalogue', { album_id: track.album_id, resumePlayback: true });
  };
  const next = () => {
    const { index, queue } = player.read();
    if (index < queue.length - 1) player.next();
  };

  return (
    <PlayerSwipe direction="up" onSwipe={open}>
      <View style={styles.bar}>
        <Progress />
        <View style={styles.row}>
          <Press accessibilityLabel={tx('展开播放器')} onPress={open} style={styles.track}>
            <Cover artwork={track?.artwork} style={styles.cover} />
            <Text numberOfLines={1} style={styles.title}>
              {written(track?.title)}
            </Text>
          </Press>
          <Press accessibilityLabel={tx('收纳播放器')} onPress={onFold} style={styles.fold}>
            <LucideIcon name="chevron-left" size={20} color={colors.nightSecond} />
          </Press>
        </View>
        <Transport small onToggle={() => void togglePlayback(userId).catch(() => undefined)} onNext={next} />
      </View>
    </PlayerSwipe>
  );
}

function Progress() {
  const percent = usePlayback(playback => {
    const { position, length } = progressOf(playback);
    return length > 0 ? Math.round((position * 100) / length) : 0;
  });
  return (
    <View style={styles.line}>
      <View style={[styles.reached, { width: `${percent}%` }]} />
    </View>
  );
}

const Cover = ({ artwork, style }: { artwork?: string; style: { width: number; height: number } }) =>
  artwork ? <ImageCache source={{ uri: artwork }} style={style} /> : <View style={style} />;

function Thumb({ onPress }: { onPress: () => void }) {
  const artwork = usePlayback(({ track }) => track?.artwork);
  const playing = usePlayback(({ state }) => state === 'playing');
  return (
    <Press accessibilityLabel={tx('展开播放栏')} onPress={onPress} style={styles.thumbButton}>
      <Cover artwork={artwork} style={styles.thumbCover} />
      <View style={styles.veil}>
        <LucideIcon name="chevron-right" size={24} color={colors.white} />
      </View>
      {playing && <View style={styles.dot} />}
    </Press>
  );
}

const GROUND = '#29262A';

const styles = StyleSheet.create({
  room: { overflow: 'hidden' },
  bar: { backgroundColor: GROUND, paddingBottom: 6 },
  line: { height: 3, backgroundColor: 'rgba(255,255,255,0.16)' },
  reached: { height: 3, backgroundColor: colors.playing },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 6, paddingTop: 6 },
  track: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  cover: { width: 40, height: 40, borderRadius: 8, backgroundColor: colors.nightField },
  title: { flex: 1, color: colors.white, fontSize: 15, fontWeight: '500' },
  fold: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  thumb: { position: 'absolute', left: 10, bottom: 12 },
  thumbButton: {
    width: 56,
    height: 56,
    borderRadius: 16,
    backgroundColor: GROUND,
    boxShadow: '0 4px 14px rgba(0,0,0,0.45)',
  },
  thumbCover: { width: 56, height: 56, borderRadius: 16, backgroundColor: GROUND },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  dot: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: GROUND,
    backgroundColor: colors.brand,
  },
});
