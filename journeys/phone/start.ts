import { runBundle } from './bundle.ts';
import { call, registerCallable } from './modules/deviceEvents.ts';
import { expo } from './modules/expo.ts';
import { readFiles } from './modules/files.ts';
import { nativeModule } from './modules/modules.ts';
import { keepAppClock } from './ownClock.ts';
import { page } from './page.ts';
import { scheduler } from './scheduler.ts';
import { followFingers } from './touches.ts';
import { uiManager } from './tree/uiManager.ts';

/** What a phone's machine has beside the language itself; the app brings more. */
const KEPT =
  /^(window|document|location|top|self|globalThis|console|set(Timeout|Interval)|clear(Timeout|Interval)|queueMicrotask|requestAnimationFrame|cancelAnimationFrame|MessageChannel|__pw.*|__playwright.*|taps|TextEncoder|atob|btoa|WebAssembly|Intl)$/;

const LANGUAGE = new Set(
  `Object Function Array Number parseFloat parseInt Infinity NaN undefined Boolean String Symbol Date Promise RegExp Error
  AggregateError EvalError RangeError ReferenceError SyntaxError TypeError URIError JSON Math Reflect Proxy Map Set WeakMap
  WeakSet WeakRef FinalizationRegistry BigInt ArrayBuffer DataView Int8Array Uint8Array Uint8ClampedArray Int16Array
  Uint16Array Int32Array Uint32Array Float32Array Float64Array BigInt64Array BigUint64Array Iterator decodeURI
  decodeURIComponent encodeURI encodeURIComponent escape unescape eval isFinite isNaN`.split(/\s+/),
);

/** A browser knows much that no phone does, by which the app would take one for the other. */
function hideBrowser(): void {
  for (const name of Object.getOwnPropertyNames(globalThis)) {
    if (!KEPT.test(name) && !LANGUAGE.has(name)) Reflect.deleteProperty(globalThis, name);
  }
}

async function bundle(): Promise<string> {
  const reply = await page.fetch('/index.bundle');
  return reply.text();
}

const [code] = await Promise.all([bundle(), readFiles()]);
hideBrowser();
const timers = Object.fromEntries(
  ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'].map(name => [
    name,
    Reflect.get(globalThis, name).bind(globalThis),
  ]),
);
keepAppClock(globalThis);
Object.assign(globalThis, {
  global: globalThis,
  RN$Bridgeless: true,
  RN$registerCallableModule: registerCallable,
  HermesInternal: {
    hasPromise: () => true,
    enablePromiseRejectionTracker() {},
    getRuntimeProperties: () => ({}),
  },
  ...timers,
  requestAnimationFrame: (draw: FrameRequestCallback) => page.requestAnimationFrame(draw),
  cancelAnimationFrame: (id: number) => page.cancelAnimationFrame(id),
  nativeRuntimeScheduler: scheduler,
  nativeFabricUIManager: uiManager,
  nativeModuleProxy: new Proxy(
    {},
    { get: (_, name) => (typeof name === 'string' ? nativeModule(name) : undefined) },
  ),
  __turboModuleProxy: nativeModule,
  __nativeComponentRegistry__hasComponent: () => true,
  expo,
});
for (const name of ['appStore', 'appNavigation']) {
  Object.defineProperty(page, name, { configurable: true, get: () => Reflect.get(globalThis, name) });
}

runBundle(code);
(call('AppRegistry') as unknown as { runApplication(name: string, given: object): void }).runApplication(
  'tavik',
  {
    rootTag: 1,
    initialProps: {},
    fabric: true,
  },
);
followFingers();
