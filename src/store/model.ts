import type { ApiResponse } from '@/utils/apiResponse';
import type { ServiceFunction } from '@/utils/service';
import type { Effect, EffectAction, EffectOps, Slice, StoreModel } from './types';

/**
 * Declares a slice. Every key gets a setter reducer `_key`; `reducers` holds those that do more. It belongs to the
 * member, and is emptied when they sign out, unless `forEveryone` says otherwise.
 */
export function createSlice<
  const Namespace extends string,
  State extends object,
  Own extends object = Record<never, never>,
>(
  namespace: Namespace,
  state: State,
  reducers: Own & Record<string, (state: State, payload: never) => State> = {} as Own & Record<string, never>,
): Slice<Namespace, State, Own> {
  return { namespace, state, reducers };
}

/** A slice that stays as it is when the member signs out; with `keys`, only they do. */
export const forEveryone = <S extends Slice>(slice: S, ...keys: Extract<keyof S['state'], string>[]): S => ({
  ...slice,
  everyones: keys.length === 0 || keys,
});

/** The effects whose reply the slice has no key for: it would be lost. */
type Homeless<State, Effects> = {
  [Name in keyof Effects]: Effects[Name] extends { storedAs?: infer Key extends string }
    ? Key extends keyof State
      ? never
      : Name
    : never;
}[keyof Effects];

export function createModel<S extends Slice, Effects extends object = object>(
  slice: S,
  effects: Effects & {
    [Name in Homeless<S['state'], Effects>]: 'The slice has no key of this name';
  } = {} as never,
): StoreModel<S, Effects> {
  return { slice, effects };
}

type PlainEffect<Service, Key> = Service extends (
  data: infer Data,
  ...options: never[]
) => Promise<ApiResponse<infer Result>>
  ? {
      (action: EffectAction<Data, ApiResponse<Result>>, ops: EffectOps): Promise<void>;
      storedAs?: Key;
    }
  : never;

/**
 * The usual effects of a model: each calls the service function of its name, stores the envelope under
 * the key of its name and hands it to the callback, whatever its code.
 */
export function plainEffects<Service extends object, Name extends Extract<keyof Service, string>>(
  service: Service,
  ...names: Name[]
): { [N in Name]: PlainEffect<Service[N], N> } {
  const effects: Record<string, Effect> = {};
  for (const name of names) {
    effects[name] = plainEffect(service[name] as ServiceFunction<unknown, unknown>, name);
  }
  return effects as { [N in Name]: PlainEffect<Service[N], N> };
}

/** One such effect, for a key or service function of another name. */
export function plainEffect<Data, Result>(
  service: (data: Data) => Promise<ApiResponse<Result>>,
  key: string,
) {
  return async (
    { payload, callback }: EffectAction<Data, ApiResponse<Result>>,
    { put }: EffectOps,
  ): Promise<void> => {
    const reply = await service(payload as Data);
    (put as (action: { type: string; payload: unknown }) => void)({ type: `_${key}`, payload: reply });
    callback?.(reply);
  };
}
