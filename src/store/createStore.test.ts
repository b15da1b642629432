/*
 * Pins down what models may rely on in the store: its initial state, the loading marks, how
 * failures are reported, when a write is visible, and what a change of member stops. Most tests
 * build a small store from models of their own; the first uses the real registry. Effects are held
 * open with gate, and settle lets their endings run before the state is checked.
 */
import { createModelStore } from './createStore';
import { createModel, createSlice, forEveryone } from './model';
import { registry } from './registry';
import type { StoreModel } from './types';

/**
 * Plain strings for types, so that tests can dispatch to models outside the registry.
 */
type LooseStore = {
  getState(): Record<string, Record<string, unknown>>;
  dispatch(action: {
    type: string;
    payload?: unknown;
    callback?: (result: unknown) => void;
  }): Promise<unknown>;
};

/**
 * The default is evaluated per call, so each store gets a fresh onError and counts do not mix.
 */
const build = (models: unknown[], onError = jest.fn()) => ({
  onError,
  store: createModelStore(models as StoreModel[], onError) as unknown as LooseStore,
});

/** An effect that ends when the test says so. */
function gate() {
  const doors: { open: () => void; fail: (error: Error) => void }[] = [];
  // Doors line up in the order in which effects call wait: doors[0] belongs to the first run.
  const wait = () => new Promise<void>((open, fail) => doors.push({ open, fail }));
  return { doors, wait };
}

/**
 * A timer runs after the promise callbacks already queued, so an opened effect has finished by
 * then.
 */
const settle = () => new Promise(done => setTimeout(done, 0));

test('the store holds each registered slice under its name, in their order and at its initial state', () => {
  const state = build(Object.values(registry)).store.getState();
  // loading is the store's own key and has no model in the registry.
  expect(Object.keys(state).filter(key => key !== 'loading')).toEqual(Object.keys(registry));
  // toBe asks for the same object, not merely an equal one.
  for (const { slice } of Object.values(registry)) expect(state[slice.namespace]).toBe(slice.state);
  expect(state.loading).toEqual({ global: false, models: {}, effects: {} });
});

test('loading marks are flags: the first of two overlapping runs clears its type', async () => {
  const { doors, wait } = gate();
  const { store } = build([createModel(createSlice('cart', {}), { list: wait, info: wait })]);
  // The three runs take doors 0 and 1 for list and door 2 for info.
  store.dispatch({ type: 'cart/list' });
  store.dispatch({ type: 'cart/list' });
  store.dispatch({ type: 'cart/info' });
  expect(store.getState().loading).toEqual({
    global: true,
    models: { cart: true },
    effects: { 'cart/list': true, 'cart/info': true },
  });
  doors[0]?.open();
  await settle();
  // list reads false although its second run still waits at door 1: a mark is a flag, not a count.
  expect(store.getState().loading?.effects).toEqual({ 'cart/list': false, 'cart/info': true });
  // The model stays marked because info is still marked.
  expect(store.getState().loading?.models).toEqual({ cart: true });
  doors[2]?.open();
  await settle();
  // Door 1 was never opened, yet no mark is left, so the model and the global flag are false.
  expect(store.getState().loading).toMatchObject({ global: false, models: { cart: false } });
});

test('a failed effect is told once per run that it ends, and rejects for whoever waits', async () => {
  const slice = createSlice('a', { seen: 0 });
  const { store, onError } = build([
    createModel(slice, {
      async inner() {
        throw new Error('broken');
      },
      async outer(_: unknown, { put }: { put: { resolve(action: { type: string }): Promise<unknown> } }) {
        // A type without a namespace means the effect's own model, and put.resolve hands back the
        // promise, so the error of inner also fails outer.
        await put.resolve({ type: 'inner' });
      },
    }),
  ]);
  const unhandled = jest.fn();
  process.on('unhandledRejection', unhandled);
  // Nobody waits for this promise; its failure must reach onError without becoming an unhandled
  // rejection.
  store.dispatch({ type: 'a/inner' });
  await settle();
  expect(onError).toHaveBeenCalledTimes(1);
  await expect(store.dispatch({ type: 'a/outer' })).rejects.toThrow('broken');
  // One from the first run, then one for inner and one for outer.
  expect(onError).toHaveBeenCalledTimes(3);
  expect(store.getState().loading?.global).toBe(false);
  // Gives a late unhandled rejection time to show before the listener is taken off.
  await settle();
  process.off('unhandledRejection', unhandled);
  expect(unhandled).not.toHaveBeenCalled();
});

test('a reducer has written when put returns, an unknown type changes nothing', async () => {
  const seen: unknown[] = [];
  const { store } = build([
    createModel(createSlice('a', { n: 1 }), {
      async go(
        _: unknown,
        { put, select }: { put(action: object): void; select(read: (s: never) => unknown): unknown },
      ) {
        put({ type: '_n', payload: 2 });
        // Read straight after put with no await between, so the 2 proves that the write is
        // synchronous.
        seen.push(select((state: { a: { n: number } }) => state.a.n));
      },
    }),
  ]);
  await store.dispatch({ type: 'a/go' });
  expect(seen).toEqual([2]);
  const before = store.getState();
  await store.dispatch({ type: 'nobody/list' });
  // The same object as before, so not even a loading mark was written for the unknown type.
  expect(store.getState()).toBe(before);
});

// ask starts first and waits at the gate while signOut changes the member. When the gate opens,
// ask belongs to the earlier sign-in: its write to mine and its start of mine/add are refused, but
// its write to ours passes.
test('an effect of an earlier sign-in writes nothing of the member, and starts nothing for them', async () => {
  const { doors, wait } = gate();
  type Ops = { put(action: object): void; changeMember(): boolean };
  const started = jest.fn();
  const callback = jest.fn();
  const late: unknown[] = [];
  // mine is a slice of the member; ours is wrapped in forEveryone and so outlives a change of
  // member.
  const { store } = build([
    createModel(createSlice('mine', { n: 0 }), { add: async () => started() }),
    createModel(forEveryone(createSlice('ours', { n: 0 })), {
      async ask(_: unknown, { put, changeMember }: Ops) {
        await wait();
        put({ type: 'mine/_n', payload: 1 });
        put({ type: 'mine/add', callback });
        put({ type: '_n', payload: 1 });
        late.push(changeMember());
      },
      async signOut(_: unknown, { put, changeMember }: Ops) {
        // Changed before the put below, which is still written: the effect that changes the member
        // goes on under the new sign-in.
        late.push(changeMember());
        put({ type: 'mine/_n', payload: 2 });
      },
    }),
  ]);
  // Not awaited, since ask cannot end until its door is opened after signOut.
  const asked = store.dispatch({ type: 'ours/ask' });
  await store.dispatch({ type: 'ours/signOut' });
  doors[0]?.open();
  await asked;
  // The 2 in mine comes from signOut; the late 1 from ask did not replace it.
  expect(store.getState()).toMatchObject({ mine: { n: 2 }, ours: { n: 1 } });
  expect(started).not.toHaveBeenCalled();
  // The refused effect still answers its callback, with code 499, so a caller is not left waiting.
  expect(callback).toHaveBeenCalledWith(expect.objectContaining({ code: 499 }));
  // signOut reports first with true; ask, being out of date, gets false and changes nothing.
  expect(late).toEqual([true, false]);
});
