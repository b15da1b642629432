/*
 * Lists the goods of an order, each with a button to share it. The order is loaded once by the id
 * in the route, and its lines supply the picture, title, specification and number for the cards.
 * What is shared leads to the goods and not to the order.
 */
import { StyleSheet, View } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { useParams } from '@/components/navigation';
import { specText } from '@/components/order/orderTexts';
import { RefundGoodsCard } from '@/components/refund/RefundGoodsCard';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { ShareGoods } from '@/pages/goods/shared/ShareGoods';
import { orderService } from '@/services/order';

export const screenProps = { options: standardOptions() };

/** The goods of an order, each to be sent to a friend. */
export default function ShareGoodsImpl() {
  useMembersOnly();
  const { id } = useParams<'order/shareGoods'>();
  // Unlike the order's detail, this doesn't ask for a reload on return.
  const load = useLoad(signal => orderService.info({ id }, { signal }), { subject: id });
  // Two ids are in play below: the line's id is the key, while the shared path takes goods_id. Two
  // lines with different SKUs of one goods therefore stay apart in the list but share the same
  // path.
  return (
    <ScreenFrame title="分享商品" contentStyle={styles.content}>
      <Loaded load={load}>
        {({ info }) =>
          info.extend_order_goods.map(line => (
            <View key={line.id} style={styles.goods}>
              <RefundGoodsCard
                goodsTitle={line.goods_title}
                goodsImg={line.goods_img}
                goodsSpec={specText(line)}
                goodsNum={line.goods_num}
              />
              <View style={styles.share}>
                <ShareGoods
                  path={`/pages/goods/detail/index?id=${line.goods_id}`}
                  title={line.goods_title}
                  img={line.goods_img}
                />
              </View>
            </View>
          ))
        }
      </Loaded>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10 },
  goods: { backgroundColor: colors.white },
  share: { alignItems: 'flex-end', paddingHorizontal: 16, paddingBottom: 14 },
});
