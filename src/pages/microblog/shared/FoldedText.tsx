/*
 * Shows a text cut to six lines, with a toggle below it that opens and closes it. Whether the
 * toggle appears is estimated from the characters by isLong, not measured from the layout, and the
 * same limit cuts the text. The open state lives in the component.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import { lookStyles } from '@/theme/look';

interface Props {
  text: string;
  /** Stands before it in the same line. */
  lead?: ReactNode;
}

const LINES = 6;
const TO_A_LINE = 20;

/**
 * A part of 45 characters counts as 3 lines and an empty one as 1, so 120 characters without a
 * break make 6 and stay whole, while 121 make 7 and fold.
 */
const isLong = (text: string) =>
  text.split('\n').reduce((lines, part) => lines + Math.max(1, Math.ceil(part.length / TO_A_LINE)), 0) >
  LINES;

/** A note's text; of a long one the first lines, until the member wants all. */
export function FoldedText({ text, lead }: Props) {
  const styles = useStyles();
  const [whole, setWhole] = useState(false);
  const long = isLong(text);
  if (!text && !lead) return null;
  return (
    <View>
      <Text numberOfLines={long && !whole ? LINES : undefined} style={styles.text}>
        {lead}
        {written(text)}
      </Text>
      {long && (
        <Press repeats aria-expanded={whole} onPress={() => setWhole(!whole)} style={fixed.toggle}>
          <Text style={styles.toggle}>{whole ? '收起' : '展开'}</Text>
        </Press>
      )}
    </View>
  );
}

const fixed = StyleSheet.create({
  toggle: { alignSelf: 'flex-start', minHeight: 32, justifyContent: 'center' },
});

const useStyles = lookStyles(look => ({
  text: { color: look.ink, fontSize: 15, lineHeight: 23 },
  toggle: { color: look.link, fontSize: 14 },
}));
