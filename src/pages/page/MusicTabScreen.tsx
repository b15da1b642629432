/*
 * Reads one decorated page by its fixed id and gives the load to DecoratedTab, whose search finds
 * albums; the signal lets useLoad abort the request.
 */
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { pageService } from '@/services/page';
import { DecoratedTab } from './shared/DecoratedTab';

export const screenProps = { options: standardOptions('Music') };

const MUSIC_PAGE = 8;

export default function MusicTabScreen() {
  const load = useLoad(signal => pageService.info({ id: MUSIC_PAGE }, { signal }));
  return <DecoratedTab library title="音乐" desc="发现更多音乐内容" search="album/search" load={load} />;
}
