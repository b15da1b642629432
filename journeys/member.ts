import assert from 'node:assert/strict';
import { isDeepStrictEqual } from 'node:util';
import type { Locator } from 'playwright-core';
import type { App } from './app.ts';

type Playing = Pick<App, 'page'>;

const account = (username: string) => ({
  type: 'phone_password',
  phone_country_code: '86',
  username,
  password: 'plie1234',
});

export const SAMPLE = account('13800000000');
export const TEACHER = account('13900000000');
/** Has just joined: no coins, no money, no card. */
export const NEWCOMER = account('13700000000');

const ready = ({ page }: Playing) =>
  page.evaluate(async () => {
    while (!globalThis.appNavigation?.isReady()) await new Promise(requestAnimationFrame);
  });

/** Signs a member of the sample studio in. */
export async function signIn(app: Playing, payload = SAMPLE): Promise<void> {
  await ready(app);
  await app.page.evaluate(async given => {
    // On a busy machine the app may give up before the studio has answered.
    for (let tries = 0; tries < 3; tries++) {
      await appStore.dispatch({ type: 'user/login', payload: given });
      if (appStore.getState().user.login) return;
    }
    throw new Error('not signed in');
  }, payload);
}

/** Signs the member out as they ask for it, or as an expired sign-in does. */
export const signOut = ({ page }: Playing, type: 'logout' | 'invalidateSession' = 'logout') =>
  page.evaluate(name => appStore.dispatch({ type: `user/${name}` }), type);

/** Opens a screen by its route name. */
export async function open(app: Playing, name: string, params: object = {}): Promise<void> {
  await ready(app);
  await app.page.evaluate(([route, given]) => appNavigation.navigate(route, given), [name, params] as const);
}

/** Waits until the app shows this screen. */
export const arrived = ({ page }: Playing, name: string) =>
  page.waitForFunction(wanted => appNavigation.getCurrentRoute().name === wanted, name);

export const currentRoute = ({ page }: Playing) => page.evaluate(() => appNavigation.getCurrentRoute());

/** Leaves the screen, whatever it shows. */
export const goBack = ({ page }: Playing) => page.evaluate(() => appNavigation.goBack());

/** Leaves the sign-in behind, if it is still there. */
export const leaveSignIn = ({ page }: Playing) =>
  page.evaluate(() => {
    if (appNavigation.getCurrentRoute().name === 'login') appNavigation.goBack();
  });

