/*
 * Draws two goods in each card shape, once on a light ground and once on a dark one. DarkGround
 * tells the cards which ground they are on, while the View inside it paints the matching
 * background.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { GoodsCard, GoodsCardPlaceholder, type GoodsShape } from '@/components/goods/GoodsCard';
import { colors } from '@/config/colors';
import { DarkGround } from '@/theme/look';

const tag = {
  title: '可换硬度',
  background_color: '#FFF1F0',
  font_color: '#CF1322',
  border_color: '#FFA39E',
};
/**
 * The crowded case: a long title, five-digit prices as strings, three tags and the overseas flag.
 */
const goods = {
  id: 1,
  title: '缎面足尖鞋 专业芭蕾舞鞋 练功鞋 女童成人通用 赠送丝带与弹力带',
  img: '',
  price: '12999.00',
  line_price: '15999.00',
  tags: [tag, tag, tag],
  extend: { is_overseas: 1 },
};
/**
 * The sparse case, with a numeric price and no line price, tags or extend.
 */
const plain = { id: 2, title: '松香', img: '', price: 18 };
const SHAPES: GoodsShape[] = ['row', 'half', 'third', 'slim'];

export default function GoodsCards() {
  // Two grounds times four shapes give eight lines of two cards. The slim line also holds a
  // placeholder, for comparison with the loaded cards.
  return (
    <ScrollView>
      {[false, true].map(dark => (
        <DarkGround key={String(dark)} value={dark}>
          <View style={[styles.ground, { backgroundColor: dark ? colors.nightPage : colors.page }]}>
            {SHAPES.map(shape => (
              <View key={shape} style={styles.line}>
                <GoodsCard goods={goods} shape={shape} />
                <GoodsCard goods={plain} shape={shape} />
                {shape === 'slim' && <GoodsCardPlaceholder shape={shape} />}
              </View>
            ))}
          </View>
        </DarkGround>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  ground: { padding: 15, gap: 10 },
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
