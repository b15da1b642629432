/*
 * Follows a sign-in through the app's store and the studio: its start, restarts of the app,
 * failing storage, sign-out and the deletion of the account. Three places have to agree at every
 * point: the `user` state, the `token` and `user_info` texts on the phone, and the codes the
 * callbacks get. The store is shared by the tests, so each begins signed out and with a studio
 * without faults. Where timing matters, the state is read inside the callback or while a delayed
 * answer is still on its way.
 */
import { keyValue } from '@/platform/keyValue';
import { userService } from '@/services/user';
import { ensureAppStore } from '@/store/appStore';
import { playback } from '@/store/playback';
import { registry } from '@/store/registry';
import { type ApiResponse, failure, NO_REPLY } from '@/utils/apiResponse';
import { memberKeys } from '@/utils/memberStorage';
import { post } from '@/utils/service';
import { control } from '../../studio/control';
import { normalizeAccountDestroyResponse } from './user';

const studio = process.env.STUDIO_WORLD ?? '';
const { dispatch, getState } = ensureAppStore();
/**
 * Asks for the state anew each time, since an object taken earlier would not show later changes.
 */
const user = () => getState().user;

const SAMPLE = { type: 'phone_password', phone_country_code: '86', username: '13800000000' } as const;
/**
 * Collects all replies, so a callback that comes twice, or not at all, is noticed.
 */
const signIn = async (password = 'plie1234') => {
  const replies: ApiResponse[] = [];
  const callback = (reply: ApiResponse) => replies.push(reply);
  await dispatch({ type: 'user/login', payload: { ...SAMPLE, password }, callback });
  return replies;
};
/** The app has been closed, and the phone holds the sign-in. */
async function closeSignedIn() {
  await signIn();
  // Ending the session removes the token from the phone, so its text is read before and written
  // back after.
  const text = (await keyValue.get('token')) ?? '';
  await dispatch({ type: 'user/invalidateSession' });
  await keyValue.set('token', text);
  return text;
}
/**
 * Counts on through the whole file, so that no two registrations use the same phone number.
 */
let phones = 13700000000;
async function newMember() {
  const username = String(phones++);
  const receiver = { receiver: username, phone_country_code: '86' };
  await post('/server/verifyCode/add')({ channel_type: 'sms', behavior: 'register', ...receiver });
  // The code has to be asked for first; the newest text message is then the one for this number.
  const code = (await control(studio)).smsCodes.at(-1)?.code ?? '';
  return { type: 'phone_password_code', username, password: 'secret1', code, phone_country_code: '86' };
}
/** Until no effect runs any more. */
const settle = async () => {
  // Pauses before it looks, so effects that start just after the caller's last step are waited for
  // as well.
  do await new Promise(done => setTimeout(done, 20));
  while (getState().loading.global);
};

beforeEach(async () => {
  await dispatch({ type: 'user/invalidateSession' });
  // Comes after the sign-out, so that whatever that sends is not among the recorded calls.
  await control(studio, { clearFaults: true, clearCalls: true });
});

test('a sign-in calls back when token, profile and purchases are there', async () => {
  let seen: unknown;
  await dispatch({
    type: 'user/login',
    payload: { ...SAMPLE, password: 'plie1234' },
    callback: ({ code }) => {
      // Read inside the callback: after the dispatch it would be too late to tell whether the data
      // came before the call.
      const { login, self, isBindPhone } = user();
      seen = [code, login, self.profile?.nickname, isBindPhone, getState().virtualOrder.purchased.length > 0];
    },
  });
  expect(seen).toEqual([0, true, '林小舞', true, true]);
  expect(JSON.parse((await keyValue.get('token')) ?? '')).toEqual(user().userToken);
});

test('a refused sign-in keeps the member out and says why', async () => {
  expect(await signIn('wrong')).toMatchObject([{ code: 1, msg: '密码错误，请重新输入' }]);
  expect([user().login, await keyValue.get('token')]).toEqual([false, null]);
});

