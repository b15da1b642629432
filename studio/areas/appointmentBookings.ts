/*
 * Lets members book, cancel, check in and confirm a moved class, and shows their bookings, hour
 * packages and ledgers. Bookings live in the shared timetable, hours in the shared class-hours
 * store. The handlers that write run inside `table.once` and decide by the same records that the
 * reading handlers send, so what a member is shown and what is enforced follow one set of rules. A
 * booking changes by its `state` and stays in the list, even when canceled.
 */
import { classHours } from '../data/classHours.ts';
import { nowMs } from '../data/clock.ts';
import {
  byStart,
  closedReason,
  instant,
  page,
  picture,
  sessionRecords,
  storeOf,
  times,
} from '../data/sessionRecords.ts';
import { BOOKING, type Booking, MINUTE, RESCHEDULE, type Session, timetable } from '../data/timetable.ts';
import { type Area, type Call, Refusal, text } from '../studio.ts';

/**
 * Used for both the check and the policy text, so that the two agree.
 */
const CHECK_IN_MINUTES = 30;
const CANCELED = [BOOKING.canceled, BOOKING.lateCanceled];
/**
 * A checked-in booking is not history yet, so `bucket` still files it under upcoming.
 */
const HISTORY = [...CANCELED, BOOKING.attended, BOOKING.noShow];

