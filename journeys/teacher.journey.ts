/*
 * Plays a teacher at the workbench, where leaves are filed, rosters read and feedback written, and
 * a member on a teacher's page. The tests cut the network, let requests fail or end the sign-in
 * halfway, then check that typed text and the chosen class are still there. `openWorkbench` brings
 * the first three to a loaded schedule; the last two open their screens themselves, because their
 * first request has to fail.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import { arrived, askedToLeave, button, goBack, open, sent, signIn, TEACHER } from './member.ts';

/**
 * Names match in part by default; `exact` keeps a tab from being confused with one whose name
 * merely contains the word.
 */
const tab = ({ page }: App, name: string) => page.getByRole('tab', { name, exact: true });

/**
 * Matches `03月01日 09:00-10:30` but not the period of a leave, `03月01日 09:00-03月03日 18:00`. The
 * time of the class serves below to tell which roster is shown.
 */
const CLASS_TIME = /^\d\d月\d\d日 \d\d:\d\d-\d\d:\d\d$/;

async function openWorkbench(app: App) {
  await signIn(app, TEACHER);
  await open(app, 'appointment/teacher', { storeId: 'jingan' });
  // Without this wait a test could cut the network or change answers while the schedule is still
  // loading.
  await app.page.getByText('查看预约名单').first().waitFor();
}

test('a leave is filed once, also when the network was gone in between', () =>
  withApp(async app => {
    const { page, context, picture } = app;
    await openWorkbench(app);
    await picture('teacher-sessions');
    await tab(app, '请假').click();
    const start = page.getByLabel('开始时间');
    const end = page.getByLabel('结束时间');
    await start.fill('2027-03-01 09:00');
    // An hour before the start, so the form has to refuse it.
    await end.fill('2027-03-01 08:00');
    await button(app, '提交请假').click();
    await page.getByText('并晚于开始时间').waitFor();
    await picture('teacher-leave-refused');

    await end.fill('2027-03-03 18:00');
    await page.getByLabel('请假原因').fill('巡演');
    await context.setOffline(true);
    await button(app, '提交请假').click();
    await page.getByText(/没有收到回复/).waitFor();
    await button(app, '刷新老师工作台').click();
    await page.getByText('预约信息暂时无法加载').waitFor();
    // Neither the lost request nor the failed refresh may empty the form, as the member has to
    // send the same leave again.
    assert.equal(await start.inputValue(), '2027-03-01 09:00');
    await picture('teacher-leave-offline');

    // What could not be refreshed is read again by itself.
    const read = page.waitForResponse(/teacher\/leaves/);
    await context.setOffline(false);
    await read;
    assert.equal(await start.inputValue(), '2027-03-01 09:00');
    await app.control({ fault: { path: 'teacher/leave', status: 502, times: 2 } });
    await button(app, '提交请假').click();
    await page.getByText(/没有收到回复/).waitFor();
    await button(app, '提交请假').click();
    await page.getByText('03月01日 09:00-03月03日 18:00').waitFor();
    await picture('teacher-leave');
    const keys = (await sent(app, '/teacher/leave')).map(data => data.idempotencyKey);
    assert.equal(keys.length, 3);
    // The server can tell repeated attempts from new leaves only by the key. Three requests were
    // recorded and the set holds one key, so each retry carried the same one.
    assert.equal(new Set(keys).size, 1);
  }));

