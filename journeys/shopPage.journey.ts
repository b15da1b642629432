/*
 * Opens one shop page in a browser and tries its two parts that load by themselves: the hours of a
 * flash sale and the list of goods that grows towards the end. Each is made to fail first and then
 * to recover, and the recorded requests show how often and for which pages the list asked.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withApp } from './app.ts';
import { arrived, open, scrollTo, sent } from './member.ts';

const SHOP = 21;

test('the hours of a flash sale, and goods to the last page', () =>
  withApp(async app => {
    const { page, picture, control, errors } = app;
    await page.getByText('视频课').waitFor();
    await open(app, 'page/detail', { id: SHOP });
    const hour = (name: string) => page.getByRole('tab', { name: new RegExp(name) });
    await hour('08:00').waitFor();

    // Which hour is open at first may differ, so the selected one is read and the test starts with
    // the other.
    const [first, second] =
      (await hour('08:00').getAttribute('aria-selected')) === 'true'
        ? ['08:00', '20:00']
        : ['20:00', '08:00'];
    await hour(second).click();
    await page.locator('[role=tab][aria-selected=true]', { hasText: second }).waitFor();
    await control({ fault: { path: '/seckill/list', code: 1, msg: '活动太火爆了', times: 1 } });
    await hour(first).click();
    await page.getByText('活动太火爆了').waitFor();
    // The goods of the hour didn't come, so the selection must stay with those still shown.
    assert.equal(await hour(second).getAttribute('aria-selected'), 'true');
    await picture('shop-page');

    await control({ fault: { path: '/goods/list', status: 500 }, clearCalls: true });
    await scrollTo(app, '加载失败，点按重试');
    // It waits for the member, though the end of the page is in view.
    await page.waitForTimeout(1500);
    assert.equal((await sent(app, '/goods/list')).length, 1);
    await control({ clearFaults: true, clearCalls: true });
    await page.getByText('加载失败，点按重试').click();
    await scrollTo(app, '没有更多了~');
    await picture('shop-page-end');
    // The pages must follow one another from wherever they start: 2, 3, 4 passes, while 2, 2, 3 or
    // 2, 4 fails.
    const asked = (await sent(app, '/goods/list')).map(data => Number(data.page));
    assert.ok(
      asked.length > 1 && asked.every((one, place) => one === (asked[0] ?? 0) + place),
      `pages ${asked}`,
    );
    await page.getByRole('link', { name: /¥/ }).last().click();
    await arrived(app, 'goods/detail');
    // The 500 that the test caused itself is expected among the errors; anything else is not.
    assert.deepEqual(
      errors.filter(error => !error.includes('500')),
      [],
    );
  }));
