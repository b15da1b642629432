import { device } from '@/platform/device';
import { tavikUmeng } from '@/platform/nativeModules';
import { attempt } from './attempt';

let state: 'off' | 'starting' | 'on' = 'off';

/** Whether usage analytics run now; a start under way is not waited for. */
export async function initUmeng(): Promise<boolean> {
  if (device.platform !== 'android' || !tavikUmeng.init) return false;
  if (state !== 'off') return state === 'on';
  state = 'starting';
  try {
    await tavikUmeng.init();
    state = 'on';
  } catch {
    state = 'off';
  }
  return state === 'on';
}

export const reportUmengError = (text: string) =>
  state === 'on' && attempt(() => tavikUmeng.reportError?.(text));

/** Rejects when the native side fails to send the test report. */
export async function reportUmengSmokeTest(text: string): Promise<boolean> {
  if (device.platform !== 'android' || !tavikUmeng.reportSmokeTest) return false;
  return (await initUmeng()) && Boolean(await tavikUmeng.reportSmokeTest(text));
}
