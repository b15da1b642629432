import { useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { Chips } from '@/components/Chips';
import { Text } from '@/components/Text';
import { INK, MUTED } from '../shared/ui/colors';
import { PagedList } from '../shared/ui/PagedList';
import { pageStyles } from '../shared/ui/pageStyle';
import { LedgerRow } from './LedgerRow';
import { type LedgerFilter, type LedgerLine, ledgerFilters } from './ledgerView';
import type { useLedger } from './useLedger';

const keyOf = ({ key }: LedgerLine) => key;

/** The ledger below its filters. */
export function LedgerList({ ledger }: { ledger: ReturnType<typeof useLedger> }) {
  const { lines, total, filter, chooseFilter, load, loadMore, running, loading, waiting } = ledger;
  const list = useRef<FlatList<LedgerLine>>(null);
  const choose = (next: LedgerFilter) => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    chooseFilter(next);
  };
  return (
    <PagedList
      ref={list}
      rows={lines}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <LedgerRow line={item} first={index === 0} end={index === lines.length - 1} />
      )}
      header={
        <View style={[pageStyles.card, styles.filters]}>
          <View style={styles.head}>
            <Text style={styles.title}>类型筛选</Text>
            {total !== undefined && <Text style={styles.text}>共 {total} 条</Text>}
          </View>
          <Chips choices={ledgerFilters} current={filter} onChoose={choose} onCard />
        </View>
      }
      waiting={loading || waiting}
      failed={ledger.failed}
      loadingMore={running === 'more'}
      more={ledger.more}
      allText="已显示全部流水"
      none={{
        icon: 'calendar-outline',
        iconSize: 42,
        title: '暂无课时流水',
        text: '切换类型后会重新查询对应流水',
      }}
      onRefresh={load}
      onRetry={load}
      onMore={loadMore}
    />
  );
}

const styles = StyleSheet.create({
  filters: { gap: 12, marginBottom: 12, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: INK, fontSize: 16, fontWeight: '600' },
  text: { color: MUTED, fontSize: 13 },
});
