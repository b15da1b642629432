/*
 * Lays out the small pieces of a goods display, prices, discounts, NB amounts, tags and titles
 * with tags, in labelled sections. Everything is drawn from constants, without state or requests.
 * The samples vary number and string prices, default and given sizes, and titles with and without
 * tags.
 */
import { StyleSheet, View } from 'react-native';
import { GoodsDiyTags } from '@/components/goods/GoodsDiyTags';
import { Tags } from '@/components/goods/goodsItem';
import { Tag } from '@/components/goods/Tag';
import { TagText } from '@/components/goods/TagText';
import { GoodsDiscount } from '@/components/price/GoodsDiscount';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { LinePrice } from '@/components/price/LinePrice';
import { NB } from '@/components/price/NB';
import { colors } from '@/config/colors';
import { Section } from '../Section';

/**
 * The index joins each title to its colours: index 1 gives 新品 the background #F0F5FF, the font
 * #1D39C4 and the border #ADC6FF. A title added without matching colours would fall back to empty
 * strings.
 */
const tags = ['包邮', '新品', '限量'].map((title, index) => ({
  title,
  background_color: ['#FFF1F0', '#F0F5FF', colors.white][index] ?? '',
  font_color: ['#CF1322', '#1D39C4', '#333'][index] ?? '',
  border_color: ['#FFA39E', '#ADC6FF', '#ccc'][index] ?? '',
}));
/**
 * Sets both flags, so the two Tags.forTitle calls below differ only in the second argument: one
 * passes none, the other passes just seckill.
 */
const both = { seckill_is_show: 1, is_overseas: 1 };

export default function GoodsAtoms() {
  // The long title in TagText is free to wrap beside its tags, while the last one is held to a
  // single line.
  return (
    <View style={styles.page}>
      <Section title="GoodsPrice, LinePrice, GoodsDiscount">
        <View style={styles.row}>
          <GoodsPrice price={128} />
          <GoodsPrice price="12.5" fontSize={24} />
          <LinePrice price="99.9" />
          <GoodsDiscount price={8.5} fontSize={18} />
          <GoodsDiscount price={8} />
        </View>
      </Section>
      <Section title="NB">
        <View style={styles.row}>
          <NB />
          <NB price={88.8} iconSize={23} />
          <NB price="1200" iconSize={28} fontStyle={{ fontSize: 30, color: '#333' }} />
        </View>
      </Section>
      <Section title="Tag, GoodsDiyTags">
        <View style={styles.row}>
          <Tag text="塔币兑换" />
          <Tag text="可抵扣12.5%" backgroundColor="#333" color={colors.white} />
          <GoodsDiyTags tags={tags} />
        </View>
      </Section>
      <Section title="TagText">
        <TagText content="缎面足尖鞋" />
        <TagText
          tags={Tags.forTitle(both)}
          content="缎面足尖鞋 专业芭蕾舞鞋 练功鞋 女童成人通用 赠送丝带与弹力带"
        />
        <TagText
          tags={Tags.forTitle(both, ['seckill'])}
          content="练功服 长袖连体 芭蕾舞蹈服 加厚保暖 冬季"
          numberOfLines={1}
        />
      </Section>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, backgroundColor: colors.white },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 14 },
});
