import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { arrived, becomes, button, open, passTime, sent, signIn, signOut, tapBack } from './member.ts';

const LONG = '蹲 Plié';

/** The seconds that the player shows as played. */
const played = ({ page }: App) =>
  page
    .getByText(/^-\d\d:\d\d$/)
    .last()
    .evaluate(left => {
      const [minutes = 0, seconds = 0] = (left.previousSibling?.textContent ?? '').split(':').map(Number);
      return minutes * 60 + seconds;
    });

async function reaches(app: App, wanted: (seconds: number) => boolean, what: string) {
  for (let tries = 0; tries < 60; tries++) {
    if (wanted(await played(app))) return;
    await app.page.waitForTimeout(100);
  }
  assert.fail(`${what}: ${await played(app)}`);
}

const playing = ({ page }: App, title: string) =>
  page.getByRole('button', { name: title, exact: true }).and(page.locator('[aria-current=true]')).waitFor();

const startAlbum = async (app: App, index = 1) => {
  await open(app, 'album/catalogue', { album_id: 1, index });
  await button(app, '暂停').waitFor();
};

test('a track plays at once; its time, its speed and its place are in the hands of the member', () =>
  withApp(async app => {
    const { page, picture, errors } = app;
    await signIn(app);
    await startAlbum(app, 0);
    await reaches(app, at => at >= 1, 'the next track is fetched ahead');
    await button(app, '下一首').click();
    await playing(app, LONG);
    await reaches(app, at => at >= 2, 'the time runs');
    await picture('player');

    for (let taps = 0; taps < 3; taps++) await button(app, '快进 5 秒').click();
    await reaches(app, at => at >= 17, 'taps add up');
    await button(app, '快退 5 秒').click();
    await reaches(app, at => at < 17, 'five seconds back');
    const bar = await page.getByRole('slider').boundingBox();
    assert.ok(bar);
    await page.mouse.click(bar.x + bar.width / 2, bar.y + bar.height / 2);
    await reaches(app, at => at >= 29 && at < 35, 'half of the track');
    await page.getByRole('slider').press('ArrowLeft');
    await reaches(app, at => at >= 19 && at < 26, 'ten seconds back by a key');
    await page.locator('[role=slider][aria-valuetext^="0 分 2"]').waitFor();

    await button(app, '暂停').click();
    const stopped = await played(app);
    await page.waitForTimeout(1200);
    assert.equal(await played(app), stopped);
    await button(app, '播放').click();

    await button(app, '倍速 1x').click();
    await page.getByText('1.2x', { exact: true }).click();
    await button(app, '倍速 1.2x').waitFor();

    await button(app, '下一首').click();
    await playing(app, '小踢腿 Battement jeté');
    await button(app, '上一首').click();
    await playing(app, LONG);
    await reaches(app, at => at >= 1 && at < 5, 'it plays from its start');
    await button(app, '下一首').click();
    // Six seconds long, it gives way to the next by itself.
    await playing(app, '划圈 Rond de jambe');
    assert.deepEqual(errors, []);
  }));

test('the mini player goes along, folds, and opens the player without starting the track anew', () =>
  withApp(async app => {
    const { page, picture } = app;
    // After a while the automatic cache would ask for the track, too.
    await page.evaluate(() => localStorage.setItem('music-cache-mode-v1:1', 'off'));
    await signIn(app);
    await startAlbum(app);
    await reaches(app, at => at >= 2, 'the time runs');
    await tapBack(app);
    for (const tab of ['发现', '音乐', '文章', '我的']) {
      await page.getByRole('tab', { name: tab }).or(button(app, tab)).first().click();
      await button(app, '展开播放器').last().waitFor();
    }
    await picture('mini-player');
    await button(app, '收纳播放器').click();
    await page.waitForTimeout(400);
    await picture('mini-player-folded');
    await button(app, '展开播放栏').click();
    await button(app, '展开播放器').click();
    await arrived(app, 'album/catalogue');
    await reaches(app, at => at >= 3, 'it goes on');
    assert.equal(
      (await sent(app, '/music/resource')).filter(({ track_id }) => track_id === '10002').length,
      1,
    );
    await button(app, '收起播放器').click();

    await signOut(app);
    await button(app, '展开播放器').waitFor({ state: 'detached' });
  }));