/** What members book, and the hours that they pay with. */
const appointmentBookings: Area = studio => {
  const table = studio.use(timetable);
  const hours = studio.use(classHours);
  const sessionRecord = studio.use(sessionRecords);

  function memberSession(call: Call, session: Session) {
    const member = call.member();
    // New bookings are pushed at the end, so the last match is the latest. Someone who canceled
    // and booked again is judged by the second booking.
    const mine = table.bookings.filter(one => one.session === session && one.memberId === member.id).at(-1);
    const active = mine && !CANCELED.includes(mine.state);
    const { booked } = table.seats(session);
    const affordable = table.balance(member) >= session.course.defaultHourCost;
    const free = booked < session.capacity;
    // A closed session outranks a lack of hours. An empty string means that nothing stands in the
    // way, and a full session is not a reason here, because it can still offer the waitlist.
    const reason = closedReason(session) ?? (affordable ? '' : '可用课时不足');
    // `canBook` and `canWaitlist` are never both true: with 8 of 8 seats booked, `free` is false
    // and only the waitlist is left. Both are false while the member has an active booking.
    return {
      ...sessionRecord(call, session),
      canBook: !active && !reason && free,
      canWaitlist: !active && !reason && !free,
      unavailableReason: reason,
      ...(mine && { myBookingId: mine.id, myBookingState: mine.state }),
      hasActiveParticipation: Boolean(active),
      isFixedClassMemberIncluded: false,
      ...table.terms(session),
      studentRoster: {
        visible: Boolean(active),
        items: ['苏*', '顾**', '叶*', '林小舞'].map((name, i) => ({ id: `${session.id}-${i}`, name })),
      },
    };
  }

  // Both ends are exclusive: for a class from 10:00 to 11:15, check-in works after 9:30 and before
  // 11:15. Only the booked state passes, so a second check-in is refused.
  const canCheckIn = ({ state, session }: Booking) =>
    state === BOOKING.booked && nowMs() > session.start - CHECK_IN_MINUTES * MINUTE && nowMs() < session.end;

  // The cancel and check-in handlers call this after changing the state, so the flags and terms in
  // their answers are the new ones.
  function bookingRecord(call: Call, booking: Booking) {
    const { session, reschedule } = booking;
    return {
      id: booking.id,
      sessionId: session.id,
      state: booking.state,
      stateText: '',
      rescheduleState: reschedule?.state ?? 0,
      ...(reschedule && {
        adjustmentId: reschedule.id,
        proposedStartAt: instant(reschedule.proposedStart),
        confirmDeadline: instant(reschedule.deadline),
      }),
      canCancel: [BOOKING.booked, BOOKING.waitlisted].includes(booking.state) && session.start > nowMs(),
      canCheckIn: canCheckIn(booking),
      checkinPolicyText: `开课前 ${CHECK_IN_MINUTES} 分钟至课程结束可签到`,
      cancelPolicyText: '开课前 6 小时可免费取消，之后取消将扣除课时',
      bookedAt: instant(booking.bookedAt),
      courseTitle: session.course.title,
      teacherName: session.teacher.name,
      teacherAvatarUrl: picture(call, 'teacher', session.teacher.id, '200x200'),
      roomName: session.roomName,
      hourCost: session.course.defaultHourCost,
      ...times(session),
      ...table.terms(session, booking.state),
    };
  }

  function bucket({ state, reschedule }: Booking): string {
    // Comes first because a pending reschedule outranks the state: a booked session with one is
    // filed here, not under upcoming.
    if (reschedule?.state === RESCHEDULE.pending) return 'pendingReschedule';
    if (state === BOOKING.waitlisted) return 'waitlisted';
    return HISTORY.includes(state) ? 'history' : 'upcoming';
  }

  return {
    'GET /server/appointment/session/detail': call => memberSession(call, table.find(call.data.id)),

    'POST /server/appointment/book': call =>
      table.once(call, member => {
        const session = table.find(call.data.sessionId);
        // Worked out again at the moment of booking, since seats, hours and the clock may have
        // moved on since the member looked.
        const { canBook, canWaitlist, unavailableReason, hasActiveParticipation } = memberSession(
          call,
          session,
        );
        // Must come before the seat check: an active booking turns off both flags, and the member
        // would be told that the class is full.
        if (hasActiveParticipation) throw new Refusal(409, '您已预约该课节');
        if (unavailableReason) throw new Refusal(409, unavailableReason);
        if (!canBook && !(canWaitlist && call.data.joinWaitlistWhenFull))
          throw new Refusal(409, '名额已满，可加入候补');
        // Reaching this line without `canBook` means that the class is full and the member agreed
        // to wait.
        const state = canBook ? BOOKING.booked : BOOKING.waitlisted;
        const booking = { id: table.id(), session, memberId: member.id, state, bookedAt: nowMs() };
        table.bookings.push(booking);
        return bookingRecord(call, booking);
      }),

    'POST /server/appointment/cancel': call =>
      table.once(call, member => {
        const booking = table.own(member, call.data.bookingId);
        if (!bookingRecord(call, booking).canCancel) throw new Refusal(409, '当前预约不可取消');
        const { willDeductOnCancel, cancelHourCost } = table.terms(booking.session, booking.state);
        // The member agreed to certain terms. If a free cancellation was shown and the deadline
        // has passed since, this refuses instead of taking hours unasked.
        if (willDeductOnCancel !== call.data.expectedWillDeductOnCancel) {
          throw new Refusal(409, '取消条件已变化，请刷新后重试');
        }
        booking.state = willDeductOnCancel ? BOOKING.lateCanceled : BOOKING.canceled;
        // Without this the canceled booking would still count as a pending reschedule in `bucket`,
        // and the move could still be confirmed.
        if (booking.reschedule?.state === RESCHEDULE.pending) booking.reschedule.state = RESCHEDULE.expired;
        if (willDeductOnCancel)
          hours.charge(member, cancelHourCost, `逾期取消：${booking.session.course.title}`);
        return bookingRecord(call, booking);
      }),

    'POST /server/appointment/checkIn': call =>
      table.once(call, member => {
        const booking = table.own(member, call.data.bookingId);
        if (!canCheckIn(booking)) throw new Refusal(409, '未到签到时间');
        booking.state = BOOKING.checkedIn;
        return bookingRecord(call, booking);
      }),

    'POST /server/appointment/reschedule/confirm': call =>
      table.once(call, member => {
        const booking = table.own(member, call.data.bookingId);
        const { reschedule, session } = booking;
        // Without a reschedule the id is undefined and never equals a text, so the `state` after
        // it is not reached.
        if (reschedule?.id !== text(call.data.adjustmentId) || reschedule.state !== RESCHEDULE.pending) {
          throw new Refusal(409, '改期已失效');
        }
        reschedule.state = RESCHEDULE.confirmed;
        // The end moves first, while `start` still holds the old time: from 10:00–11:15 to 14:00
        // the shift is four hours and the end 15:15. The other way round the shift would be zero.
        // The session object is shared, so it moves for everyone booked on it.
        session.end += reschedule.proposedStart - session.start;
        session.start = reschedule.proposedStart;
        return bookingRecord(call, booking);
      }),

    'GET /server/appointment/myBookings': call => {
      const member = call.member();
      const { bookingFilter, sessionId } = call.data;
      const store = storeOf(call);
      // History sinks to the bottom, since true counts as 1 in the subtraction. Within each half
      // `byStart` decides.
      const rows = table.bookings
        .filter(one => one.memberId === member.id && one.session.store === store)
        .filter(
          one =>
            (!bookingFilter || bucket(one) === bookingFilter) && (!sessionId || one.session.id === sessionId),
        )
        .sort(
          (a, b) =>
            Number(bucket(a) === 'history') - Number(bucket(b) === 'history') ||
            byStart(a.session, b.session),
        );
      return page(
        rows.map(one => bookingRecord(call, one)),
        call.data,
      );
    },

    'GET /server/appointment/hourPackages': call => {
      const member = call.member();
      // Spreads the held hours over the packages in their order. With 5 held and packages of 3 and
      // 10, the first has 3 occupied and 0 available, the second 2 and 8. Packages in another
      // state, or with `usageMode` 2, take none and pass the rest on.
      let held = table.held(member);
      const packages = hours.of(member).packages.map(one => {
        const occupiedHours =
          one.state === 1 && one.usageMode !== 2 ? Math.min(held, one.unconsumedHours) : 0;
        held -= occupiedHours;
        return {
          ...one,
          occupiedHours,
          availableHours: one.unconsumedHours - occupiedHours,
          expireAt: instant(one.expireAt),
        };
      });
      return page(packages, call.data);
    },
    'GET /server/appointment/hourLedgers': call => {
      // Comes before the ledgers are read, so that any entry it adds is in this answer.
      table.settle();
      const { ledgers } = hours.of(call.member());
      const wanted = ledgers.filter(
        one => !call.data.eventType || one.eventType === Number(call.data.eventType),
      );
      return page(
        wanted.map(one => ({ ...one, createdAt: instant(one.createdAt) })),
        call.data,
      );
    },
  };
};

export default appointmentBookings;
