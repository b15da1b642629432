/*
 * Lists the member's orders in tabs, one list for each state and one for all of them. Each list
 * registers itself with useTabLists under its tab key, and the refresh from there is what the
 * order actions get to call. A card opens the order's detail, and its footer offers the actions
 * that the record allows.
 */
import { StyleSheet } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import { useTabLists } from '@/components/list/useTabLists';
import { useAppNavigation } from '@/components/navigation';
import { OrderCard } from '@/components/order/OrderCard';
import { OrderCardFooter } from '@/components/order/OrderCardFooter';
import { OrderCardGoods } from '@/components/order/OrderCardGoods';
import { OrderCardHeader } from '@/components/order/OrderCardHeader';
import { amountText } from '@/components/order/orderTexts';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { CustomTabView } from '@/components/tabs/CustomTabView';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import type { OrderRecord } from '@/services/order';
import { amountDue } from './shared/orderView';
import { listOrders } from './shared/readOrders';
import { useOrderActions } from './shared/useOrderActions';

export const screenProps = { options: standardOptions() };

/**
 * Each key doubles as the state_type sent with the request; the empty one stands for no filter.
 */
const tabs = [
  { key: '', title: '全部' },
  { key: 'state_new', title: '待付款' },
  { key: 'state_pay', title: '待发货' },
  { key: 'state_send', title: '待收货' },
  { key: 'state_success', title: '已完成' },
];

/**
 * Derived from the tabs, so a new tab gets its list registered without a second place to change.
 */
const keys = tabs.map(tab => tab.key);

/**
 * Kept outside the component so that each list gets the same object on each render.
 */
const emptyProps = { desc: '还没有订单' };

/** The member's orders by their state. */
export default function OrderListImpl() {
  useMembersOnly();
  const navigation = useAppNavigation();
  const { refresh, hold, onIndexChange } = useTabLists<OrderRecord>(keys);
  // Shared by all the tabs, since an action can move an order from one state to another: a paid
  // order no longer belongs under the unpaid ones.
  const actionsOf = useOrderActions(refresh);

  // A plain function that returns an element for one tab, so it must not call hooks. With
  // 'state_new' the request gets { state_type: 'state_new' }; with the empty key it gets no
  // parameters at all.
  const list = (state_type: string) => (
    <FlatListCom
      ref={hold(state_type)}
      service={listOrders}
      fetchParams={state_type ? { state_type } : undefined}
      emptyProps={emptyProps}
      onRefresh
      renderItem={({ item }) => (
        <OrderCard>
          <OrderCardHeader sn={item.sn} state={item.state} showPayBtn={item.if_pay} orderInfo={item} />
          <OrderCardGoods
            goodsList={item.extend_order_goods}
            onPress={() => navigation.navigate('order/detail', { id: item.id })}
          />
          <OrderCardFooter
            goodsNumber={item.goods_num}
            totalText={amountText(item)}
            totalCost={amountDue(item)}
            showCancelBtn={item.if_cancel}
            showLogisticsBtn={item.if_deliver}
            showEvaluateBtn={item.if_evaluate}
            showPayBtn={item.if_pay}
            showReceiveBtn={item.if_receive}
            {...actionsOf(item)}
          />
        </OrderCard>
      )}
    />
  );

  // The frame doesn't scroll because each tab holds a list that scrolls by itself.
  return (
    <ScreenFrame
      title="我的订单"
      scroll={false}
      right={
        <Press onPress={() => navigation.navigate('refund/list')}>
          <Text style={styles.refunds}>退款/售后</Text>
        </Press>
      }
    >
      <CustomTabView
        tabs={tabs.map(tab => ({ ...tab, component: list(tab.key) }))}
        onIndexChange={onIndexChange}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ refunds: { color: colors.text, fontSize: 14 } });
