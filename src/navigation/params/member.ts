/** Sign-in, the member's own centre, cards, points and wallet. */
export interface MemberRoutes {
  /**
   * A route typed `undefined` is opened by its name alone. One with an object type makes the
   * compiler ask for its fields, such as `pay_amount` and `pay_type` for `balance/success`.
   */
  login: undefined;
  'login/back': undefined;
  'message/system': undefined;

  /**
   * The slash is just part of the key: `user` and `user/info` are separate entries, and neither
   * takes anything from the other. `RouteParams` joins these keys with those of the other groups,
   * where one key with two different types would not compile.
   */
  user: undefined;
  'user/about': undefined;
  'user/accountSafty': undefined;
  'user/bindPhone': undefined;
  'user/changePassword': undefined;
  'user/changePayPassword': undefined;
  'user/collect': undefined;
  'user/favorit': undefined;
  'user/feedback': undefined;
  'user/findPassword': undefined;
  'user/findPayPassword': undefined;
  'user/footprint': undefined;
  'user/info': undefined;
  'user/points': undefined;
  'user/register': undefined;
  'user/relation': undefined;
  'user/setPayPassword': undefined;
  'user/setting': undefined;

  'card/courseList': { id: number };
  'card/detail': { id: number };
  'card/list': undefined;
  /** A card held: its `member_card_user_id`. */
  'card/myDetail': { id: number };
  'card/purchaseHistory': undefined;

  'balance/detail': undefined;
  'balance/index': undefined;
  'balance/recharge': undefined;
  'balance/success': { pay_amount: string; pay_type: string };
  'points/detail': undefined;
  'points/index': undefined;
  'promote/list': undefined;
  'withdrawal/index': undefined;
  'withdrawal/inout': undefined;
  'withdrawal/inoutDetail': undefined;
  'withdrawal/statusDetail': { id: number };
  'withdrawal/success': undefined;
}
