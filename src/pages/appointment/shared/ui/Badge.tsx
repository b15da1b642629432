/*
 * Draws a short text as a small rounded tag on one line, which shrinks and is cut off where its
 * row is too narrow.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { BODY, SOFT } from './colors';

export const Badge = ({ text }: { text: string }) => (
  <Text numberOfLines={1} style={styles.badge}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  badge: {
    flexShrink: 1,
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: SOFT,
    color: BODY,
    fontSize: 11,
  },
});
