/*
 * Shows one refund and lets the member withdraw it, fill in the return shipment, open the goods or
 * contact customer service. The refund is loaded by the route's id and handed to the cards, which
 * report presses back through callbacks. Withdrawing goes through a question first, then through
 * the write below, and ends with a reload so that the cards show the new state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { askFirst } from '@/components/askFirst';
import { contactCustomerService } from '@/components/customerService';
import { Loaded } from '@/components/Loaded';
import { useAppNavigation, useParams } from '@/components/navigation';
import { OrderContact } from '@/components/order/OrderContact';
import { RefundBaseInfo } from '@/components/refund/RefundBaseInfo';
import { RefundGoodsInfo } from '@/components/refund/RefundGoodsInfo';
import { RefundStateCard } from '@/components/refund/RefundStateCard';
import { RefundStateReason } from '@/components/refund/RefundStateReason';
import { HANDLED } from '@/components/refund/refundStates';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useWrite } from '@/components/useWrite';
import { refundService } from '@/services/refund';
import { mapResult, succeeded } from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';
import { toasts } from '@/utils/toasts';

export const screenProps = { options: standardOptions() };

/** How a refund stands, and what the member can do about it. */
export default function RefundDetailImpl() {
  useMembersOnly();
  const navigation = useAppNavigation();
  const { id } = useParams<'refund/detail'>();
  const load = useLoad(signal => refundService.info({ id }, { signal }), { subject: id, onReturn: true });

  // useState calls changeOnce on the first render and keeps its result, so every attempt on this
  // screen goes through the same send.
  const [send] = useState(changeOnce);
  const [withdraw] = useWrite(async () => {
    // The second function reads the refund afresh and answers whether it stands as withdrawn, so
    // the outcome can be learnt from the refund itself and not just from the reply to revoke.
    const reply = await send(
      () => refundService.revoke({ id }),
      async () =>
        mapResult(await refundService.info({ id }), refund => refund.handle_state === HANDLED.WITHDRAWN),
    );
    if (succeeded(reply)) toasts.success('已撤销退款申请');
    else toasts.notDone(reply);
    // Reloads after a failure as well, since the refund may have changed meanwhile and the cards
    // should show how it stands now.
    const read = load.reload();
    // After a success the write lasts until the fresh refund is read; after a failure it ends at
    // once, with the reload still running.
    if (succeeded(reply)) await read;
  });

  return (
    <ScreenFrame title="退款详情" onRefresh={load.reload}>
      <Loaded load={load}>
        {refund => (
          <View style={styles.blocks}>
            <View>
              <RefundStateCard refundInfo={refund} />
              <RefundStateReason
                refundInfo={refund}
                onUndo={() => askFirst('确定要撤销退款申请吗？', () => void withdraw())}
                onTrack={() =>
                  navigation.navigate('refund/logisticsFill', { id, order_goods_id: refund.order_goods_id })
                }
              />
            </View>
            <View>
              <RefundGoodsInfo
                refundInfo={refund}
                onGoods={() => navigation.navigate('goods/detail', { id: refund.goods_id })}
              />
              <OrderContact onPress={contactCustomerService} />
            </View>
            <RefundBaseInfo
              reason={refund.user_reason}
              amount={refund.refund_amount}
              num={refund.goods_num}
              createTime={refund.create_time}
              refundNumber={refund.refund_sn}
            />
          </View>
        )}
      </Loaded>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ blocks: { gap: 10 } });
