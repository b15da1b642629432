import { useDispatch as useReduxDispatch, useSelector } from 'react-redux';
import type { ActionType, AppState, Dispatch } from './types';

export const useStore = <Selected>(
  select: (state: AppState) => Selected,
  equal?: (a: Selected, b: Selected) => boolean,
) => useSelector<AppState, Selected>(select, equal);

export const useDispatch = () => useReduxDispatch() as unknown as Dispatch;

/** Whether a run of the effect is under way. */
export const useLoading = (type: ActionType) => useStore(state => state.loading.effects[type] ?? false);

/** The signed-in member's id; 0 for a guest. */
export const useMemberId = () => useStore(({ user }) => (user.login && user.self.id) || 0);