export const button = ({ page }: Playing, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Taps the arrow in the header. */
export const tapBack = (app: Playing) => button(app, '返回').last().click();

/** What the app says as the member would leave something unsent; they stay. */
export async function askedToLeave(app: App, leave: (app: App) => Promise<void> = tapBack): Promise<string> {
  const asked = app.page.waitForEvent('dialog');
  const [dialog] = await Promise.all([asked, asked.then(one => one.dismiss()), leave(app)]);
  return dialog.message();
}

/** Waits until the member can read this. */
export const told = ({ page }: Playing, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor();

/** Waits until this text stands where the member looks, without their scrolling to it. */
export const inView = ({ page }: Playing, text: string) =>
  page.waitForFunction(wanted => {
    const found = [...document.querySelectorAll('[dir=auto]')].filter(
      one => one.textContent?.trim() === wanted,
    );
    return found.some(one => {
      const { top, bottom } = one.getBoundingClientRect();
      return top > 0 && bottom < innerHeight && one.checkVisibility();
    });
  }, text);

/** Runs in the page: moves on what a finger in the middle of the screen would. */
function scrollOn() {
  for (let view = document.elementFromPoint(200, 500); view; view = view.parentElement) {
    const moves = /auto|scroll/.test(getComputedStyle(view).overflowY);
    if (moves && view.scrollTop + view.clientHeight < view.scrollHeight - 1) return view.scrollBy(0, 900);
  }
}

/** Scrolls on, as long as a list takes to load, until this text is there. */
export async function scrollTo({ page }: Playing, text: string) {
  const wanted = page.getByText(text);
  for (let turn = 0; turn < 100 && !(await wanted.isVisible()); turn++) {
    await page.evaluate(scrollOn);
    await page.waitForTimeout(150);
  }
  await wanted.scrollIntoViewIfNeeded();
}

/** Types 你好 as a member does: its pinyin letter by letter, and then the word. */
export async function composeHello({ page }: Playing, field: Locator) {
  await field.click();
  const keyboard = await page.context().newCDPSession(page);
  for (const text of ['n', 'ni', 'nih', 'niha', 'nihao']) {
    await keyboard.send('Input.imeSetComposition', {
      text,
      selectionStart: text.length,
      selectionEnd: text.length,
    });
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await keyboard.send('Input.insertText', { text: '你好' });
  assert.equal(await field.inputValue(), '你好');
}

/** Accepts every dialog, with what it proposes, and keeps what it said. */
export function acceptDialogs({ page }: App): string[] {
  const said: string[] = [];
  page.on('dialog', dialog => {
    said.push(dialog.message());
    void dialog.accept(dialog.defaultValue());
  });
  return said;
}

/** Answers WeChat's dialogs. Ends when it has asked for something with these words, which is declined. */
export function answerWechat({ page }: App, declined = ''): Promise<void> {
  page.removeAllListeners('dialog');
  return new Promise(done => {
    page.on('dialog', dialog => {
      if (!declined || !dialog.message().includes(declined)) return void dialog.accept(dialog.defaultValue());
      void dialog.dismiss().then(done);
    });
  });
}

/** Reads until this comes out, for as long as a journey waits for anything. */
export async function becomes<Value>(read: () => Promise<Value>, wanted: Value): Promise<void> {
  const end = Date.now() + 30000;
  let found = await read();
  while (!isDeepStrictEqual(found, wanted) && Date.now() < end) {
    await new Promise(next => setTimeout(next, 50));
    found = await read();
  }
  assert.deepEqual(found, wanted);
}

/** Waits until the newest dialog says this. */
export const heard = (said: string[], text: RegExp) =>
  becomes(async () => text.test(said.at(-1) ?? ''), true);

/** Waits until the studio has all photos of the form. */
export const uploaded = ({ page }: Playing) =>
  page.getByLabel('上传中').first().waitFor({ state: 'detached' });

/** What the app has sent to an endpoint. */
export const sent = async ({ control }: Pick<App, 'control'>, path: string) =>
  (await control()).calls.filter(call => call.path.endsWith(path)).map(call => call.data);

/** Lets time pass in the app and in its studio. A timer that was set before the first call goes on at its own pace. */
export async function passTime({ page, control }: App, seconds: number) {
  await control({ passSeconds: seconds });
  await page.clock.install({ time: await page.evaluate(() => Date.now()) });
  await page.clock.fastForward(seconds * 1000);
}

/** The member takes up the phone that has lain there. */
export const wake = ({ page }: Playing) =>
  page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange')));

type Reply<Result> = { msg: string; result: Result };

/** Asks the studio as the signed-in member does. */
export const ask = <Result>({ page }: App, path: string, data?: object) =>
  page.evaluate(
    async ([url, body]) => {
      const token: { access_token: string } = JSON.parse(localStorage.getItem('token') ?? '{}');
      const reply = await fetch(`/v3/server/${url}`, {
        method: body ? 'POST' : 'GET',
        headers: { 'Access-Token': token.access_token, 'Content-Type': 'application/json' },
        body: body && JSON.stringify(body),
      });
      return (await reply.json()) as Reply<Result>;
    },
    [path, data] as const,
  );

/** WeChat takes the money at once; the studio hears of it when the returned function is called. */
export async function delayWechat({ page }: App): Promise<() => Promise<unknown>> {
  let tell = async () => {};
  await page.route('**/wechat/pay', async route => {
    const { url, body } = { url: route.request().url(), body: route.request().postData() };
    tell = async () => {
      const headers = { 'Content-Type': 'application/json' };
      await fetch(url, { method: 'POST', headers, body });
    };
    await route.fulfill({ json: { code: 0, msg: '', result: {} } });
  });
  return () => tell();
}
