import { useAppNavigation } from '@/components/navigation';
import { albumService, type MusicAlbum } from '@/services/album';
import type { PageWidgetProps } from '../shared/contract';
import { Rail, type RailOptions } from './Rail';
import { type ListOptions, useOwnList } from './useOwnList';

export default function Album(props: PageWidgetProps<ListOptions & RailOptions, MusicAlbum[]>) {
  const navigation = useAppNavigation();
  return (
    <Rail
      options={props.payload.options}
      rows={useOwnList(props, albumService.list)}
      onMore={props.handelLink}
      onPress={album => navigation.push('album/info', { ...album })}
    />
  );
}
