import type { App } from './app.ts';

export const SAMPLE = {
  type: 'phone_password',
  phone_country_code: '86',
  username: '13800000000',
  password: 'plie1234',
};

type Opened = { dispatch(action: object): Promise<unknown>; getState(): { user: { login: boolean } } };

/** Signs a member of the sample studio in. */
export async function signIn({ page }: App, payload = SAMPLE): Promise<void> {
  await page.waitForFunction('globalThis.appStore && globalThis.appNavigation?.isReady()');
  await page.evaluate(async given => {
    const store = Reflect.get(globalThis, 'appStore') as Opened;
    await store.dispatch({ type: 'user/login', payload: given });
    if (!store.getState().user.login) throw new Error('not signed in');
  }, payload);
}

/** Opens a screen by its route name. */
export const open = ({ page }: App, name: string, params: object = {}): Promise<void> =>
  page.evaluate(
    ([route, given]) =>
      (globalThis.appNavigation as { navigate(name: unknown, params: unknown): void }).navigate(route, given),
    [name, params] as const,
  );

/** Waits until the app shows this screen. */
export const arrived = ({ page }: Pick<App, 'page'>, name: string) =>
  page.waitForFunction(`appNavigation.getCurrentRoute().name === '${name}'`);

export const button = ({ page }: Pick<App, 'page'>, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Accepts every dialog, with what it proposes, and keeps what it said. */
export function acceptDialogs({ page }: App): string[] {
  const said: string[] = [];
  page.on('dialog', dialog => {
    said.push(dialog.message());
    void dialog.accept(dialog.defaultValue());
  });
  return said;
}

/** What the app has sent to an endpoint. */
export const sent = async ({ control }: App, path: string) =>
  (await control()).calls.filter(call => call.path.endsWith(path)).map(call => call.data);

/** Lets time pass in the app and in its studio. */
export async function passTime({ page, control }: App, seconds: number) {
  await control({ passSeconds: seconds });
  await page.clock.install({ time: await page.evaluate(() => Date.now()) });
  await page.clock.fastForward(seconds * 1000);
}

type Reply<Result> = { result: Result };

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
