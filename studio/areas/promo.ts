import { carts } from '../data/shop/carts.ts';
import { coupons, couponTerms, type HeldCoupon } from '../data/shop/coupons.ts';
import { shopGoods } from '../data/shop/goods.ts';
import { type Area, type Call, idList, paged } from '../studio.ts';

const held = (one: HeldCoupon) => ({ coupon_user_id: one.id, coupon: couponTerms(one.coupon) });

/** The coupons of the shop, and those that members hold. */
const promo: Area = studio => {
  const all = studio.use(coupons);

  const offer = ({ visitor }: Call, coupon: (typeof all.all)[number]) => {
    const member = visitor();
    const has = member && all.of(member).some(one => one.coupon === coupon);
    return { ...couponTerms(coupon), is_can_receive: has || coupon.left === 0 ? 0 : 1 };
  };

  const fitting = (usable: boolean) => (call: Call) => {
    const member = call.member();
    const ids = idList(call.data.cart_ids);
    const lines = studio
      .use(carts)
      .of(member)
      .filter(line => ids.includes(line.id))
      .map(({ sku, num }) => ({ goods: sku.goods, amount: sku.price * num }));
    const found = all.of(member).filter(one => !one.used && all.worth(one, lines) > 0 === usable);
    return paged(found.map(held), call.data);
  };

  return {
    'GET /server/coupon/list': call => {
      const ids = idList(call.data.ids);
      const found = all.all.filter(one => ids.length === 0 || ids.includes(one.id));
      return paged(
        found.map(one => offer(call, one)),
        call.data,
      );
    },
    'POST /server/coupon/get': ({ data, member }) => all.take(member(), data.id),
    'GET /server/promo/usableCoupons': fitting(true),
    'GET /server/promo/unusableCoupons': fitting(false),
    'GET /server/promo/exchangePoints': ({ data }) => {
      const shop = studio.use(shopGoods);
      return { state: idList(data.goods_ids).some(id => shop.find(id)?.sample.points) ? 1 : 0 };
    },
  };
};

export default promo;
