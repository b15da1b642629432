import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { type App, withApp } from './app.ts';
import { button } from './member.ts';

interface Navigation {
  navigate(name: string, params?: object): void;
  goBack(): void;
  getCurrentRoute(): { name: string; params?: { id?: number } };
}

interface Store {
  dispatch(action: object): Promise<unknown>;
}

const open = (page: Page, id: number | string) =>
  page.evaluate(
    wanted => (globalThis.appNavigation as unknown as Navigation).navigate('page/detail', { id: wanted }),
    id,
  );

const goBack = (page: Page) =>
  page.evaluate(() => (globalThis.appNavigation as unknown as Navigation).goBack());

/** Waits until the app shows a screen, named as "page/detail 12". */
const shown = (page: Page, screen: string) =>
  page.waitForFunction(wanted => {
    const { name, params } = (globalThis.appNavigation as unknown as Navigation).getCurrentRoute();
    return wanted === (params?.id === undefined ? name : `${name} ${params.id}`);
  }, screen);

async function asked({ control }: App, path: string) {
  const { calls } = await control();
  return calls.filter(call => call.path.endsWith(path)).length;
}

test('Home leads to everything that the studio links on it', () =>
  withApp(async app => {
    const { page, picture, errors } = app;
    await page.getByText('把杆练习曲 · 晨光').waitFor();
    await page.waitForLoadState('networkidle');
    await picture('home');

    for (const [text, screen] of [
      ['视频课', 'lesson/search'],
      ['音乐', 'Music'],
      ['文章', 'Article'],
      ['打卡', 'checkin/detail 1'],
      ['商城', 'categoryPage/detail 1'],
      ['零基础', 'lesson/category 1'],
      ['把杆音乐', 'album/category 1'],
      ['找专辑', 'album/search'],
      ['找文章', 'article/search'],
      ['新会员', 'page/detail 11'],
    ] as const) {
      await page.getByRole('link', { name: text, exact: true }).click();
      await shown(page, screen);
      if (screen === 'Music' || screen === 'Article') await button({ page }, '发现').click();
      else await goBack(page);
    }
    // Both taps of a double tap arrive before the next screen covers the link.
    await page.getByRole('link', { name: '把杆练习曲 · 晨光' }).evaluate((link: HTMLElement) => {
      link.click();
      link.click();
    });
    await shown(page, 'album/info 1');
    await goBack(page);
    await shown(page, 'Home');

    await button({ page }, '搜索').click();
    await shown(page, 'lesson/search');
    await goBack(page);
    await button({ page }, '消息').click();
    await shown(page, 'login');
    await goBack(page);
    await page.evaluate(() =>
      (globalThis.appStore as unknown as Store).dispatch({
        type: 'user/login',
        payload: {
          type: 'phone_password',
          username: '13800000000',
          password: 'plie1234',
          phone_country_code: '86',
        },
      }),
    );
    await button({ page }, '消息').click();
    await shown(page, 'message/system');
    // Once for the guest, once for the member.
    assert.equal(await asked(app, '/page/portal'), 2);
    assert.deepEqual(errors, []);
  }));

test('slow and failed blocks', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await page.getByText('把杆练习曲 · 晨光').waitFor();
    await control({ fault: { path: '/album/list', status: 500 } });
    await control({ fault: { path: '/lesson/list', delay: 3000 } });
    await page.reload();
    await page.getByText('加载失败，点按重试').scrollIntoViewIfNeeded();
    await picture('home-blocks-waiting');
    const before = await asked(app, '/album/list');
    await control({ clearFaults: true });
    await page.getByText('加载失败，点按重试').click();
    await page.getByText('把杆练习曲 · 晨光').waitFor();
    assert.equal(await asked(app, '/album/list'), before + 1);
  }));

test('no network, and back', () =>
  withApp(async ({ page, context, picture, control }) => {
    const home = page.getByRole('link', { name: '视频课' });
    await home.waitFor();
    await control({ fault: { path: '/page/', drop: true } });
    await page.reload();
    await button({ page }, '重新加载').waitFor();
    await picture('home-failed');
    await context.setOffline(true);
    await button({ page }, '重新加载').click();
    await button({ page }, '重新加载').waitFor();
    await control({ clearFaults: true });
    await context.setOffline(false);
    await home.waitFor();
  }));

test('pages by their ids', () =>
  withApp(async ({ page, picture, control }) => {
    await page.getByText('视频课').waitFor();
    for (const [id, title] of [
      [11, '新会员指南'],
      [12, '秋季汇演《四季》'],
      ['13', '足尖评估日'],
      [20, '版块一览'],
    ] as const) {
      await open(page, id);
      await page.getByRole('heading', { name: title, exact: true }).waitFor();
      await page.waitForLoadState('networkidle');
      await picture(`page-${id}`);
    }
    await page.getByText('文字导航').scrollIntoViewIfNeeded();
    await control({ clearCalls: true });
    for (const id of [999, 0]) {
      await open(page, id);
      await page.getByText('页面不存在').last().waitFor();
    }
    const { calls } = await control();
    assert.equal(calls.filter(call => call.path === '/server/page/info').length, 1);
  }));

test('a long page asks only for the blocks that the member comes to', () =>
  withApp(async app => {
    const { page } = app;
    await page.getByText('把杆练习曲 · 晨光').waitFor();
    const body = Array.from({ length: 40 }, (_, place) => ({
      type: 'album',
      options: { title: `第 ${place + 1} 栏`, source_type: 'auto', category_ids: [(place % 5) + 1] },
    }));
    await page.route('**/server/page/info?*', route =>
      route.fulfill({ json: { code: 0, msg: '', result: { id: 40, name: '长页', body } } }),
    );
    const before = await asked(app, '/album/list');
    await open(page, 40);
    await page.getByText('第 1 栏').waitFor();
    await page.waitForTimeout(1000);
    assert.equal((await asked(app, '/album/list')) - before, 6);
    await page.mouse.move(200, 500);
    for (let step = 0; step < 10; step++) {
      await page.mouse.wheel(0, 250);
      await page.waitForTimeout(100);
    }
    await page.waitForTimeout(1000);
    const lastInView = await page.evaluate(() => {
      const titles = [...document.querySelectorAll('*')].filter(
        one => one.children.length === 0 && /^第 \d+ 栏$/.test(one.textContent ?? ''),
      );
      return titles.filter(one => one.getBoundingClientRect().top < innerHeight).length;
    });
    const seen = (await asked(app, '/album/list')) - before;
    assert.ok(seen > lastInView && seen <= lastInView + 2, `${seen} asked, ${lastInView} seen`);
    await page.mouse.wheel(0, -3000);
    await page.waitForTimeout(1000);
    assert.equal((await asked(app, '/album/list')) - before, seen);
  }));
