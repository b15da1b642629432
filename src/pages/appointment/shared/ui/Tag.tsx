/*
 * Draws a short text as a rounded one-line label in the colours of its tone, which is grey unless
 * the caller names another.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { TONES, type Tone } from './colors';

/** Says on a card how things stand with it. */
export const Tag = ({ text, tone = 'grey' }: { text: string; tone?: Tone }) => (
  <Text numberOfLines={1} style={[styles.tag, TONES[tone]]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  tag: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    fontSize: 12,
    fontWeight: '600',
  },
});
