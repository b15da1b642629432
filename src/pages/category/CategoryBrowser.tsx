/*
 * Loads the category tree once for the screen and shows it in two levels: top categories as tabs
 * at the side, the children of the chosen one as a grid of icons. `SideTabs` keeps the chosen
 * index and passes it to the function below, which looks the category up in the loaded list.
 * Refreshing reloads that same list.
 */
import { Loaded } from '@/components/Loaded';
import { ListEmptyView } from '@/components/list/ListEmptyView';
import { useAppNavigation } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import nothing from '@/images/fetchStatus/search_empty.png';
import { goodsCategoryService } from '@/services/catalogue';
import { IconGrid } from './IconGrid';
import { SideTabs } from './SideTabs';

export const screenProps = { options: standardOptions() };

/** The shop's categories; each leads to its goods. */
export default function CategoryBrowser() {
  const navigation = useAppNavigation();
  const load = useLoad(signal => goodsCategoryService.list({}, { signal }));
  return (
    <ScreenFrame title="商品分类" backgroundColor={colors.white} scroll={false}>
      <Loaded load={load}>
        {({ list }) => (
          <SideTabs titles={list.map(category => category.name)} onRefresh={load.reload}>
            {index => {
              // The index can miss: with an empty list `SideTabs` still asks for 0. `list[0]` is
              // then undefined, the children become an empty array, and the text is 请选择 rather
              // than the one for an empty category.
              const children = list[index]?._child ?? [];
              if (children.length === 0) {
                return <ListEmptyView source={nothing} desc={list[index]?.id ? '当前分类为空' : '请选择'} />;
              }
              const icons = children.map(({ id, name, icon }) => ({
                title: name,
                img: icon,
                // The child's id goes along, not that of the chosen tab.
                onPress: () => navigation.navigate('goods/list', { category_id: id }),
              }));
              return <IconGrid icons={icons} />;
            }}
          </SideTabs>
        )}
      </Loaded>
    </ScreenFrame>
  );
}
