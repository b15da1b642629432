/*
 * Mounts the whole app, signs a sample member in and opens each entry of `routeTable` in turn with
 * one shared set of parameters. Console errors and texts outside a `Text` are gathered in one
 * list, which has to be empty at the end. Each step runs through `settle`, which relies on the
 * wrapped global `fetch` to know whether requests are still open.
 */
import { format } from 'node:util';
import { act } from 'react';
import { create, type Drawn } from 'react-test-renderer';
import App from '@/App';
import { PRIVACY_AGREEMENT_STORAGE_KEY, PRIVACY_AGREEMENT_VERSION } from '@/config/privacyAgreement';
import { keyValue } from '@/platform/keyValue';
import { signInSample } from '@/testing/signInSample';
import { routeTable } from './routeTable';

/** Every screen takes what it needs of this; where the studio has nothing of that id, it says so. */
const params = {
  id: 1,
  album_id: 1,
  cart_ids: [1],
  category_id: 1,
  comment_id: 1,
  courseId: 'c1',
  gift_grant_id: 1,
  goods_id: 1,
  goods_number: 1,
  goods_sku_id: 1,
  images: [{ source: { uri: 'https://a/b.png' } }],
  index: 0,
  mark: 'favorit',
  microblog_id: 1,
  order_goods_id: 1,
  order_type: 'goods_buy',
  orderInfo: { pay_sn: '1' },
  pay_amount: '1.00',
  pay_type: '',
  points_exchange_id: 1,
  refund_type: 1,
  seckill_id: 1,
  sessionId: 'jingan-soon',
  storeId: 'jingan',
  teacherId: 't1',
  uri: 'https://a/b.mp4',
  url: 'https://a/',
};

/**
 * Requests on their way; `settle` reads it to tell whether the app is still waiting.
 */
let asking = 0;
const { fetch } = globalThis;
globalThis.fetch = async (...asked) => {
  // Counted before the request starts and taken off in `finally`, so a failed request doesn't keep
  // `settle` waiting.
  asking++;
  return fetch(...asked).finally(() => asking--);
};

const pause = (time: number) => new Promise(done => setTimeout(done, time));

/** Does something, and waits until the studio has answered, all is drawn and nothing more is asked for. */
async function settle(run: () => unknown) {
  await act(async () => void (await run()));
  // It takes two pauses in a row without an open request, as an answer may set off the next one.
  // If the pauses end with 0, 1, 0 and 0 open requests, `quiet` goes 1, 0, 1, 2 and the fourth
  // pause is the last.
  for (let quiet = 0; quiet < 2; quiet = asking === 0 ? quiet + 1 : 0) await act(() => pause(10));
}

/** Texts outside a `Text`, at which a phone closes the app. */
function strayTexts(drawn: Drawn | Drawn[]): string[] {
  // `toJSON` gives an array when several elements stand at the root. Empty strings don't count,
  // and the search stops at any element whose type contains "Text".
  if (Array.isArray(drawn)) return drawn.flatMap(strayTexts);
  if (typeof drawn === 'string') return drawn ? [drawn] : [];
  return !drawn || /Text/.test(drawn.type) ? [] : strayTexts(drawn.children ?? []);
}

test('every screen opens without an error', async () => {
  // Tells React that `act` is in use; otherwise its warnings about that would land in `wrong`.
  globalThis.IS_REACT_ACT_ENVIRONMENT = true;
  const wrong: string[] = [];
  let route = 'start';
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation((...said) => {
    wrong.push(`${route}: ${format(...said)}`);
  });

  await keyValue.set(PRIVACY_AGREEMENT_STORAGE_KEY, PRIVACY_AGREEMENT_VERSION);
  let app = {} as ReturnType<typeof create>;
  await settle(() => {
    app = create(<App />);
  });
  await settle(signInSample);

  const navigation = global.appNavigation;
  expect(navigation?.isReady()).toBe(true);
  // The loop assigns the outer `route`, so that the `console.error` spy names the screen that is
  // open.
  for (route of Object.keys(routeTable)) {
    await settle(() => navigation?.navigate(route as 'goods/detail', params));
    wrong.push(...strayTexts(app.toJSON()).map(text => `${route}: "${text}" stands outside a Text`));
    // Back to the root, so that screens don't pile up and each opens from the same place.
    await act(async () => {
      while (navigation?.canGoBack()) navigation.goBack();
    });
  }
  await settle(() => app.unmount());
  expect(wrong).toEqual([]);
}, 300_000);