test('nobody is signed in before it is known who: a lost answer is asked for again', async () => {
  // Only the first request for the profile is lost, so asking once more is enough.
  await control(studio, { fault: { path: 'user/self', drop: true, times: 1 } });
  expect(await signIn()).toMatchObject([{ code: 0 }]);
  expect(user().self.id).toBe(1);
  await dispatch({ type: 'user/invalidateSession' });
  // Without `times` the request fails again and again, and the sign-in has to be given up with
  // nothing kept.
  await control(studio, { fault: { path: 'user/self', status: 500 } });
  expect(await signIn()).toMatchObject([{ code: NO_REPLY, msg: '请求失败，请稍后重试' }]);
  expect([user().login, await keyValue.get('token')]).toEqual([false, null]);
});

test('of two sign-ins at once the phone keeps the one that is shown', async () => {
  // The delay keeps the first sign-in waiting for its profile while the second one runs.
  await control(studio, { fault: { path: 'user/self', delay: 200 } });
  const replies = await Promise.all([signIn(), signIn()]);
  // Just one of the two may report success, whichever it is; the next line ties the stored token
  // to the one in the state.
  expect(replies.flat().filter(({ code }) => code === 0)).toHaveLength(1);
  expect(JSON.parse((await keyValue.get('token')) ?? '')).toEqual(user().userToken);
});

test('the phone forgets the member before the studio has answered, and tells it who leaves', async () => {
  await signIn();
  const token = user().userToken?.access_token;
  await control(studio, { fault: { path: 'user/logout', delay: 300 } });
  const done = dispatch({ type: 'user/logout' });
  const lastCall = async () => (await control(studio)).calls.at(-1);
  // Asks the studio again and again until the request has arrived. Its answer is still held back
  // for 300 ms, so the next checks see the phone before the reply.
  while ((await lastCall())?.path !== '/server/user/logout');
  expect([user().login, await keyValue.get('token')]).toEqual([false, null]);
  // The state no longer holds the token by now, yet the request must carry it, or the studio could
  // not tell whose sign-in ends.
  expect((await lastCall())?.headers['access-token']).toBe(token);
  await done;
});

test('a sign-in that the phone cannot keep is no success, and leaves no profile to an earlier one', async () => {
  const alert = jest.spyOn(window, 'alert').mockImplementation();
  // Taken before the spy replaces it, so that other keys are still written for real.
  const { set } = keyValue;
  const write = jest
    .spyOn(keyValue, 'set')
    .mockImplementation((key, text) =>
      key === 'token' ? Promise.reject(new Error('存储空间不足')) : set(key, text),
    );
  expect(await signIn()).toMatchObject([{ code: 999 }]);
  expect(alert).toHaveBeenCalledWith('存储空间不足');
  write.mockRestore();
  // The profile could be written, as only the token's write fails, so it has to be removed again.
  expect(await keyValue.get('user_info')).toBeNull();
});

// Nobody is signed in after the `beforeEach`, so the deletion is answered with 10005, the code of
// an expired sign-in.
test('who is no longer signed in as they confirm it deletes no account', async () => {
  const told: ApiResponse[] = [];
  await dispatch({ type: 'user/destroy', callback: reply => told.push(reply) });
  expect(told).toMatchObject([{ code: 10005, msg: '登录已失效，请重新登录' }]);
});

test('the start takes up the stored sign-in, and leaves what it cannot read', async () => {
  await signIn();
  const text = await keyValue.get('token');
  await dispatch({ type: 'user/invalidateSession' });
  // The unreadable text comes first: the start that fails on it must not keep the next one from
  // working.
  for (const [stored, login] of [
    ['{broken', false],
    [text ?? '', true],
  ] as const) {
    await keyValue.set('token', stored);
    await dispatch({ type: 'user/initUserinfoStorage' });
    expect(user().login).toBe(login);
  }
});

