/*
 * Draws the fixed set of order buttons in a bar, with the bottom padding taken from
 * useBottomSpace. It pairs the same flags and handlers as the card footer, but in another order
 * and with the warning type for paying and receiving. The bar itself is drawn even when no flag is
 * set, so a caller that wants none must leave out the component.
 */
import { StyleSheet, View } from 'react-native';
import { useBottomSpace } from '@/components/useBottomSpace';
import { colors } from '@/config/colors';
import { type OrderActionProps, OrderActions } from './OrderActions';

/** The bar at the bottom of an order. */
export const OrderFooterAction = (can: OrderActionProps) => (
  <View style={[styles.bar, { paddingBottom: useBottomSpace(10) }]}>
    <OrderActions
      actions={[
        { text: '取消订单', shown: can.showCancelBtn, onPress: can.onCancel },
        { text: '去兑换', type: 'warning', shown: can.showPayBtn, onPress: can.onPay },
        { text: '确认收货', type: 'warning', shown: can.showReceiveBtn, onPress: can.onReceive },
        { text: '查看评价', shown: can.showEvaluateBtn, onPress: can.onEvaluate },
        { text: '查看物流', shown: can.showLogisticsBtn, onPress: can.onLogistics },
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    paddingTop: 10,
    paddingHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
});
