/*
 * Lays out a goods' tags in a single clipped line, each coloured by its own record. The row's
 * height is fixed from the text scale, and wrapped tags fall below it, out of sight.
 */
import { memo } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GoodsTag } from '@/services/goodsRecords';
import { useTextScale } from '@/theme/fonts';
import { listOf } from '@/utils/listOf';
import { Tag } from './Tag';

interface GoodsDiyTagsProps {
  tags?: GoodsTag[] | null;
  style?: StyleProp<ViewStyle>;
}

/** The tags that the shop gives a goods, in the shop's own colours. */
export const GoodsDiyTags = memo(function GoodsDiyTags({ tags, style }: GoodsDiyTagsProps) {
  const list = listOf(tags);
  // The line grows with the text scale but the 4 for padding and borders doesn't: 16 at scale 1,
  // 22 at 1.5.
  const height = LINE * useTextScale() + 4;
  return (
    <View style={[styles.row, { height }, style]}>
      {list.map(({ title, background_color, font_color, border_color }, index) => (
        <Tag
          key={index}
          text={title}
          style={[
            styles.tag,
            {
              marginRight: index < list.length - 1 ? 3 : 0,
              backgroundColor: background_color,
              color: font_color,
              borderColor: border_color,
            },
          ]}
        />
      ))}
    </View>
  );
});

/**
 * Serves both as the line height of a tag and as the base of the row's height, so the two change
 * together.
 */
const LINE = 12;
const ios = Platform.OS === 'ios';

const styles = StyleSheet.create({
  // Tags that find no room in the row are left out.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', overflow: 'hidden' },
  tag: {
    borderWidth: 0.5,
    fontSize: ios ? 10 : 9,
    lineHeight: LINE,
    paddingVertical: 1,
    paddingHorizontal: ios ? 1 : 2,
  },
});
