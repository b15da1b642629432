/*
 * Runs shares, launches and authorisations through the platform's `wechat`, where the mocked
 * `window.prompt` gives the member's answer. Toasts are caught in `told` and the system alert is a
 * mock, so each test can tell which of the two spoke, or that neither did. The signed-in member
 * comes from a global store that `signIn` replaces.
 */
import { AppMiniGhId } from '@/config/wechat';
import { systemAlert } from '@/platform/systemAlert';
import { wechat } from '@/platform/wechat';
import type { AppStore } from '@/store/types';
import { control } from '../../studio/control';
import { toasts } from './toasts';
import { WechatClass, wechatShare } from './wechat';
import { sendWechatAuthRequest } from './wechatAuth';

jest.mock('@/platform/systemAlert');

const studio = process.env.STUDIO_WORLD ?? '';
const card = { title: '打卡', description: '一起来', hdImageData: 'a.png', thumbImage: 'b.png' };
const told: string[] = [];
const answer = (text: string | null) => jest.spyOn(window, 'prompt').mockReturnValue(text);
/**
 * The methods of `WechatClass` return nothing to wait for; a timer of zero lets their promises run
 * first.
 */
const settle = () => new Promise(done => setTimeout(done, 0));

const signIn = (id?: number) => {
  global.appStore = { getState: () => ({ user: { self: { id } } }) } as unknown as AppStore;
};

beforeEach(async () => {
  // This has to come before the toast spies are set, or it would undo them.
  jest.restoreAllMocks();
  jest.mocked(systemAlert).mockClear();
  told.length = 0;
  for (const kind of ['info', 'success', 'fail'] as const) {
    jest.spyOn(toasts, kind).mockImplementation(title => void told.push(title));
  }
  signIn(57);
  await control(studio, { clearFaults: true, clearCalls: true });
});

// Member 23 gets build 1 for a shared card, while `launchMini` stays at 0 for everyone. A path
// that has a query already is extended with `&`, and without an id it stays unchanged.
test.each([
  [57, '/pages/index/index', '/pages/index/index?inviter_user_id=57', 0],
  [23, '/pages/a?id=3', '/pages/a?id=3&inviter_user_id=23', 1],
  [undefined, '/pages/a?id=3', '/pages/a?id=3', 0],
])('member %p shares %s as %s', async (id, path, shared, miniProgramType) => {
  signIn(id);
  const share = jest.spyOn(wechat, 'shareToSession').mockResolvedValue({ errCode: 0 });
  const launch = jest.spyOn(wechat, 'launchMini').mockResolvedValue({ errCode: 0 });
  WechatClass.shareMiniToSession({ path, ...card });
  WechatClass.launchMini({ path });
  await settle();
  const target = { userName: AppMiniGhId, path: shared };
  expect(share.mock.calls).toMatchObject([[{ ...card, ...target, type: 'mini', miniProgramType }]]);
  expect(launch.mock.calls).toEqual([[{ ...target, miniProgramType: 0 }]]);
});

test('without WeChat the member is told so, and nothing is shared or authorised', async () => {
  jest.spyOn(wechat, 'isWXAppInstalled').mockResolvedValue(false);
  const prompt = answer('同意');
  WechatClass.shareMiniToSession({ path: '/', ...card });
  await wechatShare({ type: 'session', params: { type: 'text' } });
  await expect(sendWechatAuthRequest()).rejects.toThrow('授权失败');
  // One alert for each of the three attempts; the failed authorisation adds no toast to it.
  expect(jest.mocked(systemAlert).mock.calls).toEqual(Array(3).fill(['请先安装微信']));
  expect(prompt).not.toHaveBeenCalled();
  expect(told).toEqual([]);
});

// `fax` is turned down before anything is sent, so its consent is never asked for. A dismissed
// prompt, null, counts as a failed share.
test.each([
  ['session', '同意', '分享成功'],
  ['timeline', null, '分享失败'],
  ['fax', '同意', '分享类型异常'],
])('a share by %s answered with %p says %s', async (type, reply, said) => {
  answer(reply);
  await wechatShare({ type, params: { type: 'text' } });
  expect(told).toEqual([said]);
});

describe('an authorisation', () => {
  test('gives the account that pays and binds', async () => {
    answer('同意');
    const { tokenData, userData } = await sendWechatAuthRequest();
    expect(userData).toMatchObject({ openid: tokenData.openid, nickname: expect.any(String) });
  });

  // Declining is the member's own choice: the promise rejects, but unlike the failures below it
  // shows no toast.
  test('that the member declines fails without a word', async () => {
    for (const reply of [null, '拒绝']) {
      answer(reply);
      await expect(sendWechatAuthRequest()).rejects.toThrow('授权失败');
    }
    expect(told).toEqual([]);
  });

  // The mock returns the `state` it was given unless the row overrides it. So the first row fails
  // on a foreign `state`, and the second gets past that check and fails on its code.
  test.each([
    ['a reply to another request', '授权失败', { state: 'other' }],
    ['a code that WeChat rejects', '获取用户access_token异常', { code: 'used' }],
  ])('fails for %s', async (_, said, reply) => {
    jest
      .spyOn(wechat, 'sendAuthRequest')
      .mockImplementation(async (_scope, state) => ({ errCode: 0, code: '', state, ...reply }));
    await expect(sendWechatAuthRequest()).rejects.toThrow(said);
    expect(told).toEqual([said]);
  });

  test.each(['sns/oauth2', 'sns/userinfo'])('fails when %s gives no account or no reply', async path => {
    answer('同意');
    // The first fault is an answer that carries an error code, the second a failed response.
    // `times: 1` uses each up within its own round.
    for (const fault of [{ status: 200, code: 1 }, { status: 500 }]) {
      await control(studio, { fault: { path, times: 1, ...fault } });
      const error: Error = await sendWechatAuthRequest().catch(reason => reason);
      // The error must carry no fields of its own; an axios error passed on as it is would bring
      // its request configuration along.
      expect(Object.entries(error)).toEqual([]);
      expect(error.message).toBe('授权失败');
    }
    expect(told).toEqual(['授权失败', '授权失败']);
  });
});
