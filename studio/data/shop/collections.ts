import { type Member, SAMPLE_MEMBER, type Studio } from '../../studio.ts';

/** The goods ids that members keep in a list, the latest first and each once. */
function memberLists(sample: number[]) {
  const all = new Map([[SAMPLE_MEMBER.id, sample]]);
  const of = (member: Member) => all.get(member.id) ?? [];
  const remove = (member: Member, id: number) =>
    all.set(
      member.id,
      of(member).filter(one => one !== id),
    );
  const add = (member: Member, id: number) => {
    remove(member, id);
    all.set(member.id, [id, ...of(member)]);
  };
  return { of, add, remove };
}

/** The goods that members like. */
export const favourites = (_studio: Studio) => memberLists([1, 7, 20, 12]);

/** The goods that members have looked at. */
export const footprints = (_studio: Studio) => memberLists([4, 7, 16, 2, 13, 21, 24]);
