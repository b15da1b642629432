import { standardOptions } from '@/components/screenOptions';
import { pageService } from '@/services/page';
import { DecoratedTab } from './shared/DecoratedTab';

export const screenProps = { options: standardOptions('首页') };

const load = () => pageService.portal();

export default function HomeScreen() {
  return <DecoratedTab title="发现" desc="发现更多精彩内容" search="lesson/search" load={load} />;
}
