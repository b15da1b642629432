/*
 * Pays one order, known by its pay_sn. The amount and the balance go through payWays, which yields
 * the ways on offer and the split between balance and WeChat, and the member's choice decides
 * which payment is sent. A payment, a later look at its result and a free order all end in the
 * same succeed. If the outcome is unsure, inDoubt replaces the pay button with one that asks
 * findPaid, so that the order isn't paid twice.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation, useGoBack, useParams } from '@/components/navigation';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useAssets } from '@/components/useAssets';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { isUnsure, succeeded, unsure } from '@/utils/apiResponse';
import { useLatest } from '@/utils/latest';
import { changeOnce } from '@/utils/once';
import { say, toasts } from '@/utils/toasts';
import { PayWayList } from './cashier/PayWayList';
import { type PayWay, payWays } from './cashier/payWays';
import { useOrderToPay } from './cashier/useOrderToPay';
import { payByBalance, payByWechat, replyOf } from './shared/payments';

export const screenProps = { options: standardOptions() };

/** The cashier: pays an order from the balance, by WeChat, or by both. */
export default function PayImpl() {
  useMembersOnly();
  const navigation = useAppNavigation();
  const goBack = useGoBack();
  const { orderInfo, pay_amount, order_type, paySuccess, payFailure } = useParams<'pay'>();
  const { pay_sn } = orderInfo;
  const balance = useAssets()?.balance;
  const { isOver, revised, findPaid } = useOrderToPay(pay_sn);
  // A revised amount of 0 still counts, because only null or undefined falls back to the amount
  // from the route.
  const amount = revised ?? pay_amount;
  const { ways, part, rest } = payWays(amount, balance);
  // A balance that becomes known later does not change what the member is about to tap.
  const [chosen, choose] = useState<PayWay>(ways[0]);
  const [withBalance, setWithBalance] = useState(false);
  // A new amount or balance can take the chosen way off the list. The first way then stands in
  // while the choice itself is kept, so it holds again once that way is back.
  const way = ways.includes(chosen) ? chosen : ways[0];
  // The switch keeps its position when the member changes to another way, so it counts only with
  // WeChat and a part above 0.
  const usesPart = way === 'wechat' && part > 0 && withBalance;

  /** It may be paid: nothing else is offered before that is known. */
  const [inDoubt, setInDoubt] = useState(false);
  // A ref, because the listener for leaving reads it at once, before any new draw could bring it a
  // changed state.
  const isDone = useRef(false);
  // isDone has to be set before goBack, which triggers beforeRemove; otherwise the member would be
  // told that the paid order can be continued later. If this screen has lost focus by then,
  // paySuccess is skipped and the toast and goBack follow instead.
  const succeed = useLatest(() => {
    isDone.current = true;
    if (paySuccess && navigation.isFocused()) return paySuccess();
    say('success', '兑换成功', 1);
    goBack();
  });

  const [pay, paying] = useWrite(async () => {
    const reply = await changeOnce()<unknown>(
      async () =>
        way === 'balance'
          ? payByBalance(order_type, pay_sn)
          : replyOf(await payByWechat(order_type, pay_sn, usesPart ? 1 : 0)),
      findPaid,
    );
    if (succeeded(reply)) return succeed.current();
    // A definite failure clears the doubt and leaves the pay button for another try. This comes
    // before the check for a message, so a reply without one still updates the footer.
    setInDoubt(isUnsure(reply));
    if (!reply.msg) return;
    // A caller that passed payFailure reports the failure itself, and neither toast appears.
    if (payFailure) payFailure();
    else if (isUnsure(reply)) toasts.notDone(reply);
    else say('fail', `兑换失败：${reply.msg}`, 2);
  });

  const [look, looking] = useWrite(async () => {
    const reply = await findPaid();
    // A failed look says nothing about the payment, so inDoubt stays true and only looking again
    // is offered. Just a successful reply with an empty result brings the pay button back.
    if (!succeeded(reply)) return toasts.notDone(unsure());
    if (reply.result) return succeed.current();
    setInDoubt(false);
    toasts.info('还没有收到付款。如果已经扣款，请稍后查看，不要重复支付');
  });

  // From the orders the member goes back to them.
  const canGoOn = useLatest(!paySuccess && !isOver);
  // Both values are read through refs, so the listener sees the current ones without being added
  // again. It only informs and doesn't hold the member back.
  useEffect(() => {
    return navigation.addListener('beforeRemove', () => {
      if (canGoOn.current && !isDone.current) toasts.info('订单在“我的订单”中，可以稍后继续');
    });
  }, [navigation, canGoOn]);

  // An order that is placed for nothing is settled with that. One that the shop has set to nothing still waits to be paid.
  const isFree = !paySuccess && Number.parseFloat(String(pay_amount)) === 0;
  // Both 0 and "0.00" parse to 0. It runs as an effect because succeed shows a toast and
  // navigates, which must not happen during a draw.
  useEffect(() => {
    if (isFree) succeed.current();
  }, [isFree, succeed]);

  // Doubt is tested before isOver, so an order that has run out while its payment is uncertain can
  // still be looked up.
  return (
    <ScreenFrame
      title="兑换"
      contentStyle={styles.content}
      footer={
        inDoubt ? (
          <MainButton label="查看付款结果" busy={looking} onPress={() => void look()} />
        ) : isOver ? (
          <MainButton label="返回" onPress={goBack} />
        ) : (
          <MainButton label="去兑换" disabled={isFree} busy={paying} onPress={() => void pay()} />
        )
      }
    >
      <View style={styles.amount}>
        <Text style={styles.caption}>需兑换金额</Text>
        <GoodsPrice price={amount} fontSize={38} fontColor={colors.text} />
        {isOver && (
          <Text role="alert" style={styles.over}>
            订单已取消或已超时，不能再兑换
          </Text>
        )}
      </View>
      {!isOver && (
        <PayWayList
          ways={ways}
          chosen={way}
          onChoose={choose}
          balance={balance}
          split={part > 0 ? { part, rest, used: withBalance, onChange: setWithBalance } : undefined}
          disabled={paying || inDoubt}
        />
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  amount: { alignItems: 'center', gap: 12, paddingVertical: 36 },
  caption: { color: colors.second, fontSize: 14 },
  over: { color: colors.error, fontSize: 14 },
});
