/*
 * Turns a link set in the studio into one navigation call. The link's action picks a function from
 * a table, and that function takes what it needs from the link's parameters.
 */
import type { AppNavigation } from '@/components/navigation';
import type { LinkAction, LinkParams, PageLink } from '@/services/pageRecords';

type Follow = (navigation: AppNavigation, params: LinkParams) => void;

/**
 * The Record type makes the compiler demand an entry for every LinkAction, so a new action can't
 * be left without a target.
 */
const targets: Record<LinkAction, Follow> = {
  portal: navigation => navigation.navigate('Home'),
  album_portal: navigation => navigation.navigate('Music'),
  article_portal: navigation => navigation.navigate('Article'),
  url: (navigation, { url }) => navigation.navigate('webView', { url }),
  goods: (navigation, { id }) => navigation.push('goods/detail', { id }),
  // With push a new screen is added even if the same route is already on top, so one page can open
  // another and going back returns to the first.
  page: (navigation, { id }) => navigation.push('page/detail', { id }),
  category_page: (navigation, { id }) => navigation.push('categoryPage/detail', { id }),
  checkin: (navigation, { id }) => navigation.push('checkin/detail', { id }),
  lesson_search: navigation => navigation.push('lesson/search', {}),
  album_search: navigation => navigation.push('album/search', {}),
  article_search: navigation => navigation.push('article/search', {}),
  lesson_category: (navigation, { id }) => navigation.push('lesson/category', { id }),
  album_category: (navigation, { id }) => navigation.push('album/category', { id }),
  lesson: (navigation, { id }) => navigation.push('lesson/info', { id }),
  article: (navigation, { id }) => navigation.push('article/info', { id }),
  album: (navigation, { id }) => navigation.push('album/info', { id }),
};

/**
 * Own keys only: with the "in" operator "toString" would pass as an action, and an inherited
 * method would be called.
 */
const isKnown = (action: string): action is LinkAction => Object.hasOwn(targets, action);

export const Link = {
  /** Opens what the studio has linked; a link that this app doesn't know does nothing. */
  handel(navigation: AppNavigation, link: PageLink | null | undefined): void {
    const action = link?.action;
    // With param {id: 3} and params {id: 4} the id is 3. If both are missing or null, the empty
    // object lets the targets read an undefined id instead of throwing.
    if (action && isKnown(action)) targets[action](navigation, link.param ?? link.params ?? {});
  },
};
