import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { exportApp, STUDIO_SETTINGS } from './expo.ts';
import { buildStage, exportPhone } from './phone.ts';

// usage: npm run journeys [-- NAME ...]; BUILD=kept uses the build of the last run. PHONE=android plays the phones' own
// app instead of the browser's, on the stage of journeys/phone.
const names = process.argv.slice(2);
const files = readdirSync('journeys').filter(
  file => file.endsWith('.journey.ts') && (names.length === 0 || names.some(name => file.startsWith(name))),
);
const { PHONE, BUILD } = process.env;
const build = PHONE ? `dist/phone-${PHONE}` : 'dist/journeys';
if (PHONE) {
  if (BUILD !== 'kept') await exportPhone(PHONE, build);
  else buildStage(build);
} else if (BUILD !== 'kept') {
  const settings = {
    ...STUDIO_SETTINGS,
    EXPO_PUBLIC_AGREEMENT_URL: '/agreement',
    EXPO_PUBLIC_PRIVACY_URL: '/privacy',
  };
  await exportApp('web', build, settings);
}
if (files.length === 0) {
  console.error(`No journey begins with ${names.join(' or ')}.`);
  process.exit(1);
}
const run = spawn(
  process.execPath,
  [
    '--test',
    '--test-concurrency=6',
    '--test-timeout=180000',
    '--test-force-exit',
    ...files.map(file => `journeys/${file}`),
  ],
  { stdio: 'inherit', env: { ...process.env, APP_BUILD: build } },
);
run.once('exit', code => process.exit(code ?? 1));
