/*
 * Draws a sheet in which songs are searched by title and added to a playlist one by one. Typing
 * goes into the search box's own state at once and, after a debounce, into the picker's query,
 * whose trimmed form becomes the fetch parameters of the list. A row learns from `chosen` whether
 * its song is in the playlist already, so it changes only when the owner passes a new set. The
 * picker itself keeps no record of what was added.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { FlatListCom } from '@/components/list/FlatListCom';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/Sheet';
import { SearchBox } from '@/components/search/SearchBox';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import { type AlbumContent, albumContentService } from '@/services/album';
import { lookStyles, useLook } from '@/theme/look';
import { debounce } from '@/utils/debounce';
import { mt } from '../shared/texts';
import { type MusicTrack, mapAlbumContentListToMusic } from '../tracks';
import { ruled } from './ruled';

interface Props {
  open: boolean;
  /** The ids of the tracks that are in the playlist already. */
  chosen: ReadonlySet<string>;
  /**
   * Called with a list of one track per press, as a row maps just its own song.
   */
  onAdd: (tracks: readonly MusicTrack[]) => void;
  onClose: () => void;
}

/** Finds songs by their titles for a playlist. */
export function PlaylistSongPicker({ open, chosen, onAdd, onClose }: Props) {
  // Held here and not only in the box, so that a box mounted anew can start from it through
  // `before`.
  const [query, setQuery] = useState('');
  // Blanks alone count as no search: '  ' trims to '' and the list is then fetched without a
  // title.
  const title = query.trim();
  return (
    <Sheet open={open} title={mt('addSongs')} height="85%" done={mt('done')} onClose={onClose}>
      <Search before={query} onFind={setQuery} />
      <FlatListCom
        service={albumContentService.list}
        fetchParams={title ? { title } : undefined}
        renderItem={({ item }) => (
          <Song
            song={item}
            added={chosen.has(String(item.id))}
            onAdd={() => onAdd(mapAlbumContentListToMusic([item], 0))}
          />
        )}
        emptyProps={{ desc: mt('empty') }}
        texts={{ end: mt('allSongsLoaded'), failed: mt('songSearchFailed') }}
        style={{ flex: 1 }}
        contentContainerStyle={{ paddingHorizontal: 20 }}
      />
    </Sheet>
  );
}

/** `before` is what the member has looked for when the sheet was open last. */
function Search({ before, onFind }: { before: string; onFind: (query: string) => void }) {
  // `before` counts for the first render only, so a delayed `onFind` that changes it can't
  // overwrite what is being typed.
  const [query, setQuery] = useState(before);
  // Made once per mount: a new debounced function on each render would have a timer of its own,
  // and every keystroke would get through. It keeps the first `onFind` it was given, which works
  // because the picker passes a state setter, and that stays the same.
  const [find] = useState(() => debounce(onFind, 250));
  return (
    <SearchBox
      placeholder={mt('searchSongs')}
      value={query}
      onChange={text => {
        setQuery(text);
        find(text);
      }}
      style={{ marginHorizontal: 20, marginBottom: 8 }}
    />
  );
}

function Song({ song, added, onAdd }: { song: AlbumContent; added: boolean; onAdd: () => void }) {
  const styles = useStyles();
  const { ink } = useLook();
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {written(song.title)}
        </Text>
        {Boolean(song.album_title) && (
          <Text numberOfLines={1} style={styles.note}>
            {written(song.album_title)}
          </Text>
        )}
      </View>
      <Press
        accessibilityLabel={`${mt(added ? 'songAdded' : 'addSong')} ${song.title}`}
        disabled={added}
        repeats
        onPress={onAdd}
        style={styles.add}
      >
        {added ? (
          <Text style={styles.note}>{mt('songAdded')}</Text>
        ) : (
          <LucideIcon name="plus" size={20} color={ink} />
        )}
      </Press>
    </View>
  );
}

const useStyles = lookStyles(look => ({
  row: ruled(look),
  texts: { flex: 1, gap: 2, paddingVertical: 8 },
  title: { color: look.ink, fontSize: 15, lineHeight: 21 },
  note: { color: look.muted, fontSize: 13 },
  add: { minWidth: 52, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
}));