test('a member who starts without a network is still who they were', async () => {
  await signIn();
  // Both texts are saved before the session ends, since that removes them, and are put back as if
  // the app had only been closed.
  const stored = {
    token: (await keyValue.get('token')) ?? '',
    user_info: (await keyValue.get('user_info')) ?? '',
  };
  await dispatch({ type: 'user/invalidateSession' });
  for (const [key, text] of Object.entries(stored)) await keyValue.set(key, text);
  await control(studio, { fault: { path: '/server/', drop: true } });
  await dispatch({ type: 'user/initUserinfoStorage' });
  // With the requests dropped, name and phone binding can only come from the stored `user_info`.
  expect([user().login, user().self.profile?.nickname, user().isBindPhone]).toEqual([true, '林小舞', true]);
});

test('a sign-in that cannot be read for a moment is taken up all the same, and never deleted', async () => {
  await closeSignedIn();
  // Every read fails, so this start cannot know of a sign-in. It must not take that for an empty
  // phone and delete the token, which the next start needs.
  const read = jest.spyOn(keyValue, 'get').mockRejectedValue(new Error('locked'));
  await dispatch({ type: 'user/initUserinfoStorage' });
  expect(user().login).toBe(false);
  read.mockRestore();
  // Only the first read fails here, so the same start has to try again.
  const again = jest.spyOn(keyValue, 'get').mockRejectedValueOnce(new Error('locked'));
  await dispatch({ type: 'user/initUserinfoStorage' });
  again.mockRestore();
  expect(user().login).toBe(true);
});

test('a sign-in that cannot be written for a moment is kept all the same', async () => {
  // Only the first write fails; a second try stores the token and the sign-in counts as a success.
  const write = jest.spyOn(keyValue, 'set').mockRejectedValueOnce(new Error('locked'));
  expect(await signIn()).toMatchObject([{ code: 0 }]);
  write.mockRestore();
  expect(await keyValue.get('token')).not.toBeNull();
});

test('a start with a full phone keeps the sign-in', async () => {
  const text = await closeSignedIn();
  const write = jest.spyOn(keyValue, 'set').mockRejectedValue(new Error('存储空间不足'));
  await dispatch({ type: 'user/initUserinfoStorage' });
  write.mockRestore();
  // The text must be the very same: a failed write at the start may neither remove nor change it.
  expect([user().login, await keyValue.get('token')]).toEqual([true, text]);
});

test('nothing of a member is left for the next one, but what is everybody’s', async () => {
  await signIn();
  await dispatch({ type: 'user/phoneAreaList' });
  await dispatch({ type: 'area/list' });
  await dispatch({ type: 'address/list' });
  await dispatch({ type: 'cart/totalNum' });
  await dispatch({ type: 'order/list', payload: {} });
  await dispatch({ type: 'user/assetsInfo' });
  // Makes sure that there is something to clear; otherwise the comparisons with the first state
  // would prove nothing.
  expect([getState().address.list.code, user().hasMemberCard]).toEqual([0, true]);
  const { phoneAreaList } = user();
  const regions = getState().area.list;
  await dispatch({ type: 'user/invalidateSession' });
  const { address, cart, order, virtualOrder } = registry;
  for (const { slice } of [address, cart, order, virtualOrder]) {
    // Each of these slices must be back at the state it was defined with.
    expect(getState()[slice.namespace]).toEqual(slice.state);
  }
  // The area codes belong to everybody and stay. `toEqual` treats an undefined field like a
  // missing one, so `logout` may be absent.
  expect(user()).toEqual({ ...registry.user.slice.state, phoneAreaList, logout: undefined });
  expect(phoneAreaList).not.toEqual([]);
  // The very same object, so the regions were neither cleared nor loaded again.
  expect(getState().area.list).toBe(regions);
});

test.each(['user/logout', 'user/destroy'] as const)(
  'a late answer to %s leaves alone who has signed in since',
  async type => {
    await dispatch({ type: 'user/register', payload: await newMember() });
    await control(studio, { fault: { path: type, delay: 300 } });
    const called = jest.fn();
    const late = dispatch({ type, callback: called });
    // Gives the request time to leave; its answer takes 300 ms, so the other member signs in
    // before it comes.
    await new Promise(done => setTimeout(done, 50));
    await dispatch({ type: 'user/invalidateSession' });
    await signIn();
    await late;
    // The one who asked still gets an answer, though it no longer changes anything for the member
    // now signed in.
    expect(called).toHaveBeenCalledTimes(1);
    expect([user().login, user().self.profile?.nickname]).toEqual([true, '林小舞']);
    expect(await keyValue.get('token')).not.toBeNull();
  },
);

