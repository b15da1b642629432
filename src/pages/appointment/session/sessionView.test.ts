/*
 * Checks what a session page says and offers, starting from one bookable session in New York with
 * 4 of 10 seats taken. Cases change a few fields through a helper that builds the session and its
 * view together, so that tags, rows, button and confirmation are asked about matching data.
 */
import type { AppointmentBooking, AppointmentSession } from '../shared/api/records';
import type { CancellationQuote } from '../shared/rules/cancellation';
import {
  bookingConfirmation,
  displayCourseDescription,
  mainButton,
  type SessionRecords,
  sessionRows,
  sessionTags,
  sessionView,
} from './sessionView';

/**
 * New York moves its clocks forward on this day, so 13:00Z is 09:00 there and no longer 08:00.
 */
const session: AppointmentSession = {
  id: 's1',
  courseTitle: '把杆塑形',
  roomName: '天鹅教室',
  startAt: '2026-03-08T13:00:00Z',
  endAt: '2026-03-08T14:15:00Z',
  timeZone: 'America/New_York',
  state: 200,
  capacity: 10,
  bookedCount: 4,
  hourCost: 1.5,
  canBook: true,
};
const see = (more: Partial<AppointmentSession> = {}, records: Partial<SessionRecords> = {}) => {
  const shown = { ...session, ...more };
  // The records are spread last, so a case can turn the member into a guest with loggedIn false.
  return { shown, view: sessionView({ session: shown, loggedIn: true, ...records }) };
};

test('a session is told in the time of its store, on the day its clocks change', () => {
  const { view, shown } = see();
  expect([view.times.date, view.times.range, view.minutes]).toEqual(['03/08', '09:00 - 10:15', 75]);
  expect(sessionTags(shown, view)).toEqual(['可预约', '1小时15分钟', '余 6/10']);
  // With an unknown zone and no end the range is a dash, and the 60 minutes come from the course.
  const unknown = see(
    { timeZone: 'Mars/Olympus', endAt: undefined },
    { course: { id: 1, durationMinutes: 60 } },
  );
  expect([unknown.view.times.range, unknown.view.minutes]).toEqual(['-', 60]);
});

test('the free cancellation is told where there is one', () => {
  const labels = (more: Partial<AppointmentSession>) => {
    const { shown, view } = see(more);
    return sessionRows(shown, view, '-').map(({ label, value }) => `${label} ${value}`);
  };
  // 07:00Z is the very moment at which the clocks jump from 02:00 to 03:00, so the deadline has to
  // read 03:00.
  expect(labels({ freeCancelBeforeMinutes: 360, freeCancelDeadline: '2026-03-08T07:00:00Z' })).toEqual(
    expect.arrayContaining(['免费取消 开课前 6小时', '取消截止 2026年03月08日 03:00']),
  );
  // No free minutes are given here, so both cancellation rows are left out.
  expect(labels({ canBook: false }).join()).not.toContain('取消');
  expect(labels({ canBook: false, unavailableReason: '课时不足' }).at(-1)).toBe('不可约原因 课时不足');
  expect(labels({ canBook: false, myBookingId: 'b1', myBookingState: 100 }).join()).not.toContain('不可约');
});

const checkIn = { id: 'b1', state: 100, canCheckIn: true } as AppointmentBooking;
const booked = { myBookingId: 'b1', myBookingState: 100 };
/**
 * A ready member with nothing under way, so that the session alone decides the label unless a case
 * adds to it.
 */
const idle = { loading: false, submitting: false, member: 'ready' } as const;

// Each row holds a name, the label, whether the button is disabled, the session with its view, and
// work laid over the idle state. Some rows have two claims and so pin the order of the checks: a
// booked member whose record failed to load still gets the booking, but a page that is loading
// shows that first.
test.each<[string, string, boolean, ReturnType<typeof see>, Partial<Parameters<typeof mainButton>[2]>?]>([
  ['free seats', '立即预约', false, see()],
  ['full', '加入候补', false, see({ bookedCount: 10 })],
  ['waitlist alone, though seats are left', '加入候补', false, see({ canBook: false, canWaitlist: true })],
  ['not for this member', '暂不可约', true, see({ canBook: false })],
  ['a guest', '立即预约', false, see({ canBook: false }, { loggedIn: false }), { member: 'guest' }],
  ['member unknown to the store', '暂未开通预约', true, see(), { member: 'missing' }],
  ['member not read', '重新加载', false, see(), { member: 'failed' }],
  ['booked', '查看预约', false, see(booked), { member: 'failed' }],
  ['cancelled', '立即预约', false, see({ myBookingId: 'b1', myBookingState: 400 })],
  ['class begins', '立即签到', false, see(booked, { booking: checkIn })],
  ['new time proposed', '查看预约', false, see(booked, { booking: { ...checkIn, rescheduleState: 100 } })],
  ['writing', '提交中', true, see(), { submitting: true }],
  ['reading', '正在加载课表', true, see(booked), { loading: true }],
])('main button: %s', (_, label, disabled, { shown, view }, work = {}) => {
  expect(mainButton(shown, view, { ...idle, ...work })).toEqual({ label, disabled });
});

test('the member confirms the terms of a later cancellation', () => {
  const quote: CancellationQuote = {
    freeCancelDeadline: '2026-03-08T07:00:00Z',
    willDeductOnCancel: true,
    cancelHourCost: '1.50',
  };
  const ask = ({ shown, view }: ReturnType<typeof see>) =>
    bookingConfirmation(shown, view, quote).split('\n');
  // No context is passed, so the place names an unconfirmed store before the room.
  expect(ask(see())).toEqual([
    '把杆塑形',
    '09:00 - 10:15',
    '门店待确认 · 天鹅教室',
    '消耗 1.5 课时',
    '免费取消截止：2026-03-08 03:00（门店时间）',
    '本课已超过免费取消时间。预约成功后再取消，将扣除 1.50 课时。是否继续预约？',
  ]);
  // The quote still says that hours will be deducted, but the terms of the waitlist take its
  // place.
  expect(ask(see({ bookedCount: 10 })).at(-1)).toMatch(/^候补期间取消不扣课/);
});

test('notes on course templates are no description', () => {
  expect(displayCourseDescription({ id: 1, description: '用于排课和预约的 课程 模板' })).toBe('');
  // A description may also come as an object with String and Valid.
  expect(displayCourseDescription({ id: 1, description: { String: ' 基础 ', Valid: true } })).toBe('基础');
});
