/*
 * Plays, buys and resumes lessons, and follows a member through failed videos, broadcasts and
 * lessons with scant data. The tests steer the video element in the page directly: moveTo skips to
 * the second that matters, and playing waits until the wanted video really runs. Network trouble
 * comes from control's faults, from intercepted requests or from taking the browser offline, and
 * has to be lifted before the step that is meant to succeed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { acceptDialogs, arrived, button, goBack, open, signIn, TEACHER, tapBack } from './member.ts';

/** Waits until the video with this in its address plays, and tells where it is, in seconds. */
async function playing({ page }: App, name: string): Promise<number> {
  // The address alone would match a video that is loaded but still. It must also be running and
  // past its first moment.
  await page.waitForFunction(wanted => {
    const video = document.querySelector('video');
    return video?.currentSrc.includes(wanted) && !video.paused && video.currentTime > 0;
  }, name);
  // Read in a second call, so the position may be slightly later than when the wait ended.
  return page.evaluate(() => document.querySelector('video')?.currentTime ?? 0);
}

/**
 * Does nothing when no video is on the screen, so callers wait for playing first.
 */
const moveTo = ({ page }: App, second: number) =>
  page.evaluate(to => {
    const video = document.querySelector('video');
    if (video) video.currentTime = to;
  }, second);

async function enterPassword(app: App, password: string) {
  // No button confirms the password: the tests go straight on to the outcome after the last digit.
  for (const digit of password) await button(app, digit).click();
}

/**
 * Read from the app's own store, so it shows what the app believes the member has, not a fresh
 * answer from the studio.
 */
const coins = ({ page }: App) => page.evaluate(() => appStore.getState().user.assetsInfo.points);

test('a member finds a lesson, and watches what is free', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    await control({ endCards: true });
    await open(app, 'lesson/search');
    await page.getByPlaceholder('请输入名称').fill('足尖预备');
    await page.keyboard.press('Enter');
    await page
      .getByRole('link', { name: /足尖预备/ })
      .last()
      .click();
    await button(app, '购买').waitFor();
    await page.waitForLoadState('networkidle');
    await picture('lesson-for-sale');

    await button(app, '开始之前').click();
    await playing(app, 'lesson-3-1');
    await picture('lesson-player');
    // Skips most of the free part instead of sitting through it. The offer to buy has to follow
    // without a tap.
    await moveTo(app, 8.5);
    await button(app, '购买课程').waitFor();
  }));

test('a lesson is bought with coins', () =>
  withApp(async app => {
    const { page, picture, control, errors } = app;
    await signIn(app);
    await control({ endCards: true });
    await open(app, 'lesson/catalogue', { id: 3 });
    await playing(app, 'lesson-3-1');
    await moveTo(app, 8.5);
    await button(app, '购买课程').click();
    await page.getByText('请输入学生密码').waitFor();
    await picture('lesson-password');
    // The phone's back button closes what lies over the screen, not the screen.
    await page.keyboard.press('Escape');
    await page.getByText('请输入学生密码').waitFor({ state: 'detached' });
    await arrived(app, 'lesson/catalogue');
    await button(app, '购买课程').click();

    await enterPassword(app, '111111');
    // The password entry stays open after a refusal, so the next try starts with digits and not
    // with the buy button.
    await page.getByText('积分密码错误').waitFor();
    await control({ fault: { path: 'virtualOrder/create', drop: true } });
    await enterPassword(app, '135790');
    await page.getByText(/网络/).waitFor();
    // The browser itself logs a failed resource for the dropped request, which is expected here.
    // Any other error fails the test.
    assert.deepEqual(
      errors.filter(error => !error.includes('Failed to load resource')),
      [],
    );

    // The new fault strikes a single time, and the password is entered only once afterwards, so
    // the purchase has to get past it without the member's help.
    await control({
      clearFaults: true,
      clearCalls: true,
      fault: { path: 'virtualOrder/create', lost: true, times: 1 },
    });
    await enterPassword(app, '135790');
    await page.getByText('购买成功').waitFor();
    // After the purchase the next video has to start by itself.
    await playing(app, 'lesson-3-2');
    // The tries before must not have cost anything, and the last one only once: 1280 - 399 leaves
    // 881.
    assert.equal(await coins(app), 1280 - 399);
  }));

test('full screen stays from video to video, and a lesson goes on where the member left it', () =>
  withApp(async app => {
    const { page } = app;
    await signIn(app);
    await open(app, 'lesson/info', { id: 3 });
    await button(app, /站姿与呼吸/).click();
    await playing(app, 'lesson-3-2');
    await button(app, '全屏').click();
    await page.waitForFunction(() => document.fullscreenElement?.tagName === 'VIDEO');
    // Close enough to the end that the next video soon takes over, which is where full screen
    // could be lost.
    await moveTo(app, 19.3);
    await playing(app, 'lesson-3-3');
    await page.waitForFunction(() => document.fullscreenElement?.tagName === 'VIDEO');
    await page.evaluate(() => document.exitFullscreen());
    await moveTo(app, 12);
    // From 12 to 14.5 the member really watches about two and a half seconds.
    await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 14.5);
    // Set up before leaving, because the report is expected to go out as the screen is left.
    const report = page.waitForRequest(/recordDuration/);
    await tapBack(app);
    const { vid, second } = (await report).postDataJSON();
    assert.equal(vid, 'lesson-3-3-30s');
    // Time watched is reported, not the position. The jump to 12 must not be counted, hence a
    // limit below 10.
    assert.ok(second >= 2 && second < 10, `${second} seconds`);

    await button(app, '继续学习').click();
    // Resuming at 12 or later shows that the place was kept; a fresh start would be near 0.
    assert.ok((await playing(app, 'lesson-3-3')) >= 12);
  }));

