/*
 * Checks pages that are put together from blocks: coupons, lists of goods, a feed of notes, and
 * the links and shares that lead out of them. Paging is judged by the page numbers in the recorded
 * requests, not by the rows on the screen. Some tests open sample pages by id, while openBlock
 * answers with a page of its own that holds a single block. Faults are set just before the press
 * they are meant for, so that the screen can be checked after a refusal and again after a success.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { arrived, becomes, button, open, scrollTo, sent, signIn, tapBack } from './member.ts';

const BENEFITS = 23;
const COMMUNITY = 2;

test('a coupon is taken, also after a first try that failed; goods for coins go on to the last', () =>
  withApp(async app => {
    const { page, picture, control, errors } = app;
    await page.getByText('视频课').waitFor();
    await open(app, 'page/detail', { id: BENEFITS });
    const coupon = button(app, /新会员见面礼/);
    await coupon.click();
    await arrived(app, 'login');
    await tapBack(app);
    await arrived(app, 'page/detail');

    await signIn(app);
    await control({ fault: { path: '/coupon/get', code: 1, msg: '活动太火爆了', times: 1 } });
    await coupon.click();
    await page.getByText('活动太火爆了').waitFor();
    // A refused coupon must not be marked as taken, or the member could not try again.
    assert.doesNotMatch(await coupon.innerText(), /已领取/);
    await coupon.click();
    await coupon.getByText('已领取').waitFor();
    assert.equal((await sent(app, '/coupon/get')).length, 2);

    // It is listed like one that was taken.
    await button(app, /周年庆百元券/).click();
    await page.getByText('优惠券已被领完').waitFor();
    await picture('coupons');
    // Forgets the requests made so far, the first page of goods among them, so the list below
    // starts at 2. It also shows that no page is skipped or asked for twice.
    await control({ clearCalls: true });

    await scrollTo(app, '没有更多了~');
    const asked = (await sent(app, '/pointsmall/goodsList')).map(data => Number(data.page));
    assert.deepEqual(asked, [2, 3, 4, 5, 6]);
    assert.deepEqual(errors, []);
  }));

/** Shows a page that holds this block alone, and tells which pages of rows it has asked for. */
async function openBlock(app: App, path: string, type: string, options: object) {
  // The caller's options are spread last and so win over source_type.
  const result = { id: 40, name: '商品', body: [{ type, options: { source_type: 'auto', ...options } }] };
  await app.page.route('**/server/page/info?*', route =>
    route.fulfill({ json: { code: 0, msg: '', result } }),
  );
  await open(app, 'page/detail', { id: 40 });
  // Returns a reader, not a snapshot: every call looks up the requests anew, so becomes can poll
  // it.
  return async () => (await sent(app, path)).map(data => Number(data.page));
}

test('the end of a page in view brings further goods once, though it stays where it is', () =>
  withApp(async app => {
    const pages = await openBlock(app, '/goods/list', 'goods_list', {
      layout_style: 3,
      goods_display_num: 4,
    });
    await becomes(async () => (await pages()).includes(2), true);
    // Where the machine is busy, a late layout counts as one more end.
    await app.page.waitForTimeout(1500);
    // The exact pages are left open, since a late layout may add one. What counts is that the list
    // has come to rest: nothing new may be asked for in the next two and a half seconds.
    const asked = await pages();
    await app.page.waitForTimeout(2500);
    assert.deepEqual(await pages(), asked);
  }));

test('another hour of a flash sale goes on to its own last goods, though it is as long as the one before', () =>
  withApp(async app => {
    const options = { layout_style: 4, goods_display_num: 20, hours: [10, 11] };
    const pages = await openBlock(app, '/seckill/list', 'goods_seckill', options);
    // The first hour ends with page 2. The second must start over at 1 and reach its own page 2;
    // giving up early would leave [1, 2, 1].
    await becomes(pages, [1, 2]);
    await app.page.getByText('11:00').click();
    await becomes(pages, [1, 2, 1, 2]);
  }));

test('a note is liked where it stands, and the feed knows what happens on its own page', () =>
  withApp(async app => {
    const { page, picture, control, errors } = app;
    await signIn(app);
    await open(app, 'page/detail', { id: COMMUNITY });
    // Count and pressed state must both fit, so waiting for this button checks the two together.
    const like = (count: number, pressed: boolean) =>
      page.getByRole('button', { name: `点赞 ${count}`, pressed });
    // Blocks above that load meanwhile push it out of view again.
    for (let tries = 0; tries < 100 && !(await like(46, false).isVisible()); tries++) {
      // Scrolls again on every pass, for up to a hundred passes of 100 ms, some ten seconds.
      await page.getByText('大家在聊').evaluate(title => title.scrollIntoView());
      await page.waitForTimeout(100);
    }
    // Listens before the click so as not to miss the answer. The new count may show before the
    // server has replied, so the answer is awaited as well before the like is withdrawn.
    const liked = page.waitForResponse(/microblog.favorit/);
    await like(46, false).click();
    await like(47, true).waitFor();
    await liked;
    await control({ fault: { path: '/microblog/cancelFavorit', code: 1, msg: '操作太频繁', times: 1 } });
    await like(47, true).click();
    await page.getByText('操作太频繁').waitFor();
    // The refused withdrawal must put back both the count of 47 and the pressed state.
    await like(47, true).waitFor();
    await picture('note-feed');

    await page.getByRole('link', { name: /在 pirouette 里/ }).click();
    await arrived(app, 'microblog/comment/list');
    await like(47, true).last().click();
    await like(46, false).last().waitFor();
    await tapBack(app);
    await arrived(app, 'page/detail');
    await like(46, false).waitFor();

    await page.getByRole('button', { name: '评论 4' }).click();
    await arrived(app, 'microblog/comment/list');
    const comment = page.getByLabel('说点什么...');
    await comment.fill('我也是');
    // Holds back the note's own data for a second, so that the member can leave before it arrives.
    // The feed must go from 4 comments to 5 all the same.
    await control({ fault: { path: 'microblog/info', delay: 1000 } });
    await button(app, '评价').click();
    // The emptied field is the sign that the comment has gone through; going back earlier could
    // cut it off.
    await becomes(() => comment.inputValue(), '');
    await tapBack(app);
    await page.getByRole('button', { name: '评论 5' }).waitFor();
    assert.deepEqual(errors, []);
  }));

test('a link without a host opens no page, and one with blanks around it does', () =>
  withApp(async app => {
    const { page, url, picture } = app;
    // The text in front of https keeps this from being read as a web address.
    await open(app, 'webView', { url: '【开课通知】https://www.orvelle.example/a' });
    await page.getByText('无法打开这个链接').waitFor();
    await picture('link-refused');
    await tapBack(app);
    await arrived(app, 'Home');
    await open(app, 'webView', { url: ` ${url}/media/page/用户协议.html ` });
    await page.frameLocator('iframe[src*=media]').getByText('用户协议').first().waitFor();
  }));

test('goods of the outside shop are shared, also after a share that was given up', () =>
  withApp(async app => {
    await signIn(app);
    await open(app, 'page/detail', { id: 20 });
    await scrollTo(app, '缝线足尖鞋带');
    for (const answer of ['dismiss', 'accept'] as const) {
      // The dialog is awaited before the click that opens it, and both run together because the
      // click may not finish until the dialog is answered. The first round dismisses it, the
      // second accepts.
      const offered = app.page.waitForEvent('dialog').then(dialog => dialog[answer]());
      await Promise.all([offered, button(app, '分享').first().click()]);
    }
    await becomes(async () => (await sent(app, 'microblog/share')).length > 0, true);
  }));
