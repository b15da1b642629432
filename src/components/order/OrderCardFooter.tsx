/*
 * Draws the lower part of an order card: the number of goods, the amount with its meaning, and
 * below them the buttons the member can use now. The flags and handlers come in as props and are
 * paired up here, while OrderActions does the drawing of the buttons.
 */
import { StyleSheet, View } from 'react-native';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { Amount } from '@/services/goodsRecords';
import { type OrderAction, type OrderActionProps, OrderActions } from './OrderActions';

interface Props extends OrderActionProps {
  goodsNumber?: number;
  /** What the amount is to the member. */
  totalText: string;
  totalCost?: Amount;
}

/**
 * The flags and handlers that OrderActionProps adds are gathered in can. Without goodsNumber the
 * text counts 0 goods.
 */
export function OrderCardFooter({ goodsNumber = 0, totalCost, totalText, ...can }: Props) {
  // The order here is the order in which OrderActions receives the buttons; hidden ones stay in
  // the list with a falsy shown.
  const actions: OrderAction[] = [
    { text: '取消订单', shown: can.showCancelBtn, onPress: can.onCancel },
    { text: '查看物流', shown: can.showLogisticsBtn, onPress: can.onLogistics },
    { text: '查看评价', type: 'ghost', shown: can.showEvaluateBtn, onPress: can.onEvaluate },
    { text: '去兑换', type: 'ghost', shown: can.showPayBtn, onPress: can.onPay },
    { text: '确认收货', type: 'ghost', shown: can.showReceiveBtn, onPress: can.onReceive },
  ];
  // The some call gives a real boolean, so with no button to show the footer ends after the sum.
  return (
    <View style={styles.footer}>
      <View style={styles.sum}>
        <Text style={styles.text}>{`共 ${goodsNumber} 件商品`}</Text>
        <Text style={styles.text}>{`${totalText}：`}</Text>
        <GoodsPrice price={totalCost} fontSize={17} />
      </View>
      {actions.some(action => action.shown) && <OrderActions actions={actions} />}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 12, paddingHorizontal: 14, paddingVertical: 12 },
  sum: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'flex-end' },
  text: { marginLeft: 8, color: colors.text, fontSize: 13, lineHeight: 17 },
});
