/*
 * Moves the clock of the running app forward and checks that screens left open correct what they
 * say about time. The steps add up within the single test, so the order and length of each decide
 * the date on which the next screen opens.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { button, goBack, open, passTime, signIn, told, wake } from './member.ts';

const HOUR = 3600;
const DAY = 24 * HOUR;

/** Leaves a screen open for so long; what it said before it must not say any more. */
async function leaveOpen(app: App, [name, params]: [string, object?], before: RegExp, seconds: number) {
  const { page } = app;
  await open(app, name, params);
  const said = page.getByText(before).last();
  // The exact wording is kept, because the pattern would still fit afterwards: `剩余 30 小时` may
  // become `剩余 6 小时`.
  const text = (await said.textContent()) ?? '';
  await passTime(app, seconds);
  await page.getByText(text, { exact: true }).last().waitFor({ state: 'detached' });
  await app.picture(`time-${name.replaceAll('/', '-')}`);
}

test('a month ends in the night from Sunday to Monday, and what is open keeps up', () =>
  withApp(
    async app => {
      const { page, picture, errors } = app;
      await signIn(app);
      await button(app, '约课').click();
      const today = page.getByText('今天', { exact: true }).first().locator('..');
      await today.getByText('02/28').waitFor();
      // From Sunday 22:00 to Monday 08:00, over midnight, the week's end and the month's end at
      // once.
      await passTime(app, 10 * HOUR);
      await wake(app);
      await today.getByText('03/01').waitFor();
      await page.getByText('09:00').first().waitFor();
      await picture('time-booking');
      await page.getByText('周课表').click();
      await told(app, '03/01 - 03/07');

      await leaveOpen(app, ['appointment/my'], /^剩余 \d+ 小时/, DAY);
      await told(app, '确认时间已过');
      await leaveOpen(app, ['page/detail', { id: 21 }], /^(马上抢|立即抢购)$/, 3 * DAY);
      await leaveOpen(app, ['checkin/portal'], /^\d天前 · 热度/, DAY);
      await leaveOpen(app, ['user/center'], /^\d天前 - 待审核/, DAY);
      await leaveOpen(app, ['microblog/comment/list', { id: 17 }], /^\d天前$/, DAY);
      await leaveOpen(app, ['user/gift/list'], /^去领取$/, 21 * DAY);
      // The steps since 1 March make 1 + 3 + 1 + 1 + 1 + 21 = 28 days, so the calendar opens on 29
      // March and four days lead to 2 April. The poster below therefore starts with April, and 30
      // days more make it 2 May. Changing one step moves all later ones.
      await leaveOpen(app, ['checkin/calendar', { id: 1 }], /^2027年 三月$/, 4 * DAY);

      await open(app, 'checkin/detail', { id: 1 });
      await button(app, '分享').click();
      await button(app, '微信朋友圈').click();
      await told(app, '04月 2027年');
      await passTime(app, 30 * DAY);
      await told(app, '05月 2027年');
      await picture('time-poster');
      await goBack(app);

      await open(app, 'user/center');
      await page.getByRole('tab', { name: '打卡' }).last().click();
      await page.getByText('进行中').last().waitFor();
      await passTime(app, 300 * DAY);
      await page.getByText('已结束').last().waitFor();
      assert.deepEqual(errors, []);
    },
    { begin: '2027-02-28T22:00+08:00' },
  ));
