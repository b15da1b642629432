import { globSync } from 'node:fs';
import path from 'node:path';
import type { Page } from 'playwright-core';
import { withApp } from '../journeys/app.ts';
import { exportApp, STUDIO_SETTINGS } from './expo.ts';

// usage: node scripts/harness.ts [PAGE ...]; BUILD=kept uses the build of the last run.
const build = 'dist/harness';
/** The picture of a screen with nothing but its header is smaller. */
const BLANK = 8_000;
const pages = globSync('journeys/harness/pages/*.tsx').map(file => path.basename(file, '.tsx'));
const wanted = process.argv.length > 2 ? process.argv.slice(2) : pages;
const unknown = wanted.find(name => !pages.includes(name));
if (unknown) {
  console.error(`There is no page ${unknown}, only ${pages.join(', ')}.`);
  process.exit(1);
}

if (process.env.BUILD !== 'kept') {
  await exportApp('web', build, {
    ...STUDIO_SETTINGS,
    EXPO_OVERRIDE_METRO_CONFIG: path.resolve('journeys/harness/metro.config.cjs'),
  });
}
/** Waits until there is something on the screen that no longer changes. */
async function settled(page: Page) {
  let [last, now] = ['', ''];
  for (let turn = 0; turn < 20 && (now.length < BLANK || now !== last); turn++) {
    await page.waitForTimeout(250);
    [last, now] = [now, (await page.screenshot()).toString('base64')];
  }
}

await withApp(
  async ({ page, picture, errors }) => {
    for (const name of wanted) {
      await page.getByRole('link', { name, exact: true }).click();
      await settled(page);
      await picture(`harness-${name}`);
      await page.evaluate(() => (globalThis.appNavigation as { goBack(): void }).goBack());
    }
    for (const error of errors) console.error(error);
    console.log(`${wanted.length} pictures in dist/screens`);
  },
  { build },
);
