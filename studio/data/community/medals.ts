/*
 * Keeps a fixed list of ten medals and, by member id, which ones are earned and which one is worn.
 * A member can put on only a medal from their own earned list, and that choice then sets
 * is_default there and the picture beside their name.
 */
import { type Member, Refusal } from '../../studio.ts';

const ALL = (
  [
    ['初次起势', '完成第一次打卡即可获得。'],
    ['七日恒心', '任一活动连续打卡 7 天。'],
    ['月度把杆', '任一活动累计打卡 30 天。'],
    ['百日足尖', '任一活动累计打卡 100 天。'],
    ['晨练之光', '累计 10 次在早上八点前打卡。'],
    ['亲子同行', '完成亲子芭蕾 21 天。'],
    ['暖心同伴', '评论获得 50 个赞。'],
    ['舞台初亮相', '参加一次年度汇演。'],
    ['开肩大师', '完成暑期开肩挑战。'],
    ['四季不缺席', '连续四个季度都有打卡记录。'],
  ] as const
).map(([title, desc], index) => ({
  id: index + 1,
  title,
  desc,
  img: `/media/picture/medal-${index + 1}-200x200.png`,
}));

/** Every medal, who has earned which, and which one each member wears. */
class Medals {
  all = ALL;
  private earned = new Map<number, number[]>([[1, [1, 7, 9]]]);
  private worn = new Map<number, number>([[1, 1]]);

  of(member: Member) {
    const ids = this.earned.get(member.id) ?? [];
    return ALL.filter(medal => ids.includes(medal.id)).map(medal => ({
      ...medal,
      is_default: this.worn.get(member.id) === medal.id ? 1 : 0,
    }));
  }

  wear(member: Member, id: unknown) {
    const medal = this.of(member).find(one => one.id === Number(id));
    if (!medal) throw new Refusal(403, '尚未获得此勋章');
    this.worn.set(member.id, medal.id);
  }

  /** The medal beside an author's name; about half of the sample community wears one. */
  wornBy(userId: number) {
    // A choice made through wear() comes first. Otherwise odd ids above 100 get a medal from their
    // last digit: 103 gives 103 % 10 + 1 = 4. The fallback 0 matches no medal, so the result is
    // null.
    const id = this.worn.get(userId) ?? (userId > 100 && userId % 2 ? (userId % ALL.length) + 1 : 0);
    const medal = ALL.find(one => one.id === id);
    return medal ? { img: medal.img, title: medal.title } : null;
  }
}

export const medals = () => new Medals();
