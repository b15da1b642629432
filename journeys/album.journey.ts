import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withApp } from './app.ts';
import { acceptDialogs, arrived, becomes, button, heard, open, sent, signIn, tapBack } from './member.ts';

test('a guest finds an album, sees what it costs, and plays a free one', () =>
  withApp(async app => {
    const { page, picture, control, errors } = app;
    await button(app, '音乐').click();
    await button(app, '搜索').last().click();
    await page.getByPlaceholder('请输入专辑名称').fill('把杆');
    await page.keyboard.press('Enter');
    await page.getByRole('link', { name: '把杆练习曲 · 雨天' }).last().waitFor();
    await page.waitForLoadState('networkidle');
    await picture('album-search');

    await page.getByRole('link', { name: '把杆练习曲 · 雨天' }).last().click();
    await page.getByText('68.00').waitFor();
    await page.waitForLoadState('networkidle');
    await picture('album-for-sale');
    const said = acceptDialogs(app);
    await button(app, '播放全部').last().click();
    await heard(said, /请先获得权限/);
    for (const way of ['购买', '蹲 Plié']) {
      await button(app, way).click();
      await arrived(app, 'login');
      await tapBack(app);
      await arrived(app, 'album/info');
    }
    await tapBack(app);

    await page.getByRole('link', { name: '把杆练习曲 · 晨光' }).last().click();
    await button(app, '蹲 Plié').waitFor();
    await control({ clearCalls: true });
    await button(app, '蹲 Plié').click();
    await button(app, '暂停').waitFor();
    // One question lies between the tap and the sound.
    await becomes(
      async () =>
        (await control()).calls
          .filter(({ path }) => path.startsWith('/server/music/'))
          .slice(0, 2)
          .map(({ path, data }) => [path, data.track_id ?? data.track]),
      [
        ['/server/music/resource', '10002'],
        ['/server/music/sound.wav', '10002'],
      ],
    );
    assert.deepEqual(errors, []);
  }));

test('a member likes an album, and their card plays one that is for sale', () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    await open(app, 'album/category', { id: 1 });
    await page.getByRole('link', { name: /雨天/ }).waitFor();
    await page.waitForLoadState('networkidle');
    await picture('album-category');
    await page.getByRole('link', { name: /雨天/ }).click();
    await button(app, '收藏').click();
    await button(app, '取消收藏').waitFor();
    assert.equal((await sent(app, '/microblog/favorit')).length, 1);
    await button(app, '播放全部').click();
    await button(app, '暂停').waitFor();
    await open(app, 'album/buy/confirm');
    await page.waitForTimeout(800);
    await picture('album-buy-confirm');
    // Where a message or a bought album still leads.
    await open(app, 'album/info', { id: 99999 });
    await page.getByText('内容不存在或已下架').waitFor();
  }));
