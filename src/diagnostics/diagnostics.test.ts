/*
 * Checks what the diagnostics keep of an error and what the member's report says, with a native
 * side that stores texts in `kept`. Tests change `native` in place to make its methods fail or
 * vanish. The modules are not reset between tests, so the error handler stays installed after the
 * first one.
 */
import type { TavikDiagnostics } from '@/platform/nativeModules';

type Handler = (error: unknown, fatal?: boolean) => void;

const kept = { breadcrumbs: [] as string[], errors: [] as string[] };
const native: Partial<TavikDiagnostics> = {
  // `push` returns the new length, which serves as the resolved value.
  addBreadcrumb: async text => kept.breadcrumbs.push(text),
  recordJsError: async text => kept.errors.push(text),
};
jest.mock('@/platform/nativeModules', () => ({
  get tavikDiagnostics() {
    return native;
  },
  tavikUmeng: {},
}));

const member = { id: 7, phone: '13812345678', profile: { nickname: '林小舞' } };
const load = () => require('./diagnostics') as typeof import('./diagnostics');
const loadReport = () => require('./report') as typeof import('./report');

beforeEach(() => {
  kept.breadcrumbs = [];
  kept.errors = [];
});

test('an uncaught error is recorded, then passed on; installing twice chains once', () => {
  const seen: unknown[] = [];
  // Notes how many errors were kept when it was called: the 1 expected below shows that recording
  // came first.
  let handler: Handler = (error, fatal) => seen.push([error, fatal, kept.errors.length]);
  const ErrorUtils = {
    getGlobalHandler: () => handler,
    setGlobalHandler: (next: Handler) => {
      handler = next;
    },
  };
  Object.assign(globalThis, { ErrorUtils });
  const { installDiagnosticsErrorHandler } = load();
  installDiagnosticsErrorHandler();
  installDiagnosticsErrorHandler();
  // Longer than the 180 characters that a breadcrumb takes, so that the cut shows; the full text
  // goes to the errors.
  const error = new Error('x'.repeat(500));
  handler(error, true);
  expect(seen).toEqual([[error, true, 1]]);
  expect(kept.breadcrumbs).toEqual([`js-error fatal=yes ${kept.errors[0]?.slice(0, 180)}`]);
});

test('errors as texts, without the queries of their addresses', () => {
  const { recordJsDiagnosticError } = load();
  const bare = new TypeError('GET https://a.example/b?token=1 failed');
  // Without a stack the text ends after the message and can be compared whole.
  bare.stack = undefined;
  recordJsDiagnosticError('thrown text', false);
  recordJsDiagnosticError(bare, false);
  expect(kept.errors).toEqual([
    'Fatal: no\nthrown text',
    'Fatal: no\nName: TypeError\nMessage: GET https://a.example/b failed',
  ]);
});

test('a failing or missing native side breaks nothing', async () => {
  const { addDiagnosticBreadcrumb, recordJsDiagnosticError } = load();
  native.addBreadcrumb = () => {
    throw new Error('gone');
  };
  expect(addDiagnosticBreadcrumb('x')).toBe(false);
  // `String(error)` itself throws here, inside the outer `attempt`, so nothing is recorded and
  // nothing reaches the caller.
  recordJsDiagnosticError(
    {
      toString: () => {
        throw new Error('odd');
      },
    },
    false,
  );
  // A missing method gives undefined instead of a promise, and `attempt` turns that into false,
  // the same answer as for a throw.
  delete native.addBreadcrumb;
  expect(addDiagnosticBreadcrumb('x')).toBe(false);
  native.getDiagnostics = async () => {
    throw new Error('gone');
  };
  // A rejected native call leaves an empty record, so a report can still be built.
  expect(await loadReport().getNativeDiagnostics()).toEqual({});
});

test('the report names the member with a masked phone, and what the native side keeps', async () => {
  const { buildDiagnosticsText } = loadReport();
  native.getDiagnostics = async () => ({
    generatedAt: 'now',
    versionName: '2.1',
    versionCode: '21',
    lastJsError: 'E',
  });
  const phone: { getBattery?: () => Promise<object> } = Object.assign(navigator, {
    getBattery: async () => ({ level: 0.574 }),
  });
  const lines = (await buildDiagnosticsText(member)).split('\n');
  // The checks below pick lines by index, so a line added to or taken from the report moves them.
  expect(lines).toHaveLength(39);
  expect(lines.slice(1, 5)).toEqual(['生成时间: now', '账号ID: 7', '手机号: 138****5678', '昵称: 林小舞']);
  // A battery level of 0.574 is shown as 57%.
  expect([lines[8], lines[29], lines[32], lines[35]]).toEqual(['原生版本: 2.1 (21)', '电量: 57%', '无', 'E']);
  delete phone.getBattery;
  // Six digits are shown unmasked, the number is also found under `mobile_phone`, and without a
  // battery reading the label stays with nothing behind it.
  expect(await buildDiagnosticsText({ mobile_phone: '123456' })).toMatch(/手机号: 123456\n.*\n电量: \n/s);
  expect(await buildDiagnosticsText()).toContain('账号ID: \n手机号: \n昵称: \n');
});
