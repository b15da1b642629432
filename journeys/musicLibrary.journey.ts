import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import {
  acceptDialogs,
  arrived,
  askedToLeave,
  becomes,
  button,
  composeHello,
  goBack,
  heard,
  open,
  passTime,
  sent,
  signIn,
  tapBack,
} from './member.ts';

const tab = async ({ page }: App, name: string) => {
  await page.getByRole('tab', { name, exact: true }).click();
  await page.getByRole('tab', { name, exact: true, selected: true }).waitFor();
};

async function openLibrary(app: App) {
  await signIn(app);
  await open(app, 'album/catalogue', { album_id: 1 });
  await button(app, '暂停').waitFor();
}

const TRACK = '蹲 Plié';
const KEPT = ['擦地 Battement tendu', TRACK];

test('a liked track stands among the favourites until it is unliked', () =>
  withApp(async app => {
    const { page, context, control, picture, errors } = app;
    await openLibrary(app);
    await picture('library-queue');
    await control({ fault: { path: 'microblog/favorit', delay: 300, times: 1 } });
    await button(app, `收藏 ${TRACK}`).first().dblclick();
    await button(app, `取消收藏 ${TRACK}`).waitFor();
    assert.equal((await sent(app, 'microblog/favorit')).length, 1);

    await tab(app, '收藏单曲');
    await page.getByPlaceholder('搜索曲名、专辑、歌手或我的备注').fill('plié');
    await picture('library-liked');
    const liked = button(app, `取消收藏 ${TRACK}`);
    // Another album has one by this name.
    await becomes(() => liked.count(), 2);
    await liked.first().click();
    await becomes(() => liked.count(), 1);
    assert.deepEqual(errors, []);

    await tapBack(app);
    await arrived(app, 'Home');
    await context.setOffline(true);
    await open(app, 'album/catalogue', { album_id: 1, resumePlayback: true });
    await tab(app, '收藏单曲');
    await page.getByText('当前使用本机上次同步的收藏或备注').waitFor();
    await button(app, /^取消收藏/)
      .first()
      .waitFor();
  }));

test('a note that could not be saved keeps its text, and then stands below its track', () =>
  withApp(async app => {
    const { page, control, picture } = app;
    await openLibrary(app);
    await button(app, `备注 ${TRACK}`).click();
    const field = page.getByLabel('私人备注');
    await composeHello(app, field);
    await field.fill('从第三个八拍开始');
    await control({ fault: { path: 'music/saveNote', delay: 1500, code: 1, msg: '保存失败', times: 1 } });
    await button(app, '保存').click();
    await button(app, '加载中').waitFor();
    // It waits with the note until the studio has answered.
    await page.keyboard.press('Escape');
    await page.mouse.click(195, 60);
    await page.waitForTimeout(400);
    assert.equal(await button(app, '加载中').count(), 1);
    await page.getByText('保存失败').waitFor();
    await picture('library-note');
    assert.equal(await field.inputValue(), '从第三个八拍开始');
    await button(app, '关闭').click();
    await field.waitFor({ state: 'detached' });
    await button(app, `备注 ${TRACK}`).click();
    assert.equal(await field.inputValue(), '从第三个八拍开始');
    await button(app, '保存').click();
    await field.waitFor({ state: 'detached' });
    await page.getByText('从第三个八拍开始').waitFor();
    await tab(app, '收藏单曲');
    await page.getByRole('checkbox', { name: '有备注' }).click();
    await picture('library-notes-only');
  }));

