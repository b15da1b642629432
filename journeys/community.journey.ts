/*
 * Walks through the community screens of the running app in a browser: groups, notes, comments,
 * medals, posters and posting. A test runs inside withApp, which hands it the page, the browser
 * context, control for making server calls fail or lag, and picture. It opens a screen by its
 * route name, acts through roles and visible text, then checks what the page shows and, where it
 * matters, which requests sent reports. Waiting for a text is itself a check, because a Playwright
 * wait that times out fails the test. Starting counts such as 点赞 33 are fixed, so later numbers
 * build on earlier steps and their order matters.
 */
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
  heard,
  inView,
  open,
  sent,
  signIn,
  tapBack,
  uploaded,
} from './member.ts';

/**
 * Playwright matches a string name as a substring, so a tab that also shows a number beside its
 * label would still be found.
 */
const tab = ({ page }: App, name: string) => page.getByRole('tab', { name });

/**
 * Returns only once the note 第 41 天 is on screen, so callers can look for notes at once. The rules
 * text is awaited first, so that the tab is not tapped before the group has its content.
 */
async function openNotes(app: App) {
  await open(app, 'checkin/detail', { id: 1 });
  await app.page.getByText('规则说明').waitFor();
  await tab(app, '动态').click();
  await app.page.getByText('第 41 天').waitFor();
}

/**
 * Replaces whatever the field held and returns right after the tap, without waiting for an answer.
 * Callers wait for their own sign of success or failure. Just one textbox may be on the page,
 * since Playwright refuses to fill an ambiguous match.
 */
async function say({ page }: App, text: string) {
  await page.getByRole('textbox').fill(text);
  await button({ page }, '发送').click();
}

/** Chooses in the sheet that asks what to do with a comment. */
async function choose(app: App, comment: string, what: string) {
  // The same words can stand on the page more than once, so the last match in document order is
  // taken.
  await app.page.getByText(comment).last().click();
  // Without the exact match, 回复 would also hit labels such as 5条回复.
  await app.page.getByText(what, { exact: true }).last().click();
}

test('a guest reads a group, and is asked to sign in before they join or like', () =>
  withApp(async app => {
    const { page, picture } = app;
    // There is no signIn before this, so the like and the joining below must both end at the login
    // screen.
    await openNotes(app);
    await page.getByRole('button', { name: '点赞 33' }).click();
    await arrived(app, 'login');
    // Going back has to uncover the group again, which shows that login was put on top of it and
    // did not replace it.
    await tapBack(app);
    await arrived(app, 'checkin/detail');
    await tab(app, '荣耀排名').click();
    await page.getByText('510').waitFor();
    await picture('community-ranking');
    await button(app, '参与打卡').click();
    await arrived(app, 'login');
  }));

test('a member likes a note, and a refused like is taken back', () =>
  withApp(async app => {
    const { page, control } = app;
    await signIn(app);
    await openNotes(app);
    // The answer to the first like is held back for two seconds, which leaves time for a second
    // tap while it is still open.
    await control({ fault: { path: 'checkinMicroblog/favorit', delay: 2000, times: 1 } });
    // Listening starts before the taps, because waitForResponse sees only responses that arrive
    // after it was called.
    const read = page.waitForResponse(/checkinMicroblog.info/);
    await page.getByRole('button', { name: '点赞 33' }).click();
    // The button already reads 34 although the like has no answer yet. This second tap must bring
    // up the notice to wait and send nothing.
    await page.getByRole('button', { name: '点赞 34' }).click();
    await page.getByText('处理中，请稍后').waitFor();
    await read;
    // Two taps, yet one like and no cancellation went out.
    assert.equal((await sent(app, 'checkinMicroblog/favorit')).length, 1);
    assert.equal((await sent(app, 'checkinMicroblog/cancelFavorit')).length, 0);
    // Now the taking back of the like is refused once, so the button must end up at 34 and
    // pressed, as it was before the tap.
    await control({
      fault: { path: 'checkinMicroblog/cancelFavorit', code: 400, msg: '操作太频繁', times: 1 },
    });
    await page.getByRole('button', { name: '点赞 34' }).click();
    await page.getByText('操作太频繁').waitFor();
    await page.getByRole('button', { name: '点赞 34', pressed: true }).waitFor();

    await open(app, 'user/center');
    await page.getByRole('link', { name: /我赞过的/ }).click();
    await arrived(app, 'user/favorit');
    await tapBack(app);
    await page.getByRole('link', { name: /我收藏的/ }).click();
    await arrived(app, 'user/collect');
  }));

