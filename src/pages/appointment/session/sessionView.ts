/*
 * Turns the records of a session into what its page says. sessionView derives the shared facts
 * once, and the tags, the rows, the main button and the booking confirmation are worded from them.
 * Those take the session beside its view and draw on both, so the pair must stem from the same
 * read. No state is kept here: a session that is read again needs a new view.
 */
import { tx, txAs } from '@/i18n/tx';
import { written } from '@/i18n/written';
import { APPOINTMENT_INFO_UNAVAILABLE_MESSAGE } from '../shared/api/errors';
import type {
  AppointmentBooking,
  AppointmentClientContext,
  AppointmentCourse,
  AppointmentSession,
} from '../shared/api/records';
import type { CancellationQuote } from '../shared/rules/cancellation';
import { isSessionFull, sessionDisplayBookable, sessionTitle } from '../shared/rules/scheduleRules';
import {
  appointmentBookingActions,
  hasSessionParticipation,
  sessionParticipationText,
  sessionStateText,
} from '../shared/rules/states';
import {
  formatDuration,
  formatHour,
  formatHourWithUnit,
  nullableText,
  sessionUnavailableText,
} from '../shared/rules/texts';
import { classTimes } from '../shared/time/classTimes';
import { formatDateTime } from '../shared/time/formatDateTime';
import { appointmentDisplayInstant } from '../shared/time/time';
import type { InfoRow } from '../shared/ui/InfoCard';

export interface SessionRecords {
  session: AppointmentSession;
  course?: AppointmentCourse;
  booking?: AppointmentBooking;
  context?: AppointmentClientContext;
  loggedIn: boolean;
}

/** The studio's own notes on its course templates are no text for members. */
export function displayCourseDescription(course?: AppointmentCourse): string {
  const text = nullableText(course?.description).trim();
  // Whitespace is taken out for the search alone, so a marker split by a space is found too, and a
  // text that passes keeps its inner spaces.
  return text.replace(/\s/g, '').includes('课程模板') ? '' : text;
}

/** Whether a booking now would be a place on the waitlist. */
const waitlistMode = (session: Partial<AppointmentSession>): boolean =>
  (session.canBook === false && session.canWaitlist === true) || isSessionFull(session);

/** What the page of a session says. */
export function sessionView({ session, course, booking, context, loggedIn }: SessionRecords) {
  const times = classTimes(session);
  // An empty name falls back as well as a missing one.
  const storeName = context?.currentStore?.name || '门店待确认';
  const capacity = Number(session.capacity ?? 0);
  // More bookings than seats must not show as a negative number: 12 booked of 10 leaves 0.
  const left = Math.max(0, capacity - Number(session.bookedCount ?? 0));
  // A booking that was cancelled leaves its id behind.
  const hasMyBooking = loggedIn && Boolean(session.myBookingId) && hasSessionParticipation(session);
  // The participation is empty for a guest, and the functions below use it as a test of whether
  // the member already has a part in the session. Checking in needs both a live booking on the
  // session and a booking record whose primary action it is. The length comes from the course when
  // the times give none or 0.
  return {
    times,
    storeName,
    capacity,
    left,
    waiting: Number(session.waitlistCount ?? 0),
    title: course?.title || sessionTitle(session),
    description: displayCourseDescription(course),
    place: [storeName, session.roomName].filter(Boolean).join(' · '),
    minutes: times.minutes || course?.durationMinutes,
    bookable: sessionDisplayBookable(session, loggedIn),
    waitlist: waitlistMode(session),
    participation: loggedIn ? sessionParticipationText(session, booking) : '',
    hasMyBooking,
    canCheckIn: hasMyBooking && appointmentBookingActions(booking ?? {}).primary === 'checkIn',
  };
}

/**
 * Follows what sessionView returns, so a field added there is known below without a second
 * declaration.
 */
export type SessionView = ReturnType<typeof sessionView>;

export function sessionTags(session: AppointmentSession, view: SessionView): string[] {
  const availability = view.bookable
    ? view.waitlist
      ? '满员可候补'
      : sessionStateText(Number(session.state))
    : '不可约';
  // An empty string stands for a tag that does not apply and is dropped at the end. Availability
  // gives way to the member's own participation, and a capacity of 0 leaves out the seats instead
  // of showing 0/0.
  return [
    view.participation ? '' : availability,
    formatDuration(view.minutes),
    view.capacity ? `余 ${view.left}/${view.capacity}` : '',
    view.waiting > 0 ? `候补 ${view.waiting}` : '',
  ].filter(Boolean);
}

