import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import {
  acceptDialogs,
  arrived,
  ask,
  askedToLeave,
  becomes,
  button,
  goBack,
  open,
  SAMPLE,
  sent,
  signIn,
  TEACHER,
  tapBack,
  told,
} from './member.ts';

async function openSettings(app: App) {
  await signIn(app);
  await button(app, '我的').click();
  await button(app, '设置').click();
  await arrived(app, 'user/setting');
}

/** Moves a picker's wheels on from what they show, and confirms before they have come to rest. */
async function turnWheels({ page }: App, shown: string[], steps: number) {
  for (const text of shown) {
    await page
      .getByText(text, { exact: true })
      .last()
      .evaluate((row, by) => {
        let wheel: Element | null = row;
        while (wheel && wheel.scrollHeight <= wheel.clientHeight + 1) wheel = wheel.parentElement;
        wheel?.scrollBy({ top: by, behavior: 'instant' });
      }, steps * 34);
  }
  await page.getByText('确定', { exact: true }).click();
}

/** Has a code sent from the screen on top, and types it in. */
async function enterCode(app: App) {
  const known = (await app.control()).smsCodes.length;
  await button(app, '获取验证码').last().click();
  await button(app, /^剩余/).last().waitFor();
  const code = (await app.control()).smsCodes[known]?.code ?? '';
  await app.page.getByLabel('请输入短信验证码').last().fill(code);
}

test('a member changes picture, name, sex and birthday', () =>
  withApp(async app => {
    const { page, control, picture, url } = app;
    await signIn(app);
    await button(app, '我的').click();
    await button(app, /^林小舞/).click();
    await button(app, '性别 女').waitFor();
    await picture('profile');

    const chooser = page.waitForEvent('filechooser');
    await button(app, '点击更换头像').click();
    // A slow line needs longer for a photo than other requests may take.
    await control({ fault: { path: 'upload/addImage', delay: 10_500, times: 1 } });
    const photo = await fetch(`${url}/media/picture/photo-1600x3000.png`);
    const buffer = Buffer.from(await photo.arrayBuffer());
    await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer });
    await page.getByLabel('上传中').waitFor();
    await button(app, '保存').click();
    await told(app, '照片正在上传，请稍候');
    await page.getByLabel('上传中').waitFor({ state: 'detached' });
    const [upload] = await sent(app, 'upload/addImage');
    const png = Buffer.from(String(upload?.image).split(',')[1] ?? '', 'base64');
    assert.deepEqual([png.readUInt32BE(16), png.readUInt32BE(20)], [640, 1200], 'scaled down');

    await page.getByLabel('昵称').fill('小舞');
    await button(app, '性别 女').click();
    await page.waitForTimeout(500);
    await picture('profile-sex');
    await turnWheels(app, ['女'], -1);
    await button(app, '性别 男').waitFor();
    await button(app, '生日 1996-05-18').click();
    await page.waitForTimeout(500);
    await picture('profile-birthday');
    await turnWheels(app, ['1996年', '5月'], 1);
    await button(app, '生日 1997-06-18').waitFor();

    await control({ fault: { path: 'editProfile', code: 1, msg: '昵称已被使用', times: 1 } });
    await button(app, '保存').click();
    await told(app, '昵称已被使用');
    await button(app, '保存').dblclick();
    await button(app, /^小舞/).waitFor();
    const [, saved, ...more] = await sent(app, 'editProfile');
    assert.deepEqual(
      [saved, more],
      [{ avatar: `${url}/media/upload/1.png`, nickname: '小舞', sex: 1, birthday: '866563200' }, []],
    );
  }));

