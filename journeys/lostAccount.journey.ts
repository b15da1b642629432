/*
 * Lists the changes a member can make to their account, each as a case for playLostAnswers. In a
 * case, open brings the app to a filled-in form, send taps the button that submits it, held asks
 * the studio for a number that tells whether the change took effect, and done waits for what the
 * app shows afterwards. The path names the request concerned. The helpers above the list fill in
 * forms and build the held checks that several cases share.
 */
import type { App } from './app.ts';
import { playLostAnswers, type Write } from './lostAnswers.ts';
import { arrived, ask, button, NEWCOMER, open, SAMPLE, signOut, told } from './member.ts';

/** Whether the studio lets the member in with this password. */
const letsIn = (account: typeof SAMPLE) => async (app: App) =>
  (await ask(app, 'user/login', account)).result ? 1 : 0;

/** Has a code sent from the screen on top, and types it in. */
async function enterCode(app: App, label = '请输入短信验证码') {
  // Takes the last match, because screens underneath may hold a button or field of the same name.
  await button(app, '获取验证码').last().click();
  // The countdown label has to appear before the codes are read, or the newest code might still be
  // missing.
  await button(app, /^剩余/).last().waitFor();
  const { smsCodes } = await app.control();
  await app.page
    .getByLabel(label)
    .last()
    .fill(smsCodes.at(-1)?.code ?? '');
}

/**
 * Gives 1 while WeChat is bound and 0 otherwise, so binding raises the number and unbinding lowers
 * it.
 */
const withWechat = async (app: App) =>
  (await ask<{ wechat_open: object | null }>(app, 'user/self')).result.wechat_open ? 1 : 0;

async function fill({ page }: App, texts: Record<string, string>) {
  // Without exact, 新密码 would also match 确认新密码.
  for (const [name, text] of Object.entries(texts))
    await page.getByPlaceholder(name, { exact: true }).fill(text);
}

/**
 * Passing through this tab first puts it underneath the form opened next, where several cases
 * expect to end up.
 */
const toMe = async (app: App) => {
  await button(app, '我的').click();
  await arrived(app, 'User');
};

/** Nothing that the app may ask tells one points password from another: it says that the new one may count. */
const newPayPassword = (route: string, submit: string, old?: string): Omit<Write, 'does' | 'path'> => ({
  async open(app) {
    await open(app, route);
    await enterCode(app);
    // Only the change asks for the old password. The forgotten case passes none and skips the
    // field.
    if (old) await app.page.getByLabel('原积分密码').fill(old);
    await app.page.getByLabel('新积分密码').fill('246800');
  },
  send: app => button(app, submit).click(),
  async held(app) {
    // Tries to replace the new password with itself. If it is refused as a wrong old password, the
    // change has not taken effect; any other reply counts as done. A success leaves the password
    // as it was.
    const reply = await ask(app, 'user/editPayPassword', {
      old_pay_password: '246800',
      pay_password: '246800',
    });
    return reply.msg === '原积分密码错误' ? 0 : 1;
  },
  // The app cannot be sure either, so a message that the new password may be in force is the
  // expected end.
  done: app =>
    app.page
      .getByText(/新密码可能已经生效/)
      .first()
      .waitFor(),
});

