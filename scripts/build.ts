import { loadProjectEnv } from '@expo/env';
import { exportApp } from './expo.ts';

// usage: npm run build [-- PLATFORM ...]; with --trial the bundles are only tried, and need no settings.
const asked = process.argv.slice(2).filter(word => word !== '--trial');
const platforms = asked.length > 0 ? asked : ['android', 'ios', 'web'];

/** Without these the app would ask addresses that don't exist, and never find its own update. */
const NEEDED = [
  'API_SERVER',
  'AGREEMENT_URL',
  'PRIVACY_URL',
  'OFFICIAL_APP_UPDATE_BASE_URL',
  'OFFICIAL_ANDROID_APK_URL',
];

loadProjectEnv(process.cwd(), { mode: 'production', silent: true });
const { setting } = await import('../src/config/settings.ts');
const missing = process.argv.includes('--trial') ? [] : NEEDED.filter(name => !setting(name));
if (missing.length > 0) {
  console.error('These settings are missing; .env.example tells what they are:');
  for (const name of missing) console.error(`  EXPO_PUBLIC_${name}`);
  console.error('To try the bundles without them: npm run build -- --trial');
  process.exit(1);
}

for (const platform of platforms) {
  console.log(`\n${platform}`);
  await exportApp(platform, `dist/${platform}`, {}, ['--source-maps', 'external']);
}
