import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { OrderGoodsRecord } from '@/services/order';
import { listOf } from '@/utils/listOf';

interface Props {
  goodsList?: OrderGoodsRecord[] | null;
  onPress?: () => void;
}

/** The goods of an order: the only one with its facts, several by their pictures. */
export function OrderCardGoods({ goodsList, onPress }: Props) {
  const [first, ...others] = listOf(goodsList);
  if (!first) return null;
  return (
    <Press onPress={onPress} style={others.length > 0 ? styles.strip : styles.row}>
      {others.length > 0 ? (
        [first, ...others].map(({ id, goods_img, goods_title }) => (
          <ThemeFastImage
            key={id}
            source={{ uri: goods_img }}
            accessibilityLabel={goods_title}
            style={styles.small}
          />
        ))
      ) : (
        <OnlyGoods goods={first} />
      )}
    </Press>
  );
}

const OnlyGoods = ({ goods }: { goods: OrderGoodsRecord }) => (
  <>
    <ThemeFastImage source={{ uri: goods.goods_img }} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {written(goods.goods_title)}
      </Text>
      <View style={styles.line}>
        <View style={styles.specs}>
          {(goods.goods_spec ?? []).map(
            ({ value_id, name, value_name }) =>
              value_id > 0 && (
                <Text key={value_id} style={styles.spec}>
                  {written(`${name}:${value_name}`)}
                </Text>
              ),
          )}
        </View>
        <Text style={styles.num}>{`x${goods.goods_num}`}</Text>
      </View>
      <GoodsPrice price={goods.goods_price} fontSize={14} fontColor={colors.text} />
    </View>
  </>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 10,
    overflow: 'hidden',
    backgroundColor: colors.page,
  },
  small: { width: 75, height: 75, borderRadius: 6 },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 14, paddingVertical: 4 },
  picture: { width: 78, height: 78, borderRadius: 8 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4 },
  title: { color: colors.text, fontSize: 14, lineHeight: 20 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  specs: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  spec: { color: colors.quiet, fontSize: 12, lineHeight: 17 },
  num: { color: colors.second, fontSize: 13 },
});
