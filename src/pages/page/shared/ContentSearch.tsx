/*
 * Shows one of two things below a search field: a decorated page while the title is empty, or else
 * the list of rows that the service finds for it. The title is the only state; it decides which of
 * the two is mounted and goes to the service as a parameter.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import { ScreenFrame } from '@/components/ScreenFrame';
import { SearchInput } from '@/components/search/SearchInput';
import { SearchNavHeader } from '@/components/search/SearchNavHeader';
import { useLoad } from '@/components/useLoad';
import searchEmpty from '@/images/fetchStatus/search_empty.png';
import { pageService } from '@/services/page';
import type { PagedList, PagingQuery } from '@/store/held';
import type { ServiceFunction } from '@/utils/service';
import { DecoratedPage } from './DecoratedPage';

/**
 * The `id` alone is the key of a row in the list, so it must be unique among the results.
 */
interface Props<Row extends { id: number }> {
  /** The decorated page that stands there until the member has searched. */
  page: number;
  placeholder: string;
  service: ServiceFunction<PagingQuery, PagedList<Row>>;
  /** Keep it the same function from draw to draw. */
  renderItem: (info: { item: Row; index: number }) => ReactNode;
  numColumns?: number;
}

/** Searches the studio's lessons, albums or articles by their titles. */
export function ContentSearch<Row extends { id: number }>({
  page,
  placeholder,
  service,
  renderItem,
  numColumns,
}: Props<Row>) {
  // Held without outer spaces: an input of blanks alone counts as empty and brings the decorated
  // page back. As the title is also the list's `key`, each new one mounts a fresh list, and no
  // rows or page count of the former search carry over.
  const [title, setTitle] = useState('');
  return (
    <ScreenFrame dark scroll={false} header={<SearchNavHeader dark title="搜索 SEARCH" />}>
      <View style={{ paddingHorizontal: SIDE, paddingBottom: SIDE }}>
        <SearchInput placeholder={placeholder} onChange={text => setTitle(text.trim())} />
      </View>
      {title ? (
        <FlatListCom
          key={title}
          service={service}
          fetchParams={{ title }}
          keyExtractor={({ id }) => String(id)}
          renderItem={renderItem}
          numColumns={numColumns}
          onRefresh={() => undefined}
          emptyProps={{ desc: '暂无', source: searchEmpty }}
          keyboardDismissMode="on-drag"
          contentContainerStyle={{ paddingHorizontal: SIDE }}
        />
      ) : (
        <Suggestions page={page} />
      )}
    </ScreenFrame>
  );
}

/**
 * A component of its own, so that its load belongs to the time without a title: a search unmounts
 * it, and clearing the field mounts it anew. The `signal` goes on to the request, which can be
 * cancelled through it.
 */
function Suggestions({ page }: { page: number }) {
  const load = useLoad(signal => pageService.info({ id: page }, { signal }));
  return <DecoratedPage load={load} pullDownRefresh={false} />;
}

const SIDE = 15;
