import { type Member, SAMPLE_MEMBER, type Studio } from '../../studio.ts';
import { DAY, now } from '../clock.ts';
import { addresses, PICK_UP } from './addresses.ts';
import { shopGoods } from './goods.ts';
import { type Order, orders } from './orders.ts';
import { freightOf, plainBill } from './pricing.ts';
import { REASONS, refunds } from './refunds.ts';
import { round, sum } from './values.ts';

/** What the sample member has bought before, so that each state has an order to look at. */
export const history = (studio: Studio) => {
  const member = studio.members.find(one => one.id === SAMPLE_MEMBER.id);
  if (!member) return;
  const shop = studio.use(orders);

  function order(buyer: Member, created: number, ...wanted: [sku: number, num: number][]): Order {
    const lines = wanted.flatMap(([id, num]) => {
      const sku = studio.use(shopGoods).sku(id);
      return sku ? [{ sku, num, price: sku.price }] : [];
    });
    const goods = round(sum(lines.map(line => line.price * line.num)));
    const freight = freightOf(lines, goods, false);
    const virtual = lines.every(line => line.sku.goods.sample.virtual);
    const address = virtual ? PICK_UP : (studio.use(addresses).default(buyer) ?? PICK_UP);
    const bill = plainBill(goods, freight);
    return shop.place({ member: buyer, activity: 0, lines, address, bill }, created);
  }

  function paid(days: number, ...wanted: [sku: number, num: number][]): Order {
    const placed = order(member as Member, now() - days * DAY, ...wanted);
    placed.payment.paid = true;
    placed.fromBalance = days % 2 ? 0 : placed.bill.pay;
    shop.markPaid(placed, placed.created + 60, days % 2 ? 'wechat_app' : 'balance');
    return placed;
  }

  const received = [paid(75, [1801, 2], [2201, 1]), paid(40, [101, 1])];
  for (const one of received) {
    shop.ship(one, one.paid + DAY);
    shop.complete(one, one.paid + 4 * DAY);
  }
  const used = paid(30, [2501, 1]);
  for (const line of used.lines) for (const one of line.codes) one.state = 1;
  paid(6, [2401, 2]);

  const onTheWay = paid(3, [701, 1], [1301, 2]);
  shop.ship(onTheWay, onTheWay.paid + DAY);
  const returned = onTheWay.lines[0];
  if (returned) {
    const reason = REASONS[2]?.[0];
    studio.use(refunds).apply(member, { refund_type: 2, order_goods_id: returned.id, reason });
  }

  paid(0, [1101, 1], [1401, 1]);
  order(member, now(), [2001, 1]);
};
