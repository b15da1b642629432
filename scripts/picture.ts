// Makes the picture that opens the README. usage, after `npm run journeys`: node scripts/picture.ts
import { readFileSync } from 'node:fs';
import { type App, withApp } from '../journeys/app.ts';
import { button, open, signIn } from '../journeys/member.ts';

const SCREENS: ((app: App) => Promise<unknown>)[] = [
  async app => app.page.getByText('本月活动').waitFor(),
  app => button(app, '约课').click(),
  app => button(app, '我的').click(),
  app => open(app, 'album/catalogue', { album_id: 1, index: 0 }),
  app => open(app, 'goods/detail', { id: 2 }),
];

await withApp(async app => {
  const { page } = app;
  await signIn(app);
  const shots: string[] = [];
  for (const show of SCREENS) {
    await show(app);
    await page.waitForLoadState('networkidle');
    // Pictures fade in.
    await page.waitForTimeout(1000);
    shots.push((await page.screenshot()).toString('base64'));
  }
  const images = shots.map(shot => `<img src="data:image/png;base64,${shot}">`).join('');
  await page.setViewportSize({ width: 1300, height: 560 });
  await page.setContent(`<style>
    body { margin: 0; display: flex; gap: 15px; padding: 10px; background: #fff }
    img { width: 244px; border-radius: 16px; box-shadow: 0 0 4px #0004 }
  </style>${images}`);
  await page.screenshot({ path: 'assets/screens.jpg', type: 'jpeg', quality: 80 });
});
console.log(`assets/screens.jpg: ${Math.round(readFileSync('assets/screens.jpg').length / 1000)} kB`);
process.exit();
