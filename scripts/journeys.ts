import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { exportApp, STUDIO_SETTINGS } from './expo.ts';

// usage: npm run journeys [-- NAME ...]; BUILD=kept uses the build of the last run.
const names = process.argv.slice(2);
const files = readdirSync('journeys').filter(
  file => file.endsWith('.journey.ts') && (names.length === 0 || names.some(name => file.startsWith(name))),
);
if (process.env.BUILD !== 'kept') {
  const settings = {
    ...STUDIO_SETTINGS,
    EXPO_PUBLIC_AGREEMENT_URL: '/agreement',
    EXPO_PUBLIC_PRIVACY_URL: '/privacy',
  };
  await exportApp('web', 'dist/journeys', settings);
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
  { stdio: 'inherit' },
);
run.once('exit', code => process.exit(code ?? 1));
