/*
 * Follows members and guests through the shop in a browser: picking a variant, flash sales,
 * favourites, reviews, search, and the handling of pictures. The tests act through the screen and
 * then compare what it shows with the requests that `sent` returns, mostly to prove that a double
 * tap or a failure sent nothing extra. Whatever ends a wait, such as a download or a request, is
 * listened for before the tap that causes it. titles, prices and endsAt read the screen again at
 * each call, which lets `becomes` repeat them until a change has arrived.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { isDeepStrictEqual } from 'node:util';
import type { Locator } from 'playwright-core';
import { type App, CONSENT, withApp } from './app.ts';
import { arrived, becomes, button, leaveSignIn, open, passTime, sent, signIn, tapBack } from './member.ts';

/**
 * In seconds, as passTime is given them.
 */
const HOUR = 3600;

async function goods(app: App, id: number) {
  await open(app, 'goods/detail', { id });
}
/**
 * Exact, since a name such as 36 would otherwise be found inside a longer one too.
 */
const value = ({ page }: App, name: string) => page.getByRole('radio', { name, exact: true });
/** The picker lies over buttons of the same name. */
const inPicker = (app: App, name: string) => button(app, name).last();

test('a variant is chosen, put into the cart and bought at once', () =>
  withApp(async app => {
    const { page, picture, context } = app;
    await signIn(app);
    await goods(app, 1);
    const choose = page.getByText('已选', { exact: true });
    await choose.click();
    await value(app, '36').waitFor();
    // The phone's back button closes what lies over the screen, not the screen.
    await page.keyboard.press('Escape');
    await value(app, '36').waitFor({ state: 'detached' });
    await arrived(app, 'goods/detail');
    await choose.click();
    await value(app, '36').click();
    await value(app, '加宽').click();
    await page.getByText('已选：36 加宽').waitFor();
    // 36 in the wide fitting is sold out: both values can be chosen, but the button says so and
    // can't be pressed.
    assert(await button(app, '没有库存了').first().isDisabled());
    // Only the size changes; 加宽 stays chosen, so the price of the new pair shows without another
    // tap.
    await value(app, '37').click();
    await page.getByLabel('¥488.00').waitFor();
    // A second tap on a chosen value takes it back. The variant is incomplete again, so the picker
    // asks for the width and the cart is closed.
    await value(app, '加宽').click();
    await page.getByText('请选择楦宽').waitFor();
    assert(await inPicker(app, '加入购物车').isDisabled());
    await value(app, '加宽').click();
    await button(app, '增加数量').click();
    await picture('shop-picker');
    // The tap without a network must be told to the member and leave the picker as it is, with
    // variant and quantity, for the next try.
    await context.setOffline(true);
    await inPicker(app, '加入购物车').click();
    await page.getByText(/网络/).first().waitFor();
    await context.setOffline(false);
    await inPicker(app, '加入购物车').dblclick();
    await page.getByText('已加入').waitFor();
    const [{ goods_sku_id, quantity } = {}, ...more] = await sent(app, 'cart/add');
    // Variant 108 twice, from one tap on 增加数量, and a single request for the failed tap and the
    // double tap together.
    assert.deepEqual([goods_sku_id, quantity, more.length], [108, 2, 0]);
    await page.getByText('鞋码:37,楦宽:加宽').waitFor();

    await button(app, /^积分兑换.*到手价/).click();
    await button(app, '确定').click();
    await arrived(app, 'cart/orderFill');
    const [set] = await sent(app, 'cart/edit');
    // Buying at once sets the quantity to 1, although two of the same variant have just gone into
    // the cart.
    assert.deepEqual([set?.goods_sku_id, set?.quantity], [108, 1]);
  }));

test('a flash sale begins while the member waits for it', () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    await passTime(app, 25 * HOUR);
    await goods(app, 20);
    await page.getByText('距开始还剩').waitFor();
    assert(await button(app, '暂未开始').isDisabled());
    await picture('shop-sale-ahead');
    // Two seconds short of the hour, which makes 25 × 3600 + 3598 = 93598 seconds in all. The rest
    // runs by while the test waits, and the button has to change without the goods being opened
    // again.
    await passTime(app, HOUR - 2);
    await button(app, '立即抢购').waitFor();
    await page.getByText('距结束还剩').waitFor();
    await button(app, '立即抢购').click();
    await button(app, '确定').click();
    await arrived(app, 'seckill/orderFill');
  }));