export function sessionRows(session: AppointmentSession, view: SessionView, hoursLeft: string): InfoRow[] {
  const { freeCancelDeadline, timeZone } = session;
  const freeMinutes = Number(session.freeCancelBeforeMinutes ?? 0);
  const deadline = appointmentDisplayInstant(freeCancelDeadline, timeZone);
  // Rows that do not apply are false. Both cancellation rows hang on the free minutes and not on
  // the deadline: 360 minutes bring them in, 0 or a missing value leaves them out.
  const rows: (InfoRow | false)[] = [
    { icon: 'area', label: '门店', value: view.storeName },
    { icon: 'user', label: '老师', value: session.teacherName || '老师待定' },
    { icon: 'home', label: '场地', value: session.roomName || '场地待定' },
    { icon: 'calendar-days', label: '开始时间', value: view.times.start },
    { icon: 'calendar-days', label: '结束时间', value: view.times.end },
    { icon: 'coins', label: '消耗课时', value: formatHourWithUnit(session.hourCost) },
    { icon: 'team', label: '剩余名额', value: `${view.left}/${view.capacity} 位` },
    { icon: 'adduser', label: '候补人数', value: `${view.waiting} 人` },
    freeMinutes > 0 && {
      icon: 'close-circle',
      label: txAs('免费取消（期限）'),
      value: `开课前 ${formatDuration(freeMinutes)}`,
    },
    freeMinutes > 0 && {
      icon: 'calendar-days',
      label: '取消截止',
      value: formatDateTime(deadline, 'YYYY年MM月DD日 HH:mm'),
    },
    { icon: 'wallet-outline', label: '我的剩余课时', value: hoursLeft },
    !view.bookable &&
      !view.participation && {
        icon: 'help-circle',
        label: '不可约原因',
        value: sessionUnavailableText(session),
      },
  ];
  // The comparison with false lets TypeScript narrow the rows to InfoRow, which filtering by
  // Boolean would not do.
  return rows.filter(row => row !== false);
}

/** What is known of the member at the store, which a booking needs. */
export type MemberState = 'guest' | 'loading' | 'failed' | 'missing' | 'ready';

interface Work {
  loading: boolean;
  submitting: boolean;
  member: MemberState;
}

/**
 * A state without an entry is no obstacle by itself, so a guest gets an enabled booking button.
 */
const MEMBER_LABELS: Partial<Record<MemberState, string>> = {
  loading: '加载会员信息',
  missing: '暂未开通预约',
};

/** Why the member can't book yet. */
export const MEMBER_HINTS: Partial<Record<MemberState, string>> = {
  failed: APPOINTMENT_INFO_UNAVAILABLE_MESSAGE,
  missing: '请联系门店工作人员开通预约服务',
};

/** The page's one main button: checks in, opens the booking or books. */
export function mainButton(session: AppointmentSession, view: SessionView, work: Work) {
  const { loading, submitting, member } = work;
  const { hasMyBooking, canCheckIn, bookable, waitlist, participation } = view;
  // The order of these checks is the rule. The member's own booking comes before bookable, since a
  // session can be closed to new bookings and still hold this one. The member's state counts only
  // after that, so a failed read of it does not hide a booking.
  if (loading) return { label: '正在加载课表', disabled: true };
  if (canCheckIn) return { label: '立即签到', disabled: submitting };
  if (hasMyBooking) return { label: '查看预约', disabled: submitting };
  if (!bookable) return { label: participation || sessionUnavailableText(session), disabled: true };
  const obstacle = submitting ? '提交中' : MEMBER_LABELS[member];
  // A failed read has no label above and gets a button that can be pressed to try again. While a
  // booking is being sent, that obstacle wins.
  if (!obstacle && member === 'failed') return { label: '重新加载', disabled: false };
  return { label: obstacle ?? (waitlist ? '加入候补' : '立即预约'), disabled: Boolean(obstacle) };
}

/** What the member confirms before a booking, with the terms of a later cancellation. */
export function bookingConfirmation(
  session: AppointmentSession,
  view: SessionView,
  quote: CancellationQuote,
) {
  const deadline = formatDateTime(
    appointmentDisplayInstant(quote.freeCancelDeadline, session.timeZone),
    'YYYY-MM-DD HH:mm',
  );
  // The waitlist is asked first: giving up a place there costs nothing, even if the quote says
  // that a cancellation would.
  const terms = view.waitlist
    ? tx('候补期间取消不扣课；晋升预约后按课程取消规则执行。')
    : quote.willDeductOnCancel
      ? tx(`本课已超过免费取消时间。预约成功后再取消，将扣除 ${quote.cancelHourCost} 课时。是否继续预约？`)
      : tx('超过免费取消截止时间后取消，将按课程规则扣课时。');
  return [
    written(view.title),
    view.times.range,
    view.place,
    tx(`消耗 ${formatHour(session.hourCost)} 课时`),
    tx('免费取消截止：{{deadline}}（门店时间）', { deadline }),
    terms,
  ]
    .filter(Boolean)
    .join('\n');
}
