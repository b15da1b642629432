/*
 * Looks up a link's `action` in two tables, first the tabs, then the routes. A tab is opened by
 * its name alone; a route goes to `outsideRoute` with the link's parameters, and the function that
 * this returns, if there is one, runs at once.
 */
import type { AppNavigation } from '@/components/navigation';
import { outsideRoute } from '@/components/outsideRoute';
import type { RouteParams, TabName } from '@/navigation/params';
import type { LinkAction, PageLink } from '@/services/pageRecords';

const tabs = { portal: 'Home', album_portal: 'Music', article_portal: 'Article' } satisfies Partial<
  Record<LinkAction, TabName>
>;

/**
 * The type demands a route for every `LinkAction` that has no tab, so a new action doesn't compile
 * until it stands in one of the two tables.
 */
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

/**
 * Own keys only: with `in`, the action "toString" would be found on the prototype and pass for a
 * tab.
 */
const isIn = <Table extends object>(table: Table, action: PropertyKey): action is keyof Table =>
  Object.hasOwn(table, action);

export const Link = {
  /** Opens what the studio has linked; a link that this app doesn't know does nothing. */
  handel(navigation: AppNavigation, link: PageLink | null | undefined): void {
    // A missing link or action becomes '', which is a key of neither table.
    const action = link?.action ?? '';
    if (isIn(tabs, action)) navigation.navigate(tabs[action]);
    else if (isIn(routes, action)) outsideRoute(navigation, routes[action], link?.param ?? link?.params)?.();
  },
};