test('a guest signs in to keep a goods; without a network it says so', () =>
  withApp(async app => {
    const { page, context } = app;
    await goods(app, 5);
    await button(app, '收藏').last().click();
    await arrived(app, 'login');
    await signIn(app);
    // Opened anew, as the guest's tap on 收藏 led to the sign-in.
    await goods(app, 5);
    await button(app, '收藏').last().click();
    await button(app, '取消收藏').waitFor();
    await context.setOffline(true);
    await button(app, '取消收藏').click();
    await page.getByText(/网络/).first().waitFor();
    // The removal failed, so the goods must still count as kept.
    await button(app, '取消收藏').waitFor();
    await goods(app, 6);
    await button(app, '重新加载').waitFor();
    // Nobody taps 重新加载: the screen has to fill by itself once the network is back.
    await context.setOffline(false);
    await page.getByText('鹭羽 排练厅羽绒暖鞋 防滑底').first().waitFor();
  }));

test('the video of a goods plays at the first tap', () =>
  withApp(async app => {
    await goods(app, 29);
    await button(app, '播放').click();
    // The clock at one second shows that the video runs; a player that is merely open would stand
    // at zero.
    await app.page.getByText('00:00:01').waitFor();
  }));

test('reviews are read by kind', () =>
  withApp(async app => {
    const { page, picture } = app;
    await goods(app, 1);
    await button(app, '查看全部评价').click();
    await arrived(app, 'goods/evaluateList');
    // The second press reads them anew.
    for (const _ of ['', '']) {
      await page.waitForTimeout(500);
      // A fresh wait in each round, so the second one can't be met by the first round's request.
      const asked = page.waitForRequest(/type=negative/);
      await page.getByRole('tab', { name: '差评' }).click();
      await asked;
      await page.getByText('盒子压坏了').last().waitFor();
    }
    // In order: the three reviews on the goods' own screen, the full list, and one request for
    // each press of 差评. The rows go through Number so that text and numbers compare alike.
    assert.deepEqual(
      (await sent(app, 'goods/evaluateList')).map(({ type, rows }) => [type, Number(rows)]),
      [
        [undefined, 3],
        [undefined, 20],
        ['negative', 20],
        ['negative', 20],
      ],
    );
    await picture('shop-reviews');
  }));

/**
 * Waits for the first goods, because allInnerTexts takes what is there at once and would give an
 * empty list while the results load.
 */
const titles = async ({ page }: App) => {
  await page.getByRole('link').filter({ hasText: '¥' }).first().waitFor();
  return page.getByRole('link').filter({ hasText: '¥' }).allInnerTexts();
};
/**
 * The pattern allows space between the yuan and the cents, and the two are joined before they are
 * read: "¥ 328 .00" gives 328. A text without a price gives NaN.
 */
const prices = async (app: App) =>
  (await titles(app)).map(text => Number(/¥\s*(\d+)\s*(\.\d\d)/.exec(text)?.slice(1).join('')));

test('goods are found by keyword, sorted and filtered, and the keyword is remembered', () =>
  withApp(async app => {
    const { page, picture, context } = app;
    await open(app, 'search/index');
    await page.getByPlaceholder('请输入商品关键字').fill('足尖鞋');
    await button(app, '搜索').click();
    await arrived(app, 'search/result');
    await titles(app);
    await button(app, '价格').click();
    // The former order stays in view until the answer comes, so the prices are read again until
    // they match a sorted copy of themselves.
    await becomes(async () => {
      const found = await prices(app);
      return isDeepStrictEqual(
        found,
        found.toSorted((a, b) => a - b),
      );
    }, true);
    await button(app, '品牌').click();
    await page.getByRole('checkbox', { name: '云步' }).click();
    await picture('shop-brands');
    await button(app, '确 定').click();
    // Goods of another brand have to be gone first, or the loop below could read the results from
    // before the filter.
    await page.getByText('半脚尖 硅胶足尖鞋护垫').waitFor({ state: 'detached' });
    for (const text of await titles(app)) assert.match(text, /云步/);
    // Page and rows are left out, so that only the filters are compared. Three searches also mean
    // that ticking a brand sends nothing before it is confirmed.
    const searches = (await sent(app, 'goods/list')).map(({ page: _, rows, ...filters }) => filters);
    assert.deepEqual(searches, [
      { keywords: '足尖鞋', sort_type: 0, brand_ids: [], category_ids: [] },
      { keywords: '足尖鞋', sort_type: 1 },
      { keywords: '足尖鞋', sort_type: 1, brand_ids: [1] },
    ]);
    await context.setOffline(true);
    await button(app, '销量').click();
    await button(app, '重新加载').waitFor();
    // As on the goods' screen, the results return without a tap on 重新加载.
    await context.setOffline(false);
    assert.match((await titles(app))[0] ?? '', /云步/);
    await tapBack(app);
    await arrived(app, 'search/index');
    await button(app, '足尖鞋').waitFor();
    await button(app, '清空搜索历史').click();
    await page.getByText('暂无', { exact: true }).waitFor();
  }));

