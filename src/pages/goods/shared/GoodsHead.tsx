/*
 * Stacks the price row, the title, the tags and a line of stock and sales into the block that
 * names a goods. The caller supplies the price and the action as ready nodes, so this component
 * decides only where they stand. Tags come from two sources, the goods' own list and plain strings
 * turned into tags by `coinTag`, and end up in one wrapping row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { coinTag, Tags } from '@/components/goods/goodsItem';
import { Tag } from '@/components/goods/Tag';
import { TagText } from '@/components/goods/TagText';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { GoodsRecord } from '@/services/goodsRecords';
import { listOf } from '@/utils/listOf';

/**
 * The entries of `foot` must differ from one another, since each text is also its React key. Tags
 * are keyed by position, so two with the same title are fine.
 */
interface Props {
  /**
   * `extend` yields the tags that stand with the title, by way of `Tags.forTitle`; `tags` fills
   * the separate row below it.
   */
  goods: Pick<GoodsRecord, 'title' | 'tags' | 'extend'>;
  /** What coins can do for it, after the goods' own tags. */
  tags?: readonly string[];
  /** The price, which it wears under the picture or under its name. */
  price: ReactNode;
  /** Stands at the right of the price. */
  action?: ReactNode;
  /** Stock and sales. */
  foot: readonly string[];
}

/** The name of a goods with what marks it and what it costs. */
export const GoodsHead = ({ goods, tags = [], price, action, foot }: Props) => (
  <View style={styles.block}>
    <View style={styles.priceRow}>
      <View style={styles.price}>{price}</View>
      {action}
    </View>
    <View accessible accessibilityRole="header">
      <TagText
        tags={Tags.forTitle(goods.extend, ['seckill'])}
        content={goods.title}
        contentLineHeight={24}
        contentTextStyle={styles.title}
      />
    </View>
    <View style={styles.tags}>
      {[...listOf(goods.tags), ...tags.map(coinTag)].map(
        ({ title, background_color, font_color, border_color }, index) => (
          <Tag
            key={index}
            text={title}
            style={[
              styles.tag,
              { backgroundColor: background_color, color: font_color, borderColor: border_color },
            ]}
          />
        ),
      )}
    </View>
    <View style={styles.foot}>
      {foot.map(text => (
        <Text key={text} style={styles.footText}>
          {text}
        </Text>
      ))}
    </View>
  </View>
);

/**
 * The price may shrink and wrap its parts, while the action keeps its full width beside it. In the
 * foot, `space-between` sends two texts to opposite edges, and a single one stays at the left.
 */
const styles = StyleSheet.create({
  block: { gap: 10, paddingHorizontal: 15, paddingTop: 14, backgroundColor: colors.white },
  priceRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  price: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 8 },
  title: { color: colors.text, fontSize: 17, fontWeight: '600' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: { borderWidth: 0.5 },
  foot: {
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  footText: { color: colors.quiet, fontSize: 13 },
});
