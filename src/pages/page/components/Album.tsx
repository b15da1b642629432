/*
 * Shows albums in a Rail that gets them through albumService.list; a press pushes album/info with
 * a copy of the album's fields as parameters.
 */
import { useAppNavigation } from '@/components/navigation';
import { albumService, type MusicAlbum } from '@/services/album';
import { Rail, type RailBlock } from '../rows/Rail';

export default function Album(props: RailBlock<MusicAlbum>) {
  const navigation = useAppNavigation();
  return (
    <Rail
      {...props}
      service={albumService.list}
      onPress={album => navigation.push('album/info', { ...album })}
    />
  );
}
