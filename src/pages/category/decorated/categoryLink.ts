/*
 * Turns a link's action into navigation: by the table of routes, to search results for a category
 * or brand, or else home.
 */
import type { AppNavigation } from '@/components/navigation';
import { outsideRoute } from '@/components/outsideRoute';
import type { PageLink } from '@/services/pageRecords';

const routes = {
  goods: 'goods/detail',
  page: 'page/detail',
  category_page: 'categoryPage/detail',
  url: 'webView',
} as const;

/**
 * Asks for own keys only, so an inherited name such as "toString" doesn't pass as a route.
 */
const isRoute = (action: string): action is keyof typeof routes => Object.hasOwn(routes, action);

/** Follows a link of a category page; what it doesn't know leads home. */
export function openCategoryLink(navigation: AppNavigation, link: PageLink | undefined): void {
  const action = link?.action ?? '';
  // A missing id becomes NaN, which fails `id > 0` below, so the press does nothing.
  const id = Number(link?.param?.id);
  if (isRoute(action)) outsideRoute(navigation, routes[action], link?.param)?.();
  else if (action === 'goods_category') {
    if (id > 0) navigation.navigate('search/result', { category_id: id });
  } else if (action === 'brand') {
    if (id > 0) navigation.navigate('search/result', { brand_ids: [id] });
  } else navigation.navigate('Home');
}