test('goods are found by category and by brand', () =>
  withApp(async app => {
    const { page, picture } = app;
    await open(app, 'category/index');
    await page.getByRole('tab', { name: '舞服' }).click();
    await page.getByRole('link', { name: '舞裙' }).click();
    await arrived(app, 'goods/list');
    // Joined into one text, so a single goods with TUTU in it is enough here; the brand's results
    // below are checked one by one.
    assert.match((await titles(app)).join(), /TUTU/);

    await open(app, 'categoryPage/portal');
    await page.getByRole('tab', { name: '品牌' }).click();
    await page.getByRole('link', { name: 'Maison Aubade' }).click();
    await arrived(app, 'search/result');
    for (const text of await titles(app)) assert.match(text, /Maison/);
    await picture('shop-brand-results');
    await page.getByRole('link', { name: /丝绒高领/ }).click();
    await page.getByText('查看品牌商品').click();
    await page.getByText('法国里昂的舞台服装工坊').waitFor();
  }));

test('a goods is taken out of the favourites', () =>
  withApp(async app => {
    const { page } = app;
    await signIn(app);
    await open(app, 'collect/goods');
    const first = page.getByRole('link', { name: /晨雾/ });
    const box = await first.boundingBox();
    assert(box);
    // A swipe to the left by 240 pixels, from 300 to 60 within the row. The twelve steps give the
    // row a movement to follow instead of one jump, and two pixels downwards are too few to make
    // it a scroll.
    await page.mouse.move(box.x + 300, box.y + 40);
    await page.mouse.down();
    await page.mouse.move(box.x + 60, box.y + 42, { steps: 12 });
    await page.mouse.up();
    await button(app, '移出收藏').first().click();
    await first.waitFor({ state: 'detached' });
    // The other way out of the favourites, from the goods itself: the list must have noticed by
    // the time the member is back.
    await page.getByRole('link', { name: /双肩包/ }).click();
    await button(app, '取消收藏').click();
    await button(app, '收藏').waitFor();
    await tapBack(app);
    await page.getByRole('link', { name: /双肩包/ }).waitFor({ state: 'detached' });
  }));

test('who cannot swipe a row aside opens its menu', () =>
  withApp(async app => {
    await signIn(app);
    await open(app, 'collect/goods');
    const goods = app.page.getByRole('link', { name: /鹭羽/ });
    // The right button asks for the context menu, so the row needs no drag.
    await goods.click({ button: 'right' });
    await button(app, '移出收藏').click();
    await goods.waitFor({ state: 'detached' });
  }));

test('a guest signs in before choosing, and a flash sale gives no more than its limit', () =>
  withApp(async app => {
    const { page, picture } = app;
    await goods(app, 1);
    await button(app, '加入购物车').click();
    await arrived(app, 'login');
    await tapBack(app);
    await arrived(app, 'goods/detail');
    // Turning back from the sign-in gives up the tap as well: the picker must not open.
    assert.equal(await button(app, '确定').count(), 0);
    await button(app, '加入购物车').click();
    await arrived(app, 'login');
    await signIn(app);
    await leaveSignIn(app);
    // After a sign-in the picker is there without another tap on 加入购物车, so what the guest began
    // goes on.
    await button(app, '确定').click();
    await page.getByText('已加入').waitFor();

    await goods(app, 7);
    await button(app, '立即抢购').click();
    // From one, three taps would come to 4; the sale stops at 2.
    for (let tap = 0; tap < 3; tap++) await button(app, '增加数量').click();
    assert.equal(await page.getByLabel('数量', { exact: true }).innerText(), '2');
    await picture('shop-sale-limit');
  }));

