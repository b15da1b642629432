/*
 * Lays out the controls above the library's rows: a tick for all of them, a search box, and below
 * these the filters and actions that suit the tab. It holds no state; the view, counts and flags
 * come in as props, and what the member does goes back through callbacks. `SongTools` hands its
 * whole props on to `Filters` and `Choices`, which decide by `view.tab` what to draw. For albums
 * both are left out and the search box stands alone.
 */
import { View } from 'react-native';
import { SearchBox } from '@/components/search/SearchBox';
import { Text } from '@/components/Text';
import { lookStyles } from '@/theme/look';
import { mt } from '../shared/texts';
import type { LibraryView } from './libraryView';
import { Tick } from './Tick';
import { Tool } from './Tool';

interface Props {
  view: LibraryView;
  /** What is listed are albums: they can only be searched. */
  albums: boolean;
  /** How many tracks are listed, and how many of these are ticked. */
  shown: number;
  /**
   * Must leave out ticks on rows that aren't listed, since it is compared with `shown`.
   */
  ticked: number;
  /** How many tracks take room on the phone. */
  stored: number;
  signedIn: boolean;
  busy: boolean;
  saving: boolean;
  /**
   * Gets only the fields that change, such as `{ query }`, so the receiver has to merge them into
   * the view.
   */
  onLook: (change: Partial<LibraryView>) => void;
  onTickAll: () => void;
  onPlay: () => void;
  onKeep: () => void;
  onCollect: () => void;
  /** Lets the ticked files go, or all. */
  onClear: (all: boolean) => void;
}

/** Above the rows of the library: what narrows them down, and what can be done with those ticked. */
export function SongTools(props: Props) {
  const { view, albums, shown, ticked, onLook, onTickAll } = props;
  const styles = useStyles();
  // With 3 shown, 3 ticked gives true, 2 leads to the mixed tick and 0 to an empty one. The first
  // test keeps 0 of 0 from counting as all.
  const all = ticked > 0 && ticked === shown;
  return (
    <>
      <View style={styles.line}>
        {!albums && shown > 0 && (
          <Tick
            checked={all || (ticked > 0 && 'mixed')}
            accessibilityLabel={mt(all ? 'deselectAll' : 'selectAll')}
            onPress={onTickAll}
          >
            <Text style={styles.text}>{mt('selectAll') + (ticked > 0 ? ` (${ticked})` : '')}</Text>
          </Tick>
        )}
        <SearchBox
          placeholder={mt(albums ? 'albumSearch' : 'search')}
          value={view.query}
          onChange={query => onLook({ query })}
          style={styles.search}
        />
      </View>
      {!albums && <Filters {...props} />}
      {!albums && ticked > 0 && <Choices {...props} />}
    </>
  );
}

/**
 * The queue gets nothing, the downloaded tab a button that clears everything, and the other tabs
 * the two filters. The button goes by `stored` and not by `shown`, so it doesn't depend on which
 * rows are listed.
 */
function Filters({ view, stored, signedIn, busy, onLook, onClear }: Props) {
  const styles = useStyles();
  if (view.tab === 'queue') return null;
  if (view.tab === 'downloaded') {
    if (!signedIn || stored === 0) return null;
    return (
      <View style={styles.tools}>
        <Tool
          icon="trash"
          label={`${mt('clearCache')} (${stored})`}
          disabled={busy}
          onPress={() => onClear(true)}
        />
      </View>
    );
  }
  return (
    <View style={styles.filters}>
      {(['notesOnly', 'offlineOnly'] as const).map(filter => (
        <Tick
          key={filter}
          checked={view[filter]}
          accessibilityLabel={mt(filter)}
          onPress={() => onLook({ [filter]: !view[filter] })}
        >
          <Text style={styles.text}>{mt(filter)}</Text>
        </Tick>
      ))}
    </View>
  );
}

/**
 * On the downloaded tab the one action is to clear, with `false` so that only the ticked files go.
 * Elsewhere playing is open to those signed out too and waits for nothing, while keeping waits for
 * `saving` and collecting for `busy`: either of these can be off while the other is on.
 */
function Choices({ view, signedIn, busy, saving, onPlay, onKeep, onCollect, onClear }: Props) {
  const styles = useStyles();
  if (view.tab === 'downloaded') {
    return (
      <View style={styles.tools}>
        <Tool icon="trash" label={mt('clearSelected')} disabled={busy} onPress={() => onClear(false)} />
      </View>
    );
  }
  return (
    <View style={styles.tools}>
      <Tool icon="play" label={mt('playSelected')} onPress={onPlay} />
      {signedIn && <Tool icon="download" label={mt('cacheSelected')} disabled={saving} onPress={onKeep} />}
      {signedIn && <Tool icon="music" label={mt('addSelected')} disabled={busy} onPress={onCollect} />}
    </View>
  );
}

const useStyles = lookStyles(look => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  text: { color: look.body, fontSize: 13 },
  search: { flex: 1, paddingVertical: 9, paddingHorizontal: 12, borderRadius: 22 },
  filters: { flexDirection: 'row', gap: 20, marginTop: -8 },
  tools: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingBottom: 12 },
}));
