import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { FlatListCom } from '@/components/list/FlatListCom';
import { type AppNavigation, useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { getTwoColumnSearchItemWidth, SEARCH_RESULTS_GRID_GAP } from '@/components/search/resultGrid';
import { SearchBox } from '@/components/search/SearchBox';
import { useLoad } from '@/components/useLoad';
import searchEmpty from '@/images/fetchStatus/search_empty.png';
import { pageService } from '@/services/page';
import type { PagedList, PagingQuery } from '@/store/held';
import { Paragraph } from '@/ui/Paragraph';
import type { ApiResponse } from '@/utils/apiResponse';
import { windowWidth } from '@/utils/windowSize';
import { DecoratedPage } from './DecoratedPage';

interface Props<Row> {
  placeholder: string;
  /** The decorated page that stands there until the member searches. */
  pageId: number;
  /** Finds content by its title. */
  service: (query: PagingQuery) => Promise<ApiResponse<PagedList<Row>>>;
  /** In two columns, by default; keep it the same function from draw to draw. */
  renderItem: (info: { item: Row; index: number }) => ReactNode;
  numColumns?: number;
}

/** Finds albums, lessons or articles by a word of their title. */
export function SearchScreen<Row>({ placeholder, pageId, service, renderItem, numColumns = 2 }: Props<Row>) {
  const [text, setText] = useState('');
  const [title, setTitle] = useState('');
  const page = useLoad(signal => pageService.info({ id: pageId }, { signal }), { subject: pageId });

  /** An emptied field brings the page back. */
  function type(next: string) {
    setText(next);
    if (!next.trim()) setTitle('');
  }

  return (
    <ScreenFrame dark scroll={false} title="搜索 SEARCH">
      <SearchBox
        placeholder={placeholder}
        value={text}
        onChange={type}
        onSubmit={typed => setTitle(typed.trim())}
        style={styles.box}
      />
      {title ? (
        <FlatListCom
          key={title}
          service={service}
          fetchParams={{ title }}
          numColumns={numColumns}
          renderItem={renderItem}
          onRefresh={() => undefined}
          emptyProps={{ desc: '暂无', source: searchEmpty }}
          contentContainerStyle={styles.results}
        />
      ) : (
        <DecoratedPage load={page} pullDownRefresh={false} />
      )}
    </ScreenFrame>
  );
}

interface FoundCardProps {
  found: { img: string; title: string };
  /** In the right column the gap is at its left. */
  index: number;
  open: (navigation: AppNavigation) => void;
}

const SIZE = getTwoColumnSearchItemWidth(windowWidth);

/** A result in two columns: its cover above its title. */
export function FoundCard({ found, index, open }: FoundCardProps) {
  const navigation = useAppNavigation();
  return (
    <Press
      accessibilityRole="link"
      onPress={() => open(navigation)}
      style={[styles.card, index % 2 === 1 && { marginLeft: SEARCH_RESULTS_GRID_GAP }]}
    >
      <ImageCache source={{ uri: found.img }} style={styles.cover} />
      <Paragraph level={2} color="#FFFFFF" numberOfLines={1} textAlign="center">
        {found.title}
      </Paragraph>
    </Press>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: 15, marginBottom: 15 },
  results: { paddingHorizontal: 15 },
  card: { width: SIZE, gap: 10, paddingBottom: 20 },
  cover: { width: SIZE, height: SIZE, borderRadius: 12 },
});
