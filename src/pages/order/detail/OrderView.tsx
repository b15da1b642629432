/*
 * Lays out the body of an order from top to bottom: state, parcels, address, goods, facts and
 * costs. It loads nothing itself; all is derived from the order it is given, and the end of the
 * time to pay is reported through onExpire for the owner to act on. Blocks whose data is missing
 * are left out. Presses lead to the screens for goods, refunds, parcels and codes.
 */
import { StyleSheet, View } from 'react-native';
import { contactCustomerService } from '@/components/customerService';
import { LinkRow } from '@/components/LinkRow';
import { useAppNavigation } from '@/components/navigation';
import { OrderAddress } from '@/components/order/OrderAddress';
import { OrderBaseInfo } from '@/components/order/OrderBaseInfo';
import { OrderContact } from '@/components/order/OrderContact';
import { OrderCostList } from '@/components/order/OrderCostList';
import { OrderGoodsList } from '@/components/order/OrderGoodsList';
import { OrderInvoice } from '@/components/order/OrderInvoice';
import { OrderStateCard } from '@/components/order/OrderStateCard';
import { amountText, isPaid } from '@/components/order/orderTexts';
import { GOODS_TYPES } from '@/services/goodsRecords';
import { type OrderGoodsRecord, type OrderRecord, OrderState } from '@/services/order';
import { addressText } from '@/utils/places';
import { amountDue, isLineSent, parcelsOf, parcelsText, paymentText } from '../shared/orderView';

interface Props {
  order: OrderRecord;
  /** The time to pay is over. */
  onExpire: () => unknown;
}

export function OrderView({ order, onExpire }: Props) {
  const navigation = useAppNavigation();
  const { extend_order_extend: sentTo, extend_order_invoice: invoice } = order;
  // An order without a points exchange gets 0 for both, which spares the blocks below from
  // checking for it.
  const { payable_time = 0, use_points = 0 } = order.extend_order_points_exchange ?? {};
  // Worked out once, so the state card and the cost list show the same amount.
  const cost = amountDue(order);
  // The row that leads to the parcels appears only from two upwards; with one parcel there is no
  // split to explain.
  const parcels = parcelsOf(order);

  /** What has not left the shop, or is redeemed there, can't be sent back. */
  function applyForRefund({ id, is_virtual }: OrderGoodsRecord) {
    // Both conditions must hold. A sent line with is_virtual 0 or none at all can be returned,
    // while an unsent line, or one with is_virtual 1, can't.
    const canReturn = isLineSent(order, id) && is_virtual !== 1;
    // Goods that can be returned go to the choice of service first. The others skip it and open
    // the application with the refund type already set.
    if (canReturn) navigation.navigate('refund/serviceType', { id });
    else navigation.navigate('refund/serviceApply', { id, refund_type: 1 });
  }

  // An unpaid order counts as late as soon as if_pay is off. An invoice that is an empty object is
  // treated like none, and negative use_points are shown as 0. A gift gets a dash in place of its
  // way of payment.
  return (
    <View style={styles.blocks}>
      <OrderStateCard
        orderState={order.state}
        isLate={order.state === OrderState.UNPAID && !order.if_pay}
        isConfirming={order.isConfirming}
        cost={cost}
        payableUntil={payable_time}
        onExpire={() => void onExpire()}
      />
      {parcels.length > 1 && (
        <LinkRow
          title={parcelsText(parcels)}
          onPress={() => navigation.navigate('order/package/detail', { id: order.id })}
        />
      )}
      {sentTo?.reciver_info && (
        <OrderAddress
          name={sentTo.reciver_name}
          phone={sentTo.receiver_phone}
          address={addressText(sentTo.reciver_info)}
        />
      )}
      <View>
        <OrderGoodsList
          goodsList={order.extend_order_goods}
          desc={order.state === OrderState.COMPLETED ? '售后' : '退款'}
          onGoodsDetail={({ goodsInfo }) => navigation.navigate('goods/detail', { id: goodsInfo.goods_id })}
          onRefund={({ goodsInfo }) => applyForRefund(goodsInfo)}
          onRefundDetail={({ goodsInfo }) =>
            navigation.navigate('refund/detail', { id: goodsInfo.refund_id })
          }
          hasCodes={isPaid(order)}
          onVirtual={() => navigation.navigate('order/offline/list')}
        />
        <OrderContact onPress={contactCustomerService} />
      </View>
      <View style={styles.facts}>
        <OrderBaseInfo
          orderNumber={order.sn}
          createTime={order.create_time}
          payTime={order.payment_time}
          payment={order.marketing_activity === GOODS_TYPES.GIFT ? '-' : paymentText(order.payment_code)}
        />
        {invoice && Object.keys(invoice).length > 0 && <OrderInvoice invoice={invoice} />}
      </View>
      <OrderCostList
        goodsTotal={order.goods_amount}
        freight={order.freight_fee}
        payBalance={order.pay_balance}
        discount={order.extend_order_discount}
        presentPoints={order.extend_order_points?.present_points}
        pointsExchangeUsePoints={Math.max(use_points, 0)}
        isRevise={order.is_revise}
        reviseAmount={order.revise_amount}
        totalText={amountText(order)}
        totalCost={cost}
      />
    </View>
  );
}

/**
 * The hairline gap in facts lets the background show through as a thin line between the base
 * information and the invoice.
 */
const styles = StyleSheet.create({
  blocks: { gap: 10, paddingBottom: 10 },
  facts: { gap: StyleSheet.hairlineWidth },
});
