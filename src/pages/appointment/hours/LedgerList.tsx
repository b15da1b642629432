/*
 * Shows the hour ledger of one member as a paged list under a row of type filters. The chosen
 * filter becomes the query of the list, each page is joined to the rows held and grouped by month
 * again, and the reply also supplies the total shown in the header. Coming back to the screen
 * refreshes the list through its ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chips } from '@/components/Chips';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedLoader } from '@/components/list/PagedLoader';
import { joinRows } from '@/components/list/Pages';
import { Text } from '@/components/Text';
import { useReturn } from '@/components/useReturn';
import { pagesOf } from '../shared/api/pagesOf';
import { appointmentService } from '../shared/api/service';
import { type MemberStore, ownerQuery } from '../shared/screen/memberRecords';
import { INK, MUTED } from '../shared/ui/colors';
import { pageStyles } from '../shared/ui/pageStyle';
import { LedgerRow } from './LedgerRow';
import { byMonth, type LedgerEntry, type LedgerFilter, ledgerFilterQuery, ledgerFilters } from './ledgerView';

/** The ledger below its filters. */
export function LedgerList({ store: { owner, timeZone } }: { store: MemberStore }) {
  const list = useRef<PagedLoader<LedgerEntry>>(null);
  const [filter, setFilter] = useState<LedgerFilter>('all');
  // Undefined means not known yet and hides the count; a total of 0 is shown.
  const [total, setTotal] = useState<number>();

  useReturn(() => list.current?.refresh());

  const choose = (next: LedgerFilter) => {
    // Choosing the current filter again must stop here: it would clear the total though the query
    // stays the same.
    if (next === filter) return;
    setFilter(next);
    // The old total belongs to the previous filter, so it is hidden until a reply for the new one
    // brings its own.
    setTotal(undefined);
  };
  // The months are worked out over all rows, not just the added ones, because a new page moves the
  // marks: the row that closed April no longer does if the next page starts with April. byMonth
  // overwrites month, closes and end, so marks on held rows do not linger. Rows without an id are
  // joined by the row object itself.
  return (
    <FlatListCom<LedgerEntry>
      ref={list}
      service={pagesOf(appointmentService.hourLedgers, ownerQuery(owner))}
      fetchParams={ledgerFilterQuery(filter)}
      changeDataStructurese={(added, held) =>
        byMonth(
          joinRows(held, added, row => row.id || row),
          timeZone,
        )
      }
      getNativeData={({ result }) => setTotal(result.total_number)}
      renderItem={({ item, index }) => <LedgerRow entry={item} first={index === 0} timeZone={timeZone} />}
      onRefresh
      texts={{ loading: '正在加载', more: '上拉加载更多', end: '已显示全部流水' }}
      emptyProps={{
        within: true,
        icon: 'calendar-outline',
        iconSize: 42,
        title: '暂无课时流水',
        text: '切换类型后会重新查询对应流水',
      }}
      contentContainerStyle={pageStyles.list}
      ListHeaderComponent={
        <View style={[pageStyles.card, styles.filters]}>
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.title}>
              类型筛选
            </Text>
            {total !== undefined && <Text style={styles.text}>共 {total} 条</Text>}
          </View>
          <Chips choices={ledgerFilters} current={filter} onChoose={choose} onCard />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  filters: { gap: 12, marginBottom: 12, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: INK, fontSize: 16, fontWeight: '600' },
  text: { color: MUTED, fontSize: 13 },
});
