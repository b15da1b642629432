/*
 * Draws one track with its tick, title, note and tools, and passes what is pressed to the caller
 * through a single onAct callback. The row changes nothing itself: liked, checked, transfer and
 * export states all come in as props. A signed-in member gets the line of tools below the title
 * unless the row stands among the kept files, and a running export adds a status line of its own.
 * The spinner is shared with the status line of a whole batch.
 */
import { memo } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { lookStyles, useLook } from '@/theme/look';
import { mt } from '../shared/texts';
import type { MusicTrack } from '../tracks';
import type { OfflineTransfer } from '../transfers';
import { MusicFavoriteButton } from './MusicFavoriteButton';
import { ruled } from './ruled';
import { Tick } from './Tick';
import { Tool } from './Tool';

/**
 * The tick, the title and the heart or bin send their own actions; note, keep and export come from
 * the tools, and cancelExport from the export line.
 */
export type SongAction = 'select' | 'play' | 'like' | 'note' | 'keep' | 'export' | 'cancelExport' | 'remove';

/**
 * The row is memoized with a shallow comparison, so a new object or function in any of these props
 * draws it again even if its contents are equal.
 */
export interface MusicTrackRowProps {
  track: MusicTrack;
  /** It plays. */
  active: boolean;
  /** It is about to play. */
  starting: boolean;
  checked: boolean;
  liked: boolean;
  note?: string;
  /** It can be played from the phone. */
  offline: boolean;
  /**
   * Absent when nothing is being saved; a failed one stays here so that the row can offer a retry.
   */
  transfer?: OfflineTransfer;
  /** How far the export of its file is. */
  exporting?: string;
  /**
   * Blocks liking, removing and the tools, while ticking, playing and cancelling an export stay
   * possible.
   */
  busy: boolean;
  /**
   * Without it the note and the tools are left out.
   */
  signedIn: boolean;
  /** The row stands among the kept files: it can be let go, and nothing else be done with it. */
  kept: boolean;
  /** Keep it the same function from draw to draw. */
  onAct: (action: SongAction, track: MusicTrack) => void;
}

/**
 * Failure is looked at first, so a percentage left over from the failed attempt is not shown.
 */
const cacheTransferText = ({ failed, percent }: OfflineTransfer): string => {
  if (failed) return mt('cacheRetry');
  // Zero is a real percentage and reads as 0%; only an undefined one means that the transfer still
  // waits.
  return percent === undefined ? mt('cacheWaiting') : `${mt('caching')} ${percent}%`;
};

export const CacheSpinner = () => (
  <ActivityIndicator size={14} color={colors.nightSecond} accessibilityLabel={mt('loading')} />
);

/** A track with all that a member can do with it. A long list draws only the rows that have changed. */
export const MusicTrackRow = memo((props: MusicTrackRowProps) => {
  const { track, active, starting, checked, liked, busy, signedIn, kept, onAct } = props;
  const { title } = track;
  // A member who is not signed in gets no note, even if one is passed in.
  const note = signedIn && props.note?.trim();
  const styles = useStyles();
  const { muted } = useLook();
  // Only an explicit false in can_play greys the title, so a track without that field looks
  // normal. The active style comes last and wins over the grey. The title can be pressed in either
  // case, which leaves the answer to the caller.
  return (
    <View style={styles.row}>
      <Tick
        checked={checked}
        accessibilityLabel={`${mt('select')} ${title}`}
        onPress={() => onAct('select', track)}
      />
      <View style={styles.body}>
        <View style={styles.head}>
          <Press
            accessibilityLabel={title}
            aria-selected={active}
            onPress={() => onAct('play', track)}
            style={styles.texts}
          >
            <Text
              numberOfLines={1}
              style={[styles.title, track.can_play === false && styles.silent, active && styles.active]}
            >
              {written(title)}
            </Text>
            {note && (
              <Text numberOfLines={1} style={styles.note}>
                {written(note)}
              </Text>
            )}
          </Press>
          {starting && (
            <ActivityIndicator
              size="small"
              color={colors.playing}
              accessibilityLabel={mt('preparingPlayback')}
            />
          )}
          {kept ? (
            <Press
              accessibilityLabel={`${mt('removeOffline')} ${title}`}
              disabled={busy}
              onPress={() => onAct('remove', track)}
              style={styles.remove}
            >
              <LucideIcon name="trash" size={18} color={muted} strokeWidth={1.5} />
            </Press>
          ) : (
            <MusicFavoriteButton
              liked={liked}
              title={title}
              disabled={busy}
              onPress={() => onAct('like', track)}
            />
          )}
        </View>
        {signedIn && !kept && <Actions {...props} />}
        {props.exporting && (
          <ExportLine status={props.exporting} onCancel={() => onAct('cancelExport', track)} />
        )}
      </View>
    </View>
  );
});

function Actions({ track, offline, transfer, busy, onAct }: MusicTrackRowProps) {
  const styles = useStyles();
  // A failed transfer does not count as running, so the keep tool can be pressed again to retry.
  const running = transfer !== undefined && !transfer.failed;
  // A transfer takes precedence over the offline flag: at 40 percent the label gives the progress,
  // and without a transfer it tells whether the track is on the phone.
  const keep = transfer ? cacheTransferText(transfer) : mt(offline ? 'cached' : 'offline');
  // The const assertion keeps the actions and icons as literal types, so that they fit SongAction
  // and the icon names without a cast.
  const tools = [
    { action: 'note', icon: 'square-pen', label: mt('note'), disabled: busy },
    { action: 'keep', icon: offline ? 'check' : 'download', label: keep, disabled: busy || running },
    { action: 'export', icon: 'file-output', label: mt('original'), disabled: busy },
  ] as const;
  return (
    <View style={styles.actions}>
      {tools.map(({ action, ...tool }) => (
        <Tool
          key={action}
          {...tool}
          plain
          sign={action === 'keep' && running ? <CacheSpinner /> : undefined}
          accessibilityLabel={`${tool.label} ${track.title}`}
          onPress={() => onAct(action, track)}
        />
      ))}
    </View>
  );
}

function ExportLine({ status, onCancel }: { status: string; onCancel: () => void }) {
  const styles = useStyles();
  // The status is plain text, so the end of the export is recognised by comparing it with the two
  // translated hints. Whoever sets the status must use exactly these texts, or the cancel tool
  // stays.
  const handedOver = status === mt('exportSaveHint') || status === mt('exportAndroidSaveHint');
  return (
    <View style={styles.exporting}>
      <Text aria-live="polite" style={styles.status}>
        {status}
      </Text>
      {!handedOver && <Tool plain icon="close" label={mt('exportCancel')} onPress={onCancel} />}
    </View>
  );
}

/**
 * The row aligns to the top, so the tick stays beside the title when tools or an export line make
 * the row taller.
 */
const useStyles = lookStyles(look => ({
  row: { ...ruled(look), alignItems: 'flex-start', paddingVertical: 6 },
  body: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, minHeight: 44, justifyContent: 'center', gap: 2 },
  title: { color: look.ink, fontSize: 15 },
  silent: { color: look.muted },
  active: { color: colors.playing, fontWeight: '600' },
  note: { color: look.muted, fontSize: 13 },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  exporting: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  status: { flexShrink: 1, color: look.body, fontSize: 12 },
}));
