/*
 * Runs the real crash client against a stubbed `fetch` and reads what would have left the phone.
 * `sent` is shared by both tests, and the first expects it empty, so that one must run first.
 */
import type { CrashClient, LoadCrashClient } from '@/platform/crashClient.types';

const sent: string[] = [];

beforeAll(() => {
  global.fetch = jest.fn(async (_: unknown, options?: { body?: unknown }) => {
    const body = options?.body;
    sent.push(typeof body === 'string' ? body : Buffer.from(body as Uint8Array).toString());
    // Just enough of a response for the client to count a report as delivered.
    return { status: 200, headers: { get: () => null } } as unknown as Response;
  });
});

function load(dsn: string, loadCrashClient: LoadCrashClient) {
  process.env.EXPO_PUBLIC_SENTRY_DSN = dsn;
  process.env.EXPO_PUBLIC_SENTRY_TRACES_SAMPLE_RATE = '1';
  // The settings are read once, on load, so the variables are set first and the modules then
  // loaded anew.
  jest.resetModules();
  jest.doMock('@/platform/crashClient', () => ({ loadCrashClient }));
  return require('./crashReports') as typeof import('./crashReports');
}

test('without a DSN nothing is loaded and nothing is sent', async () => {
  const loadCrashClient = jest.fn();
  const reports = load('', loadCrashClient);
  reports.initSentry();
  reports.addSentryBreadcrumb('x');
  reports.captureSentryException(new Error('x'));
  expect([reports.isSentryEnabled(), loadCrashClient.mock.calls, sent]).toEqual([false, [], []]);
});

test('what is sent is free of member data, tokens and queries', async () => {
  let loaded = (_: CrashClient | undefined) => {};
  const reports = load('https://key@reports.example/7', ready => {
    loaded = ready;
  });
  const client = require('@sentry/react-native') as typeof import('@sentry/react-native');
  reports.initSentry();
  // The second call finds the waiting list already there and returns, so the client is not loaded
  // twice.
  reports.initSentry();
  // Told before the client is there: it waits in the list until `loaded(client)` runs it.
  reports.addSentryBreadcrumb('opened https://a.example/card?phone=13800000000 today');
  loaded(client);
  // The apostrophe must not end the address early, or the phone number behind it would stay in the
  // text.
  client.addBreadcrumb({
    category: 'xhr',
    data: {
      url: "/v3/server/goods/list?name=l'air&phone=13800000000",
      'http.query': '?phone=13800000000',
      status_code: 500,
    },
  });
  client.addBreadcrumb({ category: 'touch', message: 'Touch event within element: 13800000000' });
  // Adds a member and headers as the client itself might; `beforeSend` runs after such processors
  // and has to remove them.
  client.getCurrentScope().addEventProcessor(event => {
    event.user = { id: 'member-7' };
    event.request = { headers: { 'access-token': 'secret-1', Cookie: 'secret-2', Version: 'v2' } };
    return event;
  });
  reports.captureSentryException(new Error('GET https://a.example/pay?access_token=secret-3 failed'), {
    source: 'store',
  });
  reports.captureSentryException(new Error('second'));
  client.startSpan({ name: 'Home' }, () => {
    const attributes = { 'http.url': '/v3/a?code=secret-4', 'http.query': '?code=secret-4' };
    client.startSpan({ name: 'GET /v3/a?code=secret-4', attributes }, () => undefined);
  });
  // Closing flushes what is still queued, so `sent` is complete before it is read.
  await client.close();

  const all = sent.join('\n');
  expect(all).toContain('opened https://a.example/card today');
  expect(all).toContain('GET https://a.example/pay failed');
  expect(all).toContain('"description":"GET /v3/a"');
  expect(all).toContain('"Version":"v2"');
  expect(all).toContain('"source":"store"');
  expect(all).toContain('"app.platform":"web"');
  expect(all).not.toMatch(/secret-|13800000000|member-7/);
  // The extras belong to the scope of the first error alone; the second must not inherit them.
  const events = sent.filter(one => one.includes('"second"'));
  expect(events).toHaveLength(1);
  expect(events[0]).not.toContain('"source":"store"');
}, 30000);
