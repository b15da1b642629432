// How long the schedule of the busiest sample store (60 sessions a day, 200 teachers) keeps a member waiting.
// usage: node scripts/harness.ts schedule && node journeys/bench/schedule.ts [SLOWER], e.g. 4 for a phone's processor
import { withApp } from '../app.ts';
import { slowDown, watchFrames } from './frames.ts';

const slower = Number(process.argv[2] ?? 1);

await withApp(
  async ({ page, context }) => {
    await slowDown(context, page, slower);
    const result: Record<string, object> = {};
    const measure = async (name: string, act: () => Promise<unknown>) => {
      const frames = await watchFrames(page, act);
      // Counted after the frames have been watched, so it includes cards mounted during that time.
      // Cards are recognised by a time such as 09:00 in their name.
      const mounted = await page.getByRole('button', { name: /\d\d:\d\d/ }).count();
      result[name] = { ...frames, 'cards mounted': mounted };
    };
    // Returns a function, so that the click happens only when watchFrames calls it, with the
    // recording already begun.
    const press = (role: 'tab' | 'radio' | 'button', name: string) => () =>
      page.getByRole(role, { name, exact: true }).click();
    const scroll = async () => {
      // The wheel turns whatever lies under the pointer, so the pointer goes over the list first.
      // Forty turns of 120 make 4,800 pixels.
      await page.mouse.move(200, 500);
      for (let i = 0; i < 40; i++) await page.mouse.wheel(0, 120);
    };

    await page.getByRole('link', { name: 'schedule', exact: true }).click();
    await page.getByRole('button', { name: '后一天' }).waitFor();
    // Lets the first load settle, or its frames would be charged to the first step.
    await page.waitForTimeout(3000);
    await measure('another day', press('button', '后一天'));
    await measure('scroll a day', scroll);
    await measure('to the week', press('tab', '周课表'));
    await measure('scroll a week', scroll);
    await measure('only bookable', press('radio', '可预约'));
    await measure('another week', press('button', '下一周'));
    await measure('to the teachers', press('tab', '老师'));
    await measure('scroll the teachers', scroll);
    console.table(result);
  },
  { build: 'dist/harness' },
);
