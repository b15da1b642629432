/*
 * Checks how a session, a day and a filter option are worded for the schedule. Times are given in
 * UTC with the store's zone beside them, so the results don't hang on the zone of the machine
 * running the tests. The table of sessions checks the action text and the reason together, for
 * guests and for members.
 */
import { sessionOffer } from '../../schedule/sessionFacts';
import type { AppointmentSession } from '../api/records';
import {
  courseOptionDesc,
  courseOptionMatchesFilterCategory,
  isSessionFull,
  localDayLabel,
  sessionDisplayActionText,
  sessionDisplayUnavailableText,
  sessionDuration,
  sessionLocalDate,
  sessionPlaces,
  teacherOptionDesc,
} from './scheduleRules';

/**
 * In Shanghai this runs from 23:30 on 7 March to 00:30 on 8 March, so the dates of its start and
 * end differ.
 */
const night = { startAt: '2026-03-07T15:30:00Z', endAt: '2026-03-07T16:30:00Z', timeZone: 'Asia/Shanghai' };

test('a session is told in the time of its store', () => {
  expect(sessionLocalDate(night)).toBe('2026-03-07');
  expect(sessionDuration({ ...night, endAt: '2026-03-07T17:00:00Z' })).toBe('1小时30分钟');
  // Equal start and end leave 0 minutes, which is treated as unknown and not as a length.
  expect(sessionDuration({ ...night, endAt: night.startAt })).toBe('时长待定');
  // A missing zone throws instead of falling back to the zone of the device.
  expect(() => sessionLocalDate({ ...night, timeZone: undefined })).toThrow();
});

test('days are named from the store’s today', () => {
  const days = ['2026-03-07', '2026-03-08', '2026-03-09'];
  // 7 March 2026 is a Saturday. With it as today the first two days get relative names; the third
  // is past tomorrow and gets its weekday.
  expect(days.map(day => localDayLabel(day, '2026-03-07'))).toEqual(['今天', '明天', '周一']);
  expect(days.map(day => localDayLabel(day))).toEqual(['周六', '周日', '周一']);
});

/**
 * Three of eight places are taken, so each row below changes just the facts it is about.
 */
const open = { state: 200, capacity: 8, bookedCount: 3 };

// Columns: name, session, signed in, action text, reason. The first two rows differ only in the
// sign-in, since canBook false doesn't bind a guest.
test.each<[string, Partial<AppointmentSession>, boolean, string, string]>([
  ['open to guests', { ...open, canBook: false }, false, '可约', '可预约'],
  ['closed to this member', { ...open, canBook: false }, true, '不可约', '暂不可约'],
  ['full', { ...open, bookedCount: 8 }, false, '候补', '可预约'],
  ['booked by this member', { ...open, myBookingId: 'b', myBookingState: 100 }, true, '已预约', '已预约'],
  [
    'booked, then cancelled by the store',
    { state: 400, myBookingId: 'b', myBookingState: 100, unavailableReason: '课程已取消' },
    true,
    '不可约',
    '课程已取消',
  ],
  ['over', { ...open, state: 500 }, false, '不可约', '已结束'],
  ['over, with a reason', { ...open, state: 500, unavailableReason: '已停课' }, false, '不可约', '已停课'],
])('a session %s', (_, session, signedIn, action, reason) => {
  expect(sessionDisplayActionText(session, signedIn)).toBe(action);
  expect(sessionDisplayUnavailableText(session, signedIn)).toBe(reason);
});

test('only known counts make a session full', () => {
  expect(isSessionFull({ bookedCount: 8, capacity: 8 })).toBe(true);
  // A missing capacity becomes NaN, and no comparison with NaN holds.
  expect(isSessionFull({ bookedCount: 8 })).toBe(false);
});

test('filter options describe themselves and know their categories', () => {
  expect(courseOptionDesc({ defaultHourCost: 1.5 })).toBe('- · 1.5 课时 · 暂无近期排课');
  expect(teacherOptionDesc({ bio: '' })).toBe('授课老师 · 0 节近期课表');
  // Defaults in destructuring fill in for undefined but not for null, so null counts need a check
  // of their own.
  const nothing = JSON.parse(
    '{"defaultHourCost":null,"upcomingCount":null,"bookedCount":null,"capacity":null}',
  );
  const texts = [courseOptionDesc(nothing), teacherOptionDesc(nothing), sessionPlaces(nothing)];
  expect([...texts, sessionOffer(nothing, false).seats].join()).not.toContain('null');
  const categories = ['all', 'adult', 'rad', 'private', 'posture', 'none'];
  const of = (title: string) => categories.filter(key => courseOptionMatchesFilterCategory({ title }, key));
  // The title is lowercased first, so 'RAD' and '1V1' meet their keywords; 'none' is no known
  // category and matches nothing.
  expect(of('RAD 三级 1V1')).toEqual(['all', 'rad', 'private']);
  expect(of('芭蕾基础')).toEqual(['all', 'adult']);
});
