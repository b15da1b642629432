import { useDispatch as useReduxDispatch, useSelector } from 'react-redux';
import { ask } from './ask';
import type { ActionType, AppState, Dispatch, StoreAction } from './types';

export const useStore = <Selected>(
  select: (state: AppState) => Selected,
  equal?: (a: Selected, b: Selected) => boolean,
) => useSelector<AppState, Selected>(select, equal);

export const useDispatch = () => useReduxDispatch() as unknown as Dispatch;

/** Starts an effect and waits for what it calls back with. */
export function useAsk() {
  const dispatch = useDispatch();
  return <Type extends ActionType>(action: StoreAction<Type>) => ask(dispatch, action);
}

/** The signed-in member's id; 0 for a guest. */
export const useMemberId = () => useStore(({ user }) => (user.login && user.self.id) || 0);
