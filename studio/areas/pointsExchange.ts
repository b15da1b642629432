import { auto, banners, heading, picture } from '../data/pages/blocks.ts';
import { placeOrder } from '../data/shop/checkout.ts';
import { goodsRecord, shopGoods, skuRecord } from '../data/shop/goods.ts';
import { cashOf, coinsOf, type Exchange, exchanges, offeredRow } from '../data/shop/offers.ts';
import { orders } from '../data/shop/orders.ts';
import { cardOf, freightFields, freightOf, plainBill } from '../data/shop/pricing.ts';
import { money, round } from '../data/shop/values.ts';
import { wallets } from '../data/wallets.ts';
import { type Area, type Call, idList, paged, Refusal } from '../studio.ts';

const MALL = {
  id: 30,
  name: '塔币商城',
  description: '',
  background_color: '#F8F8F8',
  body: [
    banners([picture('points-mall', '1050x500')], { background_color: '#F8F8F8' }),
    heading('塔币兑换', { background_color: '#FFFFFF', font_color: '#333333' }),
    auto('points_exchange_goods', 10),
    heading('塔币可抵现', { background_color: '#FFFFFF', font_color: '#333333' }),
    auto('points_mall_goods', 10),
  ],
};

/** What members get for their coins. */
const pointsExchange: Area = studio => {
  const all = studio.use(exchanges);
  const shop = studio.use(orders);

  const shelves = (exchange: Exchange) =>
    exchange.shelves.map(({ id, sku, worth, stock, sold }) => ({
      id,
      points_exchange_id: exchange.id,
      goods_id: exchange.goods.id,
      goods_sku_id: sku.id,
      worth_points: worth,
      exchange_ratio: money(exchange.ratio),
      each_limit: exchange.each_limit,
      points_exchange_stock: stock,
      points_exchange_sale_num: sold,
      member_card_ids: exchange.cards,
    }));

  function listRow(exchange: Exchange) {
    const { id, goods } = exchange;
    const [first] = shelves(exchange);
    const [shelf] = exchange.shelves;
    const { title, img, extend } = goodsRecord(goods);
    return {
      id: goods.id,
      points_exchange_id: id,
      title,
      img,
      extend,
      points: shelf ? coinsOf(exchange, shelf) : 0,
      balance: money(shelf ? cashOf(exchange, shelf.sku) : 0),
      sku_list: goods.skus.slice(0, 1).map(sku => ({ ...skuRecord(sku), points_exchange_goods: first })),
    };
  }

  function info({ data }: Call) {
    const exchange = all.find(data.points_exchange_id);
    const skus = exchange.goods.skus.map(skuRecord);
    return {
      ...goodsRecord(exchange.goods),
      skus,
      sku_list: skus,
      points_exchange: { id: exchange.id, is_show: exchange.off ? 0 : 1, share_img: '', share_title: '' },
      points_exchange_goods: shelves(exchange),
    };
  }

  function wanted({ data, member }: Call) {
    const buyer = member();
    const exchange = all.find(data.points_exchange_id);
    const shelf = exchange.shelves.find(one => one.sku.id === Number(data.goods_sku_id));
    const num = Number(data.goods_number);
    if (!shelf || !Number.isInteger(num) || num < 1) throw new Refusal(1, '商品已下架或规格已变');
    if (exchange.off) throw new Refusal(1, '兑换活动已失效');
    const card = cardOf(studio, buyer);
    if (exchange.cards.length > 0 && !exchange.cards.includes(card?.id ?? 0)) {
      throw new Refusal(1, '该商品仅限指定会员兑换');
    }
    const { sku } = shelf;
    if (exchange.each_limit && shop.taken(buyer, exchange, sku) + num > exchange.each_limit) {
      throw new Refusal(1, `每人限兑${exchange.each_limit}件`);
    }
    const coins = coinsOf(exchange, shelf) * num;
    if (studio.use(wallets)(buyer).points < coins) throw new Refusal(1, '塔币不足');
    const goods = round(sku.price * num);
    const cash = round(cashOf(exchange, sku) * num);
    const freight = freightOf([{ sku, num }], goods, card?.free_freight_choice === 1);
    return { exchange, shelf, sku, num, cash, bill: plainBill(goods, freight, { cash, coins }) };
  }

  return {
    'GET /server/pointsExchange/list': ({ data }) => {
      const ids = idList(data.goods_ids);
      const found = all.all.filter(one => !one.off && (ids.length === 0 || ids.includes(one.goods.id)));
      return paged(found.map(listRow), data);
    },
    'GET /server/pointsExchange/info': info,
    'GET /server/pointsExchange/buyNum': ({ data, visitor }) => {
      const member = visitor();
      const exchange = all.find(data.points_exchange_id);
      const sku = studio.use(shopGoods).sku(data.goods_sku_id);
      return { buy_num: member ? shop.taken(member, exchange, sku) : 0 };
    },
    'POST /server/pointsExchange/calculate': call => {
      const { bill, cash } = wanted(call);
      return {
        exchange_pay_amount: money(cash),
        exchange_use_amount: money(bill.goods - cash),
        exchange_use_points: bill.coins,
        ...freightFields(bill),
        pay_amount: money(bill.pay),
      };
    },
    'POST /server/pointsExchange/create': call => {
      const { exchange, shelf, sku, num, bill } = wanted(call);
      return placeOrder(studio, call, {
        activity: 4,
        offer: exchange,
        lines: [{ sku, num, price: sku.price, shelf }],
        bill,
      });
    },

    'GET /server/pointsmall/goodsList': ({ data }) => {
      const ids = idList(data.goods_ids);
      const found = studio
        .use(shopGoods)
        .onSale.filter(one => one.sample.points && (ids.length === 0 || ids.includes(one.id)));
      return paged(found.map(studio.use(offeredRow)), data);
    },
    'GET /server/pointsMall/pagePortal': () => MALL,
    'GET /server/pointsMall/pageRule': () => ({ id: 33 }),
  };
};

export default pointsExchange;