describe('every end of a sign-in is the same sign-out', () => {
  const called = jest.fn();
  // Each row gives a name, the fault to set, the way the sign-in ends and the code for the
  // callback. Null means that the callback is not called at all.
  test.each([
    ['asked for', {}, () => dispatch({ type: 'user/logout', callback: called }), 0],
    [
      'offline',
      { path: 'user/logout', drop: true },
      () => dispatch({ type: 'user/logout', callback: called }),
      999,
    ],
    ['account deleted', {}, () => dispatch({ type: 'user/destroy', callback: called }), 0],
    [
      'expired',
      { path: 'user/self', code: 10005 },
      () => dispatch({ type: 'user/self', callback: called }),
      null,
    ],
  ])('%s', async (_, fault, end, code) => {
    called.mockClear();
    await dispatch({ type: 'user/register', payload: await newMember() });
    const member_card = { member_card_user_id: 5, title: '年卡' };
    // Card and distributor state are put in directly, so that the sign-out has something of the
    // member's to take away.
    await dispatch({ type: 'user/_assetsInfo', payload: { ...user().assetsInfo, member_card } });
    await dispatch({ type: 'distribution/_isDistributor', payload: true });
    expect([user().login, user().hasMemberCard]).toEqual([true, true]);
    const order: string[] = [];
    // Notes whether the member was still signed in as the music stopped, and then fails: a player
    // that cannot be reset must not hold up the sign-out.
    playback.reset = async () => {
      order.push(`music stops, login ${user().login}`);
      throw new Error('no player');
    };
    if ('path' in fault) await control(studio, { fault });
    await end();
    // The sign-out may go on in other effects after the dispatched one has ended.
    await settle();
    // One entry only, so the sign-out ran once, and the music stopped before the state changed.
    expect(order).toEqual(['music stops, login true']);
    expect([await keyValue.get('token'), await keyValue.get('user_info')]).toEqual([null, null]);
    expect(user()).toMatchObject({ login: false, userToken: null, self: { type: 0 } });
    expect(user().hasMemberCard).toBeUndefined();
    expect(user().self.id).toBeUndefined();
    expect(getState().distribution.isDistributor).toBe(false);
    expect(called.mock.calls.map(([reply]) => reply.code)).toEqual(code === null ? [] : [code]);
  });
});

test.each([
  ['is answered', {}],
  ['is repeated on the way', { path: 'user/destroy', repeated: true, times: 1 }],
  ['gets no answer before the sign-in is found to be over', { path: 'user/destroy', lost: true, last: true }],
])('what the phone keeps of a member goes with the account when its deletion %s', async (_, fault) => {
  await dispatch({ type: 'user/register', payload: await newMember() });
  const id = user().self.id ?? 0;
  const gone = [
    memberKeys.musicLibrary(id),
    memberKeys.musicPlaylists(id),
    memberKeys.searchHistory(id),
    memberKeys.searchHistory(0),
  ];
  // An id that begins with the same digits: for member 7 it is 71. Comparing only the beginning of
  // a key would wrongly take it along.
  const others = [memberKeys.musicLibrary(id * 10 + 1), 'location'];
  for (const key of [...gone, ...others]) await keyValue.set(key, '[]');
  // One stored record holds the places of all members, so only the member's own entry may go:
  // `7_7` but not `71_7`.
  await keyValue.set('lessonPlaces', JSON.stringify({ [`${id}_7`]: {}, [`${id}1_7`]: {} }));
  if ('path' in fault) await control(studio, { fault });
  await dispatch({ type: 'user/destroy' });
  await control(studio, { clearFaults: true });
  // Where the deletion had no answer, this request is what finds the sign-in to be over.
  await dispatch({ type: 'user/self' });
  await settle();
  const kept = await Promise.all([...gone, ...others].map(key => keyValue.get(key)));
  // The first four are the member's and the visitor's; the last two belong to another member and
  // to the phone.
  expect(kept).toEqual([null, null, null, null, '[]', '[]']);
  expect(await keyValue.get('lessonPlaces')).toBe(`{"${id}1_7":{}}`);
});

