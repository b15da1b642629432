/*
 * Draws a loaded category page as side tabs with the chosen tab's blocks beside them. The record's
 * body goes to CategoryTabs, which takes the children at the index that SideTabs hands it and
 * gives each one to Block. Block turns it into an icon grid or a banner. A press travels back up
 * through onOpen, and only CategoryPageBase joins it to navigation, so CategoryTabs can also be
 * drawn with plain data and no load.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Loaded } from '@/components/Loaded';
import { ListEmptyView } from '@/components/list/ListEmptyView';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { pictureName } from '@/components/pictureName';
import { ScreenFrame } from '@/components/ScreenFrame';
import type { Load } from '@/components/useLoad';
import { Swiper } from '@/components/viewer/Swiper';
import { colors } from '@/config/colors';
import nothing from '@/images/fetchStatus/search_empty.png';
import { GoodsSearch } from '@/pages/search/shared/GoodsSearch';
import { SearchBar } from '@/pages/search/shared/SearchBar';
import type { CategoryPageBlock, CategoryPageRecord } from '@/services/catalogue';
import type { PageLink } from '@/services/pageRecords';
import { listOf } from '@/utils/listOf';
import { IconGrid } from '../IconGrid';
import { SideTabs, TABS } from '../SideTabs';
import { openCategoryLink } from './categoryLink';

/** A page of categories that the studio has laid out. */
export function CategoryPageBase({ load }: { load: Load<CategoryPageRecord> }) {
  const navigation = useAppNavigation();
  return (
    <ScreenFrame
      header={
        <SearchBar>
          <GoodsSearch style={styles.search} />
        </SearchBar>
      }
      backgroundColor={colors.white}
      scroll={false}
    >
      <Loaded load={load}>
        {({ body }) => (
          <CategoryTabs
            tabs={listOf(body)}
            onRefresh={load.reload}
            onOpen={link => openCategoryLink(navigation, link)}
          />
        )}
      </Loaded>
    </ScreenFrame>
  );
}

interface TabsProps {
  tabs: CategoryPageRecord['body'];
  /**
   * Left out where there is nothing to load again, as in CategorySample.
   */
  onRefresh?: () => Promise<unknown>;
  onOpen: (link: PageLink | undefined) => void;
}

export function CategoryTabs({ tabs, onRefresh, onOpen }: TabsProps) {
  return (
    <SideTabs titles={tabs.map(tab => tab.title)} onRefresh={onRefresh}>
      {index => {
        // The index may point at no tab, as when the body is empty. The length is read right
        // after, so this relies on listOf to give an array for a missing value too.
        const blocks: CategoryPageBlock[] = listOf(tabs[index]?.children);
        if (blocks.length > 0)
          return blocks.map((block, at) => <Block key={at} block={block} onOpen={onOpen} />);
        // An empty first tab draws nothing, since `index > 0` is then false and React skips it.
        // From the second tab on, the empty picture shows.
        return index > 0 && <ListEmptyView source={nothing} desc="当前数据为空" />;
      }}
    </SideTabs>
  );
}

interface BlockProps {
  block: CategoryPageBlock;
  onOpen: (link: PageLink | undefined) => void;
}

function Block({ block: { type, options, data }, onOpen }: BlockProps) {
  const items: CategoryPageBlock['data'] = listOf(data);
  // The room left of the window beside the tabs, less one inset on either side. A width of 300
  // gives a banner 100 high.
  const width = useWindowDimensions().width - TABS - 2 * INSET;
  const size = { width, height: Math.round(width / 3) };
  if (type === 'icon') {
    const icons = items.map(({ title, img, link }) => ({
      title,
      img: img?.url,
      // The link may be undefined; onOpen accepts that and decides where it leads.
      onPress: () => onOpen(link),
    }));
    return <IconGrid title={options?.title} icons={icons} />;
  }
  // An unknown type draws nothing, and a banner without pictures leaves no empty strip. An icon
  // block without items has already gone to IconGrid above.
  if (type !== 'banner' || items.length === 0) return null;
  // One picture neither plays nor loops; both start from two. The swiper and its pictures share
  // one size.
  return (
    <View style={styles.banner}>
      <Swiper {...size} autoplay={items.length > 1} loop={items.length > 1} activeDotColor={colors.brand}>
        {items.map(({ title, img, link }, index) => (
          <Press
            key={index}
            accessibilityRole="link"
            accessibilityLabel={title || pictureName(link, index)}
            onPress={() => onOpen(link)}
          >
            <ThemeFastImage source={{ uri: img?.url }} style={size} />
          </Press>
        ))}
      </Swiper>
    </View>
  );
}

/**
 * Used for the banner's margins and for its width in Block, so the two stay in step.
 */
const INSET = 10;

const styles = StyleSheet.create({
  search: { flex: 1, marginVertical: 8, marginRight: 16 },
  banner: { marginTop: INSET, marginHorizontal: INSET, borderRadius: 10, overflow: 'hidden' },
});
