/*
 * Follows the analytics through a missing, a failing and a successful start. The steps share the
 * module's state, so their order matters.
 */
import type { TavikUmeng } from '@/platform/nativeModules';
import { initUmeng, reportUmengError, reportUmengSmokeTest } from './analytics';

const native: Partial<TavikUmeng> = {};
jest.mock('@/platform/device', () => ({ device: { platform: 'android' } }));
jest.mock('@/platform/nativeModules', () => ({
  // Read on use, not while the mock is set up, when `native` may not exist yet.
  get tavikUmeng() {
    return native;
  },
}));

test('a failed start may be tried again, and reports wait for one that succeeded', async () => {
  const sent: string[] = [];
  expect(await initUmeng()).toBe(false);
  native.init = async () => {
    throw new Error('no network');
  };
  native.reportError = async text => sent.push(text);
  native.reportSmokeTest = async text => sent.push(text) > 0;
  expect(await reportUmengSmokeTest('test')).toBe(false);
  expect(reportUmengError('early')).toBe(false);
  native.init = async () => undefined;
  const first = initUmeng();
  // The first start is still pending, so this call answers false without waiting or starting
  // another.
  expect(await initUmeng()).toBe(false);
  expect(await first).toBe(true);
  expect(await reportUmengSmokeTest('test')).toBe(true);
  await reportUmengError('late');
  expect(sent).toEqual(['test', 'late']);
});
