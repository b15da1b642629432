/*
 * Collects the details of an invoice in one draft and passes the result to the callback from the
 * route's params. The fields write through change, and confirm has whatIsMissing check the whole
 * draft before the result is handed over. The draft's type and header also decide which sections
 * are shown.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRegions } from '@/components/address/useRegions';
import { Chips } from '@/components/Chips';
import { RegionRow } from '@/components/form/choiceRows';
import { TextRow } from '@/components/form/textRows';
import { MainButton } from '@/components/MainButton';
import { useGoBack, useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { toasts } from '@/utils/toasts';
import {
  COMPANY,
  emptyInvoice,
  type InvoiceDraft,
  NO_INVOICE,
  regionText,
  resultOf,
  whatIsMissing,
} from './invoiceForm/invoiceForm';

export const screenProps = { options: standardOptions() };

const TYPES = [
  { key: 1, title: '普通发票' },
  { key: NO_INVOICE, title: '不开具' },
];
const HEADERS = [
  { key: 1, title: '个人' },
  { key: COMPANY, title: '公司' },
];

/** Asks for an invoice and who receives it, and hands that to the screen beneath. */
export default function Invoice() {
  const { callback } = useParams<'cart/invoice'>();
  const goBack = useGoBack();
  const { regions, failed } = useRegions();
  const [draft, setDraft] = useState(emptyInvoice);
  // The new values are merged over the draft of this render. Fields that change together belong in
  // one call, since a second call in the same handler would undo the first.
  const change = (next: Partial<InvoiceDraft>) => setDraft({ ...draft, ...next });

  const confirm = () => {
    // A truthy answer is itself the message to show; the screen then stays open with the draft as
    // it was.
    const missing = whatIsMissing(draft);
    if (missing) return toasts.fail(missing);
    // Called before goBack, so the result is handed over before this screen starts to leave.
    // Without a callback, confirm just goes back.
    callback?.(resultOf(draft));
    goBack();
  };
  // A function that returns a row, not a component: a component declared in here would be a new
  // type on each render, and React would remount the input and lose its focus while the user
  // types. The name is both the key read and the key written, so 'phone' reads draft.phone and
  // calls change({ phone: text }).
  const field = (name: 'company' | 'number' | 'name' | 'phone' | 'address', title: string, hint: string) => (
    <TextRow
      required
      title={title}
      placeholder={hint}
      value={draft[name]}
      onChange={text => change({ [name]: text })}
      keyboardType={name === 'phone' ? 'phone-pad' : undefined}
    />
  );

  // Hiding a section doesn't clear its fields. Going from company to personal and back shows the
  // company name typed before.
  return (
    <ScreenFrame title="发票信息" footer={<MainButton label="确认" onPress={confirm} />}>
      <Section title="发票类型">
        <View style={styles.chips}>
          <Chips choices={TYPES} current={draft.type} onChoose={type => change({ type })} />
        </View>
      </Section>
      {draft.type !== NO_INVOICE && (
        <>
          <Section title="发票抬头">
            <View style={styles.chips}>
              <Chips choices={HEADERS} current={draft.header} onChoose={header => change({ header })} />
            </View>
          </Section>
          {draft.header === COMPANY && (
            <Section title="其他信息">
              {field('company', '公司', '请输入公司名称')}
              {field('number', '税号', '请输入纳税人识别号')}
            </Section>
          )}
          <Section title="收票人信息">
            {field('name', '姓名', '请输入收票人姓名')}
            {field('phone', '手机', '请输入收票人手机号')}
            <RegionRow
              required
              title="地区"
              placeholder="请选择地区"
              regions={regions}
              names={regionText(regions, draft.region)}
              value={draft.region}
              onChange={region => change({ region })}
              message={failed}
            />
            {field('address', '地址', '请输入收票人地址')}
          </Section>
        </>
      )}
    </ScreenFrame>
  );
}

/**
 * The header role lets a screen reader announce the titles as headings.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingTop: 18, paddingBottom: 10, color: colors.second, fontSize: 14 },
  chips: { paddingHorizontal: 16 },
});
