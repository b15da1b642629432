// How smoothly a group of 2,000 notes and a note with 1,000 comments scroll.
// usage: node scripts/journeys.ts start && node journeys/bench/community.ts [SLOWER], e.g. 4 for a phone's processor
import { type App, withApp } from '../app.ts';
import { open } from '../member.ts';
import { slowDown } from './frames.ts';

/** Scrolls the longest list in view as a finger does and watches the frames. */
const scroll = ({ page }: App, seconds: number) =>
  page.evaluate(async duration => {
    const lists = [...document.querySelectorAll('*')].filter(
      one => getComputedStyle(one).overflowY === 'auto',
    );
    const list = lists.sort((a, b) => b.scrollHeight - a.scrollHeight)[0];
    const times: number[] = [];
    const start = performance.now();
    for (let last = start; list && last - start < duration * 1000; ) {
      list.scrollTop += 40;
      const now = await new Promise<number>(requestAnimationFrame);
      times.push(now - last);
      last = now;
    }
    return {
      'slowest frame, ms': Math.round(Math.max(...times)),
      'frames over 50 ms': times.filter(time => time > 50).length,
      frames: times.length,
      'scrolled, points': Math.round(list?.scrollTop ?? 0),
      'elements mounted': list?.querySelectorAll('*').length,
    };
  }, seconds);

await withApp(async app => {
  const { page, context } = app;
  await page.waitForFunction('globalThis.appNavigation?.isReady()');
  await slowDown(context, page, Number(process.argv[2] ?? 1));
  await open(app, 'checkin/detail', { id: 6 });
  await page.getByRole('tab', { name: '动态' }).click();
  await page.getByText('接力第三百天').waitFor();
  const notes = await scroll(app, 20);
  await open(app, 'checkin/microblogDetail', { id: 5015 });
  await page.getByText('全部评论 ( 1600 )').waitFor();
  console.table({ notes, comments: await scroll(app, 20) });
});
