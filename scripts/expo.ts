import { type ChildProcess, spawn } from 'node:child_process';
import { globSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** For a build that is served by the stand-in studio, which plays WeChat too. */
export const STUDIO_SETTINGS = {
  EXPO_PUBLIC_API_SERVER: '/v3',
  EXPO_PUBLIC_OFFICIAL_APP_UPDATE_BASE_URL: '/v3/app-updates/v1/production',
  EXPO_PUBLIC_APPOINTMENT_STORE_ID: 'jingan',
  EXPO_PUBLIC_ONLINE_SERVICE_WECHAT_ID: 'orvelle-online',
  EXPO_PUBLIC_STUDIO_SERVICE_WECHAT_ID: 'orvelle-studio',
  EXPO_PUBLIC_WECHAT_API: '/v3',
  EXPO_PUBLIC_WECHAT_SANDBOX: '/v3',
};

/** Starts the bundler's command line, quiet towards the outside. */
export function expo(args: string[], settings: Record<string, string> = {}): ChildProcess {
  return spawn(process.execPath, ['node_modules/expo/bin/cli', ...args], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: {
      ...process.env,
      CI: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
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

/**
 * Browsers compile a function when it is first called, which the first opening of a screen would wait for. The scripts
 * of screens come while nobody waits, so they are compiled whole; those of the start, which the page and its own
 * scripts name, are not.
 */
function compileScreensWhole(build: string) {
  const page = readFileSync(path.join(build, 'index.html'), 'utf8');
  const named: string[] = page.match(/[^/"]+\.js(?=")/g) ?? [];
  const scripts = globSync(path.join(build, '_expo/**/*.js'));
  const ofStart = scripts
    .filter(script => named.includes(path.basename(script)))
    .map(script => readFileSync(script, 'utf8'));
  for (const script of scripts) {
    const name = path.basename(script);
    if (named.includes(name) || ofStart.some(code => code.includes(name))) continue;
    writeFileSync(script, `//# allFunctionsCalledOnLoad\n${readFileSync(script, 'utf8')}`);
  }
}

/** Builds the app for a platform into a folder. */
export async function exportApp(platform: string, build: string, settings?: Record<string, string>) {
  await ended(expo(['export', '--platform', platform, '--output-dir', build], settings));
  if (platform === 'web') compileScreensWhole(build);
}