playLostAnswers('account', [
  {
    does: 'the password is changed',
    path: 'editPassword',
    async open(app) {
      await toMe(app);
      await open(app, 'user/changePassword');
      await app.page.getByLabel('请输入旧密码').fill(SAMPLE.password);
      await app.page.getByLabel('请输入新密码').fill('releve99');
      await app.page.getByLabel('请确认新密码').fill('releve99');
    },
    send: app => button(app, '确认修改').click(),
    held: letsIn({ ...SAMPLE, password: 'releve99' }),
    done: app => arrived(app, 'User'),
  },
  {
    does: 'a forgotten password is replaced',
    path: 'editPasswordByFind',
    // Signs out first, since a forgotten password is replaced by someone who cannot get in.
    async open(app) {
      await signOut(app);
      await open(app, 'user/findPassword');
      await fill(app, { 手机号: SAMPLE.username, 新密码: 'releve99', 确认新密码: 'releve99' });
      await enterCode(app, '短信验证码');
    },
    send: app => button(app, '找回密码').click(),
    held: letsIn({ ...SAMPLE, password: 'releve99' }),
    done: app => told(app, '修改成功'),
  },
  {
    does: 'a new member registers',
    path: 'user/register',
    async open(app) {
      await signOut(app);
      await open(app, 'user/register');
      await fill(app, { 手机号: '13712345678', 密码: 'tendu5678' });
      await enterCode(app, '短信验证码');
    },
    send: app => button(app, '注册').click(),
    held: letsIn({ ...SAMPLE, username: '13712345678', password: 'tendu5678' }),
    // The condition is given as a string, which is evaluated in the page, where the app's store is
    // a global.
    done: app => app.page.waitForFunction('appStore.getState().user.login === true'),
  },
  {
    does: 'another phone is bound',
    path: 'bindPhone',
    async open(app) {
      await toMe(app);
      await open(app, 'user/bindPhone');
      await fill(app, { 手机号: '13712345678', 设置密码: 'tendu5678' });
      await enterCode(app, '短信验证码');
    },
    send: app => button(app, '确认更换').click(),
    held: letsIn({ ...SAMPLE, username: '13712345678', password: 'tendu5678' }),
    done: app => arrived(app, 'User'),
  },
  {
    does: 'WeChat is bound',
    path: 'bindWechat',
    async open(app) {
      await toMe(app);
      await open(app, 'user/relation');
    },
    // The same button binds and unbinds, depending on the present state, so only its beginning is
    // matched.
    send: app => button(app, /^微信/).click(),
    held: withWechat,
    done: app => told(app, '已绑定'),
  },
  {
    does: 'WeChat is unbound',
    path: 'unbindWechat',
    async open(app) {
      // Binds by a direct request before the screen opens, so that there is something to undo.
      await ask(app, 'user/bindWechat', { wechat_openid: 'o-1', wechat: { openid: 'o-1' } });
      await toMe(app);
      await open(app, 'user/relation');
      // Waits until the screen knows of the binding; a tap before that could start binding
      // instead.
      await told(app, '已绑定');
    },
    send: app => button(app, /^微信/).click(),
    held: withWechat,
    done: app => button(app, /^微信.*去绑定/).waitFor(),
  },
  {
    does: 'a first points password is set',
    path: 'setPayPassword',
    member: NEWCOMER,
    async open(app) {
      await toMe(app);
      await open(app, 'user/setPayPassword');
      await enterCode(app);
      await app.page.getByLabel('新积分密码').fill('135790');
    },
    send: app => button(app, '确认设置').click(),
    held: async app =>
      (await ask<{ pay_password_state: number }>(app, 'user/self')).result.pay_password_state,
    done: app => arrived(app, 'User'),
  },
  {
    does: 'the points password is changed',
    path: 'editPayPassword',
    ...newPayPassword('user/changePayPassword', '确认修改', '135790'),
  },
  {
    does: 'a forgotten points password is replaced',
    path: 'editPayPasswordByForget',
    ...newPayPassword('user/findPayPassword', '确认重置'),
  },
  {
    does: 'the profile is changed',
    path: 'editProfile',
    async open(app) {
      await toMe(app);
      await open(app, 'user/info');
      await app.page.getByLabel('昵称').fill('足尖上的小舞');
    },
    send: app => button(app, '保存').click(),
    async held(app) {
      // Asks the studio for the name, because the name on the screen alone would not prove that it
      // was saved.
      const { profile } = (await ask<{ profile: { nickname: string } }>(app, 'user/self')).result;
      return profile.nickname === '足尖上的小舞' ? 1 : 0;
    },
    done: app => button(app, /^足尖上的小舞/).waitFor(),
  },
  {
    does: 'the account is deleted',
    path: 'user/destroy',
    member: NEWCOMER,
    async open(app) {
      await toMe(app);
      await open(app, 'user/setting');
    },
    send: app => button(app, '注销账号').click(),
    held: letsIn(NEWCOMER),
    // Here held falls from 1 to 0, as the login must stop working, and the app has to show its
    // guest state.
    done: app => button(app, '点击登录').waitFor(),
  },
]);
