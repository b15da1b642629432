/*
 * Searches albums by name through the shared search screen, which lists what albumService.list
 * finds. A press on a result opens the album with the found record as its parameters, which
 * AlbumInfo draws from until its own load is done.
 */
import { standardOptions } from '@/components/screenOptions';
import { FoundCard, SearchScreen } from '@/pages/page/shared/SearchScreen';
import { albumService, type MusicAlbum } from '@/services/album';

export const screenProps = { options: standardOptions('Music') };

const SEARCH_PAGE = 6;

export default function AlbumSearch() {
  return (
    <SearchScreen
      placeholder="请输入专辑名称"
      pageId={SEARCH_PAGE}
      service={albumService.list}
      renderItem={drawAlbum}
    />
  );
}

const drawAlbum = ({ item, index }: { item: MusicAlbum; index: number }) => (
  <FoundCard found={item} index={index} open={navigation => navigation.navigate('album/info', item)} />
);
