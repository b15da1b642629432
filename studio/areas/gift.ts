/*
 * Lets members list their gift grants, look at the SKU behind one, and claim it as an order.
 * Calculating and creating both go through the same check and the same pricing, so the quoted bill
 * and the ordered bill follow one rule. A grant's finished time is its state: zero while open, the
 * moment of claiming afterwards.
 */
import { now } from '../data/clock.ts';
import { placeOrder } from '../data/shop/checkout.ts';
import { type Grant, gifts } from '../data/shop/gifts.ts';
import { type Bill, cardOf, freightFields, freightOf, plainBill } from '../data/shop/pricing.ts';
import { money } from '../data/shop/values.ts';
import { type Area, type Call, paged, Refusal } from '../studio.ts';

const gift: Area = studio => {
  const all = studio.use(gifts);

  const row = (grant: Grant) => ({
    id: grant.id,
    goods_id: grant.sku.goods.id,
    goods_sku_title: grant.sku.goods.sample.title,
    goods_sku_img: grant.sku.img,
    state: grant.finished ? 1 : 0,
    expire_time: grant.expires,
    create_time: grant.created,
    finish_time: grant.finished,
  });

  // Looks among the member's own grants, then refuses a claimed one before an expired one. A grant
  // can still be claimed at the exact moment it expires, since only a later time is refused.
  function claimable({ data, member }: Call) {
    const grant = all.find(member(), data.gift_grant_id);
    if (grant.finished) throw new Refusal(1, '该赠品已领取');
    if (now() > grant.expires) throw new Refusal(1, '该赠品已过期');
    return grant;
  }

  /** A gift costs its shipping alone. */
  function priced(call: Call): { grant: Grant; bill: Bill } {
    const grant = claimable(call);
    // A member without a card gives undefined here, which counts as not spared, so freight is
    // worked out as usual.
    const spared = cardOf(studio, call.member())?.free_freight_choice === 1;
    const freight = freightOf([{ sku: grant.sku, num: 1 }], 0, spared);
    return { grant, bill: plainBill(grant.sku.price, freight, { cash: 0 }) };
  }

  return {
    'GET /server/gift/grantList': ({ data, member }) => paged(all.of(member()).map(row), data),
    'GET /server/gift/skuInfo': ({ data, member }) => {
      const { sku } = all.find(member(), data.gift_grant_id);
      return {
        title: sku.goods.sample.title,
        price: money(sku.price),
        stock: sku.stock,
        img: sku.img,
        spec: sku.spec,
        weight: sku.goods.sample.weight ?? 0,
      };
    },
    'POST /server/gift/calculate': call => {
      // The bill's goods amount is sent twice, as the goods price and as the gift amount that
      // offsets it, leaving pay_amount to come from the bill.
      const { bill } = priced(call);
      return {
        goods_amount: money(bill.goods),
        gift_amount: money(bill.goods),
        ...freightFields(bill),
        pay_amount: money(bill.pay),
      };
    },
    'POST /server/gift/create': call => {
      // The grant is checked again on creation, because it may have been claimed or have expired
      // since the price was shown.
      const { grant, bill } = priced(call);
      const order = placeOrder(studio, call, {
        activity: 3,
        offer: grant,
        lines: [{ sku: grant.sku, num: 1, price: grant.sku.price }],
        bill,
        // Cancelling the order reopens the grant. It can then be claimed again, but only until its
        // original expiry.
        onCancel: () => {
          grant.finished = 0;
        },
      });
      // Set only once the order has been placed: if placeOrder throws, the grant stays open and
      // the member can try again.
      grant.finished = now();
      return order;
    },
  };
};

export default gift;
