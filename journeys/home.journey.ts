/*
 * Follows a member over Home and over pages made of blocks: the links, scrolling, failed loads,
 * missing pages, banners and long pages. Each test runs in its own withApp call, sets up faults
 * through control or answers page requests itself, and then waits for what the screen shows. How
 * often the app asked is checked through asked, so the order of clearing, counting and opening
 * matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { arrived, becomes, button, goBack, open, sent, signIn } from './member.ts';

const openPage = (app: App, id: number | string) => open(app, 'page/detail', { id });

/** Waits until the app shows a screen, named as "page/detail 12". */
const shown = ({ page }: App, screen: string) =>
  page.waitForFunction(wanted => {
    // This body runs in the browser, where appNavigation is a global. It cannot see variables of
    // the test, so the wanted screen is handed over as an argument.
    const { name, params } = appNavigation.getCurrentRoute();
    // A route without an id is matched by its bare name. With an id of 1 it reads "checkin/detail
    // 1", whether the id is a number or a string.
    return wanted === (params?.id === undefined ? name : `${name} ${params.id}`);
  }, screen);

/**
 * Earlier requests of the same test are in this number too, so a test that cares about one step
 * counts before it and subtracts, or clears the calls first.
 */
const asked = async (app: App, path: string) => (await sent(app, path)).length;

test('Home leads to everything that the studio links on it', () =>
  withApp(async app => {
    const { page, control, picture, errors } = app;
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
      // Names must match exactly, for 音乐 is also part of 把杆音乐, and 文章 part of 找文章.
      await page.getByRole('link', { name: text, exact: true }).click();
      await shown(app, screen);
      // Music and Article are left through the 发现 button and the others by going back, so that the
      // next round finds the links of Home again.
      if (screen === 'Music' || screen === 'Article') await button(app, '发现').click();
      else await goBack(app);
    }
    // Both taps of a double tap arrive before the next screen covers the link.
    await page.getByRole('link', { name: '把杆练习曲 · 晨光' }).evaluate((link: HTMLElement) => {
      link.click();
      link.click();
    });
    await shown(app, 'album/info 1');
    await goBack(app);
    // One step back has to be enough. Had the second tap opened the album once more, that second
    // screen would still be in the way here.
    await arrived(app, 'Home');

    await button(app, '搜索').click();
    await arrived(app, 'lesson/search');
    await goBack(app);
    await button(app, '消息').click();
    await arrived(app, 'login');
    await goBack(app);
    await signIn(app);
    await button(app, '消息').click();
    await arrived(app, 'message/system');
    await goBack(app);

    // Drawn anew, a long page would lose its place.
    await open(app, 'album/info', { id: 1 });
    // The answer is held back for a second, so that the member leaves the album while the request
    // is still under way.
    await control({ fault: { path: 'microblog/favorit', delay: 1000 } });
    // Listening starts before the tap, so the response cannot slip by before anyone waits for it.
    const liked = page.waitForResponse(/microblog.favorit/);
    await button(app, '收藏').click();
    await becomes(() => asked(app, 'microblog/favorit'), 1);
    await goBack(app);
    await liked;
    // Leaves time for a late reaction to the answer, such as another request for the portal, which
    // the count below would reveal.
    await page.waitForTimeout(500);
    // Once for the guest, once for the member.
    assert.equal(await asked(app, '/page/portal'), 2);
    assert.deepEqual(errors, []);
  }));

