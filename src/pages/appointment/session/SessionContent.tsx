/*
 * Lays out the body of a session page: a hero with time, place and tags, the rows of class
 * details, then the roster and the note where there are any. Times, tags and rows come ready from
 * the view and the helpers beside it, so the session and the view passed in must belong together.
 * The hour balance is put into words here, because it hangs on the member's context and not on the
 * session.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import type { AppointmentBooking, AppointmentClientContext, AppointmentSession } from '../shared/api/records';
import { hourBalance } from '../shared/rules/classHours';
import { visibleAppointmentStudentRoster } from '../shared/rules/roster';
import { formatHourWithUnit, nullableText } from '../shared/rules/texts';
import { AppointmentParticipationStatus } from '../shared/ui/AppointmentParticipationStatus';
import { ClassHero, heroTags } from '../shared/ui/ClassHero';
import { INK } from '../shared/ui/colors';
import { InfoCard } from '../shared/ui/InfoCard';
import { pageStyles } from '../shared/ui/pageStyle';
import { type MemberState, type SessionView, sessionRows, sessionTags } from './sessionView';

interface Props {
  session: AppointmentSession;
  view: SessionView;
  booking?: AppointmentBooking;
  loggedIn: boolean;
  context?: AppointmentClientContext;
  /**
   * Only serves to tell a balance that is still being read from one that is not there.
   */
  member: MemberState;
}

function hoursLeft(context: AppointmentClientContext | undefined, member: MemberState): string {
  const hours = hourBalance(context);
  // Only an undefined balance ends here; a balance of 0 goes on to the formatter like any other
  // number. A guest or a failed read gets the dash.
  if (hours === undefined) return member === 'loading' ? '加载中' : '-';
  return formatHourWithUnit(hours);
}

export function SessionContent({ session, view, booking, loggedIn, context, member }: Props) {
  // Without a roster the whole card is left out, while a roster with no items keeps its card, with
  // a count of 0 and a line saying so.
  const roster = visibleAppointmentStudentRoster(loggedIn, session);
  const note = nullableText(session.note);
  return (
    <View style={pageStyles.content}>
      <ClassHero
        date={view.times.date}
        icon="calendar-days"
        label="开课时间"
        range={view.times.range}
        place={view.place}
        teacherName={session.teacherName}
        teacherAvatarUrl={session.teacherAvatarUrl}
        title={view.title}
        description={view.description}
      >
        <AppointmentParticipationStatus
          {...{ session, booking, loggedIn }}
          style={[heroTags.tag, heroTags.own]}
        />
        {sessionTags(session, view).map(tag => (
          <Text key={tag} style={heroTags.tag}>
            {tag}
          </Text>
        ))}
      </ClassHero>
      <InfoCard title="上课信息" rows={sessionRows(session, view, hoursLeft(context, member))} />
      {roster && (
        <InfoCard title={`上课学员（${roster.items.length}）`}>
          {roster.items.length === 0 && <Text style={pageStyles.text}>暂无有效报名学员</Text>}
          {roster.items.map(({ id, name }) => (
            <Text key={id} style={styles.student}>
              {written(name)}
            </Text>
          ))}
        </InfoCard>
      )}
      {Boolean(note) && (
        <InfoCard title="备注">
          <Text style={pageStyles.text}>{written(note)}</Text>
        </InfoCard>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  student: { paddingVertical: 8, color: INK, fontSize: 14 },
});
