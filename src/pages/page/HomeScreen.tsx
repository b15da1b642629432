/*
 * Loads the home page through portal, with portal.here() as the initial value, and gives the load
 * to DecoratedTab, whose search finds lessons.
 */
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { DecoratedTab } from './shared/DecoratedTab';
import { portal } from './shared/portal';

export const screenProps = { options: standardOptions('首页') };

export default function HomeScreen() {
  const load = useLoad(portal.load, { initial: portal.here() });
  return <DecoratedTab title="发现" desc="发现更多精彩内容" search="lesson/search" load={load} />;
}
