/*
 * Shows the goods matching a keyword, a category and brands, with a bar to sort and filter them.
 * The first query goes to the list as a prop; later ones are pushed through its ref by reload, so
 * changing the state alone fetches nothing. Each handler therefore sets the state and, where the
 * query changes, calls reload with the new values. The bar's state also says which panel, if any,
 * lies open.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { GOODS_GAP } from '@/components/goods/GoodsCard';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedLoader } from '@/components/list/PagedLoader';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import noGoods from '@/images/fetchStatus/search_empty.png';
import type { RouteParams } from '@/navigation/params';
import { pointsTile } from '@/pages/goods/shared/goodsTile';
import { goodsService } from '@/services/goods';
import type { GoodsRecord } from '@/services/goodsRecords';
import { BrandChoices } from './results/BrandChoices';
import { CategoryChip } from './results/CategoryChip';
import { FilterBar } from './results/FilterBar';
import { FilterPanel, SortChoices } from './results/FilterPanel';
import { type BarEntry, type BarState, type Filters, pressBar, queryOf } from './results/filters';
import { SearchHeader } from './shared/SearchHeader';
import { useHistory } from './shared/useHistory';

export const screenProps = { options: standardOptions() };

type Params = NonNullable<RouteParams['search/result']>;

export default function SearchResultImpl() {
  const params = useParams<'search/result'>();
  // Other params make another key, so React drops the old Results and starts anew. Without it, the
  // useState calls would keep the values of the earlier search.
  return <Results key={JSON.stringify(params)} {...params} />;
}

/** The goods that match a keyword, a category or brands. */
function Results({ keywords: asked = '', category_id, brand_ids = [] }: Params) {
  const list = useRef<PagedLoader<GoodsRecord>>(null);
  const history = useHistory();
  const [typed, setTyped] = useState(asked);
  const [keywords, setKeywords] = useState(asked);
  const [categoryId, setCategoryId] = useState(category_id);
  // No panel is named, so the screen starts with none open, but brands from the route are already
  // applied.
  const [bar, setBar] = useState<BarState>({ filters: { sort: 0, brandIds: brand_ids } });
  // Frozen at the first render, so fetchParams stays the same while the member filters and reload
  // alone changes the query.
  const [first] = useState(() => queryOf(bar.filters, { keywords, categoryId }));
  // Asks for up to 1000 brands in one page, which is all the brand panel has to choose from. Until
  // they are there the panel gets an empty list.
  const brands = useLoad(signal => goodsService.brandList({ page: 1, rows: 1000 }, { signal }), {
    quiet: true,
  });

  // Values in changed win over the state, even when undefined: clearing category 5 spreads
  // categoryId: undefined over the 5. Before the list is mounted the ref is null and the call does
  // nothing.
  const reload = (filters: Filters, changed: Partial<Parameters<typeof queryOf>[1]> = {}) =>
    void list.current?.setFetchParams(queryOf(filters, { keywords, categoryId, ...changed }));
  const close = () => setBar({ filters: bar.filters });

  function press(entry: BarEntry) {
    // pressBar works out the next state and whether the goods must be fetched again. Its reload
    // flag is split off here, so that it isn't stored with the bar.
    const { reload: changed, ...next } = pressBar(bar, entry);
    setBar(next);
    if (changed) reload(next.filters);
  }
  function apply(change: Partial<Filters>) {
    const filters = { ...bar.filters, ...change };
    // Leaving panel out of the new state closes it, so choosing a sort order or applying brands
    // also returns to the goods.
    setBar({ filters });
    reload(filters);
  }
  function search(words: string) {
    history.add(words);
    setKeywords(words);
    close();
    // The words are passed along because setKeywords takes effect with the next render; reload
    // would still see the earlier keyword here.
    reload(bar.filters, { keywords: words });
  }
  function clearCategory() {
    setCategoryId(undefined);
    // Keyword and filters stay, and undefined is passed outright because categoryId still holds
    // the old category in this render.
    reload(bar.filters, { categoryId: undefined });
  }

  return (
    <ScreenFrame header={<SearchHeader value={typed} onChange={setTyped} onSubmit={search} />} scroll={false}>
      <FilterBar state={bar} onPress={press} />
      <View style={{ flex: 1 }}>
        <FlatListCom
          ref={list}
          service={goodsService.search}
          fetchParams={first}
          numColumns={2}
          renderItem={pointsTile}
          keyboardDismissMode="on-drag"
          emptyProps={{ source: noGoods, desc: '换个姿势搜索一下' }}
          contentContainerStyle={{ paddingTop: GOODS_GAP }}
          ListHeaderComponent={
            categoryId ? <CategoryChip id={categoryId} onClear={clearCategory} /> : undefined
          }
        />
        {bar.panel && (
          <FilterPanel onClose={close}>
            {bar.panel === 'sort' ? (
              <SortChoices sort={bar.filters.sort} onChoose={sort => apply({ sort })} />
            ) : (
              <BrandChoices
                brands={brands.value?.list ?? []}
                applied={bar.filters.brandIds}
                onApply={brandIds => apply({ brandIds })}
                onCancel={close}
              />
            )}
          </FilterPanel>
        )}
      </View>
    </ScreenFrame>
  );
}
