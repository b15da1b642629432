import type { BrowserContext, Page } from 'playwright-core';

/** Slows the page's processor, so that it is more like a phone's. */
export async function slowDown(context: BrowserContext, page: Page, rate: number) {
  const browser = await context.newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate });
}

/** Runs an action and watches the frames of the second and a half after it. */
export async function watchFrames(page: Page, act: () => Promise<unknown>) {
  const frames = page.evaluate(async () => {
    const times: number[] = [];
    const start = performance.now();
    for (let last = start; last - start < 1500; ) {
      const now = await new Promise<number>(requestAnimationFrame);
      times.push(now - last);
      last = now;
    }
    return times;
  });
  await act();
  const times = await frames;
  return {
    'slowest frame, ms': Math.round(Math.max(...times)),
    'frames over 50 ms': times.filter(time => time > 50).length,
  };
}
