/*
 * Draws the overview of a member's playlists: a head with tools and a field for a share code, a
 * row for each list, and what stands there when no list can be shown. Ticks, the pasted code and
 * the loading state all live in the playlists object that is passed in. The ticked lists meet the
 * caching object in the head, which hands over their tracks and shows how far the batch is.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import type { TextBoxHandle } from '@/components/form/TextBox';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { LoadFailed } from '@/components/LoadFailed';
import { Notice } from '@/components/Notice';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { Waiting } from '@/components/Waiting';
import { written } from '@/i18n/written';
import type { MusicPlaylist } from '@/services/music';
import { lookStyles, useLook } from '@/theme/look';
import { say } from '@/utils/toasts';
import { mt } from '../shared/texts';
import type { MusicCaching } from '../useMusicCaching';
import { ActionField } from './ActionField';
import { CacheBatchStatus } from './CacheBatchStatus';
import { ruled } from './ruled';
import { Tick } from './Tick';
import { Tool } from './Tool';
import type { Playlists } from './usePlaylists';

interface HeadProps {
  playlists: Playlists;
  caching: MusicCaching;
  /**
   * Blocks creating, reloading, importing and opening a list. Ticking and saving on the phone go
   * on, as the latter depends on the batch alone.
   */
  busy: boolean;
}

/** Above a member's playlists: makes one, takes one that was shared, keeps those ticked on the phone. */
export function ListsHead({ playlists, caching, busy }: HeadProps) {
  const { tickedCount, pasted, load } = playlists;
  const styles = useStyles();
  // The download tool is off while a batch works, whichever screen started it.
  const { batch } = caching;
  // Lets the import button put the cursor into the field when there is nothing to import.
  const field = useRef<TextBoxHandle>(null);
  function take() {
    // A code of spaces alone counts as empty and is not sent. The promise is dropped on purpose
    // with void, so the button does not wait for it.
    if (pasted.trim()) return void playlists.take();
    // Focus and message come together: the member is told what is missing and can paste it at
    // once.
    field.current?.focus();
    say('fail', mt('pasteShareFirst'), 2, true);
  }
  return (
    <View style={styles.head}>
      <View style={styles.tools}>
        <Tool
          icon="ios-add-circle"
          label={mt('createPlaylist')}
          disabled={busy}
          onPress={() => void playlists.create()}
        />
        <Tool icon="refresh-cw" label={mt('retry')} disabled={busy} onPress={() => void load.reload()} />
        {tickedCount > 0 && (
          <Tool
            icon="download"
            label={`${mt('cacheSelected')} ${tickedCount}`}
            disabled={batch?.working}
            onPress={() => void caching.cache(playlists.tickedTracks)}
          />
        )}
      </View>
      <CacheBatchStatus state={batch} onRetry={() => void caching.retry()} />
      <ActionField
        ref={field}
        placeholder={mt('shareCode')}
        value={pasted}
        onChangeText={playlists.setPasted}
        action={mt('importShare')}
        busy={busy}
        onAct={take}
      />
    </View>
  );
}

interface RowProps {
  list: MusicPlaylist;
  checked: boolean;
  busy: boolean;
  /**
   * Apart from onOpen, so that several lists can be ticked without opening any of them.
   */
  onTick: () => void;
  onOpen: () => void;
}

/**
 * The tick stands beside the pressable part, not inside it, so a tap on it does not open the list.
 * The number is that of the track ids: a list with twelve of them shows 12 after the dot.
 */
export function ListRow({ list, checked, busy, onTick, onOpen }: RowProps) {
  const styles = useStyles();
  const { muted } = useLook();
  return (
    <View style={styles.row}>
      <Tick checked={checked} accessibilityLabel={`${mt('select')} ${list.title}`} onPress={onTick} />
      <Press disabled={busy} onPress={onOpen} style={styles.open}>
        <Text numberOfLines={2} style={styles.title}>
          {written(list.title)}
        </Text>
        <Text style={styles.count}>{` · ${list.track_ids.length}`}</Text>
        <LucideIcon name="chevron-right" size={18} color={muted} style={styles.way} />
      </Press>
    </View>
  );
}

/** In place of playlists. */
export function NoLists({ load }: Pick<Playlists, 'load'>) {
  // The order matters: loading and failure are ruled out first, so that a member is not told they
  // have no playlists before a load has succeeded.
  if (load.loading) return <Waiting />;
  if (load.failed) return <LoadFailed within reason={load.failed} onRetry={load.reload} />;
  return <Notice within icon="music" title={mt('emptyPlaylists')} />;
}

/**
 * A long title shrinks and wraps while the count and the arrow keep their width. The count takes
 * up the spare room, which pushes the arrow to the right edge.
 */
const useStyles = lookStyles(look => ({
  head: { gap: 12, paddingVertical: 12 },
  tools: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  row: ruled(look),
  open: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  title: { flexShrink: 1, minWidth: 0, color: look.ink, fontSize: 15, lineHeight: 21 },
  way: { flexShrink: 0 },
  count: { flexGrow: 1, flexShrink: 0, color: look.muted, fontSize: 13 },
}));
