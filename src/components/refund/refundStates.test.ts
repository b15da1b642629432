/*
 * Checks which lines a refund's card and banners show, by a table of refund states. A row changes
 * a few fields of one waiting refund, both functions get the same fixed `now`, and their lines are
 * flattened into strings for the comparison. The order of the lines is compared as well.
 */
import type { RefundRecord } from '@/services/refund';
import { bannerLines, cardLines } from './refundStates';

const NOW = 1000;
const LATER = 2000;
const EARLIER = 500;

/**
 * A return that is still open and unhandled, with its deadline ahead of `NOW`. Rows spread their
 * changes over a copy, so this object stays as it is.
 */
const waiting: RefundRecord = {
  id: 1,
  refund_sn: 'TK1',
  order_goods_id: 1,
  goods_id: 1,
  goods_title: '',
  goods_img: '',
  goods_spec_string: '',
  goods_num: 1,
  refund_type: 2,
  handle_state: 0,
  is_close: 0,
  receive: 1,
  create_time: 100,
  handle_time: 0,
  handle_expiry_time: LATER,
  send_expiry_time: 0,
  tracking_time: 0,
  tracking_company: '',
  tracking_no: '',
  tracking_phone: '',
  refund_amount: '9.00',
  user_reason: '',
};
const returning = { handle_state: 20, send_expiry_time: LATER };
/**
 * 500 lies before `NOW`, so the deadline has passed, yet it is above 0, without which
 * `isReturning` would be false.
 */
const overdue = { handle_state: 20, send_expiry_time: EARLIER };

test.each<[name: string, Partial<RefundRecord>, card: string[], banners: string[]]>([
  ['waits for the shop', {}, ['退款待处理 还剩 2000'], ['请等待商家处理 2000']],
  ['waits too long', { handle_expiry_time: EARLIER }, ['退款待处理 还剩 500'], ['请等待商家处理']],
  ['money alone, agreed', { refund_type: 1, handle_state: 20, send_expiry_time: LATER }, [], []],
  ['a return without a deadline', { handle_state: 20 }, [], []],
  ['to be sent back', returning, ['待买家发货 还剩 2000'], ['请退货并填写物流信息 2000']],
  ['not sent back in time', overdue, ['买家发货超时'], ['请退货并填写物流信息']],
  ['sent back in time', { ...overdue, tracking_time: 400 }, [], ['等待商家确认收货中']],
  [
    'received by the shop',
    { ...overdue, tracking_time: 400, receive: 2 },
    [],
    ['商家已确认收货，等待退款中'],
  ],
  [
    'refunded and closed',
    { handle_state: 30, is_close: 1, handle_time: 900 },
    ['退款完成', '退款关闭'],
    ['退款成功 900', '退款关闭 900'],
  ],
  ['withdrawn', { handle_state: 50 }, ['已撤销退款申请'], []],
  ['closed by receipt', { handle_state: 51 }, ['确认收货，自动关闭退款申请'], []],
])('%s', (_, change, card, banners) => {
  const refund = { ...waiting, ...change };
  // `until` goes before `at`, and a line with neither adds nothing, since `flat` drops the empty
  // array: `{ text: '退款成功', at: 900 }` becomes '退款成功 900'.
  const said = (lines: ReturnType<typeof cardLines>) =>
    lines.map(({ text, until, at }) => [text, until ?? at ?? []].flat().join(' '));
  expect(said(cardLines(refund, NOW))).toEqual(card);
  expect(said(bannerLines(refund, NOW))).toEqual(banners);
});
