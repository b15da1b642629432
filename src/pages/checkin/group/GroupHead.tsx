/*
 * Draws a group's cover, with its texts, above whatever tabs are passed in, and ties them to one
 * animated scroll offset. As the offset grows the head slides up, a veil covers the picture and
 * the texts fade, until the lowest strip of the cover and the tabs remain. The offset is moved
 * from outside, as useCollapsing does, so following the scroll needs no render here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { CheckinGroup } from '@/services/checkin';
import { periodOf } from '../shared/period';

interface Props {
  group: CheckinGroup;
  offset: Animated.Value;
  /** Of the cover, and of what stays of it. */
  height: number;
  least: number;
  /** The tabs below the cover. */
  children: ReactNode;
}

/** The group's cover with its name and the tabs. It makes room while the member scrolls. */
export function GroupHead({ group, offset, height, least, children }: Props) {
  const { width } = useWindowDimensions();
  // How far the head can travel. height must not be less than least, because interpolate refuses
  // an input range that descends.
  const distance = height - least;
  // Clamped at both ends: with height 300 and least 100, an offset of 100 lifts the head by 100,
  // half veils the cover and has already hidden the texts; past 200, or below 0 on a bounce,
  // nothing changes further. Bind it to transform and opacity only, since the native driver, which
  // useCollapsing uses outside the web, can't animate layout.
  const follow = (inputRange: number[], outputRange: number[]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const { img, title, content } = group;
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.head, { transform: [{ translateY: follow([0, distance], [0, -distance]) }] }]}
    >
      <View pointerEvents="none" style={[styles.cover, { height }]}>
        {img ? (
          <ImageCache source={{ uri: img }} style={[styles.picture, { width, height }]} />
        ) : (
          <LinearGradient colors={[colors.brand, colors.night]} style={StyleSheet.absoluteFill} />
        )}
        <LinearGradient
          colors={['rgba(14,11,17,0.25)', 'rgba(14,11,17,0.85)']}
          style={StyleSheet.absoluteFill}
        />
        <Animated.View style={[styles.veil, { opacity: follow([0, distance], [0, 1]) }]} />
        <Animated.View style={[styles.texts, { opacity: follow([0, distance / 2], [1, 0]) }]}>
          <Text numberOfLines={1} style={styles.title}>
            {written(title)}
          </Text>
          <Text numberOfLines={2} style={styles.content}>
            {written(content)}
          </Text>
          <Text style={styles.period}>{periodOf(group)}</Text>
        </Animated.View>
      </View>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  head: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0 },
  cover: { overflow: 'hidden', justifyContent: 'flex-end' },
  picture: { position: 'absolute', top: 0 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.nightPage },
  texts: { gap: 6, padding: 20 },
  title: { color: colors.white, fontSize: 22, fontWeight: '600' },
  content: { color: 'rgba(255,255,255,0.85)', fontSize: 14, lineHeight: 20 },
  period: { color: colors.nightSecond, fontSize: 12 },
});
