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

const ADDRESSES = [...NEEDED, 'SENTRY_DSN', 'ORDER_REWARD_COVER_URL', 'WECHAT_FALLBACK_URL'];
/** Phones' release builds refuse `http://`. */
const isAddress = (text: string) => /^https:\/\/[^\s/]+\S*$/i.test(text) && URL.canParse(text);

loadProjectEnv(process.cwd(), { mode: 'production', silent: true });
const { setting } = await import('../src/config/settings.ts');
const wrong = ADDRESSES.flatMap(name => {
  const value = setting(name);
  if (!value) return NEEDED.includes(name) ? `EXPO_PUBLIC_${name} is missing` : [];
  return isAddress(value)
    ? []
    : `EXPO_PUBLIC_${name} is no whole address that begins with https://, as https://www.example.com/page does`;
});
if (wrong.length > 0 && !process.argv.includes('--trial')) {
  console.error('These settings are not right; .env.example tells what they are:');
  for (const line of wrong) console.error(`  ${line}`);
  console.error('To try the bundles without them: npm run build -- --trial');
  process.exit(1);
}

for (const platform of platforms) {
  console.log(`\n${platform}`);
  await exportApp(platform, `dist/${platform}`, {}, ['--source-maps', 'external']);
}