test('a comment goes out once, is answered, liked and deleted', () =>
  withApp(async app => {
    const { page, context, control, picture } = app;
    await signIn(app);
    await openNotes(app);
    await page.getByRole('button', { name: '评论 6' }).click();
    await page.getByText('共6条评论').waitFor();
    await composeHello(app, page.getByRole('textbox'));

    // Sending without a network must show the error and leave the written text in the field, ready
    // for another try.
    await context.setOffline(true);
    await say(app, '窗边的光真好');
    await page.getByText(/网络连接失败/).waitFor();
    assert.equal(await page.getByRole('textbox').inputValue(), '窗边的光真好');
    await context.setOffline(false);
    // Clearing the calls makes the count below start here. The delay keeps the first sending open
    // while more is typed and 发送 is tapped again.
    await control({ clearCalls: true, fault: { path: 'release', delay: 2000, times: 1 } });
    await button(app, '发送').click();
    // The comments are not left under the keyboard.
    await page.locator('textarea:focus').waitFor({ state: 'detached' });
    // The new text begins with what is being sent. Once that is accepted, only the rest may stay:
    // 窗边的光真好明天见 less 窗边的光真好 leaves 明天见.
    await page.getByRole('textbox').fill('窗边的光真好明天见');
    await button(app, '发送').click();
    // The 6 comments from the start and the new one make 7. The second tap adds nothing, as the
    // single release below confirms.
    await page.getByText('共7条评论').waitFor();
    assert.equal((await sent(app, 'release')).length, 1);
    assert.equal(await page.getByRole('textbox').inputValue(), '明天见');

    await page.getByText('41 天！向你看齐').last().click();
    // The sheet has to be open before 删除 is counted, because count() does not wait and would give
    // 0 on a sheet that has not appeared yet.
    await page.getByText('回复', { exact: true }).last().waitFor();
    assert.equal(await page.getByText('删除', { exact: true }).count(), 0, "it is somebody else's");
    await page.getByText('回复', { exact: true }).last().click();
    await page.getByPlaceholder('回复 陈可一：').waitFor();
    await say(app, '一起坚持');
    await page.getByText('一起坚持').waitFor();
    await picture('community-comments');
    // Climbs two elements up from the text, so that the like button found is the one of this
    // comment and not of another with 0 likes.
    await page.getByText('一起坚持').locator('../..').getByRole('button', { name: '点赞 0' }).click();
    await page.getByRole('button', { name: '点赞 1', pressed: true }).waitFor();

    // One's own comment can be answered too, and its sheet offers both 回复 and 删除, unlike the one
    // above.
    await choose(app, '窗边的光真好', '回复');
    await page.getByPlaceholder(/^回复 林小舞/).waitFor();
    await say(app, '我家也是');
    // 7 comments, then 一起坚持 and 我家也是, make 9.
    await page.getByText('共9条评论').waitFor();
    await choose(app, '窗边的光真好', '删除');
    // Deleting a comment takes its answers along: 窗边的光真好 and 我家也是 both go, so 9 becomes 7.
    await page.getByText('共7条评论').waitFor();
    await page.getByText('窗边的光真好', { exact: true }).waitFor({ state: 'detached' });
    // The comment last answered is gone, so the field must be back to its plain prompt and address
    // nobody.
    await page.getByPlaceholder('说点什么...').waitFor();
    await choose(app, '一起坚持', '删除');
    await page.getByText('一起坚持', { exact: true }).waitFor({ state: 'detached' });

    const field = page.getByRole('textbox');
    // Closes the sheet and opens the one of the note with this label. The old field must be gone
    // first, or the last wait would be met by it before the new sheet is there.
    const turnTo = async (note: string) => {
      await button(app, '关闭').click();
      await field.waitFor({ state: 'detached' });
      await button(app, note).first().click();
      await field.waitFor();
    };
    // An answer that was not begun is none the next time.
    await choose(app, '41 天！向你看齐', '回复');
    await page.getByPlaceholder('回复 陈可一：').waitFor();
    // The label is 评论 6 again because 一起坚持 was deleted, which took the 7 down by one.
    await turnTo('评论 6');
    await page.getByPlaceholder('说点什么...').waitFor();

    // What is not sent yet is there again after a look at another note, and after a new sign-in.
    await field.fill('没写完');
    // A draft belongs to its note: the other note starts with an empty field, and the first one
    // gets its text back.
    await turnTo('评论 2');
    assert.equal(await field.inputValue(), '');
    await turnTo('评论 6');
    assert.equal(await field.inputValue(), '没写完');
    // The sign-in ends on the server while the text is still unsent. The refused sending and the
    // new sign-in must both leave the draft alone.
    await control({ endSignIns: true });
    await button(app, '发送').click();
    await page.getByText('登录已失效，请重新登录').waitFor();
    await signIn(app);
    assert.equal(await field.inputValue(), '没写完');
    await button(app, '关闭').click();
    // Closing the sheet does not drop the draft, so leaving still brings up the question about
    // unsent text.
    assert.match(await askedToLeave(app), /还没有发出/);
  }));

