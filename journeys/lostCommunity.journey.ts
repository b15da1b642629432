/*
 * Plays lost answers for playlists and private notes, then for comments, posts, group sign-ins,
 * coupons and medals. Where nothing is added to a list, `held` reads a number that moves by one
 * instead, such as a note's revision or a flag turned into 0 or 1. Entries marked `doubles` expect
 * two more when the request is repeated, and one more in the other journeys.
 */
import type { App } from './app.ts';
import { playLostAnswers, rows } from './lostAnswers.ts';
import { ask, button, open, told } from './member.ts';

const playlists = async (app: App) =>
  (await ask<{ list: object[] }>(app, 'music/playlists')).result.list.length;

const TRACK = '蹲 Plié';
const OWN = '周二晚把杆课';

/**
 * Waits for the member's own playlist, so the list has loaded before anything is tapped or filled
 * in. The regular expression matches it as part of a longer button name.
 */
async function openPlaylists(app: App) {
  await open(app, 'album/catalogue');
  await app.page.getByRole('tab', { name: '歌单', exact: true }).click();
  await button(app, new RegExp(OWN)).waitFor();
}

playLostAnswers('music', [
  {
    does: 'a playlist is made',
    path: 'savePlaylist',
    doubles: true,
    async open(app) {
      await openPlaylists(app);
      await button(app, '新建歌单').click();
      await app.page.getByPlaceholder('歌单名称').fill('周五小班');
    },
    send: app => button(app, '保存').click(),
    held: playlists,
    done: app => button(app, '分享').waitFor(),
  },
  {
    does: 'a shared playlist is taken over',
    path: 'importPlaylist',
    doubles: true,
    async open(app) {
      await openPlaylists(app);
      await app.page
        .getByPlaceholder('粘贴分享文案、链接或分享码')
        .fill('code=0123456789ABCDEF0123456789abcdef');
    },
    send: app => button(app, '导入分享').click(),
    held: playlists,
    // After a repeated request two playlists can carry this name, and waitFor fails on a locator
    // with more than one match, hence `first`.
    done: app =>
      button(app, /成人基础班/)
        .first()
        .waitFor(),
  },
  {
    does: 'a playlist is deleted',
    path: 'deletePlaylist',
    async open(app) {
      await openPlaylists(app);
      await button(app, new RegExp(OWN)).click();
    },
    send: app => button(app, '删除').click(),
    held: playlists,
    // The 新建歌单 button shows that the list is back. Without that wait, the playlist's button would
    // also count as gone on a screen that has no list.
    async done(app) {
      await button(app, '新建歌单').waitFor();
      await button(app, new RegExp(OWN)).waitFor({ state: 'detached' });
    },
  },
  {
    does: 'a private note is saved',
    path: 'saveNote',
    async open(app) {
      await open(app, 'album/catalogue', { album_id: 1 });
      await button(app, `备注 ${TRACK}`).click();
      await app.page.getByLabel('私人备注').fill('从第三个八拍开始');
    },
    send: app => button(app, '保存').click(),
    // Saving changes the track's one note rather than adding to a list, so its revision is
    // counted: no note reads as 0, and a first save has to make it 1.
    async held(app) {
      const { result } = await ask<{ list: { revision: number }[] }>(app, 'music/notes?track_ids=10002');
      return result.list[0]?.revision ?? 0;
    },
    async done(app) {
      await app.page.getByLabel('私人备注').waitFor({ state: 'detached' });
      await told(app, '从第三个八拍开始');
    },
  },
]);

const openComments = async (app: App) => {
  await open(app, 'checkin/microblogDetail', { id: 5001 });
  await app.page.getByRole('textbox').waitFor();
};
const comments = rows('checkinMicroblogComment/list?microblog_id=5001');

playLostAnswers('community', [
  {
    does: 'a comment is sent',
    path: 'release',
    doubles: true,
    async open(app) {
      await openComments(app);
      await app.page.getByRole('textbox').fill('窗边的光真好');
    },
    send: app => button(app, '发送').click(),
    held: comments,
    // The text appears and the field is empty again: placeholder-shown matches a textarea only
    // while nothing is typed in it.
    async done(app) {
      await told(app, '窗边的光真好');
      await app.page.locator('textarea:placeholder-shown').waitFor();
    },
  },
  {
    does: 'a comment is liked',
    path: 'checkinMicroblogComment/favorit',
    async open(app) {
      // Posts the comment straight to the studio before the screen opens, so that it is there to
      // be liked, with no likes yet.
      await ask(app, 'checkinMicroblogComment/release', { microblog_id: 5001, content: '窗边的光真好' });
      await openComments(app);
    },
    send: app => button(app, '点赞 0').click(),
    async held(app) {
      const path = 'checkinMicroblogComment/list?microblog_id=5001';
      const { list } = (await ask<{ list: { is_favorit: number }[] }>(app, path)).result;
      return list.filter(comment => comment.is_favorit).length;
    },
    done: app => button(app, '点赞 1').waitFor(),
  },
  {
    does: 'a comment is deleted',
    path: 'checkinMicroblogComment/del',
    async open(app) {
      await ask(app, 'checkinMicroblogComment/release', { microblog_id: 5001, content: '窗边的光真好' });
      await openComments(app);
    },
    // Both taps belong to one try: 删除 comes after the tap on the comment, and a second try starts
    // from the comment again.
    async send(app) {
      await button(app, '窗边的光真好').click();
      await app.page.getByText('删除', { exact: true }).last().click();
    },
    held: comments,
    done: app => button(app, '窗边的光真好').waitFor({ state: 'detached' }),
  },
  {
    does: 'a plain note is posted',
    path: 'microblog/add',
    doubles: true,
    async open(app) {
      await open(app, 'microblog/add');
      await app.page.getByRole('textbox').fill('周日见');
    },
    send: app => button(app, '发布').click(),
    held: rows('microblog/myBlog'),
    done: app => told(app, '发布成功，请等待管理员审核'),
  },
  {
    does: 'a day is signed in to a group',
    path: 'checkin/signin',
    open: app => open(app, 'checkin/calendar', { id: 1 }),
    send: app => button(app, '立即打卡').click(),
    held: rows('checkin/userLog?id=1'),
    done: app => button(app, '今日已打卡').waitFor(),
  },
  {
    does: 'a coupon is taken',
    path: 'coupon/get',
    open: app => open(app, 'page/detail', { id: 23 }),
    send: app => button(app, /新会员见面礼/).click(),
    held: async app => (await ask<{ coupon_num: number }>(app, 'user/assetsInfo')).result.coupon_num,
    done: app =>
      button(app, /新会员见面礼/)
        .getByText('已领取')
        .waitFor(),
  },
  {
    does: 'another medal is worn',
    path: 'setDefaultMedal',
    async open(app) {
      await open(app, 'checkin/medals');
      await app.page.getByText('暖心同伴').click();
    },
    send: app => button(app, '佩戴此勋章').click(),
    // Looks at this medal alone, as a count of worn medals would stay the same when one replaces
    // another.
    async held(app) {
      const { list } = (
        await ask<{ list: { title: string; is_default: number }[] }>(app, 'checkin/userMedals')
      ).result;
      return list.some(medal => medal.title === '暖心同伴' && medal.is_default) ? 1 : 0;
    },
    done: app => button(app, '佩戴中...').waitFor(),
  },
]);
