/*
 * Follows a booking from the session page through the confirming dialog and the request to the
 * booking page, including the ways it can go wrong. Several tests let findSession pick a session
 * by its free seats, open it and then press the button. Dialogs have to be handled before that
 * press, and faults or replaced answers must be in place before the request they are to change.
 * The recorded requests and their idempotency keys then tell a repeated attempt from a new
 * booking.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import {
  acceptDialogs,
  arrived,
  button,
  goBack,
  leaveSignIn,
  open,
  sent,
  signIn,
  TEACHER,
} from './member.ts';

const DAY = 24 * 3_600_000;

interface Listed {
  id: string;
  startAt: string;
  state: number;
  capacity: number;
  bookedCount: number;
  hourCost: number;
}

/** A session that everyone can afford, with this many seats left, later than those that the sample member has booked. */
async function findSession({ url, page }: App, left: number): Promise<string> {
  // Read inside the page, because the app's clock need not agree with that of this process.
  const now = await page.evaluate(() => Date.now());
  // Looks at one day at a time, from day 10 up to day 29, and returns the first match. Day 10
  // covers the 240th to the 264th hour from now.
  for (let day = 10; day < 30; day++) {
    const [from, to] = [day, day + 1].map(days => new Date(now + days * DAY).toISOString());
    const query = `storeKey=jingan&from=${from}&to=${to}&_limit=100`;
    const reply = await fetch(`${url}/v3/server/appointment/public/session/list?${query}`);
    const { result } = (await reply.json()) as { result: { list: Listed[] } };
    // The number of seats must fit exactly: with 5 asked for, 12 places and 7 bookings will do, 12
    // and 6 will not.
    const found = result.list.find(
      one => one.state === 200 && one.hourCost <= 1 && one.capacity - one.bookedCount === left,
    );
    if (found) return found.id;
  }
  // Fails here with a clear reason, not later on a page without a session.
  throw new Error(`no session with ${left} seats left`);
}

const openSession = (app: App, sessionId: string, storeId = 'jingan') =>
  open(app, 'appointment/detail', { storeId, sessionId });

test('a guest signs in and books; a double tap books once', () =>
  withApp(async app => {
    const { page, picture } = app;
    const said = acceptDialogs(app);
    const id = await findSession(app, 5);
    await openSession(app, id);
    await button(app, '立即预约').waitFor();
    await picture('session-guest');
    await button(app, '立即预约').click();
    await arrived(app, 'login');
    await signIn(app);
    await leaveSignIn(app);

    // Two clicks 5 ms apart, the second before any answer can be expected. One dialog and one
    // request must come of them.
    await button(app, '立即预约').click({ clickCount: 2, delay: 5 });
    await page.getByText('预约信息').waitFor();
    await page.getByText('预约成功').first().waitFor();
    assert.equal(said.length, 1);
    assert.match(said[0] ?? '', /^确认预约\n.+消耗 .+ 课时\n免费取消截止：.+（门店时间）\n超过免费取消/s);
    assert.equal((await sent(app, '/book')).length, 1);
  }));

test('a booking that got no answer is tried again under the same key', () =>
  withApp(async app => {
    acceptDialogs(app);
    await signIn(app);
    await openSession(app, await findSession(app, 5));
    // Both failures fall to the first press: the app sends, repeats by itself, and then tells the
    // member that no reply came. The second press sends the third request, which succeeds. Hence
    // three keys that are all the same, by which the server can tell one booking from three.
    await app.control({ fault: { path: 'appointment/book', status: 504, times: 2 } });
    await button(app, '立即预约').click();
    await app.page.getByText(/没有收到回复/).waitFor();
    await button(app, '立即预约').click();
    await arrived(app, 'appointment/booking');
    const keys = (await sent(app, '/book')).map(data => data.idempotencyKey);
    assert.deepEqual([keys.length, new Set(keys).size], [3, 1]);
  }));

test('a member whom the store could not tell is asked for again', () =>
  withApp(async app => {
    const id = await findSession(app, 5);
    await signIn(app);
    // Only the answer about the member fails, and only once, so the reload button has something to
    // mend.
    await app.control({ fault: { path: 'appointment/context', status: 500, times: 1 } });
    await openSession(app, id);
    await button(app, '重新加载').click();
    await button(app, '立即预约').waitFor();
  }));

test('a class that was cancelled can be booked again', () =>
  withApp(async app => {
    const { page } = app;
    acceptDialogs(app);
    const id = await findSession(app, 5);
    await signIn(app);
    await openSession(app, id);
    // Waits for the loaded page first; on an empty one the count of zero below would prove
    // nothing.
    await button(app, '立即预约').waitFor();
    assert.equal(await page.getByText(/上课学员/).count(), 0, 'the studio shows them to who takes part');
    await button(app, '立即预约').click();
    await button(app, '取消预约').click();
    await page.getByText('已取消预约').waitFor();
    await openSession(app, id);
    await button(app, '立即预约').click();
    await button(app, '取消预约').waitFor();
    // The second booking must reach the server as a request of its own, not be taken for a repeat
    // of the cancelled one.
    assert.equal((await sent(app, '/book')).length, 2);
  }));