test('an account whose deletion never reached the studio keeps its music when the sign-in ends later', async () => {
  await dispatch({ type: 'user/register', payload: await newMember() });
  const library = memberKeys.musicLibrary(user().self.id ?? 0);
  await keyValue.set(library, '{}');
  await control(studio, { fault: { path: 'user/self', times: 1, last: true } });
  const told: number[] = [];
  await dispatch({ type: 'user/destroy', callback: ({ code }) => told.push(code) });
  await control(studio, { clearFaults: true });
  // Still succeeds, so the end of the sign-in brought about next is no sign that the deletion went
  // through.
  await dispatch({ type: 'user/self' });
  await control(studio, { endSignIns: true });
  await dispatch({ type: 'user/self' });
  await settle();
  // The callback was told 998 and no success. The sign-in is over, but the music library is
  // untouched.
  expect([told, user().login, await keyValue.get(library)]).toEqual([[998], false, '{}']);
});

test('a member who signs out while their deletion hangs is not told that it is done, and keeps their music', async () => {
  await dispatch({ type: 'user/register', payload: await newMember() });
  const library = memberKeys.musicLibrary(user().self.id ?? 0);
  await keyValue.set(library, '{}');
  // Signs the member out from within the request, so the deletion finds its own member gone when
  // the timeout is returned.
  jest.spyOn(userService, 'destroy').mockImplementationOnce(async () => {
    await dispatch({ type: 'user/logout' });
    return failure(NO_REPLY, '请求超时');
  });
  const told: number[] = [];
  await dispatch({ type: 'user/destroy', callback: ({ code }) => told.push(code) });
  // A sign-out asked for by the member ends the session too, but must not be taken for proof of
  // the deletion.
  expect([told, await keyValue.get(library)]).toEqual([[998], '{}']);
});

test('what the phone keeps of a member goes with the account also when the app ended before the answer', async () => {
  const app = global.appStore;
  // With the shared store taken away, the modules loaded below build one of their own.
  Object.assign(global, { appStore: undefined });
  let id = 0;
  // Fresh copies of the modules stand for the run that ended: what they held in memory is out of
  // the later store's reach, and only the phone's storage connects the two.
  await jest.isolateModulesAsync(async () => {
    const before = jest.requireActual<typeof import('@/store/appStore')>('@/store/appStore').ensureAppStore();
    await before.dispatch({ type: 'user/register', payload: await newMember() });
    id = before.getState().user.self.id ?? 0;
    await control(studio, { fault: { path: 'user/destroy', lost: true, last: true } });
    await before.dispatch({ type: 'user/destroy' });
  });
  // The file's own store takes over as the app that is started again.
  global.appStore = app;
  await control(studio, { clearFaults: true });
  const key = memberKeys.musicLibrary(id);
  // Written after the first run, so only the new start can have removed it.
  await keyValue.set(key, '{}');
  await dispatch({ type: 'user/initUserinfoStorage' });
  await settle();
  expect([user().login, await keyValue.get(key)]).toEqual([false, null]);
});

test('a registration calls back with what came of the sign-in after it', async () => {
  const codes: number[] = [];
  const callback = ({ code }: ApiResponse) => codes.push(code);
  await dispatch({ type: 'user/register', payload: { ...(await newMember()), code: '' }, callback });
  const payload = await newMember();
  // The registration itself goes through, and the sign-in after it is refused once.
  await control(studio, { fault: { path: 'user/login', code: 7, msg: '维护中', times: 1 } });
  await dispatch({ type: 'user/register', payload, callback });
  // One code for each registration: the first was refused itself, the second passes on the 7 of
  // its sign-in.
  expect([codes, user().login]).toEqual([[1, 7], false]);
  await dispatch({ type: 'user/register', payload: await newMember(), callback });
  expect([codes, user().login]).toEqual([[1, 7, 0], true]);
});

