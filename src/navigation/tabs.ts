import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import type { IconName } from '@/components/icons/LucideIcon';
import { lazyScreen } from './lazyScreen';
import type { TabName } from './params';

interface Tab {
  name: TabName;
  icon: IconName;
  label: string;
  component: ReturnType<typeof lazyScreen>['component'];
}

export const tabs: readonly Tab[] = [
  {
    name: 'Home',
    icon: 'search',
    label: '发现',
    component: lazyScreen(() => import('@/pages/page/HomeScreen')).component,
  },
  {
    name: 'Music',
    icon: 'music',
    label: '音乐',
    component: lazyScreen(() => import('@/pages/page/MusicTabScreen')).component,
  },
  {
    name: 'Checkin',
    icon: 'calendar-days',
    label: '约课',
    component: lazyScreen(() => import('@/pages/appointment/AppointmentIndex')).component,
  },
  {
    name: 'Article',
    icon: 'book',
    label: '文章',
    component: lazyScreen(() => import('@/pages/article/ArticleTabScreen')).component,
  },
  {
    name: 'User',
    icon: 'user',
    label: '我的',
    component: lazyScreen(() => import('@/pages/user/UserIndex')).component,
  },
];

interface Navigate {
  type: 'NAVIGATE';
  payload: { name: string; params?: object };
}

const isNavigate = (action: NavigationAction): action is Navigate => action.type === 'NAVIGATE';

/** The stack's rule for tabs: their names lead back to the tabs from wherever the member is, closing what is above. */
export function tabsCloseScreens<Action extends NavigationAction>(
  original: Router<StackNavigationState<ParamListBase>, Action>,
): Partial<Router<StackNavigationState<ParamListBase>, Action>> {
  function lead(action: Action): Action {
    if (!isNavigate(action)) return action;
    const { name, params } = action.payload;
    if (name === 'HomeMain') return { ...action, payload: { ...action.payload, pop: true } };
    if (!tabs.some(tab => tab.name === name)) return action;
    return { ...action, payload: { name: 'HomeMain', params: { screen: name, params }, pop: true } };
  }
  return {
    getStateForAction: (state, action, options) => original.getStateForAction(state, lead(action), options),
  };
}
