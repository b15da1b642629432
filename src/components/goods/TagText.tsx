import { Fragment } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import { useTextScale } from '@/theme/fonts';
import type { TitleTag } from './goodsItem';

/** The height of a line, unless the owner says otherwise. */
export const LINE = 23;

interface TagTextProps {
  tags?: TitleTag[];
  content?: string;
  numberOfLines?: number;
  contentLineHeight?: number;
  contentTextStyle?: StyleProp<TextStyle>;
  /** After each tag. */
  divider?: string;
  tagBackStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A title of one line would swallow common blanks. */
const solid = (text: string) => text.replaceAll(' ', '\u00A0');

/**
 * A title led by tags, around which it wraps. A text within a text can't have round corners, so the tags are drawn
 * over the first line, and unseen copies in the title keep their room.
 */
export function TagText({
  tags = [],
  content = '',
  numberOfLines = 100,
  contentLineHeight = LINE,
  contentTextStyle,
  divider = ' ',
  tagBackStyle,
  style,
}: TagTextProps) {
  const height = contentLineHeight * useTextScale();
  const entries = (own?: TextStyle) =>
    tags.map((tag, index) => (
      <Fragment key={index}>
        <Text style={[styles.tag, tag.style, own]}>{solid(tx(tag.text))}</Text>
        <Text style={[styles.tag, own]}>{solid(divider)}</Text>
      </Fragment>
    ));
  return (
    <View style={[style, styles.block]}>
      {tags.length > 0 && (
        <View style={[styles.over, { height, marginBottom: -height }]}>
          <View style={[styles.row, { height }, tagBackStyle, { marginLeft: 0 }]}>{entries()}</View>
        </View>
      )}
      <Text
        numberOfLines={numberOfLines}
        style={[styles.title, contentTextStyle, { lineHeight: contentLineHeight }]}
      >
        {entries({ color: 'transparent', backgroundColor: 'transparent' })}
        {tags.length > 0 && ' '}
        {written(content)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'column', alignItems: 'flex-start' },
  over: { zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 3 },
  tag: { fontSize: 12 },
  title: { fontSize: 14, color: '#2C2C2C' },
});