test("a reply on a comment's own screen counts on the note's card and in its sheet", () =>
  withApp(async app => {
    const { page } = app;
    await signIn(app);
    await openNotes(app);
    await button(app, '评论 6').click();
    // The number of replies is left open here, as only the way to the comment's own screen
    // matters.
    await page.getByText(/^查看\d+条回复/).click();
    await arrived(app, 'checkin/microblogCommentList');
    // The heading of the sheet must be gone before typing, since say could otherwise meet two
    // textboxes.
    await page.getByText('共6条评论').waitFor({ state: 'detached' });
    await say(app, '一起坚持');
    await page.getByText('5条回复').waitFor();
    await tapBack(app);
    // The reply was written on another screen, yet the card must count it: 6 becomes 7, and the
    // sheet has to agree.
    await button(app, '评论 7').click();
    await page.getByText('共7条评论').waitFor();

    // Only a list from before it can tell whether a comment without an answer stands.
    await page.getByText('41 天！向你看齐').waitFor();
    // The next reading of the comments takes three seconds, so the new comment is sent while that
    // list is still on its way.
    await app.control({ fault: { path: 'Comment/list', delay: 3000, times: 1 } });
    // The sender gets a 504 in place of an answer. The comment must still turn up, with the count
    // going from 7 to 8.
    await app.control({ fault: { path: 'release', lost: true, status: 504, times: 1 } });
    await say(app, '窗边的光真好');
    await page.getByText('共8条评论').waitFor();
    // The textarea is left out of the match, so that the text still standing in the field cannot
    // pass for a posted comment.
    await page.locator('[dir=auto]:not(textarea)', { hasText: '窗边的光真好' }).waitFor();
    // A placeholder shows only in an empty field, so this proves that the draft was cleared.
    await page.locator('textarea:placeholder-shown').waitFor();
  }));

test('a member reports a note and no longer sees another', () =>
  withApp(async app => {
    const { page, control } = app;
    // Set up before the first report, so that its question is accepted. The messages of the
    // dialogs collect in said.
    const said = acceptDialogs(app);
    await signIn(app);
    await openNotes(app);
    await control({ fault: { path: 'block/add', code: 500, msg: '系统繁忙', times: 1 } });
    await button(app, '举报').first().click();
    await page.getByText('系统繁忙').waitFor();
    // One dialog so far, the question before the report. The refusal appeared as text on the page
    // and opened no second one.
    assert.equal(said.length, 1);
    await button(app, '举报').first().click();
    await heard(said, /感谢举报/);
    await openNotes(app);
    // The last 屏蔽 on the page belongs to the note 第 41 天, which must vanish from the list once it
    // is blocked.
    await button(app, '屏蔽').last().click();
    await page.getByText('第 41 天').waitFor({ state: 'detached' });
  }));

