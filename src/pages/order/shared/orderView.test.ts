/*
 * Checks canTrack for whole and split orders, each case varying one shipped order.
 */
import { canTrack } from './orderView';

const parcel = { id: 1, type: 0, state: 1, tracking_time: 900 };
/**
 * The 0 stands for an order that was not split, so the tracking number decides. It is kept as a
 * literal to fit the order's type.
 */
const shipped = {
  state: 30,
  if_deliver: 1,
  extend_order_extend: undefined,
  extend_order_package: 0 as const,
};
const withNumber = {
  reciver_name: '',
  receiver_phone: '',
  reciver_info: { combine_detail: '', address: '' },
  tracking_no: 'YT1',
};

// The pick-up case holds two parcels, but type 1 is filtered out, which leaves one and gives true.
test.each([
  ['in one piece', { ...shipped, extend_order_extend: withNumber }, true],
  ['paid only', { ...shipped, state: 20, extend_order_extend: withNumber }, false],
  ['without a number', shipped, false],
  ['one parcel', { ...shipped, extend_order_package: [parcel] }, true],
  ['one parcel that waits', { ...shipped, extend_order_package: [{ ...parcel, tracking_time: 0 }] }, false],
  ['one parcel and a pick-up', { ...shipped, extend_order_package: [parcel, { ...parcel, type: 1 }] }, true],
  ['several parcels', { ...shipped, extend_order_package: [parcel, { ...parcel, id: 2 }] }, false],
])('an order that went out %s can be followed: %s', (_, order, expected) => {
  expect(canTrack(order)).toBe(expected);
});
