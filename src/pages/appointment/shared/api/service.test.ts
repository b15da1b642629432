/*
 * Runs the booking service against a studio server, through real sign-ins and requests. `signIn`
 * stores the token that later calls use, and `future` finds a bookable class to work on. The
 * `control` calls clear and read the server's record of requests, which lets the tests check what
 * was actually sent. Bookings made here change the studio's data.
 */
import { keyValue } from '@/platform/keyValue';
import { userService } from '@/services/user';
import { control } from '../../../../../studio/control';
import { appointmentUpcomingRange } from '../time/time';
import type { AppointmentSession } from './records';
import { appointmentService } from './service';

const studio = process.env.STUDIO_WORLD ?? '';
const storeId = 'jingan';
const ZONE = 'Asia/Shanghai';

async function signIn(phone: string) {
  const reply = await userService.login({
    username: phone,
    password: 'plie1234',
    type: 'phone_password',
    phone_country_code: '86',
  });
  await keyValue.set('token', JSON.stringify(reply.result));
}

/**
 * Lists the next 20 days, then asks for the member's view of each session in turn, because the
 * choice rests on fields such as `canBook` that depend on the member. The first match wins;
 * finding none throws, so a test can't pass without a session.
 */
const future = async (choose: (session: AppointmentSession) => boolean) => {
  const range = appointmentUpcomingRange(ZONE, 20, Date.now());
  const { result } = await appointmentService.sessionList({ storeId, ...range, _limit: 100 });
  // 864e5 ms is 24 hours, so classes that start within a day are left out. A missing start parses
  // to NaN, which fails the comparison and drops the session too.
  const ids =
    result?.list.filter(one => Date.parse(one.startAt ?? '') > Date.now() + 864e5).map(one => one.id) ?? [];
  for (const id of ids) {
    const session = (await appointmentService.memberSessionDetail({ storeId, id })).result;
    if (session && choose(session)) return session;
  }
  throw new Error('no such session');
};

// Each test starts as the member; those that need a teacher sign in again themselves.
beforeEach(() => signIn('13800000000'));

test('every operation answers within its contract', async () => {
  const session = await future(one => one.canBook === true);
  const reads = [
    appointmentService.context({ storeId }),
    appointmentService.courseList({ storeId }),
    appointmentService.courseOptions({ storeId }),
    appointmentService.storeOptions(),
    appointmentService.courseDetail({ storeId, id: session.courseId }),
    appointmentService.sessionDetail({ storeId, id: session.id }),
    appointmentService.teacherOptions({ storeId }),
    appointmentService.myBookings({ storeId }),
    appointmentService.hourPackages({ storeId }),
    appointmentService.hourLedgers({ storeId }),
    appointmentService.teacherContext({ storeId: '' }),
  ];
  // Comparing whole lists of codes shows by position which read was refused.
  expect((await Promise.all(reads)).map(reply => reply.code)).toEqual(reads.map(() => 0));

  // The teacher operations need another account, so the sign-in changes only after the member's
  // reads have all settled.
  await signIn('13900000000');
  const teacher = { storeId, ...appointmentUpcomingRange(ZONE, 15, Date.now()), _limit: 100 };
  const sessions = await appointmentService.teacherSessions(teacher);
  const roster = await appointmentService.teacherBookings({
    storeId,
    sessionId: sessions.result?.list[0]?.id,
  });
  expect([sessions.code, roster.code]).toEqual([0, 0]);
});

// The store asked for is 'jingan', yet the answer names 'academy': this covers the second request
// in `teacherContext`.
test('a teacher of another store finds their own', async () => {
  await signIn('13600000000');
  const { result } = await appointmentService.teacherContext({ storeId });
  expect(result).toMatchObject({ hasTeacher: true, currentStore: { storeKey: 'academy' } });
});

test('a booking sent twice is made once, and is listed and cancelled', async () => {
  const session = await future(one => one.canBook === true);
  const fields = {
    storeId,
    sessionId: session.id,
    idempotencyKey: 'k1',
    joinWaitlistWhenFull: false,
    userId: 'u1',
  };
  // Clears earlier requests, so that `calls[0]` below is the first booking.
  await control(studio, { clearCalls: true });
  // Array elements are awaited in order, so the second booking goes out only after the first was
  // answered, under the same key.
  const [first, second] = [await appointmentService.book(fields), await appointmentService.book(fields)];
  expect(second).toEqual(first);
  const { calls } = await control(studio);
  // `storeId` has become `storeKey`, and `userId` was taken out before sending.
  expect(calls[0]?.data).toEqual({
    sessionId: session.id,
    idempotencyKey: 'k1',
    joinWaitlistWhenFull: false,
    storeKey: storeId,
  });
  const mine = await appointmentService.myBookings({ storeId, sessionId: session.id });
  expect(mine.result).toMatchObject({
    total: 1,
    list: [{ state: 100, canCancel: true, willDeductOnCancel: false }],
  });
  const cancel = { storeId, bookingId: mine.result?.list[0]?.id, idempotencyKey: 'k2' };
  // The listed booking says that nothing is deducted, so expecting a deduction is refused. The
  // same key then works with the right expectation: the refusal has not used it up.
  expect(await appointmentService.cancel({ ...cancel, expectedWillDeductOnCancel: true })).toMatchObject({
    code: 409,
  });
  expect(await appointmentService.cancel({ ...cancel, expectedWillDeductOnCancel: false })).toMatchObject({
    code: 0,
  });
});

test('a full class is joined through its waitlist only', async () => {
  const session = await future(one => one.canWaitlist === true);
  const fields = { storeId, sessionId: session.id, joinWaitlistWhenFull: false };
  // Each attempt has its own key, so the second is judged as a new request and not as a repeat of
  // the refused one.
  expect(await appointmentService.book({ ...fields, idempotencyKey: 'w1' })).toMatchObject({ code: 409 });
  const joined = await appointmentService.book({
    ...fields,
    idempotencyKey: 'w2',
    joinWaitlistWhenFull: true,
  });
  expect(joined).toMatchObject({ code: 0, result: { state: 150 } });
});

test('public reads carry no token, refused fields are not sent', async () => {
  await control(studio, { clearCalls: true });
  await appointmentService.storeOptions();
  // The paging check throws inside an async function, before any request, and so comes out as a
  // rejection.
  await expect(appointmentService.storeOptions({ rows: 3 })).rejects.toThrow(
    '预约分页参数仅支持 _page 和 _limit',
  );
  const { calls } = await control(studio);
  // One entry shows two things: the refused call was never sent, and the other carried an empty
  // token although the member is signed in.
  expect(calls.map(call => call.headers['access-token'])).toEqual(['']);
});
