/*
 * Checks the threshold and validity wording by changing a few terms of one base coupon per case.
 */
import type { CouponTerms } from '@/services/coupon';
import { thresholdText, validityText } from './couponTexts';

/**
 * Months count from 0, so 1 is February. Dates are built in local time, as they are formatted, so
 * the expected days hold in any time zone.
 */
const coupon: CouponTerms = {
  title: '满减券',
  coupon_type: 1,
  threshold_choice: 2,
  threshold_order_amount: 100,
  valid_time_choice: 1,
  valid_start_time: new Date(2026, 0, 5).getTime() / 1000,
  valid_end_time: new Date(2026, 1, 28, 23).getTime() / 1000,
  valid_today_limit_day: 7,
  valid_morrow_limit_day: 3,
  goods_choice: 1,
};

test.each<[Partial<CouponTerms>, string, string]>([
  [{}, '满¥100减', '2026.01.05 - 2026.02.28'],
  [{ coupon_type: 2, valid_time_choice: 2 }, '满¥100折', '领券当日起 7 天内可用'],
  [{ threshold_choice: 1, valid_time_choice: 3 }, '无门槛', '领券次日起 3 天内可用'],
  [{ valid_time_choice: 9 }, '满¥100减', ''],
])('the terms %j read %s, %s', (terms, threshold, validity) => {
  const one = { ...coupon, ...terms };
  expect([thresholdText(one), validityText(one)]).toEqual([threshold, validity]);
});
