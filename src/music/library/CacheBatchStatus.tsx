/*
 * Puts the state of a batch of tracks being saved into one line of text, with a spinner while it
 * works and a retry tool once it has stopped with failures. It holds no state: the caller passes
 * the state in and does the retry.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { lookStyles } from '@/theme/look';
import type { PreparationState } from '../preparation';
import { mt } from '../shared/texts';
import { CacheSpinner } from './MusicTrackRow';
import { Tool } from './Tool';

function batchText({ working, complete, total, percent, failed }: PreparationState): string {
  const count = total > 0 ? ` ${complete}/${total}` : '';
  // Parts that do not apply are false and get filtered out, so no stray dot is left: working at 3
  // of 10, 40 percent and one failure gives three parts joined by two dots.
  const parts = [
    mt(working ? 'caching' : 'notReadyOffline') + count,
    working && percent !== undefined && `${mt('cacheCurrentTrack')} ${percent}%`,
    failed.length > 0 && `${mt('cacheFailed')} ${failed.length}`,
  ];
  return parts.filter(Boolean).join(' · ');
}

/** How far the saving of a list is; nothing once all of it is kept. */
export function CacheBatchStatus({ state, onRetry }: { state?: PreparationState; onRetry: () => void }) {
  const styles = useStyles();
  // A stopped batch that is not ready stays on screen, so that its failures and the retry can be
  // reached.
  if (!state || (!state.working && state.ready)) return null;
  return (
    <View style={styles.line}>
      {state.working && <CacheSpinner />}
      <Text aria-live="polite" style={styles.text}>
        {batchText(state)}
      </Text>
      {!state.working && state.failed.length > 0 && (
        <Tool icon="refresh-cw" label={mt('cacheRetry')} onPress={onRetry} />
      )}
    </View>
  );
}

const useStyles = lookStyles(look => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 36 },
  text: { flex: 1, color: look.body, fontSize: 13 },
}));
