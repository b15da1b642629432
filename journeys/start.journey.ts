/*
 * Drives the running app through Playwright: the first start and consent, a slow or expired start,
 * the tabs, the screens of the route table, embedded web pages and crash reports. Tests run inside
 * `withApp`, which hands them the page and `control`, the way to the played server: called with a
 * fault it disturbs answers, called without arguments it tells what was recorded. Navigation goes
 * through `appNavigation`, a global of the page, so `openAll` and `backToTabs` run their loops
 * there. Tests that walk over many screens return to the tabs between them, as screens would
 * otherwise pile up.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { becomes, button, open, SAMPLE, signIn, tapBack, told } from './member.ts';
import { platform } from './platforms.ts';
import { settled, stumblingBlocks } from './reach.ts';

const table = readFileSync('src/navigation/routeTable.ts', 'utf8');
/**
 * The names are taken from the source text, so the pattern depends on its layout: two spaces, the
 * name with or without quotes, then `: lazyScreen`. A line `  'order/list': lazyScreen(…)` gives
 * `order/list`; a deeper indent or a hyphen in the name gives nothing.
 */
const routes = [...table.matchAll(/^ {2}'?([\w/]+)'?: lazyScreen/gm)].map(([, name = '']) => name);

/** Opens the screens one after the other and tells which stood in front as each was opened. */
const openAll = ({ page }: App, ...names: string[]) =>
  page.evaluate(async wanted => {
    // Without names the loop does not run and the current route is returned, so `openAll(app)`
    // serves as a question about where the app stands.
    let opened = appNavigation.getCurrentRoute().name;
    for (const name of wanted) {
      appNavigation.navigate(name);
      // Read before the pause: a screen may lead on to another within those 30 ms, and the answer
      // should be the name that was asked for.
      opened = appNavigation.getCurrentRoute().name;
      await new Promise(done => setTimeout(done, 30));
    }
    return opened;
  }, names);

/** Goes back to the tabs; a screen may have led on to another, as to the sign-in. */
const backToTabs = ({ page }: App) =>
  page.evaluate(() => {
    // Going back once is not enough, as the stack may hold several screens.
    while (appNavigation.canGoBack()) appNavigation.goBack();
  });

// The stored consent is of an older version, so the question must come although something was
// agreed to before.
test('nothing runs before consent, and consent is asked for once', () =>
  withApp(
    async app => {
      const { page, control, picture } = app;
      const agree = button(app, '同意并继续');
      await agree.waitFor();
      await picture('consent');
      await button(app, '暂不同意').click();
      await page.getByText('暂未同意').waitFor();
      await picture('consent-declined');
      await button(app, '重新了解并选择').click();

      // The wait for the popup begins together with the click; begun afterwards, it could miss a
      // window that opens at once.
      const [privacy] = await Promise.all([
        page.waitForEvent('popup'),
        page.getByRole('link', { name: '《隐私政策》' }).click(),
      ]);
      await privacy.getByRole('heading', { name: '隐私政策' }).waitFor();
      await privacy.close();

      await page.evaluate(() => {
        // Only the next write fails: the replacement puts the real `setItem` back before it
        // throws, so the second tap on the same button can succeed.
        const set = Storage.prototype.setItem;
        Storage.prototype.setItem = () => {
          Storage.prototype.setItem = set;
          throw new Error('full');
        };
      });
      await agree.click();
      await page.getByText('未能保存您的选择，请重试').waitFor();
      // Up to here the member has declined, read the policy and agreed without the choice being
      // saved. None of that may have led to a call.
      assert.deepEqual((await control()).calls, []);

      await agree.click();
      await button(app, '约课').waitFor();
      assert.equal(await page.evaluate(() => localStorage.privacyAgreementVersion), '2026-08-06');

      await page.reload();
      await button(app, '约课').waitFor();
      // `count` does not wait, so the tab bar must be there first; otherwise zero would merely
      // mean that the page is still empty.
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
    // These answers take 2.5 s, while the portal's refusal comes without that delay: the message
    // has to appear beside requests that are still open.
    for (const path of ['user/self', 'virtualOrder/purchased'])
      await control({ fault: { path, delay: 2500 } });
    // `commit` returns as soon as the navigation has begun to be received. Waiting for the load
    // event could hide how long the member sees nothing.
    await page.reload({ waitUntil: 'commit' });
    await page.getByText(refused.msg).first().waitFor();
    await page.getByRole('link', { name: '视频课' }).waitFor();
    await control({ clearFaults: true });
    await picture('start-expired');

    await signIn(app);
    // A browser has few connections at a time, and its screens come over one, too.
    for (const path of ['/user/', '/page/', '/virtualOrder/'])
      await control({ fault: { path, delay: 40_000 } });
    await page.reload({ waitUntil: 'commit' });
    // The two time limits add up to 30 s, less than the 40 s of the delayed answers, so the tab
    // and the member's name must show without them.
    await button(app, '我的').click({ timeout: 20_000 });
    await page.getByText('林小舞').waitFor({ timeout: 10_000 });
    await picture('start-slow');
  }));

