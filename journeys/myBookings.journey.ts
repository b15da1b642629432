import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { acceptDialogs, arrived, button, goBack, open, scrollTo, sent, signIn, signOut } from './member.ts';

/** Goes on once its bookings are there. */
async function filter({ page }: App, name: string) {
  const answered = page.waitForResponse(/myBookings/);
  await page.getByRole('tab', { name }).click();
  await answered;
  await page.getByRole('tab', { name, selected: true }).waitFor();
  await page.getByText('正在加载').waitFor({ state: 'detached' });
}

async function openMine(app: App) {
  await signIn(app);
  await open(app, 'appointment/my', { storeId: 'jingan' });
  await app.page.getByText('个课时包').waitFor();
}

/** The first card whose course has this title. */
const card = ({ page }: App, title: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${title}.* \\d{4}-`) })
    .first()
    .locator('..');

const hours = async ({ page }: App) =>
  Number(
    await page
      .getByText('可用课时')
      .locator('..')
      .getByText(/^[\d.]+$/)
      .textContent(),
  );

test('a cancellation costs what the member was told', () =>
  withApp(async app => {
    const { page, picture } = app;
    const said = acceptDialogs(app);
    await openMine(app);
    const before = await hours(app);

    // It begins in three hours: what it held until now is spent.
    const late = card(app, '芭蕾进阶');
    const when = /\d{4}-\d\d-\d\d \d\d:\d\d/.exec((await late.textContent()) ?? '')?.[0] ?? '';
    await late.getByRole('button', { name: '取消预约' }).click();
    await page.getByText('已取消预约').waitFor();
    await page.getByText(when).waitFor({ state: 'detached' });
    assert.match(said[0] ?? '', /现在取消将扣除 1.5 课时，确定取消吗？/);
    assert.equal(await hours(app), before);
    await picture('my-late-cancelled');

    await filter(app, '即将上课');
    const last = page
      .getByRole('button', { name: /\d{4}-/ })
      .last()
      .locator('..');
    const cost = Number(/消耗课时([\d.]+)/.exec((await last.textContent()) ?? '')?.[1]);
    await last.getByRole('button', { name: '取消预约' }).click();
    await page.getByText('已取消预约').waitFor();
    await page.waitForFunction(text => document.body.textContent?.includes(text), String(before + cost));
    assert.match(said[1] ?? '', /现在取消不扣课时，确定取消吗？/);
    assert.deepEqual(
      (await sent(app, '/cancel')).map(data => data.expectedWillDeductOnCancel),
      [true, false],
    );
  }));

test('a proposed new time is confirmed', () =>
  withApp(async app => {
    const { page, picture } = app;
    await openMine(app);
    await filter(app, '待确认改期');
    await picture('my-reschedule');
    await page.getByRole('button', { name: /\d{4}-/ }).click();
    await page.getByText('剩余 23 小时').last().waitFor();
    await button(app, '确认改期').last().click();
    await page.getByText('已确认改期').waitFor();
    await button(app, '确认改期').last().waitFor({ state: 'detached' });
    await picture('booking-rescheduled');
  }));

test('a proposed new time is refused by cancelling for free', () =>
  withApp(async app => {
    const { page, control } = app;
    const said = acceptDialogs(app);
    await openMine(app);
    await control({ fault: { path: 'hourPackages', status: 500, times: 1 } });
    await button(app, '免费取消').click();
    await page.getByText('已取消预约，页面暂未更新').waitFor();
    assert.match(said[0] ?? '', /现在取消不扣课时/);
    await filter(app, '待确认改期');
    await page.getByText('当前状态下暂无预约').waitFor();
  }));

test('bookings load page by page, also after a page has failed', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await control({ fault: { path: '/appointment/', status: 500 } });
    await signIn(app);
    await open(app, 'appointment/my', { storeId: 'jingan' });
    await button(app, '重新加载').waitFor();
    await control({ clearFaults: true });
    await button(app, '重新加载').click();
    await page.getByText('个课时包').waitFor();
    const second = /myBookings(?=.*bookingFilter=history)(?=.*_page=2)/;
    await page.route(second, route => route.fulfill({ status: 500 }));
    await filter(app, '历史记录');
    await scrollTo(app, '加载失败，点按重试');
    await picture('my-page-failed');
    await page.unroute(second);
    await page.getByText('加载失败，点按重试').click();
    await scrollTo(app, '没有更多预约');
    assert.deepEqual(
      (await sent(app, '/myBookings'))
        .filter(data => data.bookingFilter === 'history')
        .map(data => data._page),
      ['1', '2', '3'],
    );
  }));

test('a filter chosen before the store has answered stays, and is read anew when pressed again', () =>
  withApp(async app => {
    const { page, control } = app;
    await signIn(app);
    await control({ fault: { path: 'appointment/context', delay: 1500 } });
    await open(app, 'appointment/my');
    await page.getByRole('tab', { name: '历史记录' }).click();
    await page.getByText('个课时包').waitFor();
    await filter(app, '历史记录');
    assert.deepEqual(
      (await sent(app, '/myBookings')).flatMap(data => (data._page === '1' ? data.bookingFilter : [])),
      ['history', 'history'],
    );
  }));

test('the screen takes up the filter that it is opened with, also when it is there already, and leads to it', () =>
  withApp(async app => {
    const { page } = app;
    await page.setViewportSize({ width: 320, height: 640 });
    await openMine(app);
    await filter(app, '即将上课');
    for (const bookingFilter of ['history', 'waitlisted']) {
      const asked = page.waitForRequest(new RegExp(`myBookings.*bookingFilter=${bookingFilter}`));
      await open(app, 'appointment/my', { storeId: 'jingan', bookingFilter });
      await asked;
      await page.waitForFunction(() =>
        [...document.querySelectorAll('[role=tab][aria-selected=true]')].some(chosen => {
          const { left, right } = chosen.getBoundingClientRect();
          return left > 0 && right < innerWidth;
        }),
      );
    }
  }));

test('a guest who does not sign in gets back out, and a sign-out leaves nothing behind', () =>
  withApp(async app => {
    const { page } = app;
    await open(app, 'appointment/my', { storeId: 'jingan' });
    await arrived(app, 'login');
    await goBack(app);
    await arrived(app, 'Home');

    await openMine(app);
    await signOut(app, 'invalidateSession');
    await arrived(app, 'login');
    assert.equal(await page.getByText('个课时包').count(), 0);
  }));
