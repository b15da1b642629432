/*
 * Fills a schedule with one session for each booking state worth seeing, such as booked, on the
 * waiting list, full, or lacking some of its data. The changes in states are laid over common
 * defaults and placed on today's date, and the result goes to SchedulePage without any request.
 */
import type { AppointmentSession } from '@/pages/appointment/shared/api/records';
import { appointmentToday, calendarDateTimeToRFC3339 } from '@/pages/appointment/shared/time/time';
import { SchedulePage } from '../SchedulePage';

const timeZone = 'America/New_York';
/**
 * Turns a clock time into a timestamp for today in the zone above, not in the zone of the device.
 */
const at = (time: string) =>
  calendarDateTimeToRFC3339(appointmentToday(timeZone, Date.now()), time, timeZone);

/**
 * A field set to undefined is not the same as one left out: the spread below copies it and so
 * removes the default, as with the missing endAt.
 */
const states: Partial<AppointmentSession>[] = [
  { courseTitle: '已预约的课', myBookingId: 'b1', myBookingState: 100, canBook: false },
  { courseTitle: '固定班', isFixedClassMemberIncluded: true, canBook: false },
  { courseTitle: '候补中的课', myBookingId: 'b2', myBookingState: 150, bookedCount: 12, waitlistCount: 3 },
  { courseTitle: '可候补', bookedCount: 14, canBook: false, canWaitlist: true, waitlistCount: 1 },
  { courseTitle: '课时不足', canBook: false, unavailableReason: '可用课时不足，请先购买课时包后再来预约' },
  { courseTitle: '重复原因', canBook: false, unavailableReason: '不可约' },
  { courseTitle: '一门名字特别长的课：剧目变奏与双人舞基础（含足尖热身与放松）', canBook: true },
  { teacherName: undefined, roomName: undefined, capacity: undefined, hourCost: undefined, canBook: true },
  { courseTitle: '没有结束时间', endAt: undefined, canBook: true },
  { courseTitle: '没有时区，不排入课表', timeZone: undefined, canBook: true },
];

/**
 * The position in the list gives the hour: entry 0 runs from 09:00 to 10:15 and entry 9 from 18:00
 * to 19:15. Neighbours overlap by 15 minutes. More than 14 entries would push an end hour past 23.
 */
const sessions = states.map((state, i) => ({
  id: `s${i}`,
  state: 200,
  startAt: at(`${String(i + 9).padStart(2, '0')}:00`),
  endAt: at(`${String(i + 10).padStart(2, '0')}:15`),
  timeZone,
  teacherName: '严子墨',
  roomName: '天鹅教室',
  capacity: 12,
  bookedCount: 4,
  hourCost: 1.5,
  ...state,
}));

const courses = [
  { id: 'none', title: '没有封面和排课的课程' },
  { id: 'long', title: '名字很长的课程：剧目变奏与双人舞基础（含足尖热身与放松）', durationMinutes: 90 },
];

export default () => <SchedulePage loggedIn timeZone={timeZone} courses={courses} sessions={sessions} />;
