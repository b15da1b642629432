/*
 * Shows the form for a feedback above the list of those already written. The form's state and its
 * saving live in useFeedback and arrive as one object, so this tab holds no state. The list comes
 * separately, which keeps the form usable when the list could not be read.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { MainButton } from '@/components/MainButton';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import type { AppointmentTeacherFeedback } from '../shared/api/records';
import { nullableText } from '../shared/rules/texts';
import { formatStoreTime } from '../shared/time/classTimes';
import { BODY } from '../shared/ui/colors';
import { SectionHead } from '../shared/ui/SectionHead';
import { FormCard, NoRecords, RecordCard } from './cards';
import { Field } from './Field';
import type { useFeedback } from './useFeedback';
import { feedbackTypeText, sessionTime } from './workbenchTexts';

interface Props {
  /**
   * Undefined means not read and brings up the failure, while an empty array means read and none
   * found, which shows the notice of no records.
   */
  feedbacks?: AppointmentTeacherFeedback[];
  /** Stands in place of feedbacks that could not be read. */
  failure: ReactNode;
  timeZone: string;
  form: ReturnType<typeof useFeedback>;
}

/** Write a feedback on the chosen booking, and see the latest ones. */
export function FeedbackTab({ feedbacks, failure, timeZone, form }: Props) {
  // The booking and the session are chosen outside this tab. Until there is a booking the card
  // asks for one from the roster, and the time line appears only with a session.
  const { booking, session, text, busy, write, submit } = form;
  return (
    <>
      <FormCard title="填写反馈">
        <Text style={styles.target}>
          {booking
            ? `${written(booking.memberDisplayName) || '学员'} · ${session?.courseTitle || '课程'}`
            : '请先在预约名单选择一条预约'}
        </Text>
        {session && <Text style={styles.target}>{sessionTime(session, timeZone)}</Text>}
        <Field
          multiline
          placeholder="课后表现、注意事项或下次建议"
          value={text}
          onChangeText={write}
          style={styles.text}
        />
        <MainButton label="保存反馈" busy={busy} onPress={submit} />
      </FormCard>
      <SectionHead title="最近反馈" />
      {!feedbacks && failure}
      {feedbacks?.length === 0 && <NoRecords title="暂无反馈记录" />}
      {feedbacks?.map(({ id, type, updatedAt, content }) => (
        <RecordCard
          key={id}
          title={feedbackTypeText(type)}
          time={formatStoreTime(updatedAt, timeZone, 'MM月DD日 HH:mm')}
          text={written(nullableText(content))}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  target: { color: BODY, fontSize: 14, lineHeight: 20 },
  text: { minHeight: 120, textAlignVertical: 'top' },
});
