/*
 * Turns the numeric choices in a coupon's terms into the words shown on it. Unknown validity and
 * range choices give an empty string, which callers can leave out.
 */
import dayjs from 'dayjs';
import type { CouponTerms } from '@/services/coupon';

/** 1: so much off the price; any other kind is a share of it. */
export const isReduction = ({ coupon_type }: CouponTerms) => coupon_type === 1;

/**
 * Choice 1 ignores the amount. Any other states it: 100 reads 满¥100减 for a reduction and 满¥100折
 * otherwise.
 */
export function thresholdText(coupon: CouponTerms): string {
  const { threshold_choice, threshold_order_amount: amount } = coupon;
  if (threshold_choice === 1) return '无门槛';
  return isReduction(coupon) ? `满¥${amount}减` : `满¥${amount}折`;
}

/**
 * Takes seconds, not milliseconds, and formats in local time.
 */
const date = (seconds = 0) => dayjs.unix(seconds).format('YYYY.MM.DD');

const VALIDITY: Record<number, (coupon: CouponTerms) => string> = {
  1: coupon => `${date(coupon.valid_start_time)} - ${date(coupon.valid_end_time)}`,
  2: coupon => `领券当日起 ${coupon.valid_today_limit_day} 天内可用`,
  3: coupon => `领券次日起 ${coupon.valid_morrow_limit_day} 天内可用`,
};

export const validityText = (coupon: CouponTerms): string =>
  VALIDITY[coupon.valid_time_choice]?.(coupon) ?? '';

const RANGES: Record<number, string> = { 1: '全店可用', 2: '部分商品可用', 3: '指定不可用商品' };

export const rangeText = (coupon: CouponTerms): string => RANGES[coupon.goods_choice] ?? '';
