import { behind, keepBehind, nativeFunctions } from '../nativeState.ts';
import { soon } from '../page.ts';
import {
  arrive,
  arriveAll,
  arriveList,
  ask,
  type Carried,
  carry,
  carryOnce,
  type Machine,
  type Work,
} from './carried.ts';

type Values = Record<string, unknown>;

interface Shared {
  value: unknown;
  fixed: boolean;
}

/** What the machines need of each other: values are carried over, functions are run on the other side. */
export function workletsProxy(here: Machine, app: Machine, animations: Machine) {
  const machines: Record<number, Machine> = { 1: app, 2: animations };
  const same = (value: unknown) => carry(() => value);
  const run = (worklet: unknown, at: Machine) => (arrive(worklet, at) as Work)();

  /** A function stays where it was made; elsewhere stands something that names it. */
  const remote = (fun: Work, name?: string) => {
    if (nativeFunctions.has(fun)) return same(fun);
    const reference = carryOnce(at => {
      if (at === here) return fun;
      const named = ask(at, '__remoteFunctionUnpacker', name) as object;
      return keepBehind(named, behind(reference));
    });
    return reference;
  };

  const worklet = (props: Values) => carryOnce(at => ask(at, '__valueUnpacker', arriveAll(props, at)));

  /** What the phone keeps behind an object goes with it. */
  const object = (props: Values, once: boolean, source?: unknown) =>
    (once ? carryOnce : carry)(at => {
      const arrived = arriveAll(props, at);
      const state = behind(source);
      return state === undefined ? arrived : keepBehind(arrived, state);
    });

  /** A value that both machines can read and write. */
  function shared(value: unknown, fixed: boolean) {
    const state: Shared & Carried = {
      value,
      fixed,
      arrive: at => ask(at, '__synchronizableUnpacker', keepBehind(new at.global.Object(), state), fixed),
    };
    return keepBehind({}, state);
  }
  const read = (value: unknown) => {
    const state = behind<Shared>(value);
    return state?.fixed ? state.value : arrive(state?.value, here);
  };
  const write = (of: unknown, value: unknown) => {
    const state = behind<Shared>(of);
    if (state) state.value = value;
  };

  /** A value that lives on one machine, which the other asks for it. */
  function shareable(hostId: number, initial: unknown, atOnce: boolean, forHost: unknown, forGuest: unknown) {
    const host = machines[hostId] ?? animations;
    let hosted: unknown;
    const state: Carried = {
      arrive(at) {
        if (at === host) {
          hosted ??= ask(at, '__shareableHostUnpacker', arrive(initial, at), arrive(forHost, at));
          if (!behind(hosted)) keepBehind(hosted as object, state);
          return hosted;
        }
        const guest = keepBehind(new at.global.Object(), state);
        return ask(at, '__shareableGuestUnpacker', hostId, guest, arrive(forGuest, at));
      },
    };
    if (atOnce) state.arrive(host);
    return keepBehind({}, state);
  }

  const proxy = {
    loadUnpackersWithCode(...codes: string[]) {
      // Each comes with the place of its source and a map of it.
      for (let place = 0; place < codes.length; place += 3) {
        const install = animations.global.eval(codes[place] ?? '') as Work;
        install.call({ __closure: {} });
      }
    },
    createSerializableUndefined: () => same(undefined),
    createSerializableNull: () => same(null),
    createSerializableBoolean: same,
    createSerializableNumber: same,
    createSerializableString: same,
    createSerializableBigInt: same,
    createSerializableHostObject: same,
    createSerializableArrayBuffer: (buffer: ArrayBuffer) => same(buffer.slice(0)),
    createSerializableArray: (values: unknown[]) => carry(at => arriveList(values, at)),
    createSerializableObject: object,
    // The phone's own modules can be called from either machine.
    createSerializableTurboModuleLike: (props: Values, module: object) =>
      carry(at => Object.assign(Object.create(module), arriveAll(props, at))),
    createSerializableMap: (keys: unknown[], values: unknown[]) =>
      carry(at => new at.global.Map(keys.map((key, place) => [arrive(key, at), arrive(values[place], at)]))),
    createSerializableSet: (values: unknown[]) => carry(at => new at.global.Set(arriveList(values, at))),
    createSerializableError: (name: string, message: string, stack?: string) =>
      carry(at => Object.assign(new at.global.Error(message), { name, stack })),
    createSerializableRegExp: (pattern: string, flags: string) =>
      carry(at => new at.global.RegExp(pattern, flags)),
    createSerializableNonWorkletFunction: remote,
    createSerializableWorklet: worklet,
    createSerializableLEGACY: (props: Values, source?: unknown) =>
      '__workletHash' in props ? worklet(props) : object(props, false, source),
    registerCustomSerializable(determine: unknown, pack: unknown, unpack: unknown, id: number) {
      const registry: unknown[] = Reflect.get(animations.global, '__customSerializationRegistry');
      registry[id] = arriveAll({ determine, pack, unpack }, animations);
    },
    createCustomSerializable: (data: unknown, id: number) =>
      carry(at => ask(at, '__customSerializableUnpacker', arrive(data, at), id)),
    createSynchronizable: shared,
    synchronizableGetDirty: read,
    synchronizableGetBlocking: read,
    synchronizableSetBlocking: write,
    synchronizableSetDirty: write,
    synchronizableLock() {},
    synchronizableUnlock() {},
    createShareable: shareable,
    scheduleOnRN(fun: unknown, args?: unknown) {
      soon(() => {
        const given = args === undefined ? [] : (arrive(args, app) as unknown[]);
        (arrive(fun, app) as Work)(...given);
      });
    },
    scheduleOnUI(worklets: unknown, args: unknown) {
      soon(() => {
        const given = arrive(args, animations) as unknown[][];
        for (const [place, fun] of (arrive(worklets, animations) as Work[]).entries())
          fun(...(given[place] ?? []));
      });
    },
    runOnUISync: (fun: unknown) => arrive(run(fun, animations), here),
    runOnRuntimeSyncWithId: (id: number, fun: unknown) => arrive(run(fun, machines[id] ?? animations), here),
    scheduleOnRuntimeWithId: (id: number, fun: unknown) => soon(() => run(fun, machines[id] ?? animations)),
    handlePromise: (settle: unknown, value: unknown) =>
      soon(() => (arrive(settle, app) as Work)(arrive(value, app))),
    reportFatalErrorOnJS(message: string, stack: string, name: string) {
      console.error(`${name}: ${message}`, stack);
    },
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag() {},
    isRuntimeAlive: () => true,
    getCurrentThreadId: () => String(here.kind),
    getUIRuntimeHolder: () => ({}),
    getUISchedulerHolder: () => ({}),
  };
  return proxy;
}
