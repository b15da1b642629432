import type { Block } from '../data/pages/blocks.ts';
import { details } from '../data/pages/details.ts';
import { extras } from '../data/pages/extras.ts';
import { articleTab, community, home, music, searchPages } from '../data/pages/tabs.ts';
import { shopGoods } from '../data/shop/goods.ts';
import { offeredRow } from '../data/shop/offers.ts';
import { type Area, Refusal, text } from '../studio.ts';

const PAGES = [home, community, articleTab, ...searchPages, music, ...details];

/** Blocks that load nothing themselves carry the goods whose ids stand in their data. */
const WITH_GOODS = ['goods', 'goods_relation'];

const page: Area = studio => {
  const shop = studio.use(shopGoods);
  const row = studio.use(offeredRow);

  const fill = (one: Block) =>
    WITH_GOODS.includes(one.type) && Array.isArray(one.data)
      ? { ...one, data: one.data.flatMap(({ id }) => shop.find(id) ?? []).map(row) }
      : one;
  const complete = <Page extends { body: Block[] }>(found: Page | undefined) => {
    if (!found) throw new Refusal(404, '页面不存在');
    return { ...found, body: found.body.map(fill) };
  };

  return {
    'GET /server/page/portal': () => complete(home),
    'GET /server/page/info': call => complete(PAGES.find(one => one.id === Number(call.data.id))),
    'GET /server/page/extra': call => complete(extras[text(call.data.sign)]),
  };
};

export default page;