/** Runs in the page: where its long view stays empty, all the way down and back. */
async function findEmpty(least: number) {
  // Lists the element and its ancestors from the inside out, so find yields the innermost
  // scrolling view under the point 200, 400.
  const parents = (one: Element | null): Element[] => (one ? [one, ...parents(one.parentElement)] : []);
  const view = parents(document.elementFromPoint(200, 400)).find(
    one => getComputedStyle(one).overflowY === 'auto' && one.scrollHeight > one.clientHeight,
  );
  // Only a leaf with text or an image counts as drawn. A bare box does not, so blank rows are not
  // mistaken for content.
  const isDrawn = (one: Element | null) =>
    one?.children.length === 0 && (one.textContent || one.matches('img'));
  // Probes 30 heights, from 200 to 635 in steps of 15, at four places across. One hit is enough.
  const drawn = () =>
    Array.from({ length: 30 }, (_, row) => 200 + row * 15).some(y =>
      [30, 100, 200, 300].some(x => isDrawn(document.elementFromPoint(x, y))),
    );
  const empty: number[] = [];
  // Goes down first, then up. The limit is read anew at each turn: 50 turns while the view is no
  // taller than least, 20 once it is. Twenty turns of 700 cover 14000 pixels.
  for (const step of [700, -700]) {
    // On a busy machine the rows come later.
    for (let turn = 0; view && turn < (view.scrollHeight > least ? 20 : 50); turn++) {
      view.scrollTop += step;
      const atEnd = view.scrollTop + view.clientHeight > view.scrollHeight - 100;
      // Further rows are asked for a moment after the end was reached.
      await new Promise(done => setTimeout(done, atEnd ? 900 : 100));
      // Late rows get up to 20 further waits of 100 ms, and only a view still blank after them is
      // noted.
      for (let wait = 0; wait < 20 && !drawn(); wait++) await new Promise(done => setTimeout(done, 100));
      if (!drawn()) empty.push(view.scrollTop);
    }
  }
  // Without a scrolling view the height is 0, so the caller's check of the height fails instead of
  // passing on an empty list.
  return { height: view?.scrollHeight ?? 0, empty };
}

test('Home is drawn wherever the member scrolls', () =>
  withApp(async ({ page }) => {
    await page.getByText('把杆练习曲 · 晨光').waitFor();
    // The function is sent to the page as source, so it may use nothing from outside itself but
    // this argument.
    const { height, empty } = await page.evaluate(findEmpty, 8000);
    assert.ok(height > 8000);
    assert.deepEqual(empty, []);
  }));

test('slow and failed blocks', () =>
  withApp(async app => {
    const { page, context, picture, control } = app;
    await page.getByText('把杆练习曲 · 晨光').waitFor();
    // One block fails while the other waits three seconds, so the picture below can show both
    // conditions at once.
    await control({ fault: { path: '/album/list', status: 500 } });
    await control({ fault: { path: '/lesson/list', delay: 3000 } });
    await page.reload();
    await page.getByText('加载失败，点按重试').scrollIntoViewIfNeeded();
    await picture('home-blocks-waiting');
    // Counted after the failed load, so that the one request more is the one made by the tap.
    const before = await asked(app, '/album/list');
    await control({ clearFaults: true });
    await page.getByText('加载失败，点按重试').click();
    await page.getByText('把杆练习曲 · 晨光').waitFor();
    assert.equal(await asked(app, '/album/list'), before + 1);

    await control({ fault: { path: '/album/list', status: 500 } });
    await page.reload();
    await page.getByText('加载失败，点按重试').waitFor();
    await control({ clearFaults: true });
    // Nobody taps this time: losing and regaining the network has to load the block. The fault is
    // cleared beforehand, or the new request would fail as well.
    await context.setOffline(true);
    await context.setOffline(false);
    await page.getByText('把杆练习曲 · 晨光').waitFor();
  }));

test('no network, and back', () =>
  withApp(async app => {
    const { page, context, picture, control } = app;
    const home = page.getByRole('link', { name: '视频课' });
    await home.waitFor();
    await control({ fault: { path: '/page/', drop: true } });
    await page.reload();
    await button(app, '重新加载').waitFor();
    await picture('home-failed');
    await context.setOffline(true);
    // A retry without a network has to end at the same button again, not at an endless wait.
    await button(app, '重新加载').click();
    await button(app, '重新加载').waitFor();
    await control({ clearFaults: true });
    // Home has to come back without a tap. The fault is already gone, so the first request after
    // this can succeed.
    await context.setOffline(false);
    await home.waitFor();
  }));

test('pages by their ids', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await page.getByText('视频课').waitFor();
    for (const [id, title] of [
      [11, '新会员指南'],
      [12, '秋季汇演《四季》'],
      ['13', '足尖评估日'],
      [20, '版块一览'],
    ] as const) {
      // Id 13 is passed as a string and the others as numbers, and both kinds have to open their
      // page.
      await openPage(app, id);
      await page.getByRole('heading', { name: title, exact: true }).waitFor();
      await page.waitForLoadState('networkidle');
      await picture(`page-${id}`);
    }
    await page.getByText('文字导航').scrollIntoViewIfNeeded();
    await control({ clearCalls: true });
    for (const id of [999, 0]) {
      await openPage(app, id);
      await page.getByText('页面不存在').last().waitFor();
    }
    // Two missing pages were opened since the calls were cleared, but just one request may have
    // gone out for them.
    assert.equal(await asked(app, '/page/info'), 1);
  }));

