import { PICK_UP } from '../data/shop/addresses.ts';
import { history } from '../data/shop/history.ts';
import {
  CANCELLED,
  COMPLETED,
  type Order,
  type OrderLine,
  orders,
  PAID,
  SHIPPED,
  UNPAID,
} from '../data/shop/orders.ts';
import { REASONS, REFUNDED, refunds } from '../data/shop/refunds.ts';
import { earnedCoins, orderLine, orderRecord, parcelsOf, refundRecord } from '../data/shop/views.ts';
import { wallets } from '../data/wallets.ts';
import { type Area, type Call, paged, Refusal, text } from '../studio.ts';

const FILTERS: Record<string, (order: Order) => boolean> = {
  state_new: order => order.state === UNPAID,
  state_pay: order => order.state === PAID,
  state_send: order => order.state === SHIPPED,
  state_success: order => order.state === COMPLETED,
  state_close: order => order.state === CANCELLED,
  state_unevaluate: order => order.state === COMPLETED,
  state_refund: order => order.lines.some(line => line.refund),
};

const isRedeemable = ({ codes, refund }: OrderLine) => codes.length > 0 && refund?.handle_state !== REFUNDED;

/** A line that is redeemed in a store. */
const voucher = (order: Order, line: OrderLine) => ({
  id: line.id,
  state: line.codes.every(one => one.state === 1) ? 1 : 0,
  goods_title: line.sku.goods.sample.title,
  goods_img: line.sku.img,
  goods_num: line.num,
  points: line.coins,
  package_virtual: line.codes,
  supplier: line.sku.goods.sample.anyStore
    ? null
    : {
        name: '芭蕾教室 淮海店',
        combine_detail: PICK_UP.combine_detail,
        address: PICK_UP.address,
        latitude: '31.222100',
        longitude: '121.469800',
      },
  order: { id: order.id, sn: order.sn, create_time: order.created },
});

/** The orders of members and what comes after them. */
const order: Area = studio => {
  studio.use(history);
  const shop = studio.use(orders);
  const claims = studio.use(refunds);

  const list = ({ data, member }: Call) => {
    claims.of(member());
    const fits = FILTERS[text(data.state_type)] ?? (() => true);
    return paged(shop.of(member()).filter(fits).map(orderRecord), data);
  };

  const find = ({ data, member }: Call) => {
    claims.of(member());
    return shop.find(member(), data.id);
  };

  function parcelNo({ data, member }: Call): string {
    const order = shop
      .of(member())
      .find(one => one.parcels.some(({ id }) => id === Number(data.order_package_id)));
    const parcel = order && parcelsOf(order).find(one => one.id === Number(data.order_package_id));
    return parcel?.tracking_no ?? '';
  }

  const vouchers = ({ member }: Call) =>
    shop
      .of(member())
      .filter(one => one.paid > 0)
      .flatMap(one => one.lines.filter(isRedeemable).map(line => voucher(one, line)));

  return {
    'GET /server/order/stateNum': ({ member }) => {
      const own = shop.of(member());
      return Object.fromEntries(
        Object.entries(FILTERS).map(([name, fits]) => [name, own.filter(fits).length]),
      );
    },
    'GET /server/order/list': list,
    'GET /server/order/info': call => {
      const found = find(call);
      const order_log = (
        [
          ['提交订单', found.created],
          ['付款成功', found.paid],
          ['商家发货', found.shipped],
          ['确认收货', found.finished],
        ] as const
      ).flatMap(([msg, create_time]) => (create_time ? [{ msg, create_time }] : []));
      return { info: orderRecord(found), order_log };
    },
    'POST /server/order/cancel': call => shop.cancel(find(call)),
    'POST /server/order/confirmReceipt': call => {
      const received = find(call);
      shop.complete(received);
      studio.use(wallets)(received.member).addPoints(earnedCoins(received), '购物奖励');
    },
    'GET /server/order/logisticsQuery': call => {
      const tracking_no = call.data.order_package_id ? parcelNo(call) : find(call).tracking_no;
      if (!tracking_no) throw new Refusal(1, '暂无物流信息');
      return { url: `/media/page/${encodeURIComponent(`圆通速递 ${tracking_no}`)}.html` };
    },
    'GET /server/order/goodsInfo': ({ data, member }) => {
      claims.of(member());
      const found = shop.findLine(member(), data.id);
      return orderLine(found.order, found.line);
    },

    'GET /server/orderVirtual/list': call =>
      paged(
        vouchers(call).filter(one => !text(call.data.state) || one.state === Number(call.data.state)),
        call.data,
      ),
    'GET /server/orderVirtual/info': call => {
      const found = vouchers(call).find(one => one.id === Number(call.data.id));
      if (!found) throw new Refusal(1, '订单不存在');
      return found;
    },

    'GET /server/orderrefund/reasonList': ({ data }) => {
      const titles = REASONS[Number(data.refund_type)] ?? [];
      return { list: titles.map((title, id) => ({ id: id + 1, title })), total_number: titles.length };
    },
    'GET /server/orderRefund/list': ({ data, member }) => paged(claims.of(member()).map(refundRecord), data),
    'GET /server/orderrefund/info': ({ data, member }) => refundRecord(claims.find(member(), data.id)),
    'POST /server/orderrefund/apply': ({ data, member }) => ({ id: claims.apply(member(), data).id }),
    'POST /server/orderrefund/setTrackingNo': ({ data, member }) => claims.sendBack(member(), data),
    'POST /server/orderrefund/revoke': ({ data, member }) => claims.withdraw(member(), data.id),
  };
};

export default order;
