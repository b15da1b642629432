import type { Registry } from './registry';

/** What an effect reads from the action that started it, beside the type. */
export type EffectAction<Payload = undefined, Result = undefined> = (undefined extends Payload
  ? { payload?: Payload }
  : { payload: Payload }) & { callback?: (result: Result) => void };

export type Reducer<State, Payload> = (state: State, payload: Payload) => State;

/** A namespace with its initial state and the reducers that are more than a plain setter. */
export interface Slice<Namespace extends string = string, State = unknown, Own = unknown> {
  namespace: Namespace;
  state: State;
  reducers: Own;
  /** What of it is nobody's own: all, or these keys. The rest belongs to the member. */
  everyones?: true | readonly string[];
}

/** The payload of each reducer: the slice's own ones, and `_key` for every other key of its state. */
type ReducerPayloads<S> =
  S extends Slice<string, infer State, infer Own>
    ? {
        [Name in keyof Own]: Own[Name] extends (state: State, payload: infer Payload) => State
          ? Payload
          : never;
      } & {
        [Key in Extract<keyof State, string> as `_${Key}` extends keyof Own ? never : `_${Key}`]: State[Key];
      }
    : never;

type PayloadField<Payload> = undefined extends Payload ? { payload?: Payload } : { payload: Payload };

type OwnAction<S> = {
  [Name in keyof ReducerPayloads<S>]: { type: Name } & PayloadField<ReducerPayloads<S>[Name]>;
}[keyof ReducerPayloads<S>];

type Names<Model> = Model extends { slice: infer S; effects: infer Effects }
  ? Extract<keyof Effects | keyof ReducerPayloads<S>, string>
  : never;

/** Every action that the registered models know, as "namespace/name". */
export type ActionType = { [N in keyof Registry]: `${N}/${Names<Registry[N]>}` }[keyof Registry];

type FieldsIn<Model, Name> = Model extends { slice: infer S; effects: infer Effects }
  ? Name extends keyof Effects
    ? Effects[Name] extends (action: infer Action, ...ops: never[]) => unknown
      ? Action
      : never
    : Name extends keyof ReducerPayloads<S>
      ? PayloadField<ReducerPayloads<S>[Name]>
      : never
  : never;

type Fields<Type> = Type extends `${infer N extends keyof Registry}/${infer Name}`
  ? FieldsIn<Registry[N], Name>
  : never;

export type StoreAction<Type extends ActionType = ActionType> = { type: Type } & Fields<Type>;

export interface LoadingState {
  global: boolean;
  models: Record<string, boolean>;
  effects: Partial<Record<ActionType, boolean>>;
}

export type AppState = { [N in keyof Registry]: Registry[N]['slice']['state'] } & { loading: LoadingState };

/** Dispatches from outside a model; the promise settles when a started effect's run has ended. */
export type Dispatch = <Type extends ActionType>(action: StoreAction<Type>) => Promise<unknown>;

/** An effect's dispatches: a bare type names a reducer of its own slice. */
export interface Put<S> {
  /** A reducer has written when it returns, an effect has only started. */
  (action: OwnAction<S>): void;
  <Type extends ActionType>(action: StoreAction<Type>): void;
  /** Waits until the run has ended; the exception that ended it is raised here. */
  resolve: Dispatch;
}

export interface EffectOps<S = never> {
  call<Args extends unknown[], Result>(
    run: (...args: Args) => Result,
    ...args: Args
  ): Promise<Awaited<Result>>;
  put: Put<S>;
  select<Result>(read: (state: AppState) => Result): Result;
  /**
   * Another member, or nobody, from here on: what belonged to the last one leaves the store, and of the effects that
   * still run only this one can write there. False, and nothing done, for an effect that was started under an earlier
   * sign-in itself.
   */
  changeMember(): boolean;
}

export type Effect<Action = never, S = never> = (action: Action, ops: EffectOps<S>) => Promise<unknown>;

export interface StoreModel<S extends Slice = Slice, Effects = Record<string, Effect>> {
  slice: S;
  effects: Effects;
}

export interface AppStore {
  getState(): AppState;
  dispatch: Dispatch;
  subscribe(listener: () => void): () => void;
}
