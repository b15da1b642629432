import { type ChildProcess, spawn } from 'node:child_process';

/** Stands in the builds for the studio's host, which each journey puts there: its port is another each time. */
export const ANY_STUDIO = 'studio.of.journey';

/** What the machine itself sets for the app. */
const ownSettings = Object.keys(process.env).filter(name => /^(EXPO_PUBLIC|HOT_UPDATER|SENTRY)_/.test(name));

/**
 * For an app that is served by the stand-in studio, which plays WeChat too: filled in as a studio does it for its members.
 * It takes nothing from the shell and from `.env`: what is only played must not reach the servers named there.
 */
export const STUDIO_SETTINGS = {
  ...Object.fromEntries(ownSettings.map(name => [name, undefined])),
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_AGREEMENT_URL: '/media/page/用户协议.html',
  EXPO_PUBLIC_API_SERVER: '/v3/',
  EXPO_PUBLIC_APP_ENV: '{"SENTRY_ENVIRONMENT":"stand-in"}',
  EXPO_PUBLIC_APPOINTMENT_STORE_ID: 'jingan',
  EXPO_PUBLIC_AVATAR_GENERATOR_HOST: 'avatars.orvelle.example',
  EXPO_PUBLIC_OFFICIAL_ANDROID_APK_URL: 'https://download.orvelle.example/app-release.apk',
  EXPO_PUBLIC_OFFICIAL_APP_UPDATE_BASE_URL: '/v3/app-updates/v1/production/',
  EXPO_PUBLIC_ONLINE_SERVICE_WECHAT_ID: 'orvelle-online',
  EXPO_PUBLIC_ORDER_REWARD_COVER_URL: '/media/picture/reward-500x400.png',
  EXPO_PUBLIC_PLACEHOLDER_PHOTO_HOST: 'photos.orvelle.example',
  EXPO_PUBLIC_PRIVACY_URL: '/media/page/隐私政策.html',
  EXPO_PUBLIC_RESIZABLE_IMAGE_HOSTS: ANY_STUDIO,
  EXPO_PUBLIC_STUDIO_SERVICE_WECHAT_ID: 'orvelle-studio',
  EXPO_PUBLIC_WECHAT_API: '/v3',
  EXPO_PUBLIC_WECHAT_APP_ID: 'wx-orvelle',
  EXPO_PUBLIC_WECHAT_APP_SECRET: 'played',
  EXPO_PUBLIC_WECHAT_FALLBACK_URL: 'https://www.orvelle.example/wechat',
  EXPO_PUBLIC_WECHAT_MINI_PROGRAM_ID: 'gh-orvelle',
  EXPO_PUBLIC_WECHAT_SANDBOX: '/v3',
};

/** What the app then fails at goes to the studio's crash service. */
export const CRASH_REPORTS = {
  EXPO_PUBLIC_SENTRY_DSN: `http://key@${ANY_STUDIO}/7`,
  EXPO_PUBLIC_SENTRY_TRACES_SAMPLE_RATE: '1',
};

/** Starts the bundler's command line, quiet towards the outside. */
export function expo(args: string[], settings: NodeJS.ProcessEnv = {}): ChildProcess {
  return spawn(process.execPath, ['node_modules/expo/bin/cli', ...args], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: {
      ...process.env,
      CI: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      // It would download a debugger for phones.
      EXPO_UNSTABLE_HEADLESS: '1',
      // It would rewrite tsconfig.json.
      EXPO_NO_TYPESCRIPT_SETUP: '1',
      ...settings,
    },
  });
}

const ended = (child: ChildProcess) =>
  new Promise<void>((done, fail) => {
    child.once('exit', code => (code === 0 ? done() : fail(new Error(`the command ended with ${code}`))));
  });

/** Builds the app for a platform into a folder. */
export async function exportApp(
  platform: string,
  build: string,
  settings?: NodeJS.ProcessEnv,
  options: string[] = [],
) {
  await ended(expo(['export', '--platform', platform, '--output-dir', build, ...options], settings));
}
