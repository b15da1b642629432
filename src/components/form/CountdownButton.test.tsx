/*
 * Tests the code button's wait with a fake clock, and that a refusal or an error starts no wait.
 */
import { act } from 'react';
import type { VerifyCodeRequest } from '@/services/verifyCode';
import { draw } from '@/testing/draw';
import { type ApiResponse, failure } from '@/utils/apiResponse';
import { CountdownButton } from './CountdownButton';

/**
 * `succeeded` has to accept this reply, or the countdown would not start.
 */
const sent: ApiResponse = { code: 0, msg: '', result: null };
const request = { behavior: 'register', receiver: '13800000001' } as VerifyCodeRequest;

// Runs after a failed test too, so fake timers do not leak into the next one.
afterEach(() => jest.useRealTimers());

test('a code can be asked for again 61 seconds after the last one, whatever the timers did', async () => {
  jest.useFakeTimers();
  const service = jest.fn(async () => sent);
  const screen = draw(<CountdownButton service={service} getParams={() => request} />);
  const wait = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));
  await screen.press('获取验证码');
  // This press falls into the wait, so the service is still called only once.
  await screen.press('获取验证码');
  expect(service.mock.calls).toEqual([[request]]);
  await wait(1);
  expect(screen.text()).toContain('剩余59秒');

  // The app is away for half a minute.
  jest.setSystemTime(Date.now() + 30_000);
  // The clock now stands at 1 + 30 + 1 = 32 seconds, which leaves 60 - 32 = 28, although the
  // interval has fired only twice.
  await wait(1);
  expect(screen.text()).toContain('剩余28秒');
  await wait(28);
  expect(screen.text()).toContain('剩余0秒');
  // Second 60 still shows 0 left; only second 61 is past the wait and frees the button.
  await wait(1);
  await screen.press('获取验证码');
  expect(service).toHaveBeenCalledTimes(2);
  // Takes the button off the screen, which clears the interval that the second code started.
  screen.update(null);
});

test.each([
  ['a refusal', () => Promise.resolve(failure(1, ''))],
  ['an error', () => Promise.reject(new Error('lost'))],
])('%s leaves the button ready', async (_, answer) => {
  const service = jest.fn(answer);
  const screen = draw(<CountdownButton service={service} getParams={() => request} />);
  await screen.press('获取验证码');
  await screen.press('获取验证码');
  expect(service).toHaveBeenCalledTimes(2);
});
