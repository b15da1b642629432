import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { shallowEqual } from 'react-redux';
import { tabs } from './tabs';

type Stack = StackNavigationState<ParamListBase>;

interface Opening {
  type: 'NAVIGATE' | 'PUSH';
  /** The screen that asks. */
  source?: string;
  payload: { name: string; params?: object };
}

const isOpening = (action: NavigationAction): action is Opening =>
  action.type === 'NAVIGATE' || action.type === 'PUSH';

/** The names of the tabs lead back to them from wherever the member is, closing what is above. */
function lead<Action extends NavigationAction>(action: Action): Action {
  if (!isOpening(action) || action.type === 'PUSH') return action;
  const { name, params } = action.payload;
  if (name === 'HomeMain') return { ...action, payload: { ...action.payload, pop: true } };
  if (!tabs.some(tab => tab.name === name)) return action;
  return { ...action, payload: { name: 'HomeMain', params: { screen: name, params }, pop: true } };
}

/** Whether a screen that is covered by now asks again for the one that covers it: the second tap of a double tap. */
function isEcho({ routes, index }: Stack, action: NavigationAction): boolean {
  if (!isOpening(action) || action.type === 'NAVIGATE' || !action.source) return false;
  const { name, params } = action.payload;
  const top = routes[index];
  return top?.key !== action.source && top?.name === name && shallowEqual(top.params ?? {}, params ?? {});
}

/** What the app's stack does otherwise than the library's. */
export const stackRules = <Action extends NavigationAction>(
  original: Router<Stack, Action>,
): Partial<Router<Stack, Action>> => ({
  getStateForAction: (state, action, options) =>
    isEcho(state, action) ? state : original.getStateForAction(state, lead(action), options),
});