test('a member changes the password, and sets and finds the points password', () =>
  withApp(async app => {
    const { page, picture } = app;
    await openSettings(app);
    await picture('settings');
    await button(app, '账户安全').click();
    await picture('security');
    await button(app, /^修改登录密码/).click();
    const change = button(app, '确认修改');
    await change.click();
    await told(app, '请填写旧密码');
    await page.getByLabel('请输入旧密码').fill('wrong123');
    await page.getByLabel('请输入新密码').fill('releve99');
    await page.getByLabel('请确认新密码').fill('releve98');
    await change.click();
    await told(app, '两次密码不一致');
    await picture('change-password');
    await page.getByLabel('请确认新密码').fill('releve99');
    await change.click();
    await told(app, '旧密码不正确');
    await page.getByLabel('请输入旧密码').fill('plie1234');
    await change.click();
    await arrived(app, 'user/accountSafty');

    await button(app, '积分密码管理').click();
    await page.waitForTimeout(500);
    await picture('points-password-sheet');
    await page.getByText('修改积分密码', { exact: true }).click();
    await enterCode(app);
    await page.getByLabel('原积分密码').fill('135791');
    await page.getByLabel('新积分密码').fill('2 4 6 8 0 0');
    await picture('points-password');
    await change.click();
    await page.getByText(/^原积分密码错误/).waitFor();
    await picture('points-password-refused');
    await button(app, '忘记密码？找回密码').click();
    await arrived(app, 'user/findPayPassword');
    await enterCode(app);
    await page.getByLabel('新积分密码').last().fill('246800');
    await button(app, '确认重置').click();
    await arrived(app, 'user/changePayPassword');

    await open(app, 'user/setPayPassword');
    await page.getByText('设置积分密码', { exact: true }).waitFor();
    await picture('points-password-set');
    await enterCode(app);
    await page.getByLabel('新积分密码').last().fill('13579');
    await button(app, '确认设置').click();
    await told(app, '请输入6位新密码');
    await page.getByLabel('新积分密码').last().fill('135790');
    await button(app, '确认设置').click();
    await told(app, '设置完成');
    await arrived(app, 'user/changePayPassword');
  }));

test('WeChat is bound and unbound, and the phone is replaced, as it signs the member in', () =>
  withApp(async app => {
    const { page, picture } = app;
    await signIn(app);
    const said = acceptDialogs(app);
    await open(app, 'user/relation');
    await button(app, /^微信/).click();
    await page.getByText('已绑定', { exact: true }).waitFor();
    await picture('relation');
    await button(app, /^微信/).click();
    await told(app, '解除关联成功');
    await button(app, /^微信.*去绑定/).waitFor();
    assert.equal(said.length, 2);

    const phone = page.getByPlaceholder('手机号', { exact: true });
    await button(app, /^手机号.*更换手机号/).click();
    await phone.fill(SAMPLE.username);
    await page.getByPlaceholder('设置密码').fill('tendu5678');
    await button(app, '确认更换').click();
    await told(app, '这是现在的手机号');
    await picture('phone-replaced');
    await phone.fill('13712345678');
    await button(app, '获取验证码').click();
    await told(app, '验证码已发送');
    const { smsCodes } = await app.control();
    await page.getByPlaceholder('短信验证码').fill(smsCodes.at(-1)?.code ?? '');
    await button(app, '确认更换').click();
    await button(app, /^手机号 137\*{4}5678/).waitFor();

    // On another phone it is replaced once more: codes go to the number that counts.
    const [to, area] = ['13612345678', 'CN'];
    const asked = { channel_type: 'sms', behavior: 'bind_phone', receiver: to, phone_country_code: '86' };
    await ask(app, 'verifyCode/add', asked);
    const verify_code = (await app.control()).smsCodes.at(-1)?.code;
    await ask(app, 'user/bindPhone', { area, phone: to, verify_code, password: 'tendu5678' });
    await open(app, 'user/setPayPassword');
    await told(app, '已绑定 136****5678');
  }));