test('the five tabs', () =>
  withApp(async app => {
    const { page, picture, errors } = app;
    for (const name of ['发现', '音乐', '约课', '文章', '我的']) {
      await button(app, name).click();
      await page.locator('[role=button][aria-current=true]', { hasText: name }).waitFor();
    }
    await page.waitForTimeout(500);
    await picture('tabs');
    assert.deepEqual(errors, []);
  }));

test('every screen opens by its name and goes back', () =>
  withApp(async app => {
    await button(app, '发现').waitFor();
    // Guards the pattern above: if it matched fewer lines, the loop would pass over the missing
    // screens in silence. A new route needs a new number here.
    assert.equal(routes.length, 130);
    for (const name of routes) {
      assert.equal(await openAll(app, name), name);
      await backToTabs(app);
      assert.equal(await openAll(app), 'Home');
    }
    // An unknown name must leave the app where it is.
    assert.equal(await openAll(app, 'no/such/screen'), 'Home');
  }));

/** What any of the screens is opened with. */
const ANYTHING = {
  id: 1,
  album_id: 1,
  category_id: 1,
  goods_id: 1,
  goods_sku_id: 1,
  goods_number: 1,
  order_goods_id: 1,
  points_exchange_id: 1,
  seckill_id: 4,
  gift_grant_id: 1,
  cart_ids: [1],
  refund_type: 2,
  comment_id: 5700,
  microblog_id: 5015,
  storeId: 'jingan',
  teacherId: 't1',
  courseId: 'c1',
  keywords: '舞',
  mark: 'favorit',
  url: '/media/page/用户协议.html',
  uri: '/media/video/1.mp4',
  images: [{ source: { uri: '/media/picture/parcel-600x400.png' } }],
  index: 0,
  orderInfo: { id: 1, order_sn: '1' },
  order_type: 1,
  pay_amount: '10.00',
  pay_type: 'balance',
};

test('every screen opens without an error, and a keyboard or a screen reader finds its way on it', async () => {
  const found: string[] = [];
  // One queue for the three runs below, 5 tabs and 130 routes. `shift` takes a name out without
  // awaiting, so no two runs get the same screen, and a run ends when the queue gives `undefined`.
  const left = ['HomeMain', 'Music', 'Checkin', 'Article', 'User', ...routes];
  const look = () =>
    withApp(async app => {
      await signIn(app);
      for (let name = left.shift(); name; name = left.shift()) {
        await open(app, name, ANYTHING);
        await app.page.evaluate(settled);
        const blocks = await app.page.evaluate(stumblingBlocks, platform !== 'web');
        found.push(...blocks.map(block => `${name}: ${block}`));
        // `splice(0)` empties the list while reading it, so an error is put down to the screen it
        // came up on and not to the following ones as well.
        found.push(...app.errors.splice(0).map(error => `${name}: ${error}`));
        await backToTabs(app);
      }
    });
  await Promise.all([look(), look(), look()]);
  // Findings are gathered and compared at the end, so that one failure shows the whole list
  // instead of stopping at the first screen.
  assert.deepEqual(found, []);
});

test("a tab's name closes the screens above the tabs", () =>
  withApp(async app => {
    const { page } = app;
    await button(app, '音乐').click();
    assert.equal(await openAll(app, 'cart', 'order/list', 'user/setting'), 'user/setting');
    await openAll(app, 'Checkin');
    // Asked again instead of using the answer of the call before, which is read directly after
    // `navigate`; this one also sees what the 30 ms have changed.
    assert.equal(await openAll(app), 'Checkin');
    await page.locator('[role=button][aria-current=true]', { hasText: '约课' }).waitFor();
    await openAll(app, 'Music', 'cart', 'Checkin');
    assert.equal(await openAll(app), 'Checkin');
    await openAll(app, 'Home', 'cart', 'HomeMain');
    assert.equal(await openAll(app), 'Home');
    // The name alone would not show a `cart` left underneath; that nothing is left to go back to
    // does.
    assert.equal(await page.evaluate(() => appNavigation.canGoBack()), false);
  }));

