/*
 * Lets the member edit an invoice choice in a sheet and hands it over only once it is complete.
 * The form works on a draft of its own; `confirmed` checks and trims down that draft before
 * `onConfirm` gets it, and closing the sheet reports nothing but the closing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chips } from '@/components/Chips';
import { TextRow } from '@/components/form/textRows';
import { MainButton } from '@/components/MainButton';
import { Sheet } from '@/components/Sheet';
import { toasts } from '@/utils/toasts';
import { confirmed, type InvoiceChoice } from './invoice';

interface Props {
  open: boolean;
  /** What it begins with. */
  choice: InvoiceChoice;
  onConfirm: (choice: InvoiceChoice) => void;
  onClose: () => void;
}

/**
 * The keys are the `type` codes of `InvoiceChoice`, where 0 asks for an invoice. `invoiceOf` maps
 * them to the different codes of an order, so the two must not be mixed.
 */
const TYPES = [
  { key: 0, title: '普通发票' },
  { key: 1, title: '不开具' },
];
const HEADERS = [
  { key: 0, title: '个人' },
  { key: 1, title: '公司' },
];

/** Asks which invoice the member wants. */
export const InvoiceSheet = ({ open, onClose, ...form }: Props) => (
  <Sheet open={open} title="发票信息" onClose={onClose}>
    <Form {...form} />
  </Sheet>
);

function Form({ choice, onConfirm }: Pick<Props, 'choice' | 'onConfirm'>) {
  // `choice` is read when the form mounts; a later change of the prop doesn't reach the draft.
  const [draft, setDraft] = useState(choice);
  // Fields that are hidden keep their text: a company name is still there after switching to 个人
  // and back.
  const change = (next: Partial<InvoiceChoice>) => setDraft({ ...draft, ...next });
  const confirm = () => {
    // A draft with type 0, header 0 and company 'X' comes back with an empty company. With header
    // 1 and a blank tax number nothing comes back, so the toast asks for the rest and `onConfirm`
    // isn't called.
    const complete = confirmed(draft);
    if (complete) onConfirm(complete);
    else toasts.fail('请完善票据信息');
  };
  return (
    <View style={styles.form}>
      <Chips onCard choices={TYPES} current={draft.type} onChoose={type => change({ type })} />
      {draft.type === 0 && (
        <Chips onCard choices={HEADERS} current={draft.header} onChoose={header => change({ header })} />
      )}
      {draft.type === 0 && draft.header === 1 && (
        <View style={styles.fields}>
          <TextRow
            title="公司"
            placeholder="请输入公司名称"
            value={draft.company}
            onChange={company => change({ company })}
          />
          <TextRow
            title="税号"
            placeholder="请输入纳税人识别号"
            autoCapitalize="characters"
            autoCorrect={false}
            value={draft.tax_number}
            onChange={tax_number => change({ tax_number })}
          />
        </View>
      )}
      <MainButton label="确定" onPress={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, paddingHorizontal: 20, paddingTop: 4 },
  fields: { marginHorizontal: -15 },
});
