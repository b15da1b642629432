/*
 * Sends requests through `Request.fetch` to a running studio and compares the replies, the calls
 * that arrived there and the actions that were dispatched. `control` steers the studio: it plants
 * faults by path and hands back the recorded calls. The tests share those faults and calls,
 * `localStorage`, `dispatched` and the global store, so the setup before each test resets them
 * all.
 */
import { API_SERVER } from '@/config/config';
import { keyValue } from '@/platform/keyValue';
import type { AppStore } from '@/store/types';
import { control } from '../../studio/control';
import { Request, type RequestConfig, readReply } from './request';

const studio = process.env.STUDIO_WORLD ?? '';
const self = (more: Partial<RequestConfig> = {}) =>
  Request.fetch({ url: `${API_SERVER}/server/user/self`, ...more });

const dispatched: string[] = [];
/**
 * The user has no `userToken`, so when the stored token can't be read, the fallback to the store
 * yields none either.
 */
const signedIn = (login: boolean) => {
  const dispatch = ({ type }: { type: string }) => Promise.resolve(dispatched.push(type));
  global.appStore = { getState: () => ({ user: { login } }), dispatch } as unknown as AppStore;
};
/**
 * `fetch` doesn't wait for `endSessionOn`, so a test has to give it a moment before it looks at
 * `dispatched`.
 */
const settle = () => new Promise(done => setTimeout(done, 5));

beforeEach(async () => {
  dispatched.length = 0;
  localStorage.clear();
  signedIn(true);
  await control(studio, { clearFaults: true, clearCalls: true });
});

// A failed response with code 0 must not pass for a success, so `failureReply` turns it into 999.
// The time-out row answers after 400 ms against a limit of 40.
test.each([
  ['refusal', { code: 42, msg: '名额已满' }, {}, { code: 42, msg: '名额已满', result: null }],
  [
    'failed with a message',
    { status: 500, code: 7, msg: '维护中' },
    {},
    { code: 7, msg: '维护中', message: '维护中' },
  ],
  ['failed, yet code 0', { status: 500, code: 0, msg: '维护中' }, {}, { code: 999, msg: '维护中' }],
  [
    'failed without words',
    { status: 502, code: 7 },
    {},
    { code: 999, msg: '请求失败，请稍后重试', result: null },
  ],
  ['time-out', { delay: 400 }, { timeout: 40 }, { code: 999, msg: '请求超时，请检查本地服务或网络后重试' }],
  ['no connection', { drop: true }, {}, { code: 999, msg: '网络连接失败，请检查本地服务或网络后重试' }],
])('%s', async (_, fault, config, expected) => {
  await control(studio, { fault: { path: 'user/self', ...fault } });
  expect(await self(config)).toMatchObject(expected);
});

test('an answer that is no reply of the studio counts as none', async () => {
  // The body isn't an object, so `readReply` fails it without an axios error, and the general
  // words are chosen.
  const page = await self({ url: `${studio}/media/picture/poster-4x4.png` });
  expect(page).toMatchObject({ code: 999, msg: '请求失败，请稍后重试', result: null });
});

test('how many rows a list has may come as text, and none as nothing', () => {
  const reply = { code: 0, msg: '', result: { list: null, total_number: '0' } };
  expect(readReply<unknown>(reply).result).toEqual({ list: [], total_number: 0 });
});

test('a cancelled request answers 499', async () => {
  // The delay stays below the default limit of 10000 ms, so that the abort ends the request and
  // not the time-out.
  await control(studio, { fault: { path: 'user/self', delay: 9000, times: 1 } });
  const cancel = new AbortController();
  const reply = self({ signal: cancel.signal });
  // Its call must not arrive in a later test.
  while ((await control(studio)).calls.length === 0) await settle();
  cancel.abort();
  expect(await reply).toMatchObject({ code: 499, msg: '请求已取消', result: null });
});

test('a query for GET, a body for POST, without its empty members unless it is whole', async () => {
  await control(studio, { fault: { path: 'user/self', code: 0 } });
  await self({ data: { page: 1, rows: 20 } });
  // Only `a`, `b` and `c` count as empty: zero, false, an empty record and a list with one member
  // are sent.
  const data = { a: '', b: [], c: null, d: 0, e: false, f: {}, g: [0] };
  await self({ method: 'post', data, headers: { Version: 'v9' } });
  await self({ method: 'post', data, whole: true });
  const { calls } = await control(studio);
  expect(calls.map(call => [call.method, call.data, call.headers.version])).toEqual([
    ['GET', { page: '1', rows: '20' }, 'v2'],
    ['POST', { d: 0, e: false, f: {}, g: [0] }, 'v9'],
    ['POST', data, 'v2'],
  ]);
});

test('the token is sent, left out or empty; one read serves a burst', async () => {
  await self();
  await keyValue.set('token', '{broken');
  await self();
  await keyValue.set('token', JSON.stringify({ access_token: 'abc' }));
  const read = jest.spyOn(keyValue, 'get');
  // Code 0 keeps `endSessionOn` from reading the token too, which would spoil the count of one.
  await control(studio, { fault: { path: 'user/level', code: 0 } });
  await Promise.all(Array.from({ length: 10 }, () => self({ url: `${API_SERVER}/server/user/level` })));
  expect(read).toHaveBeenCalledTimes(1);
  await self();
  // The shared promise is dropped once it settles, so this request reads again; `endSessionOn` may
  // add a read of its own.
  expect(read.mock.calls.length).toBeGreaterThan(1);
  read.mockRestore();
  await self({ skipAuth: true });
  const tokens = (await control(studio)).calls.map(call => call.headers['access-token']);
  // Two calls without a readable token, ten of the burst and one after it, then the empty header
  // of `skipAuth`.
  expect(tokens).toEqual([undefined, undefined, ...Array(11).fill('abc'), '']);
});

test('while the stored token cannot be read, the one that the app knows is sent', async () => {
  const read = jest.spyOn(keyValue, 'get').mockRejectedValue(new Error('locked'));
  const user = { login: true, userToken: { access_token: 'abc' } };
  global.appStore = { getState: () => ({ user }), dispatch: jest.fn() } as unknown as AppStore;
  await self();
  read.mockRestore();
  expect((await control(studio)).calls.map(call => call.headers['access-token'])).toEqual(['abc']);
});

test('an ended sign-in signs out the member whom the request was sent for, and nobody else', async () => {
  await keyValue.set('token', JSON.stringify({ access_token: 'old' }));
  expect(await self()).toMatchObject({ code: 10005 });
  while (dispatched.length === 0) await settle();
  expect(dispatched).toEqual(['user/invalidateSession']);

  await control(studio, { fault: { path: 'user/self', delay: 60 } });
  const late = self();
  // At 30 of the 60 ms the request has left with `old`; its reply then finds `new` stored and
  // signs nobody out.
  await new Promise(done => setTimeout(done, 30));
  await keyValue.set('token', JSON.stringify({ access_token: 'new' }));
  expect(await late).toMatchObject({ code: 10005 });
  await self({ skipAuth: true });
  // With `login` false `endSessionOn` returns before it compares tokens.
  signedIn(false);
  await self();
  await settle();
  expect(dispatched).toHaveLength(1);
});