test('goods have room for large type and, on a phone that is unfolded, take the whole width; a carousel stays at its picture', () =>
  withApp(
    async app => {
      const { page, picture } = app;
      await open(app, 'goods/list', { category_id: 1 });
      const inSecondColumn = page.getByRole('link', { name: /初雪/ });
      await inSecondColumn.waitFor();
      const title = await inSecondColumn.getByText(/初雪/).boundingBox();
      const price = await inSecondColumn.getByLabel('¥328.00').boundingBox();
      // Both boxes are measured from the top of the view, so the title has to end at or above the
      // line where the price starts.
      assert(title && price && title.y + title.height <= price.y);
      await goods(app, 1);
      const second = button(app, '商品图片').nth(1);
      await second.scrollIntoViewIfNeeded();
      // The carousel has noticed once it has what comes after.
      await button(app, '商品图片').nth(2).waitFor({ state: 'attached' });
      await page.setViewportSize({ width: 720, height: 800 });
      // The second picture has to end at the new right edge. A carousel that kept its old offset
      // in pixels would leave it elsewhere, between two pictures.
      await endsAt(second, 720);
      await picture('shop-unfolded');
      await tapBack(app);
      // In the list the second column ends 15 pixels short of the 720, which is the margin.
      await endsAt(inSecondColumn, 705);
    },
    { stored: { ...CONSENT, playedType: '1.3' } },
  ));

test('two fingers enlarge a picture, and a long press saves it in the format that its name says', () =>
  withApp(async app => {
    const { page, context, picture } = app;
    await goods(app, 1);
    await button(app, '商品图片').first().click();
    const shown = page.getByRole('dialog').locator('img').first();
    await shown.waitFor();
    await page.waitForTimeout(500);
    const before = await shown.boundingBox();
    // Playwright's mouse is a single pointer, so two fingers have to be sent through the browser's
    // own protocol.
    const browser = await context.newCDPSession(page);
    // Each number is one finger's x, and its place in the list is the finger's id, so the order
    // must stay the same throughout a gesture. No numbers means that all fingers are lifted.
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xs: number[]) =>
      browser.send('Input.dispatchTouchEvent', { type, touchPoints: xs.map((x, id) => ({ x, y: 400, id })) });
    await touch('touchStart', 175);
    await touch('touchStart', 175, 215);
    // The fingers start 40 pixels apart, at 175 and 215, and end at 75 and 315, which is 240: six
    // times as far. The pauses of about a frame let the page draw between the moves.
    for (let way = 10; way <= 100; way += 10) {
      await touch('touchMove', 175 - way, 215 + way);
      await page.waitForTimeout(16);
    }
    await touch('touchEnd');
    // The picture may still be moving after the fingers have left, and would be measured too
    // early.
    await page.waitForTimeout(500);
    await picture('shop-picture-enlarged');
    const after = await shown.boundingBox();
    assert((after?.width ?? 0) > 2 * (before?.width ?? 0), `${after?.width} is not twice ${before?.width}`);

    await page.mouse.move(175, 400);
    // Held down until the menu appears, since a release before that would be a plain tap.
    await page.mouse.down();
    await page.getByText('保存到相册').waitFor();
    await page.mouse.up();
    const saved = page.waitForEvent('download');
    await page.getByText('保存到相册').click();
    const download = await saved;
    assert.match(download.suggestedFilename(), /\.png$/);
    const file = readFileSync(await download.path());
    // A PNG file starts with a byte outside ASCII, followed by these three letters. The content is
    // therefore checked against the ending, not just the name.
    assert.equal(file.toString('latin1', 1, 4), 'PNG');
  }));

/** Waits until the right edge is there. */
const endsAt = (item: Locator, right: number) =>
  becomes(async () => {
    // An item that isn't visible has no box; the null then equals no edge, and the wait goes on.
    const box = await item.boundingBox();
    return box && Math.round(box.x + box.width);
  }, right);
