import { globSync } from 'node:fs';
import path from 'node:path';
import { withApp } from '../journeys/app.ts';
import { exportApp, STUDIO_SETTINGS } from './expo.ts';

// usage: node scripts/harness.ts [PAGE ...]; BUILD=kept uses the build of the last run.
const build = 'dist/harness';
const pages = globSync('journeys/harness/pages/*.tsx').map(file => path.basename(file, '.tsx'));
const wanted = process.argv.length > 2 ? process.argv.slice(2) : pages;

if (process.env.BUILD !== 'kept') {
  await exportApp('web', build, {
    ...STUDIO_SETTINGS,
    EXPO_OVERRIDE_METRO_CONFIG: path.resolve('journeys/harness/metro.config.cjs'),
  });
}
await withApp(
  async ({ page, picture, errors }) => {
    for (const name of wanted) {
      await page.getByRole('link', { name, exact: true }).click();
      // A page may show a request that is still on its way.
      await page.waitForLoadState('networkidle', { timeout: 3000 }).catch(() => undefined);
      await page.waitForTimeout(500);
      await picture(`harness-${name}`);
      await page.evaluate(() => (globalThis.appNavigation as { goBack(): void }).goBack());
    }
    for (const error of errors) console.error(error);
    console.log(`${wanted.length} pictures in dist/screens`);
  },
  { build },
);
