/*
 * Draws a card's status as a small pill with a coloured dot and a word. The status is a plain
 * string looked up in LOOKS, and one without an entry there, such as 'none', takes the grey look
 * of OTHER.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

const LOOKS: Record<string, { dot: string; text: string }> = {
  active: { dot: '#2DCA72', text: '生效中' },
  expired: { dot: '#FF4D4F', text: '已过期' },
};
const OTHER = { dot: '#9CA3AF', text: '未开通' };

/**
 * The only prop is a string, so memo's shallow comparison skips the render while the status stays
 * the same.
 */
export const MemberStatusBadge = memo(({ status }: { status: string }) => {
  const { dot, text } = LOOKS[status] ?? OTHER;
  return (
    <View style={styles.pill}>
      <View style={[styles.dot, { backgroundColor: dot }]} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 24,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: 'rgba(255,255,255,0.1)',
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  text: { color: colors.white, fontSize: 12 },
});
