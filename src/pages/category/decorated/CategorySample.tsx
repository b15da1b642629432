/*
 * Draws CategoryTabs from made-up data, without a request or a refresh. The items carry no link,
 * and onOpen does nothing with a press.
 */
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { colors } from '@/config/colors';
import type { CategoryPageBlock, CategoryPageRecord } from '@/services/catalogue';
import { CategoryTabs } from './CategoryPageBase';

export const screenProps = { options: standardOptions() };

const items = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ title: `商品 ${index + 1}`, img: { url: '' } }));
const banner: CategoryPageBlock = { type: 'banner', data: items(2) };
const icons: CategoryPageBlock = { type: 'icon', options: { title: '精选' }, data: items(7) };

/**
 * Blocks by tab index: the first tab gets five, the second three.
 */
const BLOCKS = [
  [banner, icons, banner, icons, icons],
  [banner, icons, icons],
];
/**
 * Of the 18 tabs, those at index 2 to 17 find no entry in BLOCKS and get an empty list, which
 * shows the empty picture.
 */
const tabs: CategoryPageRecord['body'] = Array.from({ length: 18 }, (_, index) => ({
  title: `分类 ${index + 1}`,
  children: BLOCKS[index] ?? [],
}));

/** How a category page can be laid out; nothing in it leads anywhere. */
export default function CategorySample() {
  return (
    <ScreenFrame title="商品分类" backgroundColor={colors.white} scroll={false}>
      <CategoryTabs tabs={tabs} onOpen={() => undefined} />
    </ScreenFrame>
  );
}
