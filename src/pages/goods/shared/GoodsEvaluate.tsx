/*
 * Shows a short excerpt of the reviews under a heading with their total number. The total, not the
 * length of the loaded list, decides between rows and the empty view, and whether the ways to the
 * full list appear. Both of those ways share one handler that opens the list route for this goods.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ListEmptyView } from '@/components/list/ListEmptyView';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { SmallButton } from '@/components/SmallButton';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import noneYet from '@/images/fetchStatus/evaluate_empty.png';
import type { GoodsEvaluationRecord } from '@/services/goods';
import type { PagedList } from '@/store/held';
import { EvaluateDetailItem } from './EvaluateDetailItem';

interface Props {
  goodsId: number;
  /**
   * `list` may hold a longer page than the block shows; it is cut to the first `FIRST` rows on
   * render.
   */
  evaluations: PagedList<GoodsEvaluationRecord>;
}

/** As many as the block shows. */
const FIRST = 3;

/** The first reviews of a goods, and the way to the others. */
export function GoodsEvaluate({ goodsId, evaluations }: Props) {
  const navigation = useAppNavigation();
  const { list, total_number } = evaluations;
  // With 3 reviews all are on show and both links stay away; with 4 they appear. An absent total
  // compares as false here and below, so the heading reads 0 and the empty view stands in, without
  // `list` being touched.
  const hasMore = total_number > FIRST;
  const openAll = () => navigation.navigate('goods/evaluateList', { goods_id: goodsId });
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text style={styles.title}>{`用户评价（${total_number ?? 0}）`}</Text>
        {hasMore && (
          <Press onPress={openAll} style={styles.all}>
            <Text style={styles.allText}>全部评价</Text>
            <LucideIcon name="chevron-right" size={16} color={colors.faint} />
          </Press>
        )}
      </View>
      {total_number > 0 ? (
        list.slice(0, FIRST).map(row => <EvaluateDetailItem key={row.id} evaluateInfo={row} />)
      ) : (
        <ListEmptyView source={noneYet} desc="还没有评价" iconStyle={styles.noneYet} />
      )}
      {hasMore && <SmallButton large label="查看全部评价" onPress={openAll} style={styles.more} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 10, backgroundColor: colors.white },
  head: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
  },
  title: { color: colors.text, fontSize: 16, fontWeight: '600' },
  all: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  allText: { color: colors.quiet, fontSize: 13 },
  noneYet: { width: 50, height: 50 },
  more: { margin: 12 },
});
