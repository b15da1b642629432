import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextBox } from '@/components/form/TextBox';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation } from '@/components/navigation';
import { Amount } from '@/components/price/amount';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { payByWechat } from '@/pages/pay/shared/payments';
import { assetsRechargeService } from '@/services/wallet';
import { ThemeStyle } from '@/theme/styles';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { say, toasts } from '@/utils/toasts';

export const screenProps = { options: standardOptions() };

const WAY = '微信兑换';

/** Pays money in by WeChat. */
export default function Recharge() {
  useMembersOnly();
  const navigation = useAppNavigation();
  const [amount, setAmount] = useState('100');

  const [recharge, busy] = useWrite(async () => {
    if (!(Number.parseFloat(amount) > 0)) return toasts.fail('请输入金额');
    const pay_amount = amount.replace(/\.$/, '');
    const order = await assetsRechargeService.create({ amount: pay_amount });
    if (!succeeded(order)) return toasts.fail(reasonOf(order));
    const { paid, reason } = await payByWechat('assets_recharge', order.result.pay_sn);
    if (!paid) return reason && say('fail', `兑换失败：${reason}`, 2);
    if (!navigation.isFocused()) return toasts.success('充值成功');
    navigation.replace('balance/success', { pay_amount, pay_type: WAY });
  });

  return (
    <ScreenFrame
      title="充值"
      contentStyle={styles.page}
      footer={<MainButton label="确认充值" busy={busy} onPress={() => void recharge()} />}
    >
      <View style={styles.card}>
        <Text style={styles.label}>{amount === '' ? ' ' : '申请学分'}</Text>
        <View style={styles.field}>
          <Text style={styles.sign}>¥</Text>
          <TextBox
            placeholder="申请学分"
            keyboardType="decimal-pad"
            maxLength={9}
            editable={!busy}
            value={amount}
            onChangeText={text => setAmount(Amount.input(text))}
            style={styles.amount}
          />
        </View>
      </View>
      <View style={[styles.card, styles.way]}>
        <LucideIcon name="message1" size={24} color="#07C160" />
        <Text style={styles.wayText}>{WAY}</Text>
        <LucideIcon name="check-circle" size={20} color={ThemeStyle.themeColor} />
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: 16, paddingTop: 24 },
  card: { paddingHorizontal: 16, paddingVertical: 18, borderRadius: 16, backgroundColor: '#fff' },
  label: { color: colors.faint, fontSize: 13 },
  field: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10 },
  sign: { color: colors.text, fontSize: 26, fontWeight: '600' },
  amount: { marginVertical: 0, color: colors.text, fontSize: 34, lineHeight: 42, fontWeight: '600' },
  way: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wayText: { flex: 1, color: colors.text, fontSize: 16 },
});
