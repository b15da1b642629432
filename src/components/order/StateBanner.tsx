/*
 * Draws a coloured bar with an optional icon, a title and, at its right end, whatever the caller
 * puts inside. The text style for that content is exported alongside, so that it suits the
 * coloured ground.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

interface Props {
  icon?: IconName;
  title: string;
  /** At the right end, in white. */
  children?: ReactNode;
}

/** How things stand with an order or refund, across the top of its screen. */
export const StateBanner = ({ icon, title, children }: Props) => (
  <LinearGradient colors={[colors.brand, colors.price]} end={{ x: 1, y: 0 }} style={styles.banner}>
    {icon && <LucideIcon name={icon} size={22} color={colors.white} />}
    <Text style={styles.title}>{title}</Text>
    <View style={styles.right}>{children}</View>
  </LinearGradient>
);

/**
 * For small text among the children: a style set on the banner's views would not reach a Text
 * inside them, so callers put this on their own.
 */
export const bannerText = StyleSheet.create({ small: { color: colors.white, fontSize: 13, lineHeight: 18 } });

/**
 * The right part takes the width that is left, which pushes its content to the edge. A long title
 * shrinks and wraps, and the banner grows beyond its minimum height.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: 84,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  title: { flexShrink: 1, color: colors.white, fontSize: 19, lineHeight: 26, fontWeight: '600' },
  right: { flex: 1, alignItems: 'flex-end', gap: 4 },
});
