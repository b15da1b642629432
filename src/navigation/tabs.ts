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
