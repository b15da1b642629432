/*
 * Serves three search screens from one component, choosing by route name what is searched and how
 * a result is drawn. Until something is typed, a decorated page fills the screen; after that a
 * paged list asks the service for the title. Articles come as cards in a single column, lessons
 * and albums as covers in two. The typed title is the state that switches between page and list.
 */
import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { FlatListCom } from '@/components/list/FlatListCom';
import { type AppNavigation, useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import {
  getTwoColumnSearchItemMarginRight,
  getTwoColumnSearchItemWidth,
} from '@/components/search/resultGrid';
import { SearchInput } from '@/components/search/SearchInput';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import searchEmpty from '@/images/fetchStatus/search_empty.png';
import { ArticleCard } from '@/pages/article/shared/ArticleCard';
import { albumService, type MusicAlbum } from '@/services/album';
import { type ArticleRecord, articleService } from '@/services/article';
import { type LessonRecord, lessonService } from '@/services/lesson';
import { pageService } from '@/services/page';
import type { PagedList, PagingQuery } from '@/store/held';
import { Paragraph } from '@/ui';
import type { ApiResponse } from '@/utils/apiResponse';
import { DecoratedPage } from './shared/DecoratedPage';

export const screenProps = { options: standardOptions('Music') };

/** Finds content of the kind that the route names. */
export default function ContentSearch() {
  // A route that shows this screen needs its name as a key in SEARCHES.
  return SEARCHES[useRoute().name];
}

/**
 * The part of a list's render argument that is used here; the index tells Cover in which column it
 * stands.
 */
interface Found<Row> {
  item: Row;
  index: number;
}

const drawArticle = ({ item }: Found<ArticleRecord>) => <ArticleCard article={item} />;
/**
 * Draw functions run outside a component and can't call hooks, so Cover gets the navigation and
 * hands it to `open`. The whole record goes along as the route's params.
 */
const drawLesson = (found: Found<LessonRecord>) => (
  <Cover {...found} open={navigation => navigation.navigate('lesson/info', found.item)} />
);
const drawAlbum = (found: Found<MusicAlbum>) => (
  <Cover {...found} open={navigation => navigation.navigate('album/info', found.item)} />
);

/**
 * These elements are built once, as the module loads, so the draw functions must be declared
 * above. Search and Cover may stand below because function declarations are hoisted. Each mounted
 * screen still has a title of its own.
 */
const SEARCHES: Record<string, ReactNode> = {
  'album/search': (
    <Search
      placeholder="请输入专辑名称"
      pageId={6}
      service={albumService.list}
      renderItem={drawAlbum}
      columns={2}
    />
  ),
  'article/search': (
    <Search placeholder="请输入名称" pageId={7} service={articleService.list} renderItem={drawArticle} />
  ),
  'lesson/search': (
    <Search
      placeholder="请输入名称"
      pageId={5}
      service={lessonService.list}
      renderItem={drawLesson}
      columns={2}
    />
  ),
};

interface SearchProps<Row> {
  placeholder: string;
  /** The decorated page that stands there until the member searches. */
  pageId: number;
  /** Finds content by its title. */
  service: (query: PagingQuery) => Promise<ApiResponse<PagedList<Row>>>;
  renderItem: (found: Found<Row>) => ReactNode;
  /**
   * Left out for articles, which makes numColumns undefined; covers need 2, as their width is
   * worked out for two columns.
   */
  columns?: number;
}

function Search<Row>({ placeholder, pageId, service, renderItem, columns }: SearchProps<Row>) {
  // Held without outer blanks: " bach " searches for "bach", and blanks alone bring the decorated
  // page back.
  const [title, setTitle] = useState('');
  // Loaded here and not inside the branch that draws it, so the page is still there when the
  // member clears the field.
  const page = useLoad(signal => pageService.info({ id: pageId }, { signal }), { subject: pageId });

  // The list has the title as its key: going from "bac" to "bach" mounts a new list, so rows and
  // paging of the former title can't mix with the new ones.
  return (
    <ScreenFrame dark scroll={false} title="搜索 SEARCH">
      <SearchInput
        placeholder={placeholder}
        onChange={typed => setTitle(typed.trim())}
        wrapperStyle={styles.box}
      />
      {title ? (
        <FlatListCom
          key={title}
          service={service}
          fetchParams={{ title }}
          numColumns={columns}
          renderItem={renderItem}
          onRefresh
          emptyProps={{ desc: '暂无', source: searchEmpty }}
          contentContainerStyle={styles.results}
        />
      ) : (
        <DecoratedPage load={page} pullDownRefresh={false} />
      )}
    </ScreenFrame>
  );
}

/**
 * Asks for no more than a picture and a title, which is why lessons and albums both fit without a
 * common type.
 */
interface CoverProps extends Found<{ img: string; title: string }> {
  open: (navigation: AppNavigation) => void;
}

/** A result in two columns: its cover above its title. */
function Cover({ item, index, open }: CoverProps) {
  const navigation = useAppNavigation();
  // Taken from the hook, so covers are measured again when the window changes, as on rotation. The
  // same number is the picture's height, which keeps it square.
  const width = getTwoColumnSearchItemWidth(useWindowDimensions().width);
  return (
    <Press
      accessibilityRole="link"
      onPress={() => open(navigation)}
      style={[styles.card, { width, marginRight: getTwoColumnSearchItemMarginRight(index) }]}
    >
      <ImageCache source={{ uri: item.img }} style={[styles.cover, { width, height: width }]} />
      <Paragraph level={2} color={colors.white} numberOfLines={1} textAlign="center">
        {item.title}
      </Paragraph>
    </Press>
  );
}

/**
 * The gap between the two columns is not set here; it comes from the right margin that each cover
 * works out from its index.
 */
const styles = StyleSheet.create({
  box: { marginHorizontal: 15, marginBottom: 15 },
  results: { paddingHorizontal: 15 },
  card: { gap: 10, paddingBottom: 20 },
  cover: { borderRadius: 12 },
});
