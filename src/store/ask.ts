import type { ActionType, Dispatch, StoreAction } from './types';

type Answer<Type extends ActionType> =
  StoreAction<Type> extends { callback?: (answer: infer Result) => void } ? Result : never;

/** Starts an effect and waits for what it calls back with. */
export const ask = <Type extends ActionType>(dispatch: Dispatch, action: StoreAction<Type>) =>
  new Promise<Answer<Type>>((callback, fail) => {
    dispatch({ ...action, callback }).catch(fail);
  });