test('the cache is cleared, feedback is sent, and the diagnostics open', () =>
  withApp(async app => {
    const { page, control, picture } = app;
    await openSettings(app);
    await button(app, '清除缓存').click();
    await told(app, '缓存已清除');

    await button(app, '意见反馈').click();
    await button(app, '提交反馈').click();
    await told(app, '请输入意见内容');
    await picture('feedback');
    const leave = () => {
      const asked = page.waitForEvent('dialog');
      return Promise.all([asked.then(dialog => dialog.dismiss()), button(app, '返回').last().click()]);
    };
    await control({ fault: { path: 'upload/addImage', status: 500, times: 1 } });
    const chooser = page.waitForEvent('filechooser');
    await button(app, '添加图片').click();
    await (await chooser).setFiles('src/images/fetchStatus/note_empty.png');
    await button(app, '重新上传').waitFor();
    await leave();
    await button(app, '删除图片').click();
    await page.getByLabel(/^请简要描述/).fill('希望周末早上也有课');
    await control({ fault: { path: 'userAdvice', code: 1, msg: '请稍后再试', times: 1 } });
    await button(app, '提交反馈').click();
    await told(app, '请稍后再试');
    await leave();
    await button(app, '提交反馈').dblclick();
    await arrived(app, 'user/setting');
    assert.deepEqual((await sent(app, 'userAdvice/add')).at(-1), { content: '希望周末早上也有课' });

    await button(app, /^关于我们/).click();
    const version = page.getByText(/^版本/);
    for (let taps = 0; taps < 6; taps++) await version.click();
    assert.equal(await page.getByText('诊断信息').count(), 0);
    await version.click();
    await page.getByText('诊断信息', { exact: true }).waitFor();
    await picture('about');
    await button(app, '提交诊断').click();
    await told(app, '诊断信息已提交');
    assert.match(String((await sent(app, 'userAdvice/add')).at(-1)?.content), /\n电量: \d+%\n/);
  }));

test('a member signs out though the studio refuses, and deletes the account', () =>
  withApp(async app => {
    const { page, control } = app;
    const said = acceptDialogs(app);
    await openSettings(app);
    await control({ fault: { path: 'user/logout', status: 500, times: 1 } });
    await button(app, '退出登录').dblclick();
    await button(app, '点击登录').waitFor();
    await becomes(async () => (await sent(app, 'user/logout')).length, 1);

    await signIn(app);
    await button(app, '设置').click();
    await control({ fault: { path: 'user/destroy', code: 1, msg: '还有未完成的订单', times: 1 } });
    await button(app, '注销账号').click();
    await told(app, '还有未完成的订单');
    const keptMusic = () => page.evaluate(async () => (await (await caches.open('files')).keys()).length);
    await page.evaluate(async () =>
      (await caches.open('files')).put('/documents/music-offline-v1/1/7.mp3', new Response('music')),
    );
    await button(app, '注销账号').click();
    await told(app, '账号已注销');
    await button(app, '点击登录').waitFor();
    assert.equal(await keptMusic(), 0);
    assert.match(said[0] ?? '', /注销后账号无法恢复/);
    assert.equal(await page.evaluate("localStorage.getItem('token')"), null);
  }));

test("the member's tab leads to all that is theirs", () =>
  withApp(async app => {
    const { page, picture, errors } = app;
    await signIn(app);
    await button(app, '我的').click();
    const entries = [
      ['我的订单', 'order/list'],
      ['退款/售后', 'refund/list'],
      ['收货地址', 'user/address/list'],
      ['我的积分', 'points/index'],
      ['我的学分', 'balance/index'],
      ['我的赠品', 'user/gift/list'],
      ['我的等级', 'user/points'],
      ['我的社群', 'user/center'],
    ] as const;
    for (const [name, route] of entries) {
      await button(app, name).click();
      await arrived(app, route);
      await page.waitForTimeout(700);
      await picture(`entry-${route.replaceAll('/', '-')}`);
      await goBack(app);
      await arrived(app, 'User');
    }
    await picture('me-entries');
    assert.deepEqual(errors, []);
  }));

