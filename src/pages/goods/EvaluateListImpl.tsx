/*
 * Lists the evaluations of one goods, with chips to narrow them by kind. The chosen chip lives in
 * state and flows into the list's fetch parameters, while a ref reaches the loader directly for
 * the one case that a state change can't cover.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chips } from '@/components/Chips';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedLoader } from '@/components/list/PagedLoader';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import noneYet from '@/images/fetchStatus/evaluate_empty.png';
import { type GoodsEvaluationRecord, goodsService } from '@/services/goods';
import { EvaluateDetailItem } from './shared/EvaluateDetailItem';

export const screenProps = { options: standardOptions('全部评价') };

/**
 * The keys double as the `type` sent to the service, so they must stay what it understands; `as
 * const` lets Kind be derived from them.
 */
const kinds = [
  { key: '', title: '全部' },
  { key: 'positive', title: '好评' },
  { key: 'moderate', title: '中评' },
  { key: 'negative', title: '差评' },
] as const;

type Kind = (typeof kinds)[number]['key'];

/**
 * Kept outside the component so that its identity stays the same across renders.
 */
const renderItem = ({ item }: { item: GoodsEvaluationRecord }) => <EvaluateDetailItem evaluateInfo={item} />;

/** All that buyers wrote about a goods. */
export default function EvaluateListImpl() {
  const { goods_id } = useParams<'goods/evaluateList'>();
  const [kind, setKind] = useState<Kind>('');
  const list = useRef<PagedLoader<GoodsEvaluationRecord>>(null);
  // Setting the same kind again would change no state and so cause no new fetch. Pressing the
  // current chip therefore goes to the loader with no changed parameters.
  const choose = (next: Kind) => (next === kind ? void list.current?.setFetchParams({}) : setKind(next));

  // Choosing 好评 fetches with { goods_id, type: 'positive' }; `type` is left out when kind is
  // falsy. The key remounts the list for another goods, while the chosen kind stays, as it is held
  // outside the list.
  return (
    <ScreenFrame title="全部评价" scroll={false}>
      <FlatListCom
        key={goods_id}
        ref={list}
        service={goodsService.evaluateList}
        fetchParams={{ goods_id, ...(kind && { type: kind }) }}
        renderItem={renderItem}
        emptyProps={{ source: noneYet, desc: '还没有评价' }}
        ListHeaderComponent={
          <View style={styles.kinds}>
            <Chips choices={kinds} current={kind} onChoose={choose} />
          </View>
        }
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ kinds: { paddingHorizontal: 16, paddingVertical: 12 } });
