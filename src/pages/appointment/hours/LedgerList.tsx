import { useRef } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useBottomSpace } from '@/components/useBottomSpace';
import { useRefreshControl } from '@/components/useRefreshControl';
import { Chips } from '../shared/ui/Chips';
import { ListEnd } from '../shared/ui/ListEnd';
import { Failure, Waiting } from '../shared/ui/LoadState';
import { LedgerRow } from './LedgerRow';
import { type LedgerFilter, type LedgerLine, ledgerFilters } from './ledgerView';
import type { useLedger } from './useLedger';

const END_DISTANCE = 0.2;

const keyOf = ({ key }: LedgerLine) => key;

/** The ledger below its filters, loading on as the end comes near. */
export function LedgerList({ ledger }: { ledger: ReturnType<typeof useLedger> }) {
  const { lines, total, filter, chooseFilter, load, loadMore, more, running } = ledger;
  const list = useRef<FlatList<LedgerLine>>(null);
  const refreshControl = useRefreshControl(load);
  const bottom = useBottomSpace();
  const choose = (next: LedgerFilter) => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    chooseFilter(next);
  };
  return (
    <FlatList
      ref={list}
      data={lines}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <LedgerRow line={item} first={index === 0} end={index === lines.length - 1} />
      )}
      refreshControl={refreshControl}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      onEndReachedThreshold={END_DISTANCE}
      onEndReached={loadMore}
      ListHeaderComponent={
        <View style={styles.filters}>
          <View style={styles.head}>
            <Text style={styles.title}>类型筛选</Text>
            {total !== undefined && <Text style={styles.text}>共 {total} 条</Text>}
          </View>
          <Chips choices={ledgerFilters} current={filter} onChoose={choose} color="#F3F4F6" />
        </View>
      }
      ListEmptyComponent={<Nothing ledger={ledger} />}
      ListFooterComponent={
        lines.length > 0 ? (
          <ListEnd
            loadingMore={running === 'more'}
            more={more}
            failed={false}
            allText="已显示全部流水"
            onMore={loadMore}
          />
        ) : undefined
      }
    />
  );
}

function Nothing({ ledger: { loading, waiting, failed, load } }: { ledger: ReturnType<typeof useLedger> }) {
  if (loading || waiting) return <Waiting text="正在加载" />;
  if (failed) return <Failure within onRetry={load} />;
  return (
    <View style={styles.nothing}>
      <LucideIcon name="calendar-outline" size={42} color="#9CA3AF" strokeWidth={1.5} />
      <Text style={styles.title}>暂无课时流水</Text>
      <Text style={styles.text}>切换类型后会重新查询对应流水</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 4 },
  filters: {
    gap: 12,
    marginBottom: 12,
    padding: 16,
    borderRadius: 18,
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: '#111827', fontSize: 16, fontWeight: '600' },
  text: { color: '#6B7280', fontSize: 13 },
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingBottom: 80 },
});
