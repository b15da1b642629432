/*
 * Lists what the member has paid for cards, as rows on a dark screen. FlatListCom is handed the
 * service call itself as its source, and drawOrder turns each order it delivers into a title,
 * number, time and price. The list is mounted only once useMembersOnly gives a truthy login.
 */
import { StyleSheet, View } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { type CardOrder, memberCardService } from '@/services/memberCard';
import { dateTime } from '@/utils/time';

export const screenProps = { options: standardOptions() };

/** What the member has paid for membership cards. */
export default function MemberCardPurchaseHistory() {
  const login = useMembersOnly();
  return (
    <ScreenFrame dark title="购买记录" scroll={false}>
      {login && (
        <FlatListCom
          service={memberCardService.orderList}
          keyExtractor={order => order.pay_sn}
          renderItem={drawOrder}
          emptyProps={{ desc: '还没有购买记录' }}
          onRefresh
          contentContainerStyle={styles.list}
        />
      )}
    </ScreenFrame>
  );
}

/**
 * This const stands below the component that uses it, which works because it is read at render
 * time, after the module has run. Boolean() turns an empty pay_sn or a create_time of 0 into
 * false, which draws nothing; a bare '' or 0 would land in the View outside a Text. The amount is
 * compared with undefined instead, so a payment of 0 still shows its price.
 */
const drawOrder = ({ item: { title, pay_sn, create_time, pay_amount } }: { item: CardOrder }) => (
  <View style={styles.order}>
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      {Boolean(pay_sn) && <Text selectable style={styles.small}>{`订单号: ${pay_sn}`}</Text>}
      {Boolean(create_time) && <Text style={styles.small}>{dateTime(create_time)}</Text>}
    </View>
    {pay_amount !== undefined && <GoodsPrice price={pay_amount} fontSize={18} fontColor={colors.gold} />}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 8 },
  order: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.nightCard,
  },
  texts: { flex: 1, gap: 6 },
  title: { color: colors.white, fontSize: 16, fontWeight: '500' },
  small: { color: colors.nightSecond, fontSize: 12 },
});