test('a feedback outlives a lost network and an expired sign-in', () =>
  withApp(async app => {
    const { page, picture, control, context } = app;
    await openWorkbench(app);
    await page.getByText('已取消', { exact: true }).waitFor();
    // The second class, not the first: a refresh that fell back to the first of the list would be
    // noticed at the end.
    await page.getByText('查看预约名单').nth(1).click();
    await button(app, '写反馈').first().waitFor();
    const roster = await page.getByText(CLASS_TIME).textContent();
    await picture('teacher-roster');
    await button(app, '写反馈').first().click();
    const text = page.getByPlaceholder('课后表现');
    await text.fill('重心比上周稳，回家练习小踢腿。');
    // Trying to leave with unsent text brings a warning, and the text must still be there for the
    // steps that follow.
    assert.match(await askedToLeave(app), /还没有发出/);
    await context.setOffline(true);
    await button(app, '保存反馈').click();
    await page.getByText(/没有收到回复/).waitFor();
    await context.setOffline(false);

    // The text now has to survive a change of screens too: saving leads to the sign-in, and the
    // field is expected filled when the teacher comes back.
    await control({ endSignIns: true });
    await button(app, '保存反馈').click();
    await button(app, '去登录').waitFor();
    // Once the sign-in has ended, names from the roster may not stay on the screen.
    assert.equal(await page.getByText('周雨桐').count(), 0);
    await picture('teacher-signed-out');
    await signIn(app, TEACHER);
    await text.waitFor();
    assert.equal(await text.inputValue(), '重心比上周稳，回家练习小踢腿。');
    await picture('teacher-feedback-kept');
    await button(app, '保存反馈').click();
    await page.getByText('课后反馈').waitFor();
    // Only now may the field be empty, after the feedback has been shown as saved.
    assert.equal(await text.inputValue(), '');
    await picture('teacher-feedback');
    await button(app, '刷新老师工作台').click();
    await tab(app, '预约').click();
    assert.equal(await page.getByText(CLASS_TIME).textContent(), roster);
    await tab(app, '调课').click();
    await picture('teacher-adjustments');
  }));

test('the roster in view stays though another class comes first', () =>
  withApp(async app => {
    const { page } = app;
    await openWorkbench(app);
    await tab(app, '预约').click();
    await button(app, '写反馈').first().waitFor();
    const roster = await page.getByText(CLASS_TIME).textContent();
    // The real answer is fetched and passed on with its list reversed, so that another class
    // stands first after the refresh. Going by position instead of by class would change the
    // roster.
    await page.route('**/teacher/sessions?*', async route => {
      const response = await route.fetch();
      const json = await response.json();
      json.result.list.reverse();
      await route.fulfill({ response, json });
    });
    const read = page.waitForResponse(/teacher\/bookings/);
    await button(app, '刷新老师工作台').click();
    await read;
    await button(app, '写反馈').first().waitFor();
    assert.equal(await page.getByText(CLASS_TIME).textContent(), roster);

    // Members may have booked since.
    await tab(app, '课表').click();
    // The class was read before; opening it must send a new request all the same. The wait starts
    // with the click so that the request is not missed.
    await Promise.all([
      page.waitForRequest(/teacher\/bookings/),
      button(app, '查看预约名单').first().click(),
    ]);
    await button(app, '写反馈').first().waitFor();
    assert.equal(await page.getByText(CLASS_TIME).textContent(), roster);
  }));

test('only a successful answer says that the account is no teacher', () =>
  withApp(async app => {
    const { page, control, picture } = app;
    // Fails once: the first answer is an error, the second the real one, for an account that is
    // not the teacher's.
    await control({ fault: { path: 'teacher/context', code: 500, times: 1 } });
    await signIn(app);
    await open(app, 'appointment/teacher', { storeId: 'jingan' });
    await button(app, '重新加载').waitFor();
    await picture('teacher-failed');
    // Checked when the button for reloading is there, that is, after the failure has been dealt
    // with.
    assert.equal(await page.getByText('还没有绑定老师身份').count(), 0);
    await button(app, '重新加载').click();
    await page.getByText('当前账号还没有绑定老师身份').waitFor();
    await picture('teacher-none');
  }));

test("a teacher's page leads to their classes and back to the schedule", () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await control({ fault: { path: 'session/list', code: 500, times: 1 } });
    await open(app, 'appointment/teacherDetail', { storeId: 'jingan', teacherId: 't1' });
    await button(app, '重新加载').click();
    await button(app, '回课表筛选此老师').waitFor();
    await picture('teacher-page');
    // A month of the store's classes fills several pages.
    const classes = Number.parseInt((await page.getByText(/^\d+ 节$/).textContent()) ?? '', 10);
    assert.ok(classes > 40, `${classes} classes`);
    await page.getByText('近期课表').last().scrollIntoViewIfNeeded();
    await picture('teacher-page-classes');
    await page
      .getByRole('button', { name: /已约 \d/ })
      .first()
      .click();
    await arrived(app, 'appointment/detail');
    await goBack(app);
    await button(app, '回课表筛选此老师').click();
    await arrived(app, 'appointment');
  }));
