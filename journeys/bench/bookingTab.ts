// How long the booking tab keeps a member waiting at the busiest sample store (60 sessions a day, 200 teachers).
// usage: node scripts/journeys.ts start && node journeys/bench/bookingTab.ts [SLOWER], e.g. 4 for a phone's processor
import { withApp } from '../app.ts';
import { slowDown, watchFrames } from './frames.ts';

await withApp(async ({ page, context }) => {
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: typeof name === 'string' }).first();
  await button('约课').waitFor();
  // Without an argument the rate is 1, which slows nothing.
  await slowDown(context, page, Number(process.argv[2] ?? 1));
  const result: Record<string, object> = {};
  // The time is taken inside the action, because watchFrames returns no sooner than its second and
  // a half is over: a text shown after 240 ms is reported as 240, not 1500. A slower step still
  // gets its full time, but its late frames go unwatched.
  const measure = async (name: string, act: () => Promise<unknown>, shown: string | RegExp) => {
    const start = performance.now();
    let until = 0;
    const frames = await watchFrames(page, async () => {
      await act();
      await page.getByText(shown).first().waitFor();
      until = performance.now() - start;
    });
    result[name] = { 'until shown, ms': Math.round(until), ...frames };
    await page.waitForTimeout(500);
  };

  await measure('open the tab', () => button('约课').click(), /^\d+ 节$/);
  await measure('choose among stores', () => button('静安芭蕾中心').click(), '上海市闵行区申长路 988 号');
  await measure('another store', () => button(/^虹桥舞蹈学院/).click(), '60 节');
  await measure('choose among teachers', () => button('全部老师').click(), '不限老师');
  await measure('search them', () => page.getByPlaceholder('搜索老师').fill('书瑶'), '周书瑶');
  // The pattern takes a single digit, so the store's "60 节" cannot end the wait before the list
  // has narrowed to this teacher.
  await measure('one teacher', () => button(/^周书瑶/).click(), /^\d 节$/);
  await measure('choose among courses', () => button('全部课程').click(), '不限课程');
  await measure('one course', () => button(/^把杆塑形/).click(), /^\d 节$/);
  console.table(result);
});
