import assert from 'node:assert/strict';
import { test } from 'node:test';
import { withApp } from './app.ts';
import { arrived, button, sent, signIn } from './member.ts';

/** A second tap within this time would be taken for a slip. */
const SLIP = 500;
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
    await button(app, '返回').last().click();
    await arrived(app, 'article/info');

    await signIn(app);
    await control({ fault: { path: '/microblog/favorit', code: 1, msg: '稍后再试', times: 1 } });
    await button(app, '收藏').last().click();
    await page.getByText('稍后再试').waitFor();
    await page.waitForTimeout(SLIP);
    await button(app, '收藏').last().click();
    await button(app, '取消收藏').last().waitFor();
    await picture('article');
    assert.equal((await sent(app, '/microblog/favorit')).length, 2);

    await button(app, '全屏').click();
    await arrived(app, 'fullScreenVideo');
    await button(app, '播放视频').last().click();
    await page.getByText('00:00:02').waitFor();
    await picture('video-full-screen');
    await button(app, '暂停').click();
    await button(app, '退出全屏').click();
    await arrived(app, 'article/info');
    await page.waitForTimeout(SLIP);
    await button(app, '返回').last().click();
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
    await field.fill('');
    await page.getByText('推荐阅读').waitFor();
  }));
