/*
 * Plays a member's way through the articles in a browser and checks the screens, the requests sent
 * and the errors collected. withApp hands its callback the running app, and that handle goes to
 * the helpers of member.ts, which press, sign in and wait for routes. The first test crosses from
 * list to article to full-screen video and back, so its later steps rest on the state left by
 * earlier ones. The last test puts hostile markup in place of the server's answer before it opens
 * the article.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withApp } from './app.ts';
import { arrived, becomes, button, open, sent, signIn, tapBack, told } from './member.ts';

const TITLE = '成人零基础学芭蕾，第一节课会发生什么';

test('an article is read, kept, and its video watched', () =>
  withApp(async app => {
    const { page, picture, errors, control } = app;
    await button(app, '文章').click();
    await page.getByText('最新文章').waitFor();
    const inList = page.getByRole('link', { name: TITLE }).last();
    await inList.click();
    await page.getByText('前二十分钟：热身').waitFor();
    await button(app, '收藏').last().click();
    await arrived(app, 'login');
    await tapBack(app);
    await arrived(app, 'article/info');

    await signIn(app);
    // Armed for one request, so the first press is refused with this message and the second goes
    // through. That makes the two requests counted below; the guest's press before signing in must
    // have added none.
    await control({ fault: { path: '/microblog/favorit', code: 1, msg: '稍后再试', times: 1 } });
    await button(app, '收藏').last().click();
    await page.getByText('稍后再试').waitFor();
    await button(app, '收藏').last().click();
    await button(app, '取消收藏').last().waitFor();
    await picture('article');
    assert.equal((await sent(app, '/microblog/favorit')).length, 2);

    await button(app, '播放视频').click();
    await page.getByText('00:00:02').waitFor();
    await button(app, '全屏').click();
    await arrived(app, 'fullScreenVideo');
    await told(app, '00:00:03');
    // Paused videos yield an empty array, which flatMap drops, so only positions of running ones
    // remain. A result of [3.1] passes; [3.1, 3.1] would mean that the article's own player runs
    // on behind the full screen, and [0.4] that the film began anew.
    const playing = await page.evaluate(() =>
      [...document.querySelectorAll('video')].flatMap(({ paused, currentTime }) =>
        paused ? [] : currentTime,
      ),
    );
    assert.ok(playing.length === 1 && (playing[0] ?? 0) > 2, `at ${playing}`);
    await picture('video-full-screen');
    await button(app, '暂停').click();
    await button(app, '退出全屏').click();
    await arrived(app, 'article/info');
    await tapBack(app);
    await arrived(app, 'Article');
    // The list knows at once what was kept.
    await button(app, '取消收藏').first().waitFor();
    assert.deepEqual(errors, []);
  }));

test('articles are found by their titles', () =>
  withApp(async app => {
    const { page, picture } = app;
    await button(app, '文章').click();
    await button(app, '搜索').last().click();
    const field = page.getByPlaceholder('请输入名称');
    await page.getByText('推荐阅读').waitFor();
    await field.fill('足尖');
    await field.press('Enter');
    await page.getByRole('link', { name: /什么时候可以穿足尖鞋/ }).waitFor();
    await picture('article-search');
    await field.fill('没有这样的文章');
    await field.press('Enter');
    await page.getByText('暂无').waitFor();
    // No Enter follows here: emptying the field must be enough to bring the suggestions back.
    await field.fill('');
    await page.getByText('推荐阅读').waitFor();
  }));

test('an article from outside runs nothing, opens only pages and stays in its column', () =>
  withApp(async app => {
    const { page, picture } = app;
    const asked: string[] = [];
    page.on('request', request => request.url().includes('/small-') && asked.push(request.url()));
    // Script, onerror, iframe and link would each set a different number, so a failure tells which
    // one ran. The wide box, the unbroken W's and the large picture each push at the column's
    // edge.
    const content = `
      <style>* { color: red }</style><script>globalThis.ran = 1</script>
      <img src="x" onerror="globalThis.ran = 2"><iframe src="javascript:top.ran = 3"></iframe>
      <div style="width:3000px;position:fixed;top:0;margin-left:-500px">很宽的一段</div>
      <p>${'W'.repeat(300)}</p><img width="4000" src="/media/picture/wide-4000x400.png">
      <img alt="小图" src="${app.url}/media/picture/small-200x100.png">
      <p style="font-size:0"><img alt="课表" src="//127.0.0.1:1/plan.png">图片之间</p>
      <table><tr><td>一</td><td>二</td></tr></table>
      <p><a href="javascript:globalThis.ran = 4">脚本</a></p><p><a href="tavik://article/info?id=2">另一篇</a></p>`;
    const result = { id: 1, title: '外来的文章', img: '', content };
    // Matches article 1 alone; the link to article 2 is still answered by the app's server.
    await page.route('**/server/article/info?id=1', route =>
      route.fulfill({ json: { code: 0, msg: '', result } }),
    );
    await page.getByText('视频课').waitFor();
    // Waiting starts together with opening, or the request could pass unseen. An address without a
    // scheme must be asked for over https.
    await Promise.all([
      page.waitForRequest('https://127.0.0.1:1/plan.png'),
      open(app, 'article/info', { id: 1 }),
    ]);
    await told(app, '图片之间');
    await page.getByText('脚本').click();
    await told(app, '无法打开这个链接');
    await picture('article-from-outside');
    const small = page.getByLabel('小图');
    // Polled, because the width is known only once the picture has loaded; it must keep its own
    // 200 pixels.
    await becomes(async () => (await small.boundingBox())?.width, 200);
    assert.equal(asked.length, 1);
    assert.deepEqual(
      await page.evaluate(() => {
        // One pixel is left for rounding: in a window 390 wide, a right edge at 390.8 passes and
        // one at 391.5 counts.
        const texts = [...document.querySelectorAll('*')].filter(
          one => one.checkVisibility() && one.getBoundingClientRect().right > innerWidth + 1,
        );
        const article = texts.filter(one => /很宽|WWW/.test(one.textContent ?? ''));
        return [Reflect.get(globalThis, 'ran'), document.querySelectorAll('iframe').length, article.length];
      }),
      [undefined, 0, 0],
    );
    await page.getByText('另一篇').click();
    await page.getByText('什么时候可以穿足尖鞋？先看这五个标准').waitFor();
  }));
