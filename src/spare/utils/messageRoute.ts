const routes: Record<string, string> = {
  'order.detail': 'order/detail',
  'page.detail': 'page/detail',
  'refund.detail': 'refund/detail',
  'microblog.detail': 'microblog/detail',
  'comment.microblog': 'message/comment',
  'comment.favorit': 'message/awesome',
  'card.detail': 'card/detail',
  'points.detail': 'points/index',
};

/** The route that a message of that type leads to, empty for any other. */
export const getMessageDetailPage = (type: string) =>
  Object.hasOwn(routes, type) ? (routes[type] ?? '') : '';
