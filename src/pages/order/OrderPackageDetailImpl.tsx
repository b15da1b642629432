/*
 * Shows how an order is split into parcels: a summary on top, then each parcel with its state, its
 * goods and, once it is sent, a button for its logistics. Everything comes from the order's own
 * record, which parcelsOf turns into the list drawn here. Pulling down loads the record again.
 */
import { StyleSheet, View } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { useParams } from '@/components/navigation';
import { OrderButton } from '@/components/order/OrderButton';
import { specText } from '@/components/order/orderTexts';
import { RefundGoodsCard } from '@/components/refund/RefundGoodsCard';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { orderService } from '@/services/order';
import { isSent, parcelsOf, parcelsText } from './shared/orderView';
import { useLogistics } from './shared/useLogistics';

export const screenProps = { options: standardOptions() };

/**
 * Indexed by the state of a parcel, so the order matters: 0 is not sent, 1 is sent and 2 is
 * received. A state outside this range is shown as empty text.
 */
const states = ['待发货', '已发货', '已收货'];

/** The parcels in which an order is sent. */
export default function OrderPackageDetailImpl() {
  useMembersOnly();
  const { id } = useParams<'order/package/detail'>();
  // The order is asked for, not its parcels, so the id in the route is that of the order.
  const load = useLoad(signal => orderService.info({ id }, { signal }), { subject: id, onReturn: true });
  // Called with the id of a single parcel, since each parcel of an order travels on its own.
  const openLogistics = useLogistics();
  return (
    <ScreenFrame title="包裹" onRefresh={load.reload} contentStyle={styles.content}>
      <Loaded load={load}>
        {({ info }) => {
          // Taken once and used for both the summary and the blocks, so the two can't disagree.
          const parcels = parcelsOf(info);
          // The number in a heading is the parcel's place in this list, counted from 1, and not
          // its id; it would change if the list came in another order. A parcel without goods
          // still gets its heading and state, and the button appears only where isSent holds.
          return (
            <>
              <Text style={styles.summary}>{parcelsText(parcels)}</Text>
              {parcels.map((parcel, index) => (
                <View key={parcel.id} style={styles.parcel}>
                  <View style={styles.head}>
                    <Text style={styles.name}>{`包裹 ${index + 1}`}</Text>
                    <Text style={styles.state}>{states[parcel.state] ?? ''}</Text>
                  </View>
                  {parcel.goods?.map(line => (
                    <RefundGoodsCard
                      key={line.id}
                      goodsTitle={line.goods_title}
                      goodsImg={line.goods_img}
                      goodsSpec={specText(line)}
                      goodsNum={line.goods_num}
                    />
                  ))}
                  {isSent(parcel) && (
                    <View style={styles.action}>
                      <OrderButton
                        text="查看物流"
                        onPress={() => void openLogistics({ order_package_id: parcel.id })}
                      />
                    </View>
                  )}
                </View>
              ))}
            </>
          );
        }}
      </Loaded>
    </ScreenFrame>
  );
}

/**
 * The space between parcels comes from the gap in the content, so the blocks themselves carry no
 * outer margins.
 */
const styles = StyleSheet.create({
  content: { gap: 10 },
  summary: { paddingHorizontal: 16, paddingTop: 8, color: colors.second, fontSize: 13, lineHeight: 19 },
  parcel: { backgroundColor: colors.white },
  head: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  name: { color: colors.text, fontSize: 15, fontWeight: '600' },
  state: { color: colors.brand, fontSize: 13 },
  action: { alignItems: 'flex-end', paddingHorizontal: 16, paddingBottom: 14 },
});
