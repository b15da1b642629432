import { keepAnimationClock } from '../ownClock.ts';
import { page } from '../page.ts';
import { nativeAnimations } from './animations.ts';
import type { Machine } from './carried.ts';
import { workletsProxy } from './proxy.ts';

/** Starts the machine that runs the app's animations beside the app. */
function startAnimations() {
  const app = { kind: 1, global: globalThis } as unknown as Machine;
  const animations = { kind: 2, global: page.addMachine().contentWindow } as unknown as Machine;
  const proxy = workletsProxy(animations, app, animations);
  Object.assign(animations.global, {
    global: animations.global,
    __RUNTIME_KIND: 2,
    _WORKLET: true,
    __RUNTIME_NAME: 'UI',
    __DEV__: false,
    __workletsModuleProxy: proxy,
    HermesInternal: { enqueueJob: (job: () => void) => page.queueMicrotask(job) },
    __drainMicrotasks() {},
    __nativeRequestAnimationFrame: (draw: FrameRequestCallback) => page.requestAnimationFrame(draw),
    _toString: String,
    _log: console.log,
    _createSerializableString: proxy.createSerializableString,
    _createSerializableNumber: proxy.createSerializableNumber,
    _createSerializableBoolean: proxy.createSerializableBoolean,
    _createSerializableBigInt: proxy.createSerializableBigInt,
    _createSerializableUndefined: proxy.createSerializableUndefined,
    _createSerializableNull: proxy.createSerializableNull,
    _createSerializableArray: proxy.createSerializableArray,
    _createSerializableObject: proxy.createSerializableObject,
    _createSerializableWorklet: proxy.createSerializableWorklet,
    _createSerializableHostObject: proxy.createSerializableHostObject,
    _createSerializableSynchronizable: (value: object) => value,
  });
  keepAnimationClock(animations.global, () => page.performance.now());
  const { bindings, reanimated } = nativeAnimations(animations);
  Object.assign(animations.global, bindings);
  return { worklets: workletsProxy(app, app, animations), reanimated };
}

let started: ReturnType<typeof startAnimations>;

/** The app asks for these before its first animation. */
export const workletsModule = {
  start: () => true,
  installTurboModule() {
    started = startAnimations();
    Object.assign(globalThis, {
      __RUNTIME_KIND: 1,
      _WORKLET: false,
      __workletsModuleProxy: started.worklets,
    });
    return true;
  },
};

export const reanimatedModule = {
  installTurboModule() {
    Object.assign(globalThis, { __reanimatedModuleProxy: started.reanimated });
    return true;
  },
};
