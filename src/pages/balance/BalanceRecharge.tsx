/*
 * Takes an amount and pays it in, after making sure that no earlier recharge is still open. The
 * button runs submit, which checks the amount and looks for an open recharge; pay follows directly
 * if there is none, or after the member agrees if one hasn't arrived. The earlier recharge is held
 * in one place, which the lookup and an unsure payment both refresh, so the page shows it above
 * the form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { askFirst } from '@/components/askFirst';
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
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { EarlierRecharge, useOpenRecharge } from './recharge/EarlierRecharge';
import { FloatLabelTextInput } from './recharge/FloatLabelTextInput';
import { findOpenRecharge, recharge } from './recharge/recharge';

export const screenProps = { options: standardOptions() };

/**
 * Shown on the page and handed to the success page as pay_type, so both name the same way.
 */
const WAY = '微信兑换';

/** Pays money in by WeChat. */
export default function BalanceRecharge() {
  useMembersOnly();
  const navigation = useAppNavigation();
  // Kept as the text that was typed, so that a half-written "12." can stand in the field. The
  // amount sent is derived from it: "12." gives 12 and "007" gives 7, while an empty field gives
  // 0, which submit refuses.
  const [amount, setAmount] = useState('100');
  // As the studio takes it: ".5" is 0.5.
  const pay_amount = Amount.amount(`0${amount}`.replace(/^0+(?=\d)/, '')).replace(/\.$/, '');

  const earlier = useOpenRecharge();

  // Unsure is handled first, because neither success nor failure may be claimed then; the open
  // recharge is read again instead. A refusal shows its reason as it is, another failure gets a
  // prefix, and without a reason nothing is said. If the member has gone to another screen, a
  // toast tells of the success, since replacing would disturb where they are now.
  const [pay, paying] = useWrite(async () => {
    const { paid, reason, refused, unsure } = await recharge(pay_amount);
    if (unsure) return earlier.reload();
    if (!paid) return reason && toasts.fail(refused ? reason : `兑换失败：${reason}`);
    if (!navigation.isFocused()) return toasts.success('充值成功');
    navigation.replace('balance/success', { pay_amount, pay_type: WAY });
  });

  const [submit, looking] = useWrite(async () => {
    // Written as "not greater than 0" so that NaN is refused too.
    if (!(Number(pay_amount) > 0)) return toasts.fail('请输入金额');
    const reply = await findOpenRecharge();
    // A failed lookup stops here: it doesn't show that nothing is open, and paying on that basis
    // could pay twice.
    if (!succeeded(reply)) return toasts.fail(reasonOf(reply));
    const open = reply.result;
    if (!open) return pay();
    earlier.change(() => open);
    // If the earlier money has arrived nothing new is paid; the member sees that and can submit
    // again.
    if (open.arrived) toasts.success('上一笔充值已到账');
    else askFirst('再充值一次？', () => void pay(), { text: '上一笔充值可能已经付款，还没有到账。' });
  });
  // Both flags are needed. The question doesn't hold submit up, so when the member agrees to it
  // looking may be over, and paying alone keeps the button and the field locked.
  const busy = paying || looking;

  return (
    <ScreenFrame
      title="充值"
      contentStyle={styles.page}
      footer={<MainButton label="确认充值" busy={busy} onPress={() => void submit()} />}
    >
      <EarlierRecharge recharge={earlier.value} />
      <View style={styles.card}>
        <FloatLabelTextInput
          noBorder
          placeholder="申请学分"
          keyboardType="decimal-pad"
          maxLength={9}
          editable={!busy}
          value={amount}
          onChangeTextValue={text => setAmount(Amount.amount(text))}
          inputStyle={styles.amount}
        />
      </View>
      <View style={[styles.card, styles.way]}>
        <LucideIcon name="message1" size={24} color="#07C160" />
        <Text style={styles.wayText}>{WAY}</Text>
        <LucideIcon name="check-circle" size={20} color={colors.brand} />
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: 16, paddingTop: 24 },
  card: { paddingHorizontal: 16, paddingVertical: 18, borderRadius: 16, backgroundColor: colors.white },
  amount: { marginVertical: 0, color: colors.text, fontSize: 34, lineHeight: 42, fontWeight: '600' },
  way: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wayText: { flex: 1, color: colors.text, fontSize: 16 },
});