test('a registration whose answer got lost signs in all the same; one that never arrived says so', async () => {
  const codes: number[] = [];
  const callback = ({ code }: ApiResponse) => codes.push(code);
  // The account is made but its answer is lost, so signing in works. With `drop` further down the
  // request never arrives, and there is no account to sign in to.
  await control(studio, { fault: { path: 'user/register', lost: true } });
  await dispatch({ type: 'user/register', payload: await newMember(), callback });
  expect([codes, user().login]).toEqual([[0], true]);
  await dispatch({ type: 'user/invalidateSession' });
  await control(studio, { clearFaults: true });
  await control(studio, { fault: { path: 'user/register', drop: true } });
  await dispatch({ type: 'user/register', payload: await newMember(), callback });
  expect([codes, user().login]).toEqual([[0, NO_REPLY], false]);
});

test('a WeChat user gets an account once, however often the server asks for one', async () => {
  // The fault stays, so the login after the registration is told the same again. That must end the
  // attempt and not start a second registration.
  await control(studio, { fault: { path: 'user/login', code: 10014 } });
  await dispatch({ type: 'user/wechatLogin', payload: { userData: { openid: 'o-1' } } });
  await settle();
  const paths = (await control(studio)).calls.map(call => call.path.replace('/server/user/', ''));
  expect(paths).toEqual(['login', 'register', 'login']);
});

test('failed and empty replies keep what was there; a profile that comes after the sign-out is dropped', async () => {
  await signIn();
  await dispatch({ type: 'user/assetsInfo' });
  const { assetsInfo, self } = user();
  expect(assetsInfo.member_card?.title).toBe('芭蕾年度会员');
  // One reply is a server error, the other a success without a result; neither may overwrite the
  // loaded values.
  for (const fault of [{ status: 500 }, { code: 0 }]) {
    // Removes the fault of the round before, so that each kind of reply is tried alone.
    await control(studio, { clearFaults: true });
    await control(studio, { fault: { path: 'user/', ...fault } });
    await dispatch({ type: 'user/assetsInfo' });
    await dispatch({ type: 'user/self' });
    expect([user().assetsInfo, user().self]).toEqual([assetsInfo, self]);
  }
  await control(studio, { clearFaults: true });

  await control(studio, { fault: { path: 'user/self', delay: 80 } });
  const late = dispatch({ type: 'user/self' });
  await settle();
  await dispatch({ type: 'user/invalidateSession' });
  await late;
  // Neither the state nor the phone may get the profile back once the member has gone.
  expect([user().self.id, await keyValue.get('user_info')]).toEqual([undefined, null]);
});

test('setting a points password calls back when the profile tells of it', async () => {
  await signIn();
  const seen: unknown[] = [];
  const payload = { verify_code: '0000', pay_password: '123456', phone: '13800000000' };
  await dispatch({
    type: 'user/setPayPassword',
    payload,
    // The profile is read inside the callback, so its new state has to be there by then, although
    // the message is the refusal of the code.
    callback: ({ msg }) => seen.push(msg, user().self.pay_password_state),
  });
  expect(seen).toEqual([expect.stringContaining('验证码错误或已失效'), 1]);
});

// A number other than 0 passes unchanged. A missing code, the text '0' or no reply at all becomes
// -1, so that none of them counts as a deletion. A message is kept if it says something; a blank
// one gives way to the standard text.
test.each([
  [
    { code: 5, msg: 'x' },
    { code: 5, msg: 'x' },
  ],
  [{ msg: ' ' }, { code: -1, result: [], msg: '注销失败，请稍后重试' }],
  [
    { code: '0', msg: '请联系客服' },
    { code: -1, result: [], msg: '请联系客服' },
  ],
  [null, { code: -1, result: [], msg: '注销失败，请稍后重试' }],
])('deletion answered with %j', (reply, expected) => {
  expect(normalizeAccountDestroyResponse(reply)).toEqual(expected);
});