test('messages lead to a comment and to a reply', () =>
  withApp(async app => {
    const { page, control, picture } = app;
    await signIn(app);
    // The first reading of the note fails, so the screen has to offer 重新加载 and still find its way
    // to the comment after it.
    await control({ fault: { path: 'checkinMicroblog/info', status: 500, times: 1 } });
    await open(app, 'checkin/microblogDetail', { id: 5015, current_comment_id: 5700 });
    await button(app, '重新加载').click();
    await page.getByText('全部评论 ( 1600 )').waitFor();
    // Runs in the browser and is tried again until it gives something truthy, so a heading that
    // does not exist yet just means another round. The heading must come within 120 pixels of the
    // top, which shows that the screen scrolled to the comments by itself.
    await page.waitForFunction(() => {
      const heading = [...document.querySelectorAll('*')].find(
        one => one.textContent === '全部评论 ( 1600 )',
      );
      return heading && heading.getBoundingClientRect().top < 120;
    });
    await picture('community-pointed');
    // Without times the fault stays until clearFaults, so each reading that follows the tap on 收藏
    // fails.
    await control({ fault: { path: 'checkinMicroblog/info', status: 500 } });
    await page.getByRole('button', { name: /^收藏/ }).first().click();
    // A failed reading in the background should leave no trace to wait for, hence the fixed pause.
    // After it the comments must still be there.
    await page.waitForTimeout(800);
    await page.getByText('全部评论 ( 1600 )').waitFor();
    await control({ clearFaults: true });

    await open(app, 'checkin/microblogCommentList', {
      microblog_id: 5001,
      comment_id: 5001,
      showOriginal: 1,
      current_comment_id: 5003,
    });
    await page.getByRole('heading', { name: '4条回复' }).waitFor();
    await picture('community-floor');
    // Opening at a given reply must cost one request for the replies and not load them twice.
    assert.equal((await sent(app, 'subList')).length, 1);
    await choose(app, '其实是晾衣杆', '回复');
    await page.getByPlaceholder('回复 慢慢立起来：').waitFor();
    // Choosing 取消, even in the sheet of another comment, ends the answer begun above, and the
    // plain prompt returns.
    await choose(app, '我家的也安排上', '取消');
    await page.getByRole('textbox', { name: '说点什么...' }).waitFor();
    await say(app, '我也要买');
    await page.getByRole('heading', { name: '5条回复' }).waitFor();
    // The last release names the note and the comment but no reply to answer. The strict
    // comparison would fail on a leftover field from the cancelled choice.
    assert.deepEqual((await sent(app, 'release')).at(-1), {
      microblog_id: 5001,
      comment_id: 5001,
      content: '我也要买',
    });
    await page.getByText('查看原文').click();
    await page.getByText('发布于：').last().waitFor();

    await open(app, 'microblog/comment/list', { id: 17, current_comment_id: 30 });
    // The comment pointed at must reach the server as the sort_id of the latest list request.
    // While there is no such request, Number gives NaN, which never equals 30.
    await becomes(async () => Number((await sent(app, 'microblogComment/list')).at(-1)?.sort_id), 30);
  }));

test('a member signs in to a group for today, once', () =>
  withApp(async app => {
    const { page, context, picture } = app;
    await signIn(app);
    await open(app, 'checkin/calendar', { id: 1 });
    await page.getByText('我的打卡记录').waitFor();
    // The first try fails without a network. It must not count as signed in, so the same button
    // has to work afterwards.
    await context.setOffline(true);
    await button(app, '立即打卡').click();
    await page.getByText(/网络/).first().waitFor();
    await context.setOffline(false);
    await button(app, '立即打卡').click();
    await button(app, '今日已打卡').waitFor();
    await page.getByText('6', { exact: true }).first().waitFor();
    await picture('community-calendar');
    // Another group counts all days.
    await open(app, 'checkin/calendar', { id: 2 });
    await page.getByText('当前已累计打卡').waitFor();
    await page.getByText('3', { exact: true }).first().waitFor();
  }));

