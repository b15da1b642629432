/*
 * Lays out a checkout from the object that `useCheckout` returns: address, goods, choices, message
 * and costs in the scrolling part, sum and button in the footer. Values flow down from `checkout`,
 * and each input reports back through one of its setters, so a changed choice comes back as a new
 * price on a later render. `problem` switches the footer: while it is undefined the button
 * submits, otherwise the reason replaces the sum and the button calls `retry`. The only state kept
 * here is whether the invoice sheet is open.
 */
import { type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { TextareaRow } from '@/components/form/TextareaRow';
import { MainButton } from '@/components/MainButton';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { ScreenFrame } from '@/components/ScreenFrame';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { CartAddress } from './CartAddress';
import { CheckoutRow } from './CheckoutRow';
import { InvoiceSheet } from './InvoiceSheet';
import { invoiceText } from './invoice';
import { OverseasAgreement } from './OverseasAgreement';
import type { Checkout } from './useCheckout';

/**
 * One line of the price breakdown, as finished text: both strings are printed as they stand, so
 * the caller formats the money beforehand. Titles may repeat, since the rows are keyed by
 * position.
 */
export interface Cost {
  title: string;
  value: string;
}

interface Props {
  checkout: Checkout;
  title?: string;
  /** In place of the title. */
  header?: ReactNode;
  /** The lines that are bought. */
  goods: ReactNode;
  /** More choices, between the invoice and the message. */
  choices?: ReactNode;
  costs: Cost[];
  /** What is paid, where it is not the amount alone. */
  total?: ReactNode;
  /** On the button. */
  label?: string;
}

/** What every checkout looks like; `useCheckout` has its steps. */
export function CheckoutScreen({
  checkout,
  title,
  header,
  goods,
  choices,
  costs,
  total,
  label = '提交订单',
}: Props) {
  // Separate from the invoice itself, which lives in `checkout`: closing the sheet without
  // confirming leaves the last confirmed choice in force.
  const [choosing, setChoosing] = useState(false);
  // `pending` fades the sum and the costs but leaves them in place, because `checkout` still hands
  // out the last amounts. A disabled button is not marked busy, even while a price is pending.
  const { address, invoice, isOverseas, pending, problem } = checkout;
  // Undefined means that no address has been loaded yet. `null` means that the member has none,
  // and it must reach `CartAddress`, so a plain falsy test would be wrong here.
  const addressMissing = address === undefined;
  // The address slot stays empty for a pick-up, and also when the address is missing because of a
  // `problem`, which the footer then explains. With no amounts at all, as when there is no address
  // to price for, the sum falls back to 0 unless `total` is given.
  return (
    <ScreenFrame
      title={title}
      header={header}
      contentStyle={styles.content}
      footer={
        <View style={styles.footer}>
          <View style={styles.sum}>
            {problem === undefined ? (
              <View style={[styles.total, pending && styles.old]}>
                <Text style={styles.paid}>实付：</Text>
                {total ?? <GoodsPrice price={checkout.amounts?.pay_amount ?? 0} fontSize={20} />}
              </View>
            ) : (
              <Text role="alert" numberOfLines={3} style={styles.problem}>
                {problem}
              </Text>
            )}
          </View>
          <View style={styles.button}>
            {problem === undefined ? (
              <MainButton
                label={label}
                disabled={checkout.disabled}
                busy={!checkout.disabled && (pending || checkout.submitting)}
                onPress={checkout.submit}
              />
            ) : (
              <MainButton label="重新计算" busy={checkout.retrying} onPress={checkout.retry} />
            )}
          </View>
        </View>
      }
    >
      {!checkout.pickUp &&
        (addressMissing ? (
          problem === undefined && <ActivityIndicator color={colors.second} style={styles.coming} />
        ) : (
          <CartAddress address={address} onChange={checkout.chooseAddress} isOverseas={isOverseas} />
        ))}
      <View>{goods}</View>
      <View style={styles.list}>
        {checkout.invoiced && (
          <CheckoutRow title="发票" value={invoiceText(invoice)} onPress={() => setChoosing(true)} />
        )}
        {choices}
        <TextareaRow
          placeholder="选填 有什么想对商家说的（45字以内）"
          maxLength={45}
          rows={2}
          value={checkout.message}
          onChange={checkout.setMessage}
        />
        {isOverseas && <OverseasAgreement checked={checkout.agreed} onChange={checkout.setAgreed} />}
      </View>
      <View style={[styles.list, styles.costs, pending && styles.old]}>
        {costs.map(({ title, value }, index) => (
          <View key={index} style={styles.cost}>
            <Text style={styles.costTitle}>{title}</Text>
            <Text style={styles.costValue}>{value}</Text>
          </View>
        ))}
      </View>
      <InvoiceSheet
        open={choosing}
        choice={invoice}
        onClose={() => setChoosing(false)}
        onConfirm={choice => {
          // The sheet calls this only with a choice that passed `confirmed`, so the checkout never
          // holds a company invoice without its name or number.
          checkout.setInvoice(choice);
          setChoosing(false);
        }}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10 },
  /** As high as an address, so that what is below stays in its place. */
  coming: { height: 86, backgroundColor: colors.white },
  list: { backgroundColor: colors.white },
  costs: { paddingHorizontal: 14, paddingVertical: 8 },
  cost: { minHeight: 34, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  costTitle: { color: colors.second, fontSize: 14 },
  costValue: { color: colors.text, fontSize: 14, fontVariant: ['tabular-nums'] },
  /** A new price is on its way. */
  old: { opacity: 0.4 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sum: { flex: 1 },
  total: { flexDirection: 'row', alignItems: 'flex-end', flexWrap: 'wrap' },
  paid: { color: colors.text, fontSize: 14 },
  problem: { color: colors.error, fontSize: 13, lineHeight: 18 },
  button: { width: 150 },
});
