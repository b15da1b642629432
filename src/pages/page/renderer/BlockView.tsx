/*
 * Draws one block from the state that its PageBlock holds, and sends retries, paging and changes
 * back to it. The widget is loaded by type and attached through its ref, which is what starts the
 * block's first request. Until those rows are there, a second copy of the widget can show the rows
 * of the page before.
 */
import { memo, useDeferredValue, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { Guard } from '@/components/Guard';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { LoadMoreListFooter } from '@/components/list/LoadMoreListFooter';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useLazyModule } from '@/components/useLazyModule';
import { useReconnect } from '@/components/useReconnect';
import type { PageLink, PageModule } from '@/services/pageRecords';
import type { PageBlock } from './installedPage';
import { Link } from './link';
import { widgetOf } from './widgets';

/** Draws a block by the widget of its type, and in its place that it could not be loaded. */
export const BlockView = memo(function BlockView({ block }: { block: PageBlock }) {
  const state = useSyncExternalStore(block.subscribe, block.read);
  // This goes to the new widget alone. The copy that shows the old rows gets no ref, so the block
  // never asks it to load anything.
  const { attach } = block;
  // Rows that come while the member scrolls are drawn between the frames.
  const { module, before, hidden, failed, further, goesOn } = useDeferredValue(state);
  const navigation = useAppNavigation();
  const Widget = useLazyModule(widgetOf(module.type), { wait: failed, onFailed: block.fail })?.default;
  // Reads the block itself and not the deferred state: a change built on rows that are a draw
  // behind would lose newer ones.
  const read = () => forWidget(block.read().module);
  // The block can have dropped its old rows while the deferred draw still shows them; the present
  // record then takes their place.
  const readBefore = () => forWidget(block.read().before ?? block.read().module);
  useReconnect(failed, block.retry);
  useReconnect(further === 'failed', block.loadMore);
  const props = {
    hidden,
    handelLink: (link: PageLink | undefined) => Link.handel(navigation, link),
    onChange: block.change,
  };

  // The new widget is mounted even while it is not displayed, because it has to attach before it
  // can load. After a failure the retry row stands above the old rows, if there are any. The
  // footer gives way to a retry row when further rows fail, and goes altogether on "done".
  return (
    <Guard failed={() => null}>
      {failed && <FailedBlock onRetry={block.retry} />}
      {Widget && before && <Widget {...props} payload={forWidget(before)} read={readBefore} />}
      {Widget && (
        <View style={(failed || before) && styles.gone}>
          <Widget {...props} payload={forWidget(module)} read={read} ref={attach} />
        </View>
      )}
      {further === 'failed' && <FailedBlock onRetry={block.loadMore} />}
      {goesOn && further !== 'failed' && further !== 'done' && (
        // Its height never changes: the page would take that for a new end.
        <View style={styles.footer}>
          <LoadMoreListFooter
            loading={further === 'loading'}
            noMore={further === 'end'}
            style={styles.footer}
          />
        </View>
      )}
    </Guard>
  );
});

/** What the studio sends for a type is what the widget of that type reads. */
const forWidget = (module: PageModule<object>) => module as PageModule<never, never>;

/**
 * Serves both failures: above the block it repeats the first request, below it the loading of
 * further rows.
 */
function FailedBlock({ onRetry }: { onRetry: () => void }) {
  return (
    <Press onPress={onRetry} style={styles.failed}>
      <LucideIcon name="refresh-cw" size={16} color="#9CA3AF" />
      <Text style={styles.text}>加载失败，点按重试</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  gone: { display: 'none' },
  footer: { height: 48 },
  failed: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 88,
    marginHorizontal: 15,
    marginVertical: 8,
    borderRadius: 12,
    backgroundColor: 'rgba(140,140,150,0.12)',
  },
  text: { color: '#9CA3AF', fontSize: 14 },
});
