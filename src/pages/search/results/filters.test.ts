/*
 * Checks the two pure functions behind the filter bar. The first table plays a series of presses
 * through pressBar, each starting from the state the last one left, and the second test reads back
 * from barView which titles are lit.
 */
import { type BarEntry, type BarState, barView, pressBar } from './filters';

const start: BarState = { filters: { sort: 0, brandIds: [] } };

/**
 * The reload flag returned is that of the last press alone, not a sum over the series.
 */
function play(...entries: BarEntry[]) {
  let state: ReturnType<typeof pressBar> = { ...start, reload: false };
  for (const entry of entries) state = pressBar(state, entry);
  return state;
}

// A press on either panel entry closes whichever panel is open, so sort then brand leaves none
// open. Sorting by sales closes an open panel too.
test.each<[BarEntry[], number, string | undefined, boolean]>([
  [['price', 'price', 'price'], 1, undefined, true],
  [['price', 'sales', 'price'], 1, undefined, true],
  [['price', 'price'], 2, undefined, true],
  [['sort'], 0, 'sort', true],
  [['sort', 'sort'], 0, undefined, true],
  [['sort', 'brand'], 0, undefined, false],
  [['brand'], 0, 'brand', false],
  [['brand', 'sales'], 3, undefined, true],
])('after %j the sort is %p and the panel %p', (entries, sort, panel, reload) => {
  const state = play(...entries);
  expect([state.filters.sort, state.panel, state.reload]).toEqual([sort, panel, reload]);
});

test('the bar lights what is applied', () => {
  // Sort 7 belongs to the sort panel, so it lights the first entry just as 0 and null do.
  const lit = (sort: number | null, brandIds: number[] = []) =>
    barView({ filters: { sort, brandIds } })
      .filter(entry => entry.lit)
      .map(entry => entry.title);
  expect([lit(0), lit(null), lit(7, [2]), lit(3), lit(2)]).toEqual([
    ['综合'],
    ['综合'],
    ['综合', '品牌'],
    ['销量'],
    ['价格'],
  ]);
});