test('an album is kept on the phone, plays without a network and is cleared', () =>
  withApp(async app => {
    const { page, context, control, picture } = app;
    await openLibrary(app);
    await page.getByRole('checkbox', { name: '全选' }).click();
    await control({ fault: { path: 'copy.wav', delay: 400 } });
    await button(app, '缓存所选').click();
    await page.getByText(/缓存中 1\/\d+/).waitFor();
    await picture('library-saving');
    // Leaving ends it: what was saved stays, the rest isn't fetched.
    await tapBack(app);
    await page.waitForTimeout(1500);
    await control({ clearFaults: true, clearCalls: true });
    await page.waitForTimeout(1000);
    assert.deepEqual(await sent(app, 'copy.wav'), []);

    await open(app, 'album/catalogue', { album_id: 1 });
    await button(app, '暂停').waitFor();
    for (const title of KEPT) {
      const keep = button(app, `离线保存 ${title}`).or(button(app, `重试缓存 ${title}`));
      // What was saved before says so a moment later.
      await keep
        .first()
        .click({ timeout: 3000 })
        .catch(() => undefined);
      await button(app, `已缓存 ${title}`).waitFor();
    }
    await tab(app, '歌单');
    const list = button(app, /周二晚把杆课/);
    await list.waitFor();
    await context.setOffline(true);
    await list.click();
    const left = page.getByText('未缓存，联网后可播放');
    await left.first().waitFor();
    await context.setOffline(false);
    await left.first().waitFor({ state: 'detached' });
    await tab(app, '已缓存');
    await context.setOffline(true);
    await button(app, TRACK).last().click();
    await page.getByText('00:02').waitFor();
    await picture('library-kept');

    await page.getByRole('button', { name: /^清理离线文件/ }).click();
    await page.getByText('当前队列使用离线文件，请先切换播放来源后清理').waitFor();
    await context.setOffline(false);
    await tab(app, '当前播放');
  }));

test('a full phone takes no more music until it is cleared', () =>
  withApp(async app => {
    const { page } = app;
    await page.waitForFunction('globalThis.appStore');
    await page.evaluate(async () => {
      const version = 'a'.repeat(64);
      const path = `/documents/music-offline-v1/1/7-${version}.wav`;
      const record = { trackId: '7', version, path, url: 'https://a/7.wav', size: 1024 ** 3, expires_at: 1 };
      await (await caches.open('files')).put(`${path}.json`, new Response(JSON.stringify(record)));
    });
    await openLibrary(app);
    await button(app, `离线保存 ${TRACK}`).click();
    await page.getByText('离线空间已满，请先清理文件').waitFor();
    await tab(app, '已缓存');
    await button(app, '清理离线文件 (1)').click();
    await button(app, '清理离线文件 (1)').waitFor({ state: 'detached' });
    await tab(app, '当前播放');
    await button(app, `重试缓存 ${TRACK}`).click();
    await button(app, `已缓存 ${TRACK}`).waitFor();
  }));

test('a playlist is made, ordered and shared; one of somebody else is taken over', () =>
  withApp(async app => {
    const { page, context, picture, control, errors } = app;
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await openLibrary(app);
    await tab(app, '歌单');
    await button(app, '导入分享').click();
    await page.getByPlaceholder('粘贴分享文案、链接或分享码').and(page.locator(':focus')).waitFor();
    await button(app, '新建歌单').click();
    await page.getByText('歌单还没有歌曲').waitFor();
    await button(app, '保存').click();
    await page.getByText('请填写歌单名称').waitFor();
    await page.getByPlaceholder('歌单名称').fill('周五小班');
    await button(app, '添加歌曲').click();
    await page.getByPlaceholder('搜索歌曲名称').fill('华尔兹');
    await button(app, '添加 华尔兹 Valse').first().click();
    await button(app, '已添加 华尔兹 Valse').first().waitFor();
    await page.getByPlaceholder('搜索歌曲名称').fill('慢板');
    await button(app, '添加 慢板 Adagio').first().click();
    await picture('playlist-picker');
    await button(app, '完成').click();
    await page.getByPlaceholder('搜索歌曲名称').waitFor({ state: 'detached' });
    await button(app, '添加歌曲').click();
    assert.equal(await page.getByPlaceholder('搜索歌曲名称').inputValue(), '慢板');
    await button(app, '完成').click();
    await button(app, '上移 慢板 Adagio').click();
    await page.getByText('1. 慢板 Adagio').waitFor();
    // The sign-in expires: what isn't saved yet waits for the next one.
    await control({ endSignIns: true });
    await button(app, '保存').click();
    await button(app, '登录').click();
    await arrived(app, 'login');
    await signIn(app);
    await page.getByText('1. 慢板 Adagio').waitFor();
    // Another tab ends the editing as the way back does.
    const toQueue = () => page.getByRole('tab', { name: '当前播放' }).click();
    for (const leave of [toQueue, tapBack]) assert.match(await askedToLeave(app, leave), /还没有发出/);
    await button(app, '保存').click();
    await button(app, '分享').click();
    await page.getByText('已复制，粘贴分享给你的伙伴们吧').waitFor();
    await picture('playlist-editor');
    const text = await page.evaluate(() => navigator.clipboard.readText());
    assert.match(text, /Orvelle歌单分享《周五小班》/);

    await button(app, '返回歌单').click();
    await becomes(async () => ((await page.getByRole('tablist').boundingBox())?.y ?? 844) < 400, true);
    await button(app, /周五小班 · 2/).click();
    for (const title of ['慢板 Adagio', '华尔兹 Valse']) await button(app, `删除 ${title}`).click();
    await button(app, '保存').click();
    await button(app, '返回歌单').click();
    await button(app, /周五小班 · 0/).waitFor();
    await page.getByPlaceholder('粘贴分享文案、链接或分享码').fill('code=0123456789ABCDEF0123456789abcdef');
    await button(app, '导入分享').click();
    await button(app, /成人基础班/).click();
    await button(app, '播放全部').click();
    await picture('playlists');
    page.once('dialog', dialog => void dialog.accept());
    await button(app, '删除').click();
    await button(app, '新建歌单').waitFor();
    await button(app, /成人基础班/).waitFor({ state: 'detached' });
    assert.deepEqual(errors, []);
  }));

