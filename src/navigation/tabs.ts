/*
 * Lists the tabs with their icon, label and screen. `stackRules` looks a route's name up here to
 * lead back to a tab, and `prepareScreens` gets these screens ready before the others, in this
 * order.
 */
import type { IconName } from '@/components/icons/LucideIcon';
import * as HomeScreen from '@/pages/page/HomeScreen';
import { lazyScreen } from './lazyScreen';
import type { TabName } from './params';

interface Tab {
  name: TabName;
  icon: IconName;
  label: string;
  screen: ReturnType<typeof lazyScreen>;
}

/**
 * The home screen is imported with this module, so it is there for the first drawing; the others
 * are imported when their loader runs. The name `Checkin` belongs to the appointment screen, and
 * navigation goes by the name, not by the label.
 */
export const tabs: readonly Tab[] = [
  {
    name: 'Home',
    icon: 'search',
    label: '发现',
    screen: lazyScreen(() => HomeScreen),
  },
  {
    name: 'Music',
    icon: 'music',
    label: '音乐',
    screen: lazyScreen(() => import('@/pages/page/MusicTabScreen')),
  },
  {
    name: 'Checkin',
    icon: 'calendar-days',
    label: '约课',
    screen: lazyScreen(() => import('@/pages/appointment/AppointmentIndex')),
  },
  {
    name: 'Article',
    icon: 'book',
    label: '文章',
    screen: lazyScreen(() => import('@/pages/article/ArticleTabScreen')),
  },
  {
    name: 'User',
    icon: 'user',
    label: '我的',
    screen: lazyScreen(() => import('@/pages/user/UserIndex')),
  },
];
