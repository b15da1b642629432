import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { withApp } from './app.ts';
import { signIn } from './member.ts';

const table = readFileSync('src/navigation/routeTable.ts', 'utf8');
const routes = [...table.matchAll(/^ {2}'?([\w/]+)'?: lazyScreen/gm)].map(([, name = '']) => name);

/** Opens the screens one after the other and tells which stood in front as each was opened. */
const open = (page: Page, ...names: string[]) =>
  page.evaluate(async wanted => {
    const navigation = globalThis.appNavigation as unknown as {
      navigate(name: string): void;
      getCurrentRoute(): { name: string };
    };
    let opened = navigation.getCurrentRoute().name;
    for (const name of wanted) {
      navigation.navigate(name);
      opened = navigation.getCurrentRoute().name;
      await new Promise(done => setTimeout(done, 30));
    }
    return opened;
  }, names);

/** Goes back to the tabs; a screen may have led on to another, as to the sign-in. */
const goBack = (page: Page) =>
  page.evaluate(() => {
    const navigation = globalThis.appNavigation as unknown as { goBack(): void; canGoBack(): boolean };
    while (navigation.canGoBack()) navigation.goBack();
  });

const tab = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('nothing runs before consent, and consent is asked for once', () =>
  withApp(
    async ({ page, control, picture, url }) => {
      const agree = page.getByRole('button', { name: '同意并继续' });
      await agree.waitFor();
      await picture('consent');
      await page.getByRole('button', { name: '暂不同意' }).click();
      await page.getByText('暂未同意').waitFor();
      await picture('consent-declined');
      await page.getByRole('button', { name: '重新了解并选择' }).click();

      const [privacy] = await Promise.all([
        page.waitForEvent('popup'),
        page.getByRole('link', { name: '《隐私政策》' }).click(),
      ]);
      assert.equal(privacy.url(), `${url}/privacy`);
      await privacy.close();

      await page.evaluate(() => {
        const set = Storage.prototype.setItem;
        Storage.prototype.setItem = () => {
          Storage.prototype.setItem = set;
          throw new Error('full');
        };
      });
      await agree.click();
      await page.getByText('未能保存您的选择，请重试').waitFor();
      assert.deepEqual((await control()).calls, []);

      await agree.click();
      await tab(page, '约课').waitFor();
      assert.equal(await page.evaluate(() => localStorage.privacyAgreementVersion), '2026-08-06');

      await page.reload();
      await tab(page, '约课').waitFor();
      assert.equal(await agree.count(), 0);
    },
    { stored: { privacyAgreementVersion: '2025-01-01' } },
  ));

test('a start with an expired sign-in says so; one on a slow network does not keep the member waiting', () =>
  withApp(async app => {
    const { page, control, picture } = app;
    await signIn(app);
    await control({ endSignIns: true });
    const refused = { code: 10005, msg: '登录已失效，请重新登录' };
    await control({ fault: { path: 'page/portal', ...refused, times: 1 } });
    for (const path of ['user/self', 'virtualOrder/purchased'])
      await control({ fault: { path, delay: 2500 } });
    await page.reload({ waitUntil: 'commit' });
    await page.getByText(refused.msg).first().waitFor();
    await page.getByRole('link', { name: '视频课' }).waitFor();
    await control({ clearFaults: true });
    await picture('start-expired');

    await signIn(app);
    await control({ fault: { path: '/server/', delay: 9000 } });
    await page.reload({ waitUntil: 'commit' });
    await tab(page, '我的').click({ timeout: 6000 });
    await page.getByText('林小舞').waitFor({ timeout: 2000 });
    await picture('start-slow');
  }));

test('the five tabs', () =>
  withApp(async ({ page, picture, errors }) => {
    for (const name of ['发现', '音乐', '约课', '文章', '我的']) {
      await tab(page, name).click();
      await page.locator('[role=button][aria-selected=true]', { hasText: name }).waitFor();
    }
    await page.waitForTimeout(500);
    await picture('tabs');
    assert.deepEqual(errors, []);
  }));

test('every screen opens by its name and goes back', () =>
  withApp(async ({ page }) => {
    await tab(page, '发现').waitFor();
    assert.equal(routes.length, 130);
    for (const name of routes) {
      assert.equal(await open(page, name), name);
      await goBack(page);
      assert.equal(await open(page), 'Home');
    }
    assert.equal(await open(page, 'no/such/screen'), 'Home');
  }));

test("a tab's name closes the screens above the tabs", () =>
  withApp(async ({ page }) => {
    await tab(page, '音乐').click();
    assert.equal(await open(page, 'cart', 'order/list', 'user/setting'), 'user/setting');
    await open(page, 'Checkin');
    assert.equal(await open(page), 'Checkin');
    await page.locator('[role=button][aria-selected=true]', { hasText: '约课' }).waitFor();
    await open(page, 'Music', 'cart', 'Checkin');
    assert.equal(await open(page), 'Checkin');
    await open(page, 'Home', 'cart', 'HomeMain');
    assert.equal(await open(page), 'Home');
    assert.equal(
      await page.evaluate(() =>
        (globalThis.appNavigation as unknown as { canGoBack(): boolean }).canGoBack(),
      ),
      false,
    );
  }));

test("a web page under the app's header; a screen under the navigator's", () =>
  withApp(async ({ page, picture, url }) => {
    await tab(page, '发现').waitFor();
    await page.evaluate(address => {
      const navigation = globalThis.appNavigation as unknown as {
        navigate(name: string, params: object): void;
      };
      navigation.navigate('webView', { title: '物流信息', url: address });
    }, `${url}/media/picture/parcel-600x400.png`);
    await page.getByRole('heading', { name: '物流信息' }).waitFor();
    await page.frameLocator('iframe').locator('img').waitFor();
    await picture('web-page');
    await page.getByRole('button', { name: '返回' }).click();
    await tab(page, '发现').waitFor();

    await open(page, 'goods/evaluateList');
    await page.getByRole('heading', { name: '全部评价' }).waitFor();
    await picture('navigator-header');
  }));

test('a screen that cannot be loaded says so and can be tried again', () =>
  withApp(async ({ page, context, picture }) => {
    await tab(page, '发现').waitFor();
    await context.route('**/UserSettingImpl*.js', route => route.abort());
    await open(page, 'user/setting');
    await page.getByText('页面打开失败，请重试').waitFor();
    await picture('screen-failed');
    await context.unroute('**/UserSettingImpl*.js');
    await page.getByRole('button', { name: '重试' }).click();
    await page.getByText('设置').waitFor();
  }));
