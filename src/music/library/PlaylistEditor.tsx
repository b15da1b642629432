/*
 * Supplies the pieces for editing a playlist: a bar that stays in view, a head with the title and
 * tools, and a row for each track. They hold no state, and the title and tracks come from a draft
 * passed in. Changes go back through the playlist methods or callbacks, and the new draft then
 * draws the pieces again. Saving tracks on the phone goes through the caching object, whose batch
 * state also feeds the status line in the head.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import { lookStyles, useLook } from '@/theme/look';
import { mt } from '../shared/texts';
import type { MusicTrack } from '../tracks';
import type { MusicCaching } from '../useMusicCaching';
import { ActionField } from './ActionField';
import { CacheBatchStatus } from './CacheBatchStatus';
import { ruled } from './ruled';
import { Tool } from './Tool';
import type { PlaylistDraft, PlaylistEditing } from './usePlaylistDraft';

/**
 * A track needs an address and must not be refused: a missing can_play counts as playable, while
 * an empty url or an explicit false does not.
 */
export const canPlay = ({ url, can_play }: MusicTrack) => Boolean(url) && can_play !== false;

interface BarProps {
  busy: boolean;
  /**
   * False blocks only the play tool; adding to the queue stays possible.
   */
  playable: boolean;
  onBack: () => void;
  onPlay: () => void;
  onAddQueue: () => void;
}

/** Stays in view while a playlist is edited. */
export function EditorBar({ busy, playable, onBack, onPlay, onAddQueue }: BarProps) {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <Tool icon="chevron-left" label={mt('backPlaylists')} disabled={busy} onPress={onBack} />
      <Tool icon="play" label={mt('playAll')} disabled={busy || !playable} onPress={onPlay} />
      <Tool icon="music" label={mt('addQueue')} disabled={busy} onPress={onAddQueue} />
    </View>
  );
}

interface HeadProps {
  /**
   * The title field shows the title held here, so rename has to update the draft for typing to
   * appear.
   */
  draft: PlaylistDraft;
  playlists: PlaylistEditing;
  caching: MusicCaching;
  busy: boolean;
  onAddSongs: () => void;
}

/** Above the tracks of the playlist that is edited. */
export function EditorHead({ draft, playlists, caching, busy, onAddSongs }: HeadProps) {
  const styles = useStyles();
  const { list, tracks } = draft;
  // There is one batch state for the whole caching object, so a batch started elsewhere shows here
  // and blocks the download tool too.
  const { batch } = caching;
  // These are drawn only for a list whose id is not 0, as is the hint on sharing. The icon serves
  // as the React key, so no two tools may have the same one.
  const tools = [
    { icon: 'share-2', label: mt('copyShare'), onPress: () => void playlists.share() },
    { icon: 'close-circle', label: mt('revokeShare'), onPress: () => void playlists.revokeShare() },
    {
      icon: 'download',
      label: mt('prepareOffline'),
      disabled: tracks.length === 0 || batch?.working,
      // Takes the tracks of the draft, so changes to the list that are not saved yet count as
      // well.
      onPress: () => void caching.cache(tracks),
    },
    { icon: 'delete', label: mt('remove'), onPress: playlists.remove },
  ] as const;
  return (
    <View style={styles.head}>
      <ActionField
        label={mt('playlistLabel')}
        placeholder={mt('playlistTitle')}
        maxLength={80}
        value={list.title}
        onChangeText={playlists.rename}
        main
        action={mt('save')}
        busy={busy}
        onAct={() => void playlists.save()}
      />
      <View style={styles.tools}>
        <Tool icon="plus" label={mt('addSongs')} disabled={busy} onPress={onAddSongs} />
        {list.id !== 0 &&
          tools.map(({ disabled = false, ...tool }: (typeof tools)[number] & { disabled?: boolean }) => (
            <Tool key={tool.icon} {...tool} disabled={busy || disabled} />
          ))}
      </View>
      {list.id !== 0 && <Text style={styles.hint}>{mt('shareHint')}</Text>}
      <CacheBatchStatus state={batch} onRetry={() => void caching.retry()} />
    </View>
  );
}

export type EntryAction = 'up' | 'down' | 'remove';

interface EntryProps {
  track: MusicTrack;
  /**
   * Counted from zero; the row shows it plus one.
   */
  place: number;
  /**
   * The row does not know the length of the list, so the caller has to tell it where moving down
   * ends.
   */
  last: boolean;
  offline: boolean;
  busy: boolean;
  /** Keep it the same function from draw to draw. */
  onAct: (action: EntryAction, place: number) => void;
}

/**
 * The buttons stand in this order. Each action is also the key of its label and of the table that
 * says which buttons are off, so a new action needs an entry in both.
 */
const MOVES: [EntryAction, IconName][] = [
  ['up', 'chevron-up'],
  ['down', 'chevron-down'],
  ['remove', 'close'],
];

/** A track of the playlist that is edited. */
export const PlaylistEntry = memo(({ track, place, last, offline, busy, onAct }: EntryProps) => {
  const styles = useStyles();
  const { muted } = useLook();
  // In a list of three, the track at place 0 cannot go up and the one at place 2 cannot go down. A
  // single track is first and last at once, so it can only be removed.
  const off = { up: place === 0, down: last, remove: false };
  return (
    <View style={styles.entry}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.title, !canPlay(track) && styles.silent]}>
          {`${place + 1}. ${written(track.title)}`}
        </Text>
        {!canPlay(track) && <Text style={styles.hint}>{track.playback_message || mt('unavailable')}</Text>}
        {offline && <Text style={styles.hint}>{mt('cached')}</Text>}
      </View>
      {MOVES.map(([action, icon]) => (
        <Press
          key={action}
          accessibilityLabel={`${mt(action)} ${track.title}`}
          disabled={busy || off[action]}
          repeats
          onPress={() => onAct(action, place)}
          style={[styles.move, off[action] && styles.off]}
        >
          <LucideIcon name={icon} size={18} color={muted} />
        </Press>
      ))}
    </View>
  );
});

/**
 * A button that is off is dimmed and keeps its size, so the others do not shift under the finger
 * when a track reaches an end of the list.
 */
const useStyles = lookStyles(look => ({
  bar: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  head: { gap: 12, paddingVertical: 8 },
  tools: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  hint: { color: look.muted, fontSize: 12, lineHeight: 17 },
  entry: { ...ruled(look), paddingVertical: 6 },
  texts: { flex: 1, gap: 2 },
  title: { color: look.ink, fontSize: 15, lineHeight: 21 },
  silent: { color: look.muted },
  move: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
}));
