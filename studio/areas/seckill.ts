import { now } from '../data/clock.ts';
import { placeOrder } from '../data/shop/checkout.ts';
import { goodsRecord } from '../data/shop/goods.ts';
import { offeredRow, offeredSku, type Sale, sales } from '../data/shop/offers.ts';
import { orders } from '../data/shop/orders.ts';
import { cardOf, freightFields, freightOf, plainBill } from '../data/shop/pricing.ts';
import { money, round, sum } from '../data/shop/values.ts';
import { type Area, type Call, idList, paged, Refusal } from '../studio.ts';

const isRunning = (sale: Sale) => !sale.off && sale.start < now() && now() <= sale.end;

const listItem = (sale: Sale) => ({
  ...goodsRecord(sale.goods),
  seckill_id: sale.id,
  seckill_img: '',
  seckill_price: money(sale.shelves[0]?.price ?? 0),
  seckill_stock: sum(sale.shelves.map(shelf => shelf.stock)),
  seckill_sale_num: sum(sale.shelves.map(shelf => shelf.sold)),
  seckill_start_time: sale.start,
  seckill_end_time: sale.end,
});

const seckill: Area = studio => {
  const all = studio.use(sales);
  const shop = studio.use(orders);

  function list({ data }: Call) {
    const ids = idList(data.ids);
    const [from, to] = [Number(data.start_time ?? 0), Number(data.end_time ?? Number.POSITIVE_INFINITY)];
    const found = all.all.filter(
      sale =>
        !sale.off && (ids.length === 0 || ids.includes(sale.id)) && sale.start <= to && sale.end >= from,
    );
    return paged(
      found.map(sale => ({ ...listItem(sale), extend: studio.use(offeredRow)(sale.goods).extend })),
      data,
    );
  }

  const shelves = (sale: Sale) =>
    sale.shelves.map(({ id, sku, price, stock }) => ({
      id,
      seckill_id: sale.id,
      goods_id: sale.goods.id,
      goods_sku_id: sku.id,
      seckill_price: money(price),
      seckill_stock: stock,
      create_time: sale.start,
    }));

  function info({ data }: Call) {
    const sale = all.find(data.seckill_id);
    const { id, tag, start, end, each_limit } = sale;
    return {
      ...goodsRecord(sale.goods),
      extend: studio.use(offeredRow)(sale.goods).extend,
      skus: sale.goods.skus.map(studio.use(offeredSku)),
      seckill: {
        id,
        tag,
        start_time: start,
        end_time: end,
        is_show: sale.off ? 0 : 1,
        each_limit,
        share_img: '',
        share_title: '',
      },
      seckill_goods: shelves(sale),
    };
  }

  function wanted({ data, member }: Call) {
    const buyer = member();
    const sale = all.find(data.seckill_id);
    const shelf = sale.shelves.find(one => one.sku.id === Number(data.goods_sku_id));
    const num = Number(data.goods_number);
    if (!shelf || !Number.isInteger(num) || num < 1) throw new Refusal(1, '商品已下架或规格已变');
    if (!isRunning(sale))
      throw new Refusal(1, !sale.off && sale.start >= now() ? '活动暂未开始' : '活动已结束');
    if (sale.each_limit && shop.taken(buyer, sale) + num > sale.each_limit) {
      throw new Refusal(1, `每人限购${sale.each_limit}件`);
    }
    const { sku, price } = shelf;
    const goods = round(price * num);
    const spared = cardOf(studio, buyer)?.free_freight_choice === 1;
    const freight = freightOf([{ sku, num }], goods, spared);
    return { sale, shelf, sku, num, price, bill: plainBill(goods, freight) };
  }

  return {
    'GET /server/seckill/list': list,
    'GET /server/seckill/info': info,
    'POST /server/seckillbuy/calculate': call => {
      const { bill, sku, num } = wanted(call);
      return {
        goods_amount: money(sku.price * num),
        goods_seckill_amount: money(bill.goods),
        ...freightFields(bill),
        pay_amount: money(bill.pay),
      };
    },
    'POST /server/seckillbuy/create': call => {
      const { sale, shelf, sku, num, price, bill } = wanted(call);
      return placeOrder(studio, call, {
        activity: 2,
        offer: sale,
        lines: [{ sku, num, price, shelf }],
        bill,
      });
    },
  };
};

export default seckill;
