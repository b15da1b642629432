import { execSync } from 'node:child_process';
import { createReadStream, existsSync, mkdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { getTestContext } from 'node:test';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { ANY_STUDIO } from '../scripts/expo.ts';
import { control } from '../studio/control.ts';
import { startStudio } from '../studio/server.ts';
import { isElsewhere } from './platforms.ts';
import { rememberTaps, tapWithCare } from './taps.ts';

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
let journeys = 0;

/** The journeys of one file share a browser, each with a storage of its own. */
function openBrowser(): Promise<Browser> {
  running ??= chromium.launch({
    executablePath: findBrowser(),
    args: [
      '--disable-gpu',
      '--disable-quic',
      '--disable-background-networking',
      // Whatever is not on this machine would have to pass here, where nobody listens.
      '--proxy-server=http://127.0.0.1:9',
      // Music plays though a journey opens the player without a tap.
      '--autoplay-policy=no-user-gesture-required',
    ],
  });
  return running;
}

/** Without a journey that follows at once, the browser would keep its file from ending. */
function closeUnused(): void {
  setTimeout(() => {
    if (journeys > 0 || !running) return;
    void running.then(browser => browser.close());
    running = undefined;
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

/** Every journey begins at this moment, whatever the day and the hour are; NOW names another one to try. */
const BEGIN = Date.parse(process.env.NOW ?? '2027-03-10T10:00+08:00');

/** Runs in the page. */
function setClock(ahead: number) {
  const now = () => RealDate.now() + ahead;
  const RealDate = Date;
  const own = new Proxy(RealDate, {
    apply: () => String(new RealDate(now())),
    construct: (_, given, made) => Reflect.construct(RealDate, given.length > 0 ? given : [now()], made),
    get: (_, name) => (name === 'now' ? now : Reflect.get(RealDate, name)),
  });
  // The clock by which a journey moves the time on takes its place, but begins in 1970 and is set a moment later.
  let later: DateConstructor | undefined;
  Object.defineProperty(globalThis, 'Date', {
    configurable: true,
    get: () => (later && later.now() > 1e12 ? later : own),
    set(given: DateConstructor) {
      later = given;
    },
  });
}

/** The build that journeys play, unless they name one. */
const BUILD = process.env.APP_BUILD ?? 'dist/journeys';

/** How large the member has the system's type, for the phones' app: TYPE=1.3 is 30 % more than usual. */
const TYPE: Record<string, string> = process.env.TYPE ? { playedType: process.env.TYPE } : {};

interface Start {
  stored?: Record<string, string>;
  build?: string;
  /** In place of the usual moment. */
  begin?: string;
}

/**
 * Opens the built app at a phone's size with a studio of its own, runs `journey` and closes both.
 * `stored` stands in the phone's storage before the start; without it the member has just installed the app.
 */
export async function withApp(journey: (app: App) => Promise<void>, start: Start = {}): Promise<void> {
  if (isElsewhere()) return;
  journeys += 1;
  const last = `failed-${getTestContext()?.name.replace(/[^\p{L}\d]+/gu, '-')}`;
  const ahead = (start.begin ? Date.parse(start.begin) : BEGIN) - Date.now();
  const studio = await serve(path.resolve(start.build ?? BUILD), ahead);
  try {
    const stored = { ...TYPE, ...(start.stored ?? CONSENT) };
    await play(journey, { url: studio.url, ahead, stored, last });
  } finally {
    journeys -= 1;
    closeUnused();
    await studio.close();
  }
}

const serve = (root: string, ahead: number) =>
  startStudio({
    ahead,
    fallback(request, response) {
      const name = decodeURIComponent((request.url ?? '/').split('?')[0] ?? '/');
      const wanted = path.join(root, name);
      const found = wanted.startsWith(root) && existsSync(wanted) && statSync(wanted).isFile();
      const file = found ? wanted : path.join(root, 'index.html');
      response.writeHead(200, { 'content-type': TYPES[path.extname(file)] ?? 'application/octet-stream' });
      if (!/\.(js|bundle)$/.test(file)) return void createReadStream(file).pipe(response);
      response.end(readFileSync(file, 'utf8').replaceAll(ANY_STUDIO, request.headers.host ?? ''));
    },
  });

/** Fails at the first request for something that is not on this machine, or that the phones' stage doesn't know. */
const leaving = (context: BrowserContext) =>
  new Promise<never>((_, fail) => {
    context.on('requestfailed', request => {
      if (request.failure()?.errorText !== 'net::ERR_PROXY_CONNECTION_FAILED') return;
      fail(new Error(`The app asked for ${request.url()}, which is not its studio's.`));
    });
    context.on(
      'weberror',
      error => error.error().message.startsWith('The stage stops') && fail(error.error()),
    );
  });

interface Place {
  url: string;
  ahead: number;
  stored: Record<string, string>;
  /** The name of the picture that is kept of a failure. */
  last: string;
}

async function play(journey: (app: App) => Promise<void>, { url, ahead, stored, last }: Place) {
  const browser = await openBrowser();
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
  });
  try {
    await context.addInitScript(setClock, ahead);
    await context.addInitScript(entries => {
      if (window !== top || sessionStorage.getItem('prepared')) return;
      sessionStorage.setItem('prepared', 'yes');
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
    }, stored);
    await context.addInitScript(rememberTaps);
    const page = await context.newPage();
    // Patient enough for a machine that has other work, too.
    page.setDefaultTimeout(30000);
    tapWithCare(page);
    const errors: string[] = [];
    page.on('pageerror', error => errors.push(String(error)));
    page.on('console', message => message.type() === 'error' && errors.push(message.text()));
    const app: App = {
      page,
      context,
      url,
      errors,
      control: order => control(url, order),
      async picture(name) {
        mkdirSync('dist/screens', { recursive: true });
        await page.screenshot({ path: `dist/screens/${name}.png` });
      },
    };
    await Promise.race([leaving(context), page.goto(url).then(() => journey(app))]).catch(async error => {
      await app.picture(last).then(
        () => console.log(`It failed at this screen: dist/screens/${last}.png`),
        () => undefined,
      );
      throw error;
    });
  } finally {
    await context.close();
  }
}
