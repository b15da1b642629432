import type { AppNavigation } from '@/components/navigation';
import { outsideRoute } from '@/components/outsideRoute';
import { tx } from '@/i18n/tx';
import type { RouteParams, TabName } from '@/navigation/params';
import type { LinkAction, PageLink } from '@/services/pageRecords';

const tabs = { portal: 'Home', album_portal: 'Music', article_portal: 'Article' } satisfies Partial<
  Record<LinkAction, TabName>
>;

const routes: Record<Exclude<LinkAction, keyof typeof tabs>, keyof RouteParams> = {
  url: 'webView',
  goods: 'goods/detail',
  page: 'page/detail',
  category_page: 'categoryPage/detail',
  checkin: 'checkin/detail',
  lesson_search: 'lesson/search',
  album_search: 'album/search',
  article_search: 'article/search',
  lesson_category: 'lesson/category',
  album_category: 'album/category',
  lesson: 'lesson/info',
  article: 'article/info',
  album: 'album/info',
};

/** What a picture leads to, for who can't see it. */
const names: Partial<Record<string, string>> = {
  album_portal: '音乐',
  article_portal: '文章',
  goods: '商品',
  category_page: '商品分类',
  checkin: '打卡',
  lesson_search: '课程',
  album_search: '专辑',
  article_search: '文章',
  lesson_category: '课程',
  album_category: '专辑',
  lesson: '课程',
  article: '文章',
  album: '专辑',
};

const isIn = <Table extends object>(table: Table, action: PropertyKey): action is keyof Table =>
  Object.hasOwn(table, action);

export const Link = {
  /** Of the pictures of a block, each is told from the others by its place. */
  pictureName: (link: PageLink | null | undefined, index: number) =>
    `${tx(names[link?.action ?? ''] ?? '活动')} ${index + 1}`,
  /** Opens what the studio has linked; a link that this app doesn't know does nothing. */
  handel(navigation: AppNavigation, link: PageLink | null | undefined): void {
    const action = link?.action ?? '';
    if (isIn(tabs, action)) navigation.navigate(tabs[action]);
    else if (isIn(routes, action)) outsideRoute(navigation, routes[action], link?.param ?? link?.params)?.();
  },
};