test('a member wears another medal', () =>
  withApp(async app => {
    const { page, control, picture } = app;
    await signIn(app);
    await open(app, 'checkin/medals');
    await page.getByText('佩戴中').waitFor();
    // A medal not yet earned opens with 未获得此勋章 in place of the button to wear it.
    await page.getByText('百日足尖').click();
    await button(app, '未获得此勋章').waitFor();
    await button(app, '关闭').click();
    await page.getByText('七日恒心').first().waitFor();
    await page.getByText('暖心同伴').click();
    // The refusal must leave the medal open and unworn, because the next step taps the same button
    // again.
    await control({ fault: { path: 'setDefaultMedal', code: 400, msg: '暂时无法佩戴', times: 1 } });
    await button(app, '佩戴此勋章').click();
    await page.getByText('暂时无法佩戴').waitFor();
    await button(app, '佩戴此勋章').click();
    await button(app, '佩戴中...').waitFor();
    await picture('community-medal');
  }));

test('the poster of a group is saved', () =>
  withApp(async app => {
    const { page } = app;
    const said = acceptDialogs(app);
    await signIn(app);
    await open(app, 'checkin/detail', { id: 1 });
    await button(app, '分享').click();
    await button(app, '微信朋友圈').click();
    await page.getByText('扫码一起来打卡').waitFor();
    // The download is awaited before the tap that starts it, or a quick one would be missed.
    const saved = page.waitForEvent('download');
    await button(app, '保存相册').click();
    // saveAs waits until the download is complete before it writes the copy.
    await (await saved).saveAs('dist/screens/community-poster.png');
    await heard(said, /图片保存成功/);
  }));

test('a note with three pictures is posted once', () =>
  withApp(async app => {
    const { page, context, control, picture } = app;
    await signIn(app);
    await open(app, 'checkin/portal');
    await page.getByText('第 41 天').waitFor();
    await button(app, '发布').click();
    await page.getByRole('textbox').fill('今天的把杆');
    // The text alone is not enough for this kind of note: sending it without a picture only brings
    // up the request to add one.
    await button(app, '发布').last().click();
    await page.getByText('请上传图片！').waitFor();
    // The file chooser opens during the tap, so the wait for it has to exist beforehand.
    const chooser = page.waitForEvent('filechooser');
    await button(app, '添加图片').click();
    const pictures = ['note_empty', 'topic_empty', 'gift_empty'].map(
      name => `src/images/fetchStatus/${name}.png`,
    );
    await (await chooser).setFiles(pictures);
    // nth counts from 0, so the third delete button stands for the third picture.
    await page.getByRole('button', { name: /删除/ }).nth(2).waitFor();
    // The uploads must be done before the network goes, so that the failure below comes from the
    // posting itself.
    await uploaded(app);
    await context.setOffline(true);
    await button(app, '发布').last().click();
    await page.getByText(/网络/).first().waitFor();
    await context.setOffline(false);
    assert.equal(await page.getByRole('textbox').inputValue(), '今天的把杆');
    await picture('community-compose');
    // The earlier calls are dropped, and the delay keeps the posting open for the double click and
    // for the attempt to leave.
    await control({ clearCalls: true, fault: { path: 'checkinMicroblog/add', delay: 1500, times: 1 } });
    await button(app, '发布').last().dblclick();
    assert.match(await askedToLeave(app), /正在发出/);
    await page.getByText('请等待管理员审核').waitFor();
    const posts = await sent(app, 'checkinMicroblog/add');
    // One entry means one posting, and its 3 means that all the pictures went along. A second
    // posting would give [3, 3].
    assert.deepEqual(
      posts.map(({ images }) => Array.isArray(images) && images.length),
      [3],
    );
  }));

