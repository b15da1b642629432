/*
 * Holds the coupon offers and the coupons that members took from them, and works out what a held
 * one takes off some goods. `take` lowers the offer's `left` and adds a held coupon that points at
 * the same offer object. Whether it still counts depends on its `used` flag and the clock each
 * time it is asked.
 */
import { type Member, Refusal, SAMPLE_MEMBER, type Studio } from '../../studio.ts';
import { DAY, now } from '../clock.ts';
import type { Goods } from './goods.ts';
import { money } from './values.ts';

export interface Coupon {
  id: number;
  title: string;
  /** Yuan off, or the tenths of the price that remain. */
  reduce?: number;
  discount?: number;
  /** The least amount of goods; 0 for any. */
  threshold: number;
  /** Days that it can be used after it was taken; without them until `end`. */
  days?: number;
  start: number;
  end: number;
  /** The categories it is for; all of them when absent. */
  categories?: number[];
  left: number;
}

export interface HeldCoupon {
  id: number;
  member: Member;
  coupon: Coupon;
  taken: number;
  used: boolean;
}

/**
 * A function, so that each call gives fresh objects whose `left` can be counted down, dated around
 * the current time.
 */
const samples = (): Coupon[] => {
  const time = { start: now() - 10 * DAY, end: now() + 50 * DAY };
  return [
    { id: 1, title: '新会员见面礼', reduce: 20, threshold: 0, days: 30, left: 500, ...time },
    { id: 2, title: '换季练功服满减券', reduce: 50, threshold: 300, left: 120, ...time },
    { id: 3, title: '足尖鞋九折券', discount: 9, threshold: 0, categories: [11], left: 60, ...time },
    { id: 4, title: '全场满 199 减 15', reduce: 15, threshold: 199, days: 7, left: 200, ...time },
    { id: 5, title: '周年庆百元券', reduce: 100, threshold: 800, left: 0, ...time },
  ];
};

/**
 * The type and choice numbers follow from which fields are set: coupon 2 gives coupon_type 1,
 * threshold_choice 2, valid_time_choice 1 and goods_choice 1.
 */
export const couponTerms = (coupon: Coupon) => ({
  id: coupon.id,
  title: coupon.title,
  coupon_type: coupon.reduce ? 1 : 2,
  coupon_type1: { reduce_amount: money(coupon.reduce ?? 0) },
  coupon_type2: { discount: coupon.discount ?? 0 },
  threshold_choice: coupon.threshold ? 2 : 1,
  threshold_order_amount: coupon.threshold,
  valid_time_choice: coupon.days ? 2 : 1,
  valid_start_time: coupon.start,
  valid_end_time: coupon.end,
  valid_today_limit_day: coupon.days ?? 0,
  valid_morrow_limit_day: 0,
  goods_choice: coupon.categories ? 2 : 1,
});

export const coupons = (studio: Studio) => {
  const all = samples();
  const held: HeldCoupon[] = [];
  const of = (member: Member) => held.filter(one => one.member.id === member.id);

  function find(id: unknown): Coupon {
    const coupon = all.find(one => one.id === Number(id));
    if (!coupon) throw new Refusal(1, '优惠券不存在');
    return coupon;
  }

  function take(member: Member, id: unknown): void {
    const coupon = find(id);
    // Used coupons count as well, so a member gets each offer once.
    if (of(member).some(one => one.coupon === coupon)) throw new Refusal(1, '您已领取过该优惠券');
    if (coupon.left === 0) throw new Refusal(1, '优惠券已被领完');
    coupon.left -= 1;
    held.push({ id: held.length + 1, member, coupon, taken: now(), used: false });
  }

  // With `days` the time runs from the taking and `end` plays no part: coupon 4 lasts 7 days from
  // then.
  const isValid = ({ coupon, taken, used }: HeldCoupon) =>
    !used && now() < (coupon.days ? taken + coupon.days * DAY : coupon.end);

  /** What the coupon takes off these goods; 0 when it is not for them. */
  function worth(one: HeldCoupon, lines: { goods: Goods; amount: number }[]): number {
    const { categories, threshold, reduce, discount } = one.coupon;
    const amount = lines
      .filter(line => !categories || categories.includes(line.goods.sample.category))
      .reduce((total, line) => total + line.amount, 0);
    // The threshold is held against the matching goods only, not the whole order.
    if (!isValid(one) || amount === 0 || amount < threshold) return 0;
    // 20 off goods of 15 takes just 15. A discount of 9 on 200 takes about 20, not rounded here.
    return reduce ? Math.min(reduce, amount) : amount * (1 - (discount ?? 10) / 10);
  }

  const sample = studio.members.find(member => member.id === SAMPLE_MEMBER.id);
  // Goes through `take`, so offer 2 drops from 120 to 119.
  if (sample) for (const id of [2, 3, 4]) take(sample, id);

  return { all, of, find, take, isValid, worth };
};
