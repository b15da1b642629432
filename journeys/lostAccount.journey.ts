import type { App } from './app.ts';
import { playLostAnswers } from './lostAnswers.ts';
import { arrived, ask, button, NEWCOMER, open, SAMPLE } from './member.ts';

/** Whether the studio lets the member in with this password. */
const letsIn = (account: typeof SAMPLE) => async (app: App) =>
  (await ask(app, 'user/login', account)).result ? 1 : 0;

/** Has a code sent from the screen on top, and types it in. */
async function enterCode(app: App) {
  await button(app, '获取验证码').last().click();
  await button(app, /^剩余/).last().waitFor();
  const { smsCodes } = await app.control();
  await app.page
    .getByLabel('请输入短信验证码')
    .last()
    .fill(smsCodes.at(-1)?.code ?? '');
}

const toMe = async (app: App) => {
  await button(app, '我的').click();
  await arrived(app, 'User');
};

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
    does: 'the profile is changed',
    path: 'editProfile',
    async open(app) {
      await toMe(app);
      await open(app, 'user/info');
      await app.page.getByLabel('昵称').fill('足尖上的小舞');
    },
    send: app => button(app, '保存').click(),
    async held(app) {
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
    done: app => button(app, '点击登录').waitFor(),
  },
]);
