/*
 * Fills the shop with orders of the sample member by running the same `orders` steps that live
 * ones take, but with past times. `order` places one, `paid` builds on it, and `received` adds
 * shipping and receipt. Without the sample member nothing is made.
 */
import { type Member, SAMPLE_MEMBER, type Studio } from '../../studio.ts';
import { DAY, now } from '../clock.ts';
import { addresses, PICK_UP } from './addresses.ts';
import { shopGoods } from './goods.ts';
import { type Draft, type Order, orders } from './orders.ts';
import { type Bill, freightOf, plainBill } from './pricing.ts';
import { REASONS, refunds } from './refunds.ts';
import { round, sum } from './values.ts';

type Wanted = [sku: number, num: number][];

interface Special extends Partial<Draft> {
  /** What part of its price each goods cost. */
  share?: number;
  terms?: (goods: number) => Partial<Bill>;
}

const DISCOUNTED: Special = {
  message: '麻烦用纸盒装，谢谢。',
  invoice: { type: 1, company: '上海晨雾文化有限公司', tax_number: '91310000MA1K35XX0A' },
  // The discounts must add up to what `pay` takes off: 60.7 + 20 + 15 + 12 = 107.7.
  terms: goods => ({
    discount: { member: 60.7, reward: [20], coupon: 15, points: 12 },
    coins: 120,
    pay: round(goods - 107.7),
  }),
};

/** What the sample member has bought before, so that each state has an order to look at. */
export const history = (studio: Studio) => {
  const found = studio.members.find(one => one.id === SAMPLE_MEMBER.id);
  if (!found) return;
  const member: Member = found;
  const shop = studio.use(orders);

  function order(created: number, wanted: Wanted, { share = 1, terms, ...more }: Special = {}): Order {
    const lines = wanted.flatMap(([id, num]) => {
      const sku = studio.use(shopGoods).sku(id);
      return sku ? [{ sku, num, price: round(sku.price * share) }] : [];
    });
    const goods = round(sum(lines.map(line => line.price * line.num)));
    const virtual = lines.every(line => line.sku.goods.sample.virtual);
    const address = virtual ? PICK_UP : (studio.use(addresses).default(member) ?? PICK_UP);
    const bill = { ...plainBill(goods, freightOf(lines, goods, false)), ...terms?.(goods) };
    // `more` comes last so that its `activity` replaces the 0. Passing `created` also keeps
    // `place` from taking coins out of the wallet.
    return shop.place({ member, activity: 0, lines, address, bill, ...more }, created);
  }

  function paid(days: number, wanted: Wanted, special?: Special): Order {
    const placed = order(now() - days * DAY, wanted, special);
    // `markPaid` changes only the order, so the payment is marked here.
    placed.payment.paid = true;
    // An even number of days, 0 included, means paid from the balance; an odd one means WeChat.
    placed.fromBalance = days % 2 ? 0 : placed.bill.pay;
    shop.markPaid(placed, placed.created + 60, days % 2 ? 'wechat_app' : 'balance');
    return placed;
  }

  function received(...bought: Parameters<typeof paid>) {
    const one = paid(...bought);
    shop.ship(one, one.paid + DAY);
    // Needs the shipped state, so `ship` goes first, and it refuses orders of virtual goods alone.
    shop.complete(one, one.paid + 4 * DAY);
  }

  received(75, [
    [1801, 2],
    [2201, 1],
  ]);
  received(40, [[101, 1]], { activity: 1 });
  const used = paid(30, [[2501, 1]]);
  // Once all codes are used, the next look-up completes an order of virtual goods.
  for (const line of used.lines) for (const one of line.codes) one.state = 1;
  paid(6, [[2401, 2]]);

  const onTheWay = paid(3, [
    [701, 1],
    [1301, 2],
  ]);
  // Without this, a look-up would ship it with a time two hours after payment.
  shop.ship(onTheWay, onTheWay.paid + DAY);
  const returned = onTheWay.lines[0];
  if (returned) {
    const reason = REASONS[2]?.[0];
    studio.use(refunds).apply(member, { refund_type: 2, order_goods_id: returned.id, reason });
  }

  paid(0, [
    [1101, 1],
    [1401, 1],
  ]);
  // Stays unpaid for half an hour, then a look-up cancels it.
  order(now(), [[2001, 1]]);

  const inParcels = paid(1, [
    [201, 1],
    [1601, 2],
    [2601, 1],
  ]);
  // One parcel left about 22 hours ago; the others follow in about 2 and 26 hours, and until then
  // the order isn't shipped.
  shop.split(inParcels);
  shop.revise(order(now() - 60, [[1901, 1]]), 99);
  shop.cancel(order(now() - 12 * DAY, [[1501, 1]]));
  received(
    20,
    [
      [703, 1],
      [1201, 1],
    ],
    DISCOUNTED,
  );
  received(15, [[1301, 2]], {
    activity: 2,
    share: 0.6,
    invoice: { type: 0, company: '', tax_number: '' },
  });
  // With nothing to pay, `place` settles at once, and `paid` then sets the past time.
  received(25, [[1701, 1]], { activity: 3, terms: () => ({ pay: 0 }) });
  received(9, [[1602, 1]], { activity: 4, terms: () => ({ coins: 580, pay: 0 }) });
};
