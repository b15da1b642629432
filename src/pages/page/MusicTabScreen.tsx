import { standardOptions } from '@/components/screenOptions';
import { pageService } from '@/services/page';
import { DecoratedTab } from './shared/DecoratedTab';

export const screenProps = { options: standardOptions('Music') };

const MUSIC_PAGE = 8;
const load = () => pageService.info({ id: MUSIC_PAGE });

export default function MusicTabScreen() {
  return <DecoratedTab title="音乐" desc="发现更多音乐内容" search="album/search" load={load} />;
}