test('who leaves before the answer finds the class booked where they went', () =>
  withApp(async app => {
    const { page, control } = app;
    acceptDialogs(app);
    await signIn(app);
    await open(app, 'appointment', { storeId: 'jingan', date: '2027-03-14' });
    await page.getByText('成人芭蕾零基础').first().click();
    // The delay leaves time to go back while the booking is still under way.
    await control({ fault: { path: 'appointment/book', delay: 2500 } });
    await button(app, '立即预约').click();
    // Shows that the booking has begun; leaving before this could mean that nothing was sent.
    await page.getByText('预约中...').waitFor();
    await goBack(app);
    await button(app, /^09:00.*已预约/)
      .first()
      .waitFor();

    await open(app, 'appointment/course', { storeId: 'jingan', courseId: 'kids' });
    const seats = page.getByText(/剩余 \d+ 位/).first();
    // Remembers the seats before booking, so the check at the end does not depend on the sample
    // data: 8 must become 7 on that same card.
    const left = Number(/剩余 (\d+)/.exec(await seats.innerText())?.[1]);
    await seats.click();
    await button(app, '立即预约').last().click();
    await page.getByText('预约中...').last().waitFor();
    await goBack(app);
    await seats.and(page.getByText(`剩余 ${left - 1} 位`)).waitFor();
  }));

test('a class that has moved since it was opened is not booked at the time that it had', () =>
  withApp(async app => {
    const { page } = app;
    const said = acceptDialogs(app);
    await signIn(app);
    await openSession(app, await findSession(app, 5));
    await button(app, '立即预约').waitFor();
    // Set after the page has loaded, so the page still holds the old time while the next answer
    // brings the new one. The rest of the server's reply is passed on as it is.
    await page.route('**/session/detail?*', async route => {
      const response = await route.fetch();
      const { result, ...reply } = await response.json();
      // Shanghai is eight hours ahead of UTC, so these become 18:00 and 19:00.
      const [startAt, endAt] = ['2027-04-02T10:00:00Z', '2027-04-02T11:00:00Z'];
      await route.fulfill({
        response,
        json: { ...reply, result: { ...result, startAt, endAt, startAtLocal: '' } },
      });
    });
    await button(app, '立即预约').click();
    await page.getByText('上课时间有变动，请核对后再预约').waitFor();
    await page.getByText('2027年04月02日 18:00').waitFor();
    // The first press may only report the change. No dialog has come up yet, so the member has not
    // been asked to agree to a time they had not seen.
    assert.deepEqual(said, []);
    await button(app, '立即预约').click();
    await page.getByText('预约信息').waitFor();
    assert.match(said[0] ?? '', /18:00 - 19:00/);
  }));

test('a session that has filled up meanwhile offers its waitlist', () =>
  withApp(async app => {
    const { page, url, picture } = app;
    const said: string[] = [];
    const id = await findSession(app, 1);
    await signIn(app);
    await openSession(app, id);
    await button(app, '立即预约').waitFor();

    // Talks to the server directly, past the page, to act as a second member. The token stays
    // empty for signing in, which is what yields one.
    const post = async (path: string, data: object, token = '') => {
      const headers = { 'content-type': 'application/json', 'access-token': token };
      const reply = await fetch(`${url}/v3/server/${path}`, {
        method: 'POST',
        headers,
        body: JSON.stringify(data),
      });
      return ((await reply.json()) as { result: { access_token: string } }).result;
    };
    // Signs in before the dialog handler is set, because the handler needs the token at once.
    const other = await post('user/login', TEACHER);
    // push returns the new length, so the other member books during the first dialog alone. It is
    // accepted only after that booking is done, which makes sure that this member comes too late.
    page.on('dialog', async dialog => {
      // The last seat goes while the member reads.
      if (said.push(dialog.message()) === 1)
        await post('appointment/book', { sessionId: id, idempotencyKey: 'other' }, other.access_token);
      await dialog.accept();
    });

    await button(app, '立即预约').click();
    await page.getByText('名额已满，可加入候补').waitFor();
    await button(app, '加入候补').waitFor();
    await picture('session-full');
    await button(app, '加入候补').click();
    await page.getByText('候补中').first().waitFor();
    await picture('booking-waitlisted');
    assert.match(said[1] ?? '', /候补期间取消不扣课/);
    const keys = (await sent(app, '/book')).map(data => data.idempotencyKey);
    // Three different keys: the other member's booking, the refused one and the waitlist entry.
    // Joining the waitlist must not reuse the key of the refused attempt.
    assert.equal(new Set(keys).size, 3);
  }));

test('the member checks in from the session', () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    // Named directly, since findSession looks at least ten days ahead and this session must
    // already offer check-in.
    await openSession(app, 'jingan-soon');
    await button(app, '立即签到').click();
    await page.getByText('已签到').first().waitFor();
    await button(app, '查看预约').waitFor();
    await picture('session-checked-in');
    assert.equal((await sent(app, '/checkIn')).length, 1);
  }));

test('a session shows the time of its store on both sides of a clock change', () =>
  withApp(async app => {
    const { page } = app;
    // New York moves its clocks on the 14th; the phone is in Shanghai.
    for (const [startAt, day] of [
      ['2027-03-13T14:00:00Z', '03/13'],
      ['2027-03-14T13:00:00Z', '03/14'],
    ]) {
      // Both starts are 09:00 in New York: 14:00 less five hours on the 13th, 13:00 less four on
      // the 14th. A fixed offset would show 08:00 or 10:00 on one of the days. On the second pass
      // the newer route takes precedence over the first.
      await page.route('**/session/detail?*', route =>
        route.fulfill({
          json: { code: 0, msg: '', result: { id: day, state: 200, startAt, timeZone: 'America/New_York' } },
        }),
      );
      await openSession(app, day ?? '', 'newyork');
      await page.getByText(day ?? '', { exact: true }).waitFor();
      await page.getByText('09:00', { exact: true }).last().waitFor();
      await goBack(app);
    }
  }));
