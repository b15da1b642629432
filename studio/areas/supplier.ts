import { shopGoods } from '../data/shop/goods.ts';
import { offeredRow } from '../data/shop/offers.ts';
import { BRANDS } from '../data/shop/samples.ts';
import { type Area, idList, paged } from '../studio.ts';

/** Each brand sells its goods itself; the first has a page of its own. */
const supplier: Area = studio => {
  const all = BRANDS.map(({ id, title }, place) => {
    const goods = studio.use(shopGoods).onSale.filter(({ sample }) => sample.brand === id);
    return {
      id,
      title,
      img: `/media/picture/supplier-${id}-300x300.png`,
      goods_num: goods.length,
      goods_list: goods.slice(0, 6).map(studio.use(offeredRow)),
      page_id: place === 0 ? 11 : 0,
    };
  });

  return {
    'GET /server/supplier/list': ({ data }) => {
      const ids = idList(data.ids);
      return paged(
        all.filter(one => ids.length === 0 || ids.includes(one.id)),
        data,
      );
    },
  };
};

export default supplier;
