import { useAppNavigation } from '@/components/navigation';
import { albumService, type MusicAlbum } from '@/services/album';
import type { PageWidgetProps } from '../shared/contract';
import { type RowOptions, useOwnRows } from '../shared/useOwnRows';
import { Rail, type RailOptions } from './Rail';

export default function Album(props: PageWidgetProps<RowOptions & RailOptions, MusicAlbum[]>) {
  const navigation = useAppNavigation();
  return (
    <Rail
      options={props.payload.options}
      rows={useOwnRows(props, albumService.list)}
      onMore={props.handelLink}
      onPress={album => navigation.push('album/info', { ...album })}
    />
  );
}
