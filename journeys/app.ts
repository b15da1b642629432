import { execSync } from 'node:child_process';
import { createReadStream, existsSync, mkdirSync, statSync } from 'node:fs';
import path from 'node:path';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { control } from '../studio/control.ts';
import { startStudio } from '../studio/server.ts';

const TYPES: Record<string, string> = {
  '.js': 'text/javascript',
  '.html': 'text/html; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.css': 'text/css',
};

export const CONSENT = { privacyAgreementVersion: '2026-08-06' };

const findBrowser = () =>
  process.env.CHROMIUM ??
  execSync(
    'command -v chromium-headless-shell || command -v chromium || command -v chromium-browser || command -v google-chrome',
  )
    .toString()
    .trim();

let running: Promise<Browser> | undefined;
let users = 0;

/** The journeys of one file share a browser, each with a storage of its own. */
function openBrowser(): Promise<Browser> {
  users += 1;
  running ??= chromium.launch({
    executablePath: findBrowser(),
    args: [
      '--disable-gpu',
      '--disable-quic',
      '--disable-background-networking',
      // Music plays though a journey opens the player without a tap.
      '--autoplay-policy=no-user-gesture-required',
    ],
  });
  return running;
}

/** Without a journey that follows at once, the browser would keep its file from ending. */
function closeUnused(browser: Browser): void {
  users -= 1;
  setTimeout(() => {
    if (users > 0 || !running) return;
    running = undefined;
    void browser.close();
  }, 300);
}

export interface App {
  page: Page;
  context: BrowserContext;
  /** The address of the app and its studio. */
  url: string;
  control: (order?: Parameters<typeof control>[1]) => ReturnType<typeof control>;
  /** Keeps a picture of the screen in dist/screens for a look at it. */
  picture(name: string): Promise<void>;
  /** Errors that the page has printed or thrown. */
  errors: string[];
}

/**
 * Opens the built app at a phone's size with a studio of its own, runs `journey` and closes both.
 * `stored` stands in the phone's storage before the start; without it the member has just installed the app.
 */
export async function withApp(
  journey: (app: App) => Promise<void>,
  { stored = CONSENT, build = 'dist/journeys' }: { stored?: Record<string, string>; build?: string } = {},
): Promise<void> {
  const root = path.resolve(build);
  const studio = await startStudio({
    fallback(request, response) {
      const name = decodeURIComponent((request.url ?? '/').split('?')[0] ?? '/');
      const wanted = path.join(root, name);
      const found = wanted.startsWith(root) && existsSync(wanted) && statSync(wanted).isFile();
      const file = found ? wanted : path.join(root, 'index.html');
      response.writeHead(200, { 'content-type': TYPES[path.extname(file)] ?? 'application/octet-stream' });
      createReadStream(file).pipe(response);
    },
  });
  const browser = await openBrowser();
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
  });
  try {
    await context.addInitScript(entries => {
      if (sessionStorage.getItem('prepared')) return;
      sessionStorage.setItem('prepared', 'yes');
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
    }, stored);
    const page = await context.newPage();
    page.setDefaultTimeout(15000);
    const errors: string[] = [];
    page.on('pageerror', error => errors.push(String(error)));
    page.on('console', message => message.type() === 'error' && errors.push(message.text()));
    await page.goto(studio.url);
    await journey({
      page,
      context,
      url: studio.url,
      errors,
      control: order => control(studio.url, order),
      async picture(name) {
        mkdirSync('dist/screens', { recursive: true });
        await page.screenshot({ path: `dist/screens/${name}.png` });
      },
    });
  } finally {
    await context.close();
    closeUnused(browser);
    await studio.close();
  }
}
