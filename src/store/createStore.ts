/*
 * Turns a list of models into one Redux store whose dispatch runs a reducer at once or starts an
 * asynchronous effect. Two tables keyed by "namespace/name" are filled once from the models and
 * decide which it is. An effect gets operations bound to the sign-in it started under, so its late
 * writes can be held back after the member has changed. Loading marks and the clearing of member
 * data pass through the same root reducer as two internal actions.
 */
import { legacy_createStore, type UnknownAction } from 'redux';
import { CANCELLED, failure } from '@/utils/apiResponse';
import type { Effect, LoadingState, Reducer, Slice, StoreModel } from './types';

interface Action extends UnknownAction {
  payload?: unknown;
  callback?: (reply: unknown) => void;
}

type State = Record<string, unknown> & { loading: LoadingState };

/**
 * Neither internal type holds a slash, so no "namespace/name" key can coincide with it.
 */
const LOADING = '@@loading';
const FORGET = '@@forget';

const anyTrue = (marks: Record<string, boolean | undefined>, prefix = '') =>
  Object.entries(marks).some(([name, running]) => running && name.startsWith(prefix));

function markLoading(loading: LoadingState, type: string, running: boolean): LoadingState {
  const namespace = type.slice(0, type.indexOf('/'));
  const effects = { ...loading.effects, [type]: running };
  // The slash in the prefix keeps "goods" from counting "goodsCategory/x". If "cart/a" still runs
  // when "cart/b" ends, `cart` and `global` both stay true.
  const models = { ...loading.models, [namespace]: anyTrue(effects, `${namespace}/`) };
  return { effects, models, global: anyTrue(models) };
}

/** The slice without what belongs to the member. */
function forget({ state, everyones = [] }: Slice, held: unknown): unknown {
  if (everyones === true) return held;
  const kept = Object.entries(held as object).filter(([key]) => everyones.includes(key));
  // With state {a: 1, b: 2}, held {a: 5, b: 6} and everyones ["b"], this gives {a: 1, b: 6}.
  return { ...(state as object), ...Object.fromEntries(kept) };
}

/**
 * One store made of models. An action "namespace/name" runs a reducer at once or starts an effect; one that
 * no model knows changes nothing.
 */
export function createModelStore(models: readonly StoreModel[], onError: (error: unknown) => void) {
  const reducers = new Map<string, { namespace: string; reduce: Reducer<unknown, unknown> }>();
  const effects = new Map<string, { namespace: string; run: Effect }>();
  const initial: State = { loading: { global: false, models: {}, effects: {} } };

  for (const { slice, effects: own } of models) {
    const { namespace, state } = slice;
    initial[namespace] = state;
    for (const key of Object.keys(state as object)) {
      reducers.set(`${namespace}/_${key}`, {
        namespace,
        reduce: (old, payload) => ({ ...(old as object), [key]: payload }),
      });
    }
    for (const [name, reduce] of Object.entries(
      slice.reducers as Record<string, Reducer<unknown, unknown>>,
    )) {
      // Set after the setters, so a slice's own reducer named `_key` replaces the generated one.
      reducers.set(`${namespace}/${name}`, { namespace, reduce });
    }
    for (const [name, run] of Object.entries(own)) effects.set(`${namespace}/${name}`, { namespace, run });
  }

  const store = legacy_createStore((state: State = initial, action: Action): State => {
    if (action.type === LOADING) {
      const { type, running } = action.payload as { type: string; running: boolean };
      return { ...state, loading: markLoading(state.loading, type, running) };
    }
    if (action.type === FORGET) {
      const slices = models.map(({ slice }) => [slice.namespace, forget(slice, state[slice.namespace])]);
      return { ...state, ...Object.fromEntries(slices) };
    }
    const reducer = reducers.get(action.type);
    if (!reducer) return state;
    const slice = reducer.reduce(state[reducer.namespace], action.payload);
    // An unchanged slice keeps the whole state object, so comparisons by reference see no change.
    return slice === state[reducer.namespace] ? state : { ...state, [reducer.namespace]: slice };
  });

  const everyones = new Map(models.map(({ slice }) => [slice.namespace, slice.everyones ?? []]));
  function isMembers(type: string): boolean {
    const [namespace = '', name = ''] = type.split('/');
    const own = everyones.get(namespace);
    // A setter is judged by its key: "_list" counts as "list". An unknown namespace counts as the
    // member's.
    return own !== true && !own?.includes(name.replace(/^_/, ''));
  }

  /** Stands for the present sign-in: another one is another object. */
  let present = {};

  const mark = (type: string, running: boolean) =>
    store.dispatch({ type: LOADING, payload: { type, running } });

  async function runEffect(action: Action, { namespace, run }: { namespace: string; run: Effect }) {
    // Read before the first await, so it is the sign-in at the moment of dispatch.
    let startedUnder = present;
    const resolve = (inner: Action) => {
      const type = inner.type.includes('/') ? inner.type : `${namespace}/${inner.type}`;
      // An outdated effect may still write what is everyone's; otherwise its callback gets a
      // cancelled reply, so that a caller waiting for it is not left hanging.
      if (startedUnder === present || !isMembers(type)) return dispatch({ ...inner, type });
      inner.callback?.(failure(CANCELLED, '请求已取消'));
      return Promise.resolve();
    };
    const put = Object.assign((inner: Action) => void resolve(inner), { resolve });
    const changeMember = () => {
      if (startedUnder !== present) return false;
      // Both take the same new object: this run stays current while those started earlier become
      // outdated. It precedes the clearing, so effects started by subscribers during it belong to
      // the new sign-in.
      startedUnder = present = {};
      store.dispatch({ type: FORGET });
      return true;
    };
    const call = async (service: (...args: unknown[]) => unknown, ...args: unknown[]) => service(...args);
    const select = (read: (state: State) => unknown) => read(store.getState());
    mark(action.type, true);
    try {
      // Without this await, `finally` would drop the loading mark while the effect still runs, and
      // `catch` would miss its rejection.
      return await run(action as never, { put, call, select, changeMember } as never);
    } catch (error) {
      onError(error);
      throw error;
    } finally {
      mark(action.type, false);
    }
  }

  function dispatch(action: Action): Promise<unknown> {
    const effect = effects.get(action.type);
    if (!effect) {
      store.dispatch(action);
      return Promise.resolve();
    }
    const run = runEffect(action, effect);
    // The error hook has told of a failure already; whoever awaits the run still receives it.
    run.catch(() => undefined);
    return run;
  }

  return { getState: store.getState, subscribe: store.subscribe, dispatch };
}
