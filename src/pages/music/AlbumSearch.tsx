import { useAppNavigation } from '@/components/navigation';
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
  <FoundAlbum album={item} index={index} />
);

function FoundAlbum({ album, index }: { album: MusicAlbum; index: number }) {
  const navigation = useAppNavigation();
  return (
    <FoundCard
      img={album.img}
      title={album.title}
      index={index}
      onPress={() => navigation.navigate('album/info', album)}
    />
  );
}
