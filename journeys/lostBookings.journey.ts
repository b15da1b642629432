/*
 * Plays lost answers for class bookings: a member books, cancels, checks in and accepts a new
 * time, and a teacher files a leave and a feedback. For each entry, playLostAnswers runs `open`,
 * counts with `held`, sets the fault, taps with `send` and waits for `done`. The count has to
 * differ by exactly one afterwards, up or down. Requests made in `open` come before the fault is
 * set, so it can't catch them.
 */
import type { App } from './app.ts';
import { playLostAnswers } from './lostAnswers.ts';
import { arrived, ask, button, open, TEACHER, told } from './member.ts';

const DAY = 24 * 3_600_000;
const storeId = 'jingan';

interface Listed {
  id: string;
  state: number;
  capacity: number;
  bookedCount: number;
}

/** A class after those that the sample member has booked, with seats left. */
async function openFreeClass(app: App) {
  // The page's clock sets the window, since the app's time needn't be that of the test process.
  // With today as day 0, it asks for classes from day 10 to day 14.
  const now = await app.page.evaluate(() => Date.now());
  const [from, to] = [10, 14].map(days => new Date(now + days * DAY).toISOString());
  const path = `appointment/public/session/list?storeKey=${storeId}&from=${from}&to=${to}&_limit=100`;
  const { list } = (await ask<{ list: Listed[] }>(app, path)).result;
  // One seat more than needed: with a capacity of 12, 10 booked leaves 2 and passes, 11 leaves 1
  // and doesn't. Without a match the id is undefined.
  const free = list.find(one => one.state === 200 && one.capacity - one.bookedCount > 1);
  await open(app, 'appointment/detail', { storeId, sessionId: free?.id });
}

/** How many of the member's bookings stand so. */
const bookings = (state: number) => async (app: App) => {
  const path = `appointment/myBookings?storeKey=${storeId}&_limit=100`;
  const { list } = (await ask<{ list: { state: number }[] }>(app, path)).result;
  return list.filter(one => one.state === state).length;
};

const filed = (list: 'leaves' | 'feedbacks') => async (app: App) =>
  (await ask<{ total: number }>(app, `appointment/teacher/${list}?storeKey=${storeId}`)).result.total;

playLostAnswers('class bookings', [
  {
    does: 'a class is booked',
    path: 'appointment/book',
    open: openFreeClass,
    send: app => button(app, '立即预约').click(),
    held: bookings(100),
    done: app => arrived(app, 'appointment/booking'),
  },
  {
    does: 'a booking is cancelled',
    path: 'appointment/cancel',
    open: app => open(app, 'appointment/my', { storeId, bookingFilter: 'upcoming' }),
    // Takes the last booking listed, which has to be the one on 2027-03-13, as `done` waits for
    // that date to go.
    send: app => button(app, '取消预约').last().click(),
    held: bookings(400),
    // Who taps again while the list is read anew finds it without the booking.
    done: app => app.page.getByText('2027-03-13').waitFor({ state: 'detached' }),
  },
  {
    does: 'a member checks in',
    path: 'appointment/checkIn',
    open: app => open(app, 'appointment/detail', { storeId, sessionId: 'jingan-soon' }),
    send: app => button(app, '立即签到').click(),
    held: bookings(200),
    done: app => button(app, '查看预约').waitFor(),
  },
  {
    does: 'a new time is confirmed',
    path: 'reschedule/confirm',
    open: app => open(app, 'appointment/my', { storeId, bookingFilter: 'pendingReschedule' }),
    send: app => button(app, '确认改期').click(),
    // Counts what still waits for an answer, so it falls by one where the other counts here rise;
    // the check takes the absolute difference.
    async held(app) {
      const path = `appointment/myBookings?storeKey=${storeId}&bookingFilter=pendingReschedule`;
      return (await ask<{ total: number }>(app, path)).result.total;
    },
    done: app => told(app, '已确认改期'),
  },
  {
    does: 'a teacher files a leave',
    path: 'teacher/leave',
    member: TEACHER,
    async open(app) {
      await open(app, 'appointment/teacher', { storeId });
      await app.page.getByRole('tab', { name: '请假', exact: true }).click();
      await app.page.getByLabel('开始时间').fill('2027-03-20 09:00');
      await app.page.getByLabel('结束时间').fill('2027-03-21 18:00');
    },
    send: app => button(app, '提交请假').click(),
    held: filed('leaves'),
    done: app => told(app, '请假已提交'),
  },
  {
    does: 'a teacher writes a feedback',
    path: 'teacher/feedback',
    member: TEACHER,
    async open(app) {
      await open(app, 'appointment/teacher', { storeId });
      await app.page.getByText('查看预约名单').nth(1).click();
      await button(app, '写反馈').first().click();
      await app.page.getByPlaceholder('课后表现').fill('重心比上周稳');
    },
    send: app => button(app, '保存反馈').click(),
    held: filed('feedbacks'),
    done: app => told(app, '反馈已保存'),
  },
]);
