/*
 * Goes through accounts in a browser: registering, signing in, replacing a password, binding a
 * phone, and what the member's own tab shows as people come and go. Codes are read back through
 * `control`, so askForCode has to run before smsCode. The tests bring about failures at chosen
 * moments, such as a lost answer or a sign-in that ends, and check both the message and the screen
 * on which the member is left. Late answers and repeated taps are tried with delays.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type App, withApp } from './app.ts';
import {
  arrived,
  button,
  currentRoute,
  goBack,
  open,
  sent,
  signIn,
  signOut,
  TEACHER,
  tapBack,
  told,
} from './member.ts';

const NEW_PHONE = '13712345678';

/**
 * Exact, because 密码 is also part of 新密码, and that of 确认新密码.
 */
const field = ({ page }: App, name: string) => page.getByPlaceholder(name, { exact: true });
/**
 * The latest code counts, as an earlier request may have left others. With none sent it gives an
 * empty text.
 */
const smsCode = async (app: App) => (await app.control()).smsCodes.at(-1)?.code ?? '';
async function openSignIn(app: App) {
  await button(app, '我的').click();
  await button(app, '点击登录').click();
  await field(app, '手机号').waitFor();
}

/** Goes on once the next screen is there: it has a field of the same name as the one before. */
async function follow(app: App, link: string, next: string) {
  await app.page.getByRole('link', { name: link }).click();
  await button(app, next).waitFor();
}

async function askForCode(app: App) {
  await button(app, '获取验证码').click();
  await told(app, '验证码已发送');
  // Any value from 50 to 59 will do, so a slow start of the countdown doesn't matter.
  await button(app, /^剩余5\d秒$/).waitFor();
}

test('a new member registers with a code and is signed in', () =>
  withApp(async app => {
    const { picture } = app;
    await openSignIn(app);
    await follow(app, '注册新用户', '注册');
    await button(app, '注册').click();
    // All three are told after one tap, not one after the other.
    for (const text of ['账号必填', '请输入短信验证码', '请输入密码']) await told(app, text);
    await picture('register-empty');
    assert.equal((await sent(app, 'register')).length, 0);

    await field(app, '手机号').fill(NEW_PHONE);
    await askForCode(app);
    await field(app, '短信验证码').fill('no');
    await field(app, '密码').fill('tendu5678');
    await button(app, '注册').click();
    await told(app, '验证码错误或已失效');
    await picture('register-wrong-code');
    await field(app, '短信验证码').fill(await smsCode(app));
    await button(app, '注册').click();
    // The new member's name ends in the last four digits of the phone, 13712345678.
    await button(app, /^舞者5678/).waitFor();
    await arrived(app, 'User');
    // The last request, since the one with the wrong code was sent as well.
    assert.deepEqual((await sent(app, 'register')).at(-1), {
      type: 'phone_password_code',
      register_type: 'password',
      username: NEW_PHONE,
      password: 'tendu5678',
      code: await smsCode(app),
      phone_country_code: '86',
    });
  }));

test('a registered member whose sign-in fails is told so', () =>
  withApp(async app => {
    await openSignIn(app);
    await follow(app, '注册新用户', '注册');
    await field(app, '手机号').fill(NEW_PHONE);
    await askForCode(app);
    await field(app, '短信验证码').fill(await smsCode(app));
    await field(app, '密码').fill('tendu5678');
    // Registering succeeds and only the sign-in after it fails. The fault stays until it is
    // cleared, so a repeated attempt would fail too.
    await app.control({ fault: { path: 'user/login', code: 1, msg: '系统繁忙' } });
    await button(app, '注册').click();
    await told(app, '系统繁忙');
    await app.control({ clearFaults: true });
    // The account exists by now, so the member goes on to the sign-in with the same password
    // instead of registering twice.
    await follow(app, '已注册过的，立即登录', '登录');
    await field(app, '手机号').fill(NEW_PHONE);
    await field(app, '密码').fill('tendu5678');
    await field(app, '密码').press('Enter');
    await button(app, /^舞者5678/).waitFor();
  }));