test('messages are read, and each kind leads to its screen', () =>
  withApp(async app => {
    const { page, control, picture } = app;
    await signIn(app);
    await button(app, '消息').click();
    await page.getByText('您的订单已发货').first().waitFor();
    await page.waitForTimeout(500);
    await picture('messages');
    assert.deepEqual(await sent(app, 'message/read'), [{ channel_signs: [3] }]);
    const kinds = [
      ['您的订单已发货', 'order/detail'],
      ['秋季汇演《四季》', 'page/detail'],
      ['积分到账', 'points/index'],
      ['收到新的评论', 'checkin/microblogDetail'],
    ] as const;
    for (const [title, route] of kinds) {
      await page.getByRole('link', { name: title }).first().click();
      await arrived(app, route);
      await goBack(app);
      await arrived(app, 'message/system');
    }
    assert.equal(await page.getByRole('link', { name: '代言人资格调整' }).count(), 0);
    await goBack(app);

    await control({ fault: { path: 'message/list', status: 500, times: 1 } });
    await button(app, '消息').click();
    await button(app, '重新加载').click();
    await page.getByText('您的订单已发货').first().waitFor();
  }));

test('a favourite is taken away, also one whose content has gone', () =>
  withApp(async app => {
    const { page, control, picture } = app;
    await signIn(app);
    const said = acceptDialogs(app);
    await button(app, '我的').click();
    await button(app, '收藏').click();
    await page.getByText('手位与呼吸 · 让手臂会说话').waitFor();
    await page.waitForTimeout(500);
    await picture('favourites');
    await control({ fault: { path: 'cancelFavorit', code: 1, msg: '系统繁忙', times: 1 } });
    await button(app, '取消收藏').first().click();
    await told(app, '系统繁忙');
    await button(app, '取消收藏').first().click();
    await page.getByText('内容已被删除').waitFor({ state: 'detached' });
    assert.deepEqual(new Set(said), new Set(['确定要取消收藏吗']));

    await page.getByRole('tab', { name: '文章' }).click();
    // The page has slid in: a browser would scroll to a button that is still outside.
    await page.waitForFunction(
      "[...document.querySelectorAll('[role=link]')].at(-1).getBoundingClientRect().left < 20",
    );
    await button(app, '取消收藏').last().click();
    await page.getByText('暂无收藏').waitFor();
    await picture('favourites-none');

    await open(app, 'user/collect');
    await page.getByRole('link', { name: '足尖预备 · 脚踝与脚背力量' }).waitFor();
    await page.waitForTimeout(500);
    await picture('collection');
    await control({ fault: { path: 'userLevelRule/list', status: 500, times: 1 } });
    await open(app, 'user/points');
    await button(app, '重新加载').last().click();
    await page.getByText('每日打卡').waitFor();
    await picture('level');
    await button(app, '每日打卡 去看看').click();
    await arrived(app, 'checkin/calendar');
    await tapBack(app);
    await button(app, '分享文章 去看看').click();
    await arrived(app, 'Article');
  }));

test('what a member was writing when the sign-in expired is there for them, and not for another', () =>
  withApp(async app => {
    const { page, control } = app;
    const name = page.getByLabel('昵称');
    const expire = async () => {
      await control({ endSignIns: true });
      await button(app, '保存').last().click();
      await arrived(app, 'login');
    };
    await signIn(app);
    const read = page.waitForResponse(/user.self/);
    await open(app, 'user/info');
    await read;
    await name.fill(' ');
    await button(app, '保存').click();
    await told(app, '已填写的内容不能清空');
    await name.fill('足尖上的小舞');
    await expire();
    // Who won't sign in yet may stay with the text.
    await askedToLeave(app);
    await button(app, '保存').click();
    await arrived(app, 'login');
    await signIn(app);
    await arrived(app, 'user/info');
    await button(app, '性别 女').waitFor();
    assert.equal(await name.inputValue(), '足尖上的小舞');
    await open(app, 'address/edit', { id: 1 });
    await page.getByLabel('收货人：').fill('周雨');
    await expire();
    await signIn(app);
    await arrived(app, 'address/edit');
    assert.equal(await page.getByLabel('收货人：').inputValue(), '周雨');
    await expire();
    await signIn(app, TEACHER);
    await arrived(app, 'Home');
    await open(app, 'user/info');
    await button(app, '性别 女').waitFor();
    assert.equal(await name.inputValue(), '周雨桐老师');
  }));
