/*
 * Turns the action of a message into the name of a screen and its parameters. `messageTarget`
 * looks the action's name up in `targets`, where an entry is either a finished target or a
 * function that builds one from the action's `param`. Undefined means that the message leads
 * nowhere.
 */
import type { MessageActionRecord } from '@/services/message';

/** A screen by its name in messages, with what it needs; `outsideRoute` opens it. */
interface PushTarget {
  name: string;
  param?: Record<string, unknown>;
}

type Param = Record<string, unknown>;
type TargetOf = (param: Param) => PushTarget | undefined;

const byId =
  (name: string): TargetOf =>
  ({ id }) => ({ name, param: { id } });

/** A comment stands under a note (1) or under another comment (2). */
const comment =
  (noteName: string, floorName: string): TargetOf =>
  ({ type, id, microblog_id, floor_id }) => {
    // The comparison is strict: a `type` of '1' as text matches neither case and leads nowhere.
    if (type === 1) return { name: noteName, param: { id: microblog_id, current_comment_id: id } };
    if (type !== 2) return undefined;
    // With id 9, note 4 and floor 7 this opens comment 7 of note 4 and points at reply 9.
    return {
      name: floorName,
      param: { comment_id: floor_id, microblog_id, showOriginal: 1, current_comment_id: id },
    };
  };

const coupon: TargetOf = ({ id, coupon_id }) => ({ name: 'coupon/myList', param: { id, coupon_id } });

/** What is not here only tells something. */
const targets: Record<string, PushTarget | TargetOf> = {
  'order.detail': byId('order/detail'),
  'page.detail': byId('page/detail'),
  'refund.detail': byId('refund/detail'),
  'microblog.detail': byId('microblog/detail'),
  'microblog.tag.detail': byId('microblog/tagDetail'),
  'microblog.comment': comment('microblog/detail', 'microblog/commentList'),
  'microblog.favorit': { name: 'message/favoritInbox', param: { tabIndex: 0 } },
  'checkin.detail': byId('checkin/detail'),
  'checkin.medal.reward': byId('checkin/modals'),
  'checkinMicroblog.detail': byId('checkin/microblogDetail'),
  'checkinMicroblog.favorit': { name: 'message/favoritInbox', param: { tabIndex: 1 } },
  'checkinMicroblog.comment': comment('checkin/microblogDetail', 'checkin/microblogCommentList'),
  'memberCard.give': byId('card/detail'),
  'memberCard.reward': byId('card/detail'),
  'points.receive': byId('points/index'),
  'points.refund': byId('points/index'),
  'gift.give': byId('user/gift/list'),
  'gift.reward': byId('user/gift/list'),
  'coupon.give': coupon,
  'coupon.reward': coupon,
  'distributor.become': { name: 'distribution/index' },
  'distributor.customer.add': { name: 'distribution/customer' },
  'distributor.customer.order.add': { name: 'distribution/order' },
};

/** Where a message leads, if anywhere. Messages are written by hand: nothing in them is taken for granted. */
export function messageTarget(action: MessageActionRecord | null | undefined): PushTarget | undefined {
  // Null and undefined become an empty object, as destructuring them would throw. Numbers, strings
  // and arrays simply have no `name`.
  const { name, param } = action ?? {};
  // Own keys alone count, or a message named 'constructor' would find the function inherited from
  // `Object`.
  const target = name !== undefined && Object.hasOwn(targets, name) ? targets[name] : undefined;
  // A fixed target, or none, is returned as it is, whatever `param` holds.
  if (typeof target !== 'function') return target;
  // A builder destructures its argument, so a missing `param` must stop here.
  return param ? target(param) : undefined;
}
