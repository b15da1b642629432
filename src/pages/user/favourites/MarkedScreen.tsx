/*
 * Shows a member's favourites in tabs, with one list for each kind of content. Every list calls
 * the same service and differs by the relation type it asks for. Each row that comes back is read
 * into displayable content and passed to the caller's draw function, which decides how it looks.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import { useTabLists } from '@/components/list/useTabLists';
import { ScreenFrame } from '@/components/ScreenFrame';
import { CustomTabView } from '@/components/tabs/CustomTabView';
import { useMembersOnly } from '@/components/useMembersOnly';
import none from '@/images/fetchStatus/goods_empty.png';
import type { FavoriteRow, microblogService } from '@/services/notes';
import { type Marked, type MarkedKind, readMarked } from './marked';

interface MarkedItem {
  /**
   * Repeats the kind of the tab the row was fetched for, the same value that readMarked was given.
   */
  kind: MarkedKind;
  row: FavoriteRow;
  /**
   * Undefined when readMarked finds the content gone; the row itself is still there, so draw has
   * to cope with both.
   */
  content?: Marked;
  /**
   * Comes from useTabLists, so rows in different tabs share one function.
   */
  refresh: () => void;
}

export interface MarkedTab {
  /**
   * Serves as the tab's key and as the name its list is held under, so two tabs mustn't share a
   * title.
   */
  title: string;
  kind: MarkedKind;
  columns?: number;
}

interface Props {
  service: typeof microblogService.myFavor;
  tabs: MarkedTab[];
  draw: (item: MarkedItem) => ReactNode;
}

/**
 * Kept outside the component so that the lists get the same object on each render.
 */
const emptyProps = { source: none, desc: '暂无收藏' };

/** What the member has marked, a tab for each kind of content. */
export function MarkedScreen({ service, tabs, draw }: Props) {
  // Until this is truthy the tabs aren't mounted, so no list is there to fetch anything.
  const login = useMembersOnly();
  const { refresh, hold, onIndexChange } = useTabLists<FavoriteRow>(tabs.map(tab => tab.title));
  return (
    <ScreenFrame dark title="我的收藏" scroll={false}>
      {login && (
        <CustomTabView
          tabs={tabs.map(({ title, kind, columns }) => ({
            key: title,
            title,
            component: (
              <FlatListCom
                ref={hold(title)}
                service={service}
                fetchParams={{ relation_type: kind }}
                numColumns={columns}
                renderItem={({ item }) => draw({ kind, row: item, content: readMarked(kind, item), refresh })}
                emptyProps={emptyProps}
                contentContainerStyle={styles.list}
              />
            ),
          }))}
          onIndexChange={onIndexChange}
        />
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingTop: 16 },
});