test('banners keep the shape of their pictures, and ask for few copies of them', () =>
  withApp(async app => {
    const { page, url, picture } = app;
    await page.getByText('把杆练习曲 · 晨光').waitFor();
    // Within this test the name stands for a list of picture addresses and hides the counting
    // helper above.
    const asked: string[] = [];
    page.on('request', request => request.url().includes('/wide-') && asked.push(request.url()));
    // Three layouts with two pictures each give six different addresses. Layout 1 with n = 2 gives
    // wide-12-1200x400.png.
    const shapes = [1, 2, 3].map(layout_style => {
      const data = [1, 2].map(n => ({
        img: { url: `${url}/media/picture/wide-${layout_style}${n}-1200x400.png` },
      }));
      return { type: 'image_ads', options: { layout_style }, data };
    });
    // A square icon of a banner's picture says nothing of its shape.
    const icons = {
      type: 'image_nav',
      options: { each_row_display: 2 },
      data: shapes.flatMap(({ data }) => data),
    };
    // Must be in place before the page is opened, since it answers the request that opening makes.
    await page.route('**/server/page/info?*', route =>
      route.fulfill({
        json: { code: 0, msg: '', result: { id: 40, name: '横幅', body: [...shapes, icons] } },
      }),
    );
    await openPage(app, 40);
    const banner = page.getByRole('link', { name: '活动 1' });
    // A banner without a box counts as height 0, so the comparison misses instead of throwing.
    const heights = () =>
      Promise.all([0, 1, 2].map(async n => Math.round((await banner.nth(n).boundingBox())?.height ?? 0)));
    await becomes(heights, [130, 130, 90]);
    // The heights are taken again after a pause, to catch a banner that changes its shape once its
    // picture is there.
    await page.waitForTimeout(1000);
    await picture('home-banners');
    assert.deepEqual(await heights(), [130, 130, 90]);
    // Six pictures, each used once as a banner and once as an icon, allow 6 × 2 = 12 requests.
    assert.ok(asked.length <= 12, `12 pictures and icons, ${asked.length} asked for`);
  }));

test('a long page asks only for the blocks that the member comes to', () =>
  withApp(async app => {
    const { page } = app;
    await page.getByText('把杆练习曲 · 晨光').waitFor();
    // The categories go round from 1 to 5, so 第 1 栏 and 第 6 栏 both ask for category 1.
    const body = Array.from({ length: 40 }, (_, place) => ({
      type: 'album',
      options: { title: `第 ${place + 1} 栏`, source_type: 'auto', category_ids: [(place % 5) + 1] },
    }));
    await page.route('**/server/page/info?*', route =>
      route.fulfill({ json: { code: 0, msg: '', result: { id: 40, name: '长页', body } } }),
    );
    const before = await asked(app, '/album/list');
    await openPage(app, 40);
    await page.getByText('第 1 栏').waitFor();
    await becomes(() => asked(app, '/album/list'), before + 6);
    // The wait above ends as soon as six is reached. Only a second look after a pause shows that
    // no more blocks follow by themselves.
    await page.waitForTimeout(1000);
    assert.equal((await asked(app, '/album/list')) - before, 6);
    await page.mouse.move(200, 500);
    for (let step = 0; step < 10; step++) {
      await page.mouse.wheel(0, 250);
      await page.waitForTimeout(100);
    }
    await page.waitForTimeout(1000);
    const lastInView = await page.evaluate(() => {
      // Takes leaves only, because a parent's textContent can read the same as its title's. Titles
      // already scrolled past the top count too.
      const titles = [...document.querySelectorAll('*')].filter(
        one => one.children.length === 0 && /^第 \d+ 栏$/.test(one.textContent ?? ''),
      );
      return titles.filter(one => one.getBoundingClientRect().top < innerHeight).length;
    });
    const seen = (await asked(app, '/album/list')) - before;
    // At least one block and at most two may be asked for ahead of the view: with 9 titles
    // reached, 10 or 11 requests pass.
    assert.ok(seen > lastInView && seen <= lastInView + 2, `${seen} asked, ${lastInView} seen`);
    // The steps down came to 2500 at most, so this reaches the top again. Blocks seen before must
    // not be asked for a second time.
    await page.mouse.wheel(0, -3000);
    await page.waitForTimeout(1000);
    assert.equal((await asked(app, '/album/list')) - before, seen);
  }));