test('whoever has no coin password is led to set one', () =>
  withApp(async app => {
    // Has to be in place before the first tap. The list fills as dialogs appear and is compared at
    // the end.
    const said = acceptDialogs(app);
    await open(app, 'lesson/info', { id: 1 });
    await button(app, '购买').click();
    await arrived(app, 'login');
    // Leads from the login screen back to the lesson, so that after signing in the same button can
    // be tried again.
    await tapBack(app);
    await signIn(app, TEACHER);
    await button(app, '购买').click();
    await arrived(app, 'user/setPayPassword');
    assert.deepEqual(said, ['请先设置积分密码']);
  }));

test('a card opens what is sold, and a video that fails can be tried again, as it is once the network is back', () =>
  withApp(async app => {
    const { page, context, picture } = app;
    await signIn(app, TEACHER);
    await open(app, 'lesson/category', { id: 2 });
    await page.getByRole('link', { name: /中间练习/ }).waitFor();
    await page.waitForLoadState('networkidle');
    await picture('lesson-category');
    await page.getByRole('link', { name: /中间练习/ }).click();
    // Only this video's address is cut off, so the rest of the screen keeps loading. It must be
    // set before playback starts.
    await page.route('**/lesson-6-1*', route => route.abort());
    await button(app, '开始学习').click();
    const again = page.getByText('视频加载失败，点按重试');
    await again.waitFor();
    // Lifted before the tap, since the retry would run into the same failure otherwise.
    await page.unroute('**/lesson-6-1*');
    await again.click();
    await playing(app, 'lesson-6-1');

    await context.setOffline(true);
    await button(app, /站姿与呼吸/)
      .last()
      .click();
    await again.waitFor();
    await context.setOffline(false);
    // Unlike the first failure, this one has to mend without a tap once the network is back.
    await playing(app, 'lesson-6-2');
    await open(app, 'card/list');
    // Opening another screen has to pause the video. With no video element in the page this would
    // go on waiting.
    await page.waitForFunction(() => document.querySelector('video')?.paused);
  }));

test('a member comes back to their lessons and to a broadcast, also after the network was gone', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    await control({ fault: { path: 'lesson/myLesson', drop: true } });
    await open(app, 'user/lesson/list');
    await button(app, '重新加载').waitFor();
    await control({ clearFaults: true });
    await button(app, '重新加载').click();
    await page.getByRole('link', { name: /零基础/ }).waitFor();
    await page.waitForLoadState('networkidle');
    await picture('my-lessons');

    await open(app, 'virtualOrder/list');
    await page.getByRole('tab', { name: '专辑' }).click();
    await page
      .getByRole('link', { name: /把杆练习曲/ })
      .first()
      .waitFor();
    await picture('bought-content');
    await open(app, 'user/virtualOrder');
    await page.getByText('我收到的').waitFor();

    await open(app, 'album/catalogue', { album_id: 1, index: 1 });
    // The pause button shows that music is playing, which the broadcast opened next has to
    // interrupt.
    await button(app, '暂停').waitFor();
    await open(app, 'lesson/info', { id: 4 });
    await button(app, '正在直播').click();
    await page.frameLocator('iframe').getByText('直播间 周三夜读《吉赛尔》').waitFor();
    await picture('live');
    // The music has made way for it.
    for (const from of ['live/detail', 'lesson/info']) {
      // Steps back through both screens to the album, checking each one, so that the music's
      // button can be looked at again.
      await arrived(app, from);
      await goBack(app);
    }
    // A play button here means that the music was paused and did not resume by itself.
    await button(app, '播放').last().waitFor();
  }));

test('a lesson of which little is told is neither waited for nor sold', () =>
  withApp(async app => {
    const { page, picture, errors } = app;
    await page.route(/\/lesson\/(info|list)/, async route => {
      const response = await route.fetch();
      // Keeps the real answer but strips each lesson to its id, picture, title and live state. A
      // list is treated item by item, a single lesson as a whole.
      const { result, ...reply } = await response.json();
      const known = ({ id, img, title }: Record<string, unknown>) => ({
        id,
        img,
        title,
        polyv_live_channel: { watchStatus: 'live' },
      });
      const told = result.list ? { ...result, list: result.list.map(known) } : known(result);
      await route.fulfill({ response, json: { ...reply, result: told } });
    });
    await open(app, 'lesson/category', { id: 1 });
    await page.getByRole('link', { name: /零基础/ }).waitFor();
    // A missing price must not be read as a price of zero.
    assert.equal(await page.getByText('免费').count(), 0);
    await page.getByRole('link', { name: /零基础/ }).click();
    await page.getByText('暂时无法显示课程小节').waitFor();
    await picture('lesson-little-known');
    // The missing price must not lead to an offer to buy either.
    assert.equal(await button(app, '购买').count(), 0);
    await button(app, '正在直播').click();
    await page.getByText('暂时无法播放直播').waitFor();
    assert.deepEqual(errors, []);
  }));
