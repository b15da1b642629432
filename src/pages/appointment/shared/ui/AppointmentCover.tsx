import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { Id } from '../api/records';
import { BODY, INK, MUTED, SOFT } from './colors';
import { alphaColor, coverAccent } from './palette';
import { usePicture } from './usePicture';

interface Texts {
  title?: string;
  subtitle?: string;
  meta?: string;
  showTitle?: boolean;
  /** The small line above the title where there is no picture. */
  showFallbackKicker?: boolean;
}

interface Props extends Texts {
  uri?: string;
  /** Decides on the colours of the stand-in: the course's id. */
  seed?: Id;
  /** The form for list cards: no texts. */
  compact?: boolean;
  /** Draws nothing in place of a missing picture. */
  hideFallback?: boolean;
  /** Gives the cover its size. */
  style?: StyleProp<ViewStyle>;
}

/** The cover of a course. */
export const AppointmentCover = memo(
  ({ uri, seed, compact = false, hideFallback = false, style, ...texts }: Props) => {
    // The size asked for is fixed at 640, whatever size style gives the cover.
    const { address, missing, onError } = usePicture(uri, 640);
    // Stands after usePicture, since a hook has to run on every render. Nothing is left here, not
    // even the box with the caller's style, so the cover takes up no room.
    if (missing && hideFallback) return null;
    // The first of these that is not empty decides, so a course with a seed keeps its accent when
    // its title or picture changes.
    const accent = coverAccent(String(seed || texts.title || address || 'course'));
    return (
      <View style={[styles.box, missing && styles.light, style]}>
        {missing ? (
          compact ? (
            <CompactFallback />
          ) : (
            <Fallback accent={accent} {...texts} />
          )
        ) : (
          <>
            <Image
              accessibilityLabel=""
              source={address}
              contentFit="cover"
              onError={onError}
              style={styles.fill}
            />
            <Caption compact={compact} {...texts} />
          </>
        )}
      </View>
    );
  },
);

/**
 * In the compact form only the gradient remains, and its padding alone gives it height: 28 above
 * and 14 below make a band 42 high.
 */
function Caption({ compact, title, subtitle, meta, showTitle = true }: Texts & { compact: boolean }) {
  // With showTitle the line is never empty, as the stock title steps in. Without it the line is
  // the subtitle, which may be absent; the check below then leaves out the whole Text with its
  // margin.
  const line = showTitle ? title || '预约课程' : subtitle;
  return (
    <LinearGradient colors={['rgba(0,0,0,0.04)', 'rgba(0,0,0,0.72)']} style={styles.caption}>
      {!compact && (
        <Text numberOfLines={1} style={styles.captionKicker}>
          {meta || '近期课表'}
        </Text>
      )}
      {!compact && Boolean(line) && (
        <Text numberOfLines={1} style={showTitle ? styles.captionTitle : styles.captionSubtitle}>
          {line}
        </Text>
      )}
    </LinearGradient>
  );
}

/**
 * The radius is half the size, so the disc stays round: 54 gives 27. The icon's size is passed
 * separately and does not follow from the disc's.
 */
const BookDisc = ({ size, icon }: { size: number; icon: number }) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
    <LucideIcon name="book-open" size={icon} color={MUTED} />
  </View>
);

const CompactFallback = () => (
  <View style={[styles.fill, styles.compact]}>
    <BookDisc size={42} icon={24} />
  </View>
);

/**
 * showTitle switches between two layouts. With it, meta stands in the corner badge and the kicker
 * is a fixed text. Without it, the corner holds the book, meta moves to the kicker, and the
 * subtitle grows from 13 to 18 as the main text. If the kicker is off as well, meta is not shown
 * at all.
 */
function Fallback({
  accent,
  title,
  subtitle,
  meta,
  showTitle = true,
  showFallbackKicker = true,
}: Texts & { accent: string }) {
  // The ground is the same for all courses; the accent shows only in the thin frame and the short
  // rule.
  return (
    <LinearGradient
      colors={['#F8FAFC', '#EEF2F7']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.fill}
    >
      <View style={[styles.frame, { borderColor: alphaColor(accent, 0.2) }]} />
      <View style={[styles.corner, showTitle && styles.badge]}>
        {showTitle ? (
          <Text numberOfLines={1} style={styles.badgeText}>
            {meta || '近期课表'}
          </Text>
        ) : (
          <BookDisc size={54} icon={34} />
        )}
      </View>
      <View style={styles.texts}>
        {showFallbackKicker && (
          <Text numberOfLines={1} style={styles.kicker}>
            {showTitle ? '门店课程' : meta || '课次信息'}
          </Text>
        )}
        {showTitle && (
          <Text numberOfLines={2} style={styles.title}>
            {title || '预约课程'}
          </Text>
        )}
        <View style={[styles.rule, { backgroundColor: alphaColor(accent, 0.62) }]} />
        {Boolean(subtitle) && (
          <Text numberOfLines={1} style={showTitle ? styles.subtitle : styles.soleSubtitle}>
            {subtitle}
          </Text>
        )}
      </View>
    </LinearGradient>
  );
}

/**
 * What stands in the box is positioned absolutely, so it adds no height. The caller's style must
 * give the cover its size, or it collapses.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: INK, overflow: 'hidden' },
  // The dark ground would show as a line along the round corners.
  light: { backgroundColor: SOFT },
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  caption: { position: 'absolute', right: 0, bottom: 0, left: 0, padding: 14, paddingTop: 28 },
  captionKicker: { color: 'rgba(255,255,255,0.78)', fontSize: 12 },
  captionTitle: { marginTop: 4, color: colors.white, fontSize: 20, fontWeight: '600' },
  captionSubtitle: { marginTop: 4, color: colors.white, fontSize: 14 },
  compact: { alignItems: 'center', justifyContent: 'center', backgroundColor: SOFT },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  corner: { position: 'absolute', top: 24, right: 24 },
  frame: {
    position: 'absolute',
    top: 14,
    right: 14,
    bottom: 14,
    left: 14,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 12,
  },
  badge: {
    maxWidth: '50%',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  badgeText: { color: BODY, fontSize: 12 },
  texts: { position: 'absolute', bottom: 26, left: 28, maxWidth: '76%' },
  kicker: { color: MUTED, fontSize: 12 },
  title: { marginTop: 4, color: INK, fontSize: 22, lineHeight: 28, fontWeight: '600' },
  rule: { width: 52, height: 2, marginTop: 10 },
  subtitle: { marginTop: 8, color: MUTED, fontSize: 13 },
  soleSubtitle: { marginTop: 8, color: INK, fontSize: 18, fontWeight: '600' },
});