test('an album opened over the library plays there; when its rights end, what is being written stays', () =>
  withApp(async app => {
    const { page, control, picture } = app;
    await signIn(app);
    await passTime(app, 0);
    await open(app, 'album/catalogue', {});
    await tab(app, '歌单');
    await open(app, 'album/catalogue', { album_id: 3 });
    await button(app, '暂停').waitFor();
    await tab(app, '歌单');
    await button(app, '新建歌单').click();
    await page.getByPlaceholder('歌单名称').fill('周五小班');
    await control({ endCards: true });
    await passTime(app, 80);
    await page.getByText('开通会员或购买专辑后可播放').waitFor();
    await picture('library-rights-ended');
    assert.equal(await page.getByPlaceholder('歌单名称').inputValue(), '周五小班');

    await button(app, '添加歌曲').click();
    await page.getByPlaceholder('搜索歌曲名称').fill('慢板');
    const add = button(app, '添加 慢板 Adagio');
    const row = page.locator('div', { has: add, hasText: /^慢板 Adagio中间与跳跃/ }).last();
    await row.getByRole('button').click();
    await button(app, '完成').click();
    const locked = page.locator('div', { hasText: /^1\. 慢板 Adagio开通会员或购买专辑后可播放/ }).last();
    await locked.waitFor();
    page.on('dialog', dialog => void dialog.accept('同意'));
    await open(app, 'card/detail', { id: 1 });
    await button(app, '重新开通').click();
    await button(app, '立即续费').waitFor();
    await goBack(app);
    await locked.waitFor({ state: 'detached' });
    assert.equal(await page.getByPlaceholder('歌单名称').inputValue(), '周五小班');
  }));

test('a playlist that is not saved yet stays when the network comes back and the music starts', () =>
  withApp(async app => {
    const { page, context } = app;
    await signIn(app);
    await open(app, 'album/catalogue');
    await tab(app, '歌单');
    await button(app, /周二晚把杆课/).waitFor();
    await goBack(app);
    await button(app, /周二晚把杆课/).waitFor({ state: 'detached' });
    await context.setOffline(true);
    await open(app, 'album/catalogue', { album_id: 1 });
    await button(app, '重新加载').waitFor();
    await tab(app, '歌单');
    await button(app, /周二晚把杆课/).click();
    await page.getByPlaceholder('歌单名称').fill('周五小班');
    const started = page.waitForResponse(/music\/resource/);
    await context.setOffline(false);
    await started;
    assert.equal(await page.getByPlaceholder('歌单名称').inputValue(), '周五小班');
    await button(app, '保存').click();
    await button(app, '返回歌单').click();
    await button(app, '暂停').waitFor();
  }));

test("a track's original file goes to the member's downloads", () =>
  withApp(async app => {
    const said = acceptDialogs(app);
    await openLibrary(app);
    await button(app, `导出原文件 ${TRACK}`).click();
    await heard(said, /已交给浏览器下载/);
    await becomes(async () => (await sent(app, 'original.wav')).map(({ track }) => track), ['10002']);
  }));

test("an iPhone hands on a track's original file, under its name", () =>
  withApp(async app => {
    await openLibrary(app);
    const handedOn = app.page.waitForEvent('download');
    await button(app, `导出原文件 ${TRACK}`).click();
    assert.match((await handedOn).suggestedFilename(), /Plié.*\.wav$/);
  }));