test('who signs in again in the open player finds its album there', () =>
  withApp(async app => {
    await signIn(app);
    await startAlbum(app);
    await signOut(app, 'invalidateSession');
    await button(app, '暂停').waitFor({ state: 'detached' });
    await signIn(app);
    await playing(app, LONG);
  }));

test('a track that is slow to begin gives way to the next choice', () =>
  withApp(async app => {
    await signIn(app);
    await startAlbum(app);
    await app.control({ fault: { path: 'music/resource', delay: 9500, times: 1 } });
    await button(app, '划圈 Rond de jambe').click();
    await button(app, '小踢腿 Battement jeté').click({ timeout: 7000 });
    await playing(app, '小踢腿 Battement jeté');
  }));

test('addresses that have ended are renewed, and the queue goes on', () =>
  withApp(async app => {
    await signIn(app);
    await startAlbum(app);
    await button(app, '划圈 Rond de jambe').waitFor();
    await app.page.waitForLoadState('networkidle');
    await passTime(app, 700);
    for (const title of ['小踢腿 Battement jeté', '划圈 Rond de jambe', '单腿蹲 Fondu']) {
      await button(app, '下一首').click();
      await playing(app, title);
    }
    await reaches(app, at => at >= 1, 'it sounds');
  }));

test('without a network the player plays what is kept, and says what is not', () =>
  withApp(async app => {
    const { page, context, picture } = app;
    await signIn(app);
    await passTime(app, 0);
    await open(app, 'album/info', { id: 1 });
    await button(app, LONG).click();
    await button(app, '暂停').waitFor();
    await button(app, '播放设置').click();
    await page.getByRole('radio', { name: '仅 Wi-Fi' }).click();
    await picture('player-settings');
    await button(app, '完成').click();
    await reaches(app, at => at >= 1, 'the time runs');
    await passTime(app, 40);
    await page.getByRole('tab', { name: '已缓存' }).click();
    await button(app, '清理离线文件 (1)').waitFor();

    await context.setOffline(true);
    await tapBack(app);
    await arrived(app, 'album/info');
    await button(app, '小踢腿 Battement jeté').last().click();
    await arrived(app, 'album/catalogue');
    await page.getByRole('alert').first().waitFor();
    await picture('player-offline');
    await tapBack(app);
    await arrived(app, 'album/info');
    await button(app, LONG).last().click();
    await arrived(app, 'album/catalogue');
    await playing(app, LONG);
    await reaches(app, at => at >= 1 && at < 8, 'the copy begins at its start');

    await passTime(app, 31 * 24 * 3600);
    await page.getByText(/^离线播放的期限已到/).waitFor();
    await button(app, '暂停').waitFor({ state: 'detached' });
    // It is still there, and plays again from the phone once the studio has allowed it anew.
    await page.getByRole('tab', { name: '已缓存' }).click();
    const ended = button(app, LONG).filter({ hasText: '期限已到，联网后可播放' });
    await ended.waitFor();
    await context.setOffline(false);
    await ended.click();
    await reaches(app, at => at >= 1, 'it sounds');
    await passTime(app, 40);
    await ended.waitFor({ state: 'detached' });
  }));

test("the Music tab leads to the member's music, whether or not something plays", () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    await button(app, '音乐').click();
    await button(app, '我的音乐').click();
    await page.getByRole('tab', { name: '收藏单曲' }).click();
    // What comes above the list doesn't push the song out of sight.
    const low = button(app, '单腿蹲 Fondu').first();
    await low.click();
    await button(app, '暂停').last().waitFor();
    await becomes(async () => ((await low.boundingBox())?.y ?? 844) < 800, true);
    await page.waitForTimeout(800);
    await picture('library-playing');
  }));