test('signing in tells what is wrong, sends once and comes back', () =>
  withApp(async app => {
    const { page, context, picture, control } = app;
    await openSignIn(app);
    await field(app, '手机号').fill('13800000000');
    await field(app, '密码').fill('wrong');
    await button(app, '登录').click();
    await told(app, '密码错误，请重新输入');
    await picture('login-wrong-password');

    await context.setOffline(true);
    await button(app, '登录').click();
    await told(app, '网络连接失败，请检查本地服务或网络后重试');
    await picture('login-offline');
    await context.setOffline(false);

    await field(app, '密码').fill('plie1234');
    // Forgets the attempt with the wrong password, so that the count at the end covers the double
    // click alone. The delay leaves time to open the agreement while the sign-in is under way.
    await control({ clearCalls: true, fault: { path: 'user/login', delay: 2500 } });
    await button(app, '登录').dblclick();
    await button(app, '登录').and(page.locator('[aria-busy=true]')).waitFor();
    await picture('login-busy');
    // What the member has opened above the form stays until they close it.
    await page.getByRole('link', { name: /用户协议/ }).click();
    // The text is run in the page and repeated until the store says that the member is signed in,
    // with the agreement still on top.
    await page.waitForFunction('appStore.getState().user.login === true');
    assert.equal((await currentRoute(app)).name, 'webView');
    await goBack(app);
    // The form underneath has gone in the meantime: closing the agreement leads straight to the
    // member's tab.
    await button(app, /^林小舞/).waitFor();
    await arrived(app, 'User');
    assert.equal((await sent(app, 'user/login')).length, 1);

    // Someone already signed in has no use for the form and ends up on their own tab.
    await open(app, 'login');
    await arrived(app, 'User');
  }));

test('a forgotten password is replaced with a code', () =>
  withApp(async app => {
    const { picture } = app;
    await openSignIn(app);
    await follow(app, '找回密码', '找回密码');
    await field(app, '手机号').fill('13800000000');
    await askForCode(app);
    await field(app, '短信验证码').fill(await smsCode(app));
    // The two passwords differ only in their last digit, 99 against 98.
    await field(app, '新密码').fill('releve99');
    await field(app, '确认新密码').fill('releve98');
    await button(app, '显示密码').click();
    await button(app, '找回密码').click();
    await told(app, '两次输入的密码不一致');
    await picture('find-password');
    await field(app, '确认新密码').fill('releve99');
    await button(app, '找回密码').click();
    await told(app, '修改成功');
    await button(app, '点击登录').click();
    await field(app, '手机号').fill('13800000000');
    await field(app, '密码').fill('releve99');
    await button(app, '登录').click();
    await button(app, /^林小舞/).waitFor();
  }));

test('a member binds another phone; one whose sign-in has expired is told so', () =>
  withApp(async app => {
    const { page, picture, control } = app;
    await signIn(app);
    await open(app, 'user/bindPhone');
    // Five characters, one fewer than the message asks for.
    await field(app, '设置密码').fill('short');
    await button(app, '确认更换').click();
    for (const text of ['请输入手机号', '请输入验证码', '密码至少6位']) await told(app, text);
    await picture('bind-empty');
    // Each change is checked from now on.
    await field(app, '手机号').fill('1');
    await page.getByText('请输入手机号').waitFor({ state: 'detached' });
    await field(app, '手机号').fill('');
    await told(app, '请输入手机号');
    // As the phone suggests its own number.
    await field(app, '手机号').fill(`+86 ${NEW_PHONE.replace(/(...)(....)/, '$1 $2 ')}`);
    await field(app, '设置密码').fill('tendu5678');
    await askForCode(app);
    await field(app, '短信验证码').fill(await smsCode(app));
    // The code is used up, though the member got no answer.
    await control({ fault: { path: 'bindPhone', lost: true, times: 1 } });
    await button(app, '确认更换').click();
    // Success has to be told although the first answer never came, and although the code can't be
    // used a second time.
    await told(app, '更换成功');
    // What is kept is the bare number, without the prefix and the spaces that were filled in.
    await page.waitForFunction(`appStore.getState().user.self.phone === '${NEW_PHONE}'`);
    assert.equal((await sent(app, 'bindPhone')).at(-1)?.area, 'CN');

    await open(app, 'user/bindPhone');
    await field(app, '手机号').fill('13712340000');
    await field(app, '短信验证码').fill('1234');
    await field(app, '设置密码').fill('tendu5678');
    // Ends the sign-in only after the form is filled, so that it is the request itself that meets
    // the refusal.
    await control({ endSignIns: true });
    await button(app, '确认更换').click();
    await told(app, '登录已失效，请重新登录');
    await arrived(app, 'login');
    await picture('bind-expired');
  }));