test("a web page under the app's header; a screen under the navigator's", () =>
  withApp(async app => {
    const { page, context, picture, url } = app;
    await button(app, '发现').waitFor();
    const address = `${url}/media/picture/parcel-600x400.png`;
    // In a browser the network stays on; elsewhere the web page first has to fail.
    await context.setOffline(platform !== 'web');
    await open(app, 'webView', { title: '物流信息', url: address });
    await page.getByRole('heading', { name: '物流信息' }).waitFor();
    if (platform !== 'web') {
      await button(app, '重新加载').waitFor();
      await picture('web-page-offline');
      // Nobody taps the reload button: the picture awaited next must come from the return of the
      // network alone.
      await context.setOffline(false);
    }
    await page.frameLocator('iframe').locator('img').waitFor();
    await picture('web-page');
    await tapBack(app);
    await button(app, '发现').waitFor();

    // Two made-up pages: an address ending in `first` offers 下一页, any other one shows 末页. Both
    // link to the second, so the visible text tells which page the frame is on.
    await page.route('**/pages/*', route =>
      route.fulfill({
        contentType: 'text/html; charset=utf-8',
        body: `<a href="/pages/second">${route.request().url().endsWith('first') ? '下一页' : '末页'}</a>
          <button style="position:fixed;bottom:0">同意</button>`,
      }),
    );
    await open(app, 'webView', { title: '物流信息', url: `${url}/pages/first` });
    const inPage = page.frameLocator('iframe');
    await inPage.getByText('下一页').click();
    await inPage.getByText('末页').waitFor();
    await picture('web-page-second');
    // Here the key for going back is played by Escape. The first press returns to the first page
    // within the frame, the second closes the screen. The arrow in the header leaves at once,
    // whatever pages were visited.
    if (process.env.PHONE === 'android') {
      // Away from the page, which would keep the key to itself.
      await page.getByRole('heading', { name: '物流信息' }).click();
      await page.keyboard.press('Escape');
      await inPage.getByText('下一页').waitFor();
      await page.keyboard.press('Escape');
    } else await tapBack(app);
    await button(app, '发现').waitFor();

    await openAll(app, 'goods/evaluateList');
    await page.getByRole('heading', { name: '全部评价' }).waitFor();
    await picture('navigator-header');
  }));

test("a browser's screens have titles, and one that cannot be loaded can be tried again", () =>
  withApp(async app => {
    const { page, context, picture } = app;
    await button(app, '发现').waitFor();
    // The screen's code is a script of its own, loaded when the screen is opened. Blocking it
    // makes the loading fail, and the block must be lifted before the retry.
    await context.route('**/UserSettingImpl*.js', route => route.abort());
    await openAll(app, 'user/setting');
    await page.getByText('页面打开失败，请重试').waitFor();
    await picture('screen-failed');
    await context.unroute('**/UserSettingImpl*.js');
    await button(app, '重试').click();
    await page.getByText('设置').waitFor();
    await page.waitForFunction(() => document.title === '设置 · Orvelle');
  }));

/** What the app has told the crash service of its failures. */
async function reported({ control }: App) {
  const { crashReports } = await control();
  // A report is text in lines: one describing an item, the next holding its content. As `.` stops
  // at a line's end, the group is just the line after the `event` header. Reports without an event
  // give `undefined` and are dropped below.
  const events = crashReports.map(report => /\{"type":"event".*\n(.*)/.exec(report)?.[1]);
  return events.filter(event => event !== undefined).map(event => JSON.parse(event).extra.source);
}

test('what cannot be drawn or read is reported once, without anything of the member', () =>
  withApp(async app => {
    const { page, control } = app;
    await signIn(app);
    const answer = (path: string, result: object) =>
      page.route(`**/server/${path}*`, route => route.fulfill({ json: { code: 0, msg: '', result } }));
    // Takes `unknown` so that an object can be passed where a text belongs.
    const title = (text: unknown) => ({ type: 'title', options: { title: text } });
    // The first title cannot be drawn; the second must still appear, so one bad block may not take
    // the page down with it.
    await answer('page/info', { id: 77, name: '', body: [title({ odd: '' }), title('其余的内容')] });
    await answer('order/info', {});

    await open(app, 'page/detail', { id: 77 });
    await told(app, '其余的内容');
    await open(app, 'order/detail', { id: 2 });
    await told(app, '请求失败，请稍后重试');
    await open(app, 'order/shareGoods', { id: 2 });
    await told(app, '页面打开失败，请重试');
    // In the order of the three screens above: a block that cannot be drawn, an answer that cannot
    // be read, a screen that fails. The exact list also rules out a second report of the same
    // failure.
    await becomes(() => reported(app), ['screen', 'load', 'screen']);

    const token = await page.evaluate(() => JSON.parse(localStorage.getItem('token') ?? '').access_token);
    const all = (await control()).crashReports.join('\n');
    // The token is read from the running app, as it is not known beforehand. The reports are
    // searched as raw text, so a secret is found in any field.
    for (const secret of [token, SAMPLE.username, SAMPLE.password, '林小舞']) assert(!all.includes(secret));
  }));
