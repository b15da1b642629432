/*
 * Shows the form for a leave above the list of leaves asked for before. Texts, fault and
 * submission belong to useLeave, and the fields only pass changes on to it. The list is
 * independent of the form, so leave can still be asked for when the list could not be read.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { Text } from '@/components/Text';
import type { AppointmentTeacherLeave } from '../shared/api/records';
import { nullableText } from '../shared/rules/texts';
import { MUTED } from '../shared/ui/colors';
import { SectionHead } from '../shared/ui/SectionHead';
import { FormCard, NoRecords, RecordCard } from './cards';
import { Field } from './Field';
import { LEAVE, type useLeave } from './useLeave';
import { formatRange, leaveStateText } from './workbenchTexts';

interface Props {
  /**
   * Undefined shows the failure, and an empty array shows that there are no records.
   */
  leaves?: AppointmentTeacherLeave[];
  /** Stands in place of leaves that could not be read. */
  failure: ReactNode;
  /**
   * Stands above the fields because the times are typed without a zone. It may be empty, and then
   * the line says that it is not loaded.
   */
  timeZone: string;
  /**
   * Its fault names one field at a time, startAt or endAt, and the hint appears under that field
   * alone. The hint for the end also covers an end that is not later than the start.
   */
  form: ReturnType<typeof useLeave>;
}

/**
 * Shared by both time fields, so that the keyboard doesn't alter what is typed. The const
 * assertion keeps the literal types, as plain strings would not fit the props of TextInput.
 */
const timeField = {
  autoCorrect: false,
  autoCapitalize: 'none',
  keyboardType: 'numbers-and-punctuation',
} as const;

/** Ask for leave, and see what has been asked for. */
export const LeaveTab = ({ leaves, failure, timeZone, form }: Props) => (
  <>
    <FormCard title="提交请假">
      <Text style={styles.zone}>门店时区：{timeZone || '未加载'}</Text>
      <Field
        {...timeField}
        label="开始时间（YYYY-MM-DD HH:mm）"
        placeholder="例如 2026-09-09 09:00"
        value={form.start}
        onChangeText={start => form.changeTimes({ start })}
        fault={form.fault === 'startAt' && '请按 2026-09-09 09:00 的样子填写'}
      />
      <Field
        {...timeField}
        label="结束时间（YYYY-MM-DD HH:mm）"
        placeholder="例如 2026-09-09 18:00"
        value={form.end}
        onChangeText={end => form.changeTimes({ end })}
        fault={form.fault === 'endAt' && '请按 2026-09-09 18:00 的样子填写，并晚于开始时间'}
      />
      <Field placeholder="请假原因" value={form.reason} onChangeText={form.changeReason} />
      <MainButton label="提交请假" busy={form.busy} onPress={form.submit} />
    </FormCard>
    <SectionHead title="请假记录" />
    {!leaves && failure}
    {leaves?.length === 0 && <NoRecords title="暂无请假记录" />}
    {leaves?.map(({ id, reason, startAt, endAt, state }) => (
      <RecordCard
        key={id}
        title={nullableText(reason, LEAVE)}
        state={leaveStateText(state)}
        time={formatRange(startAt, endAt, timeZone)}
      />
    ))}
  </>
);

const styles = StyleSheet.create({
  zone: { color: MUTED, fontSize: 13, lineHeight: 18 },
});
