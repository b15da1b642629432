import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation, useGoBack, useRouteParams } from '@/components/navigation';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useAssets } from '@/components/useAssets';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { useLatest } from '@/utils/latest';
import { say, toasts } from '@/utils/toasts';
import { isPaid } from './cashier/isPaid';
import { PayWayList } from './cashier/PayWayList';
import { type PayWay, payWays } from './cashier/payWays';
import { payByBalance, payByWechat } from './shared/payments';

export const screenProps = { options: standardOptions() };

/** The cashier: pays an order from the balance, by WeChat, or by both. */
export default function Cashier() {
  useMembersOnly();
  const navigation = useAppNavigation();
  const goBack = useGoBack();
  const { orderInfo, pay_amount, order_type, paySuccess, payFailure } = useRouteParams<'pay'>();
  const { pay_sn } = orderInfo;
  const balance = useAssets()?.balance;
  const { ways, part, rest } = payWays(pay_amount, balance);
  // A balance that becomes known later does not change what the member is about to tap.
  const [chosen, choose] = useState<PayWay>(ways[0] ?? 'wechat');
  const [withBalance, setWithBalance] = useState(false);
  const way = ways.includes(chosen) ? chosen : 'wechat';
  const usesPart = way === 'wechat' && part > 0 && withBalance;

  const succeed = useLatest(() => {
    if (paySuccess && navigation.isFocused()) return paySuccess();
    say('success', '兑换成功', 1);
    goBack();
  });

  const [pay, paying] = useWrite(async () => {
    const ended =
      way === 'balance'
        ? await payByBalance(order_type, pay_sn)
        : await payByWechat(order_type, pay_sn, usesPart ? 1 : 0);
    // The payment may have arrived though its answer did not.
    if (ended.paid || (ended.reason && (await isPaid(pay_sn)))) return succeed.current();
    if (!ended.reason) return;
    if (payFailure) payFailure();
    else if (ended.unsure) toasts.info(ended.reason);
    else say('fail', `兑换失败：${ended.reason}`, 2);
  });

  const isFree = Number.parseFloat(String(pay_amount)) === 0;
  useEffect(() => {
    if (isFree) succeed.current();
  }, [isFree, succeed]);

  return (
    <ScreenFrame
      title="兑换"
      contentStyle={styles.content}
      footer={<MainButton label="去兑换" disabled={isFree} busy={paying} onPress={() => void pay()} />}
    >
      <View style={styles.amount}>
        <Text style={styles.caption}>需兑换金额</Text>
        <GoodsPrice price={pay_amount} fontSize={38} fontColor={colors.text} />
      </View>
      <PayWayList
        ways={ways}
        chosen={way}
        onChoose={choose}
        balance={balance}
        split={part > 0 ? { part, rest, used: withBalance, onChange: setWithBalance } : undefined}
        disabled={paying}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  amount: { alignItems: 'center', gap: 12, paddingVertical: 36 },
  caption: { color: colors.second, fontSize: 14 },
});
