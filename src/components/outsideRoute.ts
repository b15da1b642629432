/*
 * Turns a screen name and parameters from outside the app into a function that opens the screen,
 * or undefined. An old name is first replaced, then the name must be known to the navigator, and
 * then each parameter the screen needs is read by its own reader. Only fields listed in needs are
 * passed on, and a missing required one stops the whole. Nothing opens until the caller runs the
 * returned function.
 */
import { StackActions } from '@react-navigation/native';
import type { RouteParams } from '@/navigation/params';
import { pageAddress } from '@/utils/webAddress';
import { contactCustomerService } from './customerService';
import type { AppNavigation } from './navigation';
import { openOtherLink } from './otherLink';

type RouteName = keyof RouteParams;
/**
 * The routes whose parameters may not be undefined. The others become never and drop out of the
 * union.
 */
type RouteWithNeeds = { [Name in RouteName]: undefined extends RouteParams[Name] ? never : Name }[RouteName];

/** Takes a parameter as the screen wants it; null when it is not one. */
type Read<Value> = (given: unknown) => Value | null;

/**
 * An empty string counts as missing, so a required text can't be blank.
 */
const text: Read<string> = given => (typeof given === 'string' && given ? given : null);
const whole =
  (least: number): Read<number> =>
  given => {
    // Links carry numbers as text, so '42' becomes 42. An empty string stays text and is refused,
    // since Number('') is 0 and would pass where 0 is allowed.
    const number = typeof given === 'string' && given ? Number(given) : given;
    // NaN fails the comparison, and fractions and numbers too large to be exact fail
    // isSafeInteger. An object such as { $gt: 0 } is no number and gives null.
    return typeof number === 'number' && number >= least && Number.isSafeInteger(number) ? number : null;
  };
/**
 * Ids start at 1, so 0 is refused; the hour of a seckill uses whole(0) because 0 is a valid hour
 * there.
 */
const id = whole(1);
/**
 * Turns null into undefined, the sign that a field may be left out. A bad optional value is thus
 * dropped and the screen still opens.
 */
const optional =
  <Value>(read: Read<Value>) =>
  (given: unknown) =>
    read(given) ?? undefined;

const byId = { id };
const floor = {
  comment_id: id,
  microblog_id: id,
  showOriginal: optional(id),
  current_comment_id: optional(id),
};

/** What messages and links can hand to the screens that need something; null for those that only the app opens. */
const needs: {
  /**
   * The mapped type demands an entry for each route with needs, so adding such a route without
   * deciding here what outsiders may pass does not compile.
   */
  [Name in RouteWithNeeds]: { [Field in keyof RouteParams[Name]]: Read<RouteParams[Name][Field]> } | null;
} = {
  'address/edit': null,
  'album/catalogue': { album_id: id, id: optional(id) },
  'album/category': byId,
  'album/comment': floor,
  'album/info': byId,
  'article/info': byId,
  'balance/success': null,
  'brand/detail': byId,
  'card/courseList': byId,
  'card/detail': byId,
  'card/myDetail': byId,
  'cart/orderFill': null,
  'categoryPage/detail': byId,
  'checkin/add': byId,
  'checkin/calendar': byId,
  'checkin/detail': { id, nav_title: optional(text) },
  'checkin/microblogCommentList': floor,
  'checkin/microblogDetail': { id, current_comment_id: optional(id) },
  fullScreenVideo: null,
  'goods/detail': byId,
  'goods/evaluateList': { goods_id: id },
  'goods/list': { category_id: id, keywords: optional(text) },
  'goods/similar': byId,
  'lesson/catalogue': { id, content_id: optional(id) },
  'lesson/category': byId,
  'lesson/info': byId,
  'live/detail': byId,
  'microblog/comment/list': { id, current_comment_id: optional(id) },
  'order/detail': byId,
  'order/offline/detail': byId,
  'order/package/detail': byId,
  'order/shareGoods': byId,
  'page/detail': byId,
  pay: null,
  'pay/success': null,
  photoGallery: null,
  'pointsExchange/detail': byId,
  'pointsExchange/orderFill': null,
  'qr/scan': null,
  'refund/detail': byId,
  'refund/logisticsFill': { id, order_goods_id: id },
  'refund/serviceApply': null,
  'refund/serviceType': byId,
  'seckill/detail': { id, hour: optional(whole(0)) },
  'seckill/orderFill': null,
  'user/address/edit': null,
  'user/gift/orderFill': null,
  webView: { url: text, title: optional(text) },
  'withdrawal/statusDetail': byId,
};

/** Names that the studio still sends, and what stands in their place. */
const replaced: Record<string, RouteName | (() => void)> = {
  'card/buy': 'card/list',
  'checkin/modals': 'checkin/medals',
  'customerService/dispatch': contactCustomerService,
  'microblog/commentList': 'album/comment',
  'microblog/detail': 'microblog/comment/list',
  'user/login': 'login',
};

/**
 * Looks at own keys only, so a name like constructor is not found on the prototype.
 */
const hasNeeds = (name: string): name is RouteWithNeeds => Object.hasOwn(needs, name);

/** The parameters as the screen wants them, null when one is missing. */
function read(name: string, given: unknown): Record<string, unknown> | null {
  // Whatever was given is dropped here: a screen without needs opens with no parameters, as
  // search/result does even when handed brand_ids.
  if (!hasNeeds(name)) return {};
  const wanted = needs[name];
  if (!wanted) return null;
  // Anything but an object counts as having no fields. The Map answers only for entries that were
  // really given, never for inherited names.
  const from = new Map(typeof given === 'object' && given ? Object.entries(given) : []);
  const params = Object.entries(wanted).map(([field, take]) => [field, take(from.get(field))] as const);
  // null means a required field failed, undefined an optional one that is absent. This check must
  // tell them apart, since only null stops the screen.
  if (params.some(([, value]) => value === null)) return null;
  // Leaves absent optional fields out altogether instead of passing them as undefined.
  return Object.fromEntries(params.filter(([, value]) => value !== undefined));
}

/**
 * Opens the screen that a message or link of the studio names; undefined when it leads nowhere.
 *
 *     const open = outsideRoute(navigation, 'order/detail', { id: 42 });
 */
export function outsideRoute(
  navigation: AppNavigation,
  name: string,
  given?: unknown,
): (() => void) | undefined {
  // For example microblog/detail with { id: '7', current_comment_id: 9 } becomes
  // microblog/comment/list, and is then read by the needs of that screen to { id: 7,
  // current_comment_id: 9 }.
  const target = Object.hasOwn(replaced, name) ? replaced[name] : name;
  // Customer service is no screen, so its function is returned before the route names are asked.
  if (typeof target === 'function') return target;
  const isRoute = target && navigation.getState().routeNames.some(known => known === target);
  const params = isRoute ? read(target, given) : null;
  // By now url is a text that isn't empty. If pageAddress finds no page in it, the link goes to
  // openOtherLink, which rings a telephone number and refuses the rest with a message.
  if (target === 'webView' && params && !pageAddress(params.url))
    return () => openOtherLink(String(params.url));
  // A push adds a new screen even if the same one is open already, so the member can go back to
  // where they were.
  return params ? () => navigation.dispatch(StackActions.push(target ?? '', params)) : undefined;
}
