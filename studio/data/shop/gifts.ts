/*
 * Builds a fixed list of grants for the sample member, dated from the current time, and finds them
 * by member, so that another member's grant is refused.
 */
import { type Member, Refusal, SAMPLE_MEMBER, type Studio } from '../../studio.ts';
import { DAY, now } from '../clock.ts';
import { type Sku, shopGoods } from './goods.ts';

export interface Grant {
  id: number;
  memberId: number;
  sku: Sku;
  created: number;
  expires: number;
  /** 0 until it was claimed. */
  finished: number;
}

/** Goods that the studio has given to members, who claim them with an order. */
export const gifts = (studio: Studio) => {
  const goods = studio.use(shopGoods);
  // SKU, days since it was given, days left: 1801 was given 60 days ago and expired 30 days ago.
  const all = (
    [
      [2601, 2, 28],
      [1601, 20, 10],
      [1801, 60, -30],
      [1701, 90, -60],
    ] as const
  ).flatMap(([skuId, age, left], index): Grant[] => {
    const sku = goods.sku(skuId);
    // Ids come from the row's index, so a skipped row doesn't shift the others.
    if (!sku) return [];
    return [
      {
        id: index + 1,
        memberId: SAMPLE_MEMBER.id,
        sku,
        created: now() - age * DAY,
        expires: now() + left * DAY,
        finished: index === 3 ? now() - 85 * DAY : 0,
      },
    ];
  });

  const of = (member: Member) => all.filter(grant => grant.memberId === member.id);

  function find(member: Member, id: unknown): Grant {
    const grant = of(member).find(one => one.id === Number(id));
    if (!grant) throw new Refusal(1, '赠品不存在');
    return grant;
  }

  return { of, find };
};
