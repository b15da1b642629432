/*
 * Keeps one in-memory list of purchases for all members. A bought item is looked up among lessons,
 * videos or albums by kind and id, wrapped in a record and put at the front of the list. A bought
 * lesson is also noted in the `owned` map that comes from the lessons store, so the two must
 * change together.
 */
import { type Member, Refusal, SAMPLE_MEMBER, type Studio, text } from '../studio.ts';
import { albums } from './albums.ts';
import { DAY, now } from './clock.ts';
import { lessons } from './lessons.ts';

interface Sold {
  id: number;
  title: string;
  img: string;
  pay_amount: number | string;
}

export interface Purchase {
  id: number;
  member_id: number;
  relation_type: number;
  relation_id: number;
  relation: Sold;
  pay_amount: number;
  payment_code: string;
  create_time: number;
}

/** The content that members have bought, the newest first. */
export const purchases = (studio: Studio) => {
  const { list, videos, owned } = studio.use(lessons);
  const onSale: Record<string, Sold[]> = { 1: list, 2: videos, 3: studio.use(albums) };
  const all: Purchase[] = [];

  /** The lesson (kind 1), one of its videos (kind 2) or the album (kind 3) of that id. */
  function sold(kind: unknown, id: unknown): Sold {
    // An id of '5' finds 5; a non-numeric one becomes NaN, equals nothing and is refused.
    const found = onSale[text(kind)]?.find(one => one.id === Number(id));
    if (!found) throw new Refusal(1, '内容不存在或已下架');
    return found;
  }

  const of = (member: Member) => all.filter(one => one.member_id === member.id);
  const owns = (member: Member, kind: unknown, id: unknown) =>
    of(member).some(one => one.relation_type === Number(kind) && one.relation_id === Number(id));

  function add(member: Member, kind: unknown, id: unknown, payment_code: string, create_time = now()) {
    const relation = sold(kind, id);
    // Length plus one stays unique because no purchase is ever removed.
    const made: Purchase = {
      id: all.length + 1,
      member_id: member.id,
      relation_type: Number(kind),
      relation_id: relation.id,
      relation,
      pay_amount: Number(relation.pay_amount),
      payment_code,
      create_time,
    };
    all.unshift(made);
    const mine = owned.get(member.id) ?? [];
    // Buying a lesson twice makes two purchases but one entry here.
    if (made.relation_type === 1 && !mine.includes(relation.id)) owned.set(member.id, [...mine, relation.id]);
    return made;
  }

  for (const [kind, id, age] of [
    [1, 1, 95],
    [3, 2, 60],
    [1, 5, 41],
    [3, 7, 9],
  ] as const) {
    // The rows run from oldest to newest because `add` prepends.
    add(SAMPLE_MEMBER, kind, id, 'points', now() - age * DAY);
  }

  return { sold, of, owns, add };
};