test("the member's own tab, for a guest, a member and a teacher", () =>
  withApp(async app => {
    const { page, picture, control, errors } = app;
    await button(app, '我的').click();
    // Each of these needs a member. Going back must lead to the tab again, or the next name would
    // not be found.
    for (const name of ['设置', '点击登录', '我的课程', '开通订阅服务', '去开通']) {
      await button(app, name).click();
      await arrived(app, 'login');
      await goBack(app);
    }
    await picture('me-guest');
    await signIn(app);
    await told(app, '芭蕾年度会员');
    await page.getByTestId('reminder').waitFor();
    await picture('me-member');
    await page.getByText('线上课客服微信号').click();
    await page.waitForTimeout(300);
    await picture('me-copied');

    await signOut(app);
    await button(app, '点击登录').waitFor();
    assert.equal(await page.getByTestId('reminder').count(), 0);
    // The answer about the teacher takes a second, and the sign-out comes before it.
    await control({ fault: { path: 'teacher/context', delay: 1000, times: 1 } });
    await signIn(app, TEACHER);
    await signOut(app);
    // Longer than the delay, so the late answer has arrived. It belongs to someone who has left
    // and must not bring the teacher's entry back.
    await page.waitForTimeout(1200);
    assert.equal(await button(app, /老师工作台/).count(), 0);
    await signIn(app, TEACHER);
    await button(app, /老师工作台/).waitFor();
    await picture('me-teacher');

    await button(app, '文章').click();
    // Happens while another tab is open, so the app can learn of it only when the member's tab
    // asks again.
    await control({ endSignIns: true });
    await button(app, '我的').click();
    await told(app, '登录已失效，请重新登录');
    await button(app, '点击登录').waitFor();
    await picture('me-expired');
    assert.deepEqual(errors, []);
  }));

test('a member with a card who signs in again is offered none, and a tab without a network fills by itself', () =>
  withApp(async app => {
    const { page, picture, control, context } = app;
    // A narrow phone, for the check at the end that the number fits.
    await page.setViewportSize({ width: 360, height: 740 });
    await button(app, '我的').click();
    await signIn(app);
    await told(app, '芭蕾年度会员');
    await signOut(app);
    await button(app, '去开通').waitFor();

    await control({ fault: { path: 'user/assetsInfo', drop: true } });
    // Nobody is signed in before it is known who.
    await control({ fault: { path: 'user/self', drop: true, times: 1 } });
    // Awaited only further down, so the tab can be watched while the sign-in is still going on.
    const signedIn = signIn(app);
    await button(app, /^林小舞/).waitFor();
    await signedIn;
    // What the member owns couldn't be read. Not knowing must not look like having no card, so
    // nothing is offered.
    assert.equal(await button(app, '去开通').count(), 0);
    await page.getByTestId('reminder').waitFor();

    await context.setOffline(true);
    // Cleared while the page is offline, so the return of the network is what makes the tab ask
    // again, with no tap.
    await control({ clearFaults: true });
    await page.waitForTimeout(200);
    await context.setOffline(false);
    await told(app, '芭蕾年度会员');
    await picture('me-360');
    const minutes = page.getByText(/^\d{4}$/);
    // A text wider than its box would have a larger scrollWidth, so the four digits are shown in
    // full.
    assert.ok(await minutes.evaluate(text => text.scrollWidth <= text.clientWidth));
  }));

test('one who does not sign in again is back where guests can be, after one question', () =>
  withApp(async app => {
    await button(app, '我的').click();
    await signIn(app);
    // Piles up four screens for members. A single step back from the sign-in must pass all of
    // them, without asking again at each.
    await open(app, 'order/list');
    await open(app, 'user/info');
    await open(app, 'user/address/list');
    await open(app, 'user/bindPhone');
    await arrived(app, 'user/bindPhone');
    // The list of countries doesn't stay in the way of the sign-in.
    await button(app, '中国大陆 +86').click();
    await told(app, '确定');
    await signOut(app, 'invalidateSession');
    await field(app, '密码').waitFor();
    await tapBack(app);
    await arrived(app, 'User');
    await button(app, '点击登录').waitFor();

    // A new password is no refusal: the sign-in is offered again.
    await open(app, 'order/list');
    await follow(app, '找回密码', '找回密码');
    await field(app, '手机号').fill('13800000000');
    await askForCode(app);
    await field(app, '短信验证码').fill(await smsCode(app));
    await field(app, '新密码').fill('releve99');
    await field(app, '确认新密码').fill('releve99');
    await button(app, '找回密码').click();
    await field(app, '密码').waitFor();
    await field(app, '手机号').fill('13800000000');
    await field(app, '密码').fill('releve99');
    await button(app, '登录').click();
    // The list asked for before the password was replaced is where the member arrives, not their
    // own tab.
    await arrived(app, 'order/list');
  }));
