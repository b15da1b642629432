/*
 * Checks the class-hour packages of a store and the ledger behind them, in how they load, how they
 * fail and what stays after a sign-out. The helpers build on each other: openLedger goes through
 * openPackages, which signs in first. Going back from the ledger reads the packages again, and the
 * failure tests rely on that.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { arrived, button, goBack, open, scrollTo, sent, signIn, signOut } from './member.ts';

const NOT_READ = '预约信息暂时无法加载';

async function openPackages(app: App) {
  await signIn(app);
  await open(app, 'appointment/package', { storeId: 'jingan' });
  await app.page.getByText('成人芭蕾 50 课时包').waitFor();
}

async function openLedger(app: App) {
  await openPackages(app);
  await button(app, '流水').click();
  await app.page.getByText('共 48 条').waitFor();
}

test('the packages with their totals, and what is said when they cannot be read', () =>
  withApp(async app => {
    const { page, picture, control, context } = app;
    await openPackages(app);
    await page.getByText(/4 个课时包 · 30 天临期 1$/).waitFor();
    await picture('packages');
    await page.getByText('旧年 20 课时包').scrollIntoViewIfNeeded();
    await picture('packages-end');

    // Planted after the first reading, which would otherwise use it up. The way through the ledger
    // and back brings the second reading.
    await control({ fault: { path: 'hourPackages', code: 500, times: 1 } });
    await button(app, '流水').click();
    await page.getByText('共 48 条').waitFor();
    await goBack(app);
    await page.getByText('课时包暂时无法读取').waitFor();
    await picture('packages-failed');
    await button(app, '重新加载').click();
    await page.getByText('成人芭蕾 50 课时包').waitFor();

    await button(app, '流水').click();
    await page.getByText('共 48 条').waitFor();
    await context.setOffline(true);
    await goBack(app);
    await page.getByText('课时包暂时无法读取').waitFor();
    await context.setOffline(false);
    // Nothing is pressed here: the packages have to come back by themselves once the connection
    // does.
    await page.getByText('成人芭蕾 50 课时包').waitFor();
  }));

test('the ledger page by page, and by type', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await openLedger(app);
    await picture('ledger');
    await scrollTo(app, '已显示全部流水');
    await picture('ledger-end');
    // Scrolling to the end asks for each page once and in order, so a page read twice or skipped
    // would show here.
    assert.deepEqual(
      (await sent(app, '/hourLedgers')).map(data => data._page),
      ['1', '2', '3'],
    );

    await page.getByRole('tab', { name: '返还' }).click();
    await page.getByText('共 5 条').waitFor();
    assert.equal(await page.getByText('上课扣减').count(), 0);
    await picture('ledger-refunds');

    await control({ fault: { path: 'hourLedgers', code: 500, times: 1 } });
    await page.getByRole('tab', { name: '调整' }).click();
    await button(app, '重新加载').waitFor();
    // A failed reading must not look like an empty ledger.
    assert.equal(await page.getByText('暂无课时流水').count(), 0);
    await picture('ledger-failed');
    await button(app, '重新加载').click();
    await page.getByText('课时校正').first().waitFor();
  }));

test('a sign-out leaves no class hours behind', () =>
  withApp(async app => {
    const { page, control } = app;
    await openLedger(app);
    // Keeps the ledger's answer under way while the member signs out.
    await control({ fault: { path: 'hourLedgers', delay: 600 } });
    await page.getByRole('tab', { name: '扣减' }).click();
    await signOut(app, 'invalidateSession');
    await arrived(app, 'login');
    // Longer than the 600 ms delay, so the late answer has had time to arrive and would show if it
    // were still let in.
    await page.waitForTimeout(1000);
    for (const text of ['上课扣减', '成人芭蕾 50 课时包', NOT_READ]) {
      assert.equal(await page.getByText(text).count(), 0, text);
    }
  }));