test('a note whose answer got lost is posted once, and what is written is not left unasked', () =>
  withApp(async app => {
    const { page } = app;
    // The request reaches the server and is carried out, but the app sees a broken connection.
    // fetch has to be finished before abort, or the server might never act on it.
    const lose = (path: string) =>
      page.route(`**/${path}`, async route => {
        await route.fetch();
        await route.abort();
      });
    // Call it before the tap that opens the dialog and await the result afterwards. It answers one
    // dialog only and gives back its message.
    const asked = (answer: 'accept' | 'dismiss') =>
      new Promise<string>(done => {
        page.once('dialog', dialog => {
          done(dialog.message());
          void dialog[answer]();
        });
      });
    await signIn(app);
    await open(app, 'microblog/add');
    await page.getByRole('textbox').fill('周日见');
    const stays = asked('dismiss');
    await button(app, '返回').last().click();
    // Dismissing the question keeps the screen and its text, which the posting below relies on.
    assert.match(await stays, /还没有发出/);
    await lose('microblog/add');
    await button(app, '发布').click();
    // Though the answer never came, the app must find out that the plain note was posted and
    // report success without sending it again.
    await page.getByText('发布成功，请等待管理员审核').waitFor();
    await arrived(app, 'Home');
    assert.equal((await sent(app, '/microblog/add')).length, 1);

    // Nobody can tell whether a group's note stands that awaits review.
    await open(app, 'checkin/add', { id: 1 });
    const chooser = page.waitForEvent('filechooser');
    await button(app, '添加图片').click();
    await (await chooser).setFiles('src/images/fetchStatus/note_empty.png');
    await page.getByRole('button', { name: /删除/ }).waitFor();
    await uploaded(app);
    await lose('checkinMicroblog/add');
    await button(app, '发布').click();
    await page.getByText('没有收到回复，笔记可能已经发布').waitFor();
    // The second tap must ask first. The question is dismissed, so the count at the end is still
    // one.
    const again = asked('dismiss');
    await button(app, '发布').click();
    assert.match(await again, /再发布一次/);
    // This time the question is accepted, and the app leaves although the note is still written
    // there.
    const leaves = asked('accept');
    await button(app, '返回').last().click();
    await leaves;
    await arrived(app, 'Home');
    assert.equal((await sent(app, 'checkinMicroblog/add')).length, 1);
  }));

test('plain notes are posted with text alone, read whole and talked about', () =>
  withApp(async app => {
    const { page, control, picture } = app;
    await signIn(app);
    await open(app, 'user/center');
    await page.getByText('待审核').waitFor();
    await open(app, 'microblog/add');
    await button(app, '发布').click();
    await page.getByText('请输入想发布的内容！').waitFor();
    await page.getByRole('textbox').fill(' 周日见');
    await page.keyboard.press('Enter');
    await button(app, '发布').click();
    await arrived(app, 'user/center');
    // The text goes out exactly as typed, with its leading space and the line break from Enter,
    // and without a field for pictures.
    assert.deepEqual(await sent(app, 'microblog/add'), [{ content: ' 周日见\n' }]);
    await inView(app, '周日见');

    await open(app, 'microblog/comment/list', { id: 17 });
    await button(app, '展开').click();
    await page.getByText(/没有扶任何东西/).waitFor();
    const heading = page.getByRole('heading', { name: /^全部评论/ });
    // Takes the number out of the heading, so the test does not depend on how many comments there
    // are: 1600 would have to become 1601.
    const before = Number((await heading.textContent())?.match(/\d+/)?.[0]);
    await page.getByRole('textbox').fill('写得真好');
    await button(app, '评价').click();
    await page.getByText(`全部评论 ( ${before + 1} )`).waitFor();
    await inView(app, '写得真好');
    const more = page.getByText(/^查看\d+条回复$/).first();
    // Read before the tap, because the label is compared with one more reply after coming back.
    const replies = Number((await more.textContent())?.match(/\d+/)?.[0]);
    await more.click();
    await arrived(app, 'album/comment');
    await page.getByRole('heading', { name: /条回复$/ }).waitFor();
    await say(app, '说得对');
    await inView(app, '说得对');
    await picture('community-replied');
    // Of all the comments only this one is read again.
    await control({ clearCalls: true });
    await tapBack(app);
    await page.getByText(`查看${replies + 1}条回复`).waitFor();
    // Turns each list request into whether it carried ids. A single true means one request,
    // narrowed to chosen comments.
    assert.deepEqual(
      (await sent(app, 'microblogComment/list')).map(query => 'ids' in query),
      [true],
    );
  }));
