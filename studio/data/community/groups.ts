/*
 * Runs the check-in groups: their periods, the members' daily sign-ins, the streaks counted from
 * them and a ranking. Sign-ins are kept as one flat list of times, and days, streaks and honours
 * are worked out from it on each request. Which day a time belongs to depends on the zone passed
 * in, so the same zone must be used for checking and counting. Signing in also adds points to the
 * member's wallet.
 */
import { type Member, Refusal, type Studio } from '../../studio.ts';
import { DAY, dayOf, now } from '../clock.ts';
import { wallets } from '../wallets.ts';
import { people } from './people.ts';

export interface Group {
  id: number;
  title: string;
  content: string;
  desc: string;
  img: string;
  start_time: number;
  end_time: number;
  /**
   * Zero refuses sign-ins, whatever the period says.
   */
  is_show: number;
  /** 1 counts consecutive days, 2 all days. */
  reward_choice: number;
  category_id: number;
  active_user_number: number;
}

interface SignIn {
  id: number;
  group: number;
  member: number;
  create_time: number;
}

/** A group with some thousand notes. */
export const CROWDED_GROUP = 6;

const RULES = [
  '1. 活动期间每天可打卡一次，零点后重新计算。',
  '2. 每天任选一项练习：把杆、中间、拉伸或手位，不少于十分钟。',
  '3. 欢迎用照片和文字记录练习，请勿发布广告和与练习无关的内容。',
  '4. 身体不适时请休息，补充睡眠同样是训练的一部分。',
].join('\n');

/**
 * Periods are in days from the moment of creation: [5, 26] opens in five days and closes in 26.
 * They stay fixed afterwards, so a group can open or end as the clock moves on.
 */
function makeGroups(): Group[] {
  const start = now();
  const group = (
    id: number,
    title: string,
    content: string,
    [from, to]: [from: number, to: number],
    more: Partial<Group> = {},
  ): Group => ({
    id,
    title,
    content,
    desc: RULES,
    img: `/media/picture/group-${id}-1000x500.png`,
    start_time: start + from * DAY,
    end_time: start + to * DAY,
    is_show: 1,
    reward_choice: 1,
    category_id: 1,
    active_user_number: 40 + ((id * 37) % 160),
    ...more,
  });
  return [
    group(1, '每日一练 · 把杆社群', '每天十分钟，和大家一起把基本功留在身体里。', [-120, 245], {
      active_user_number: 386,
    }),
    group(2, '亲子芭蕾 21 天', '和孩子一起动起来，睡前的五分钟也算。', [-12, 9], { reward_choice: 2 }),
    group(3, '零基础成人 30 天', '从站姿开始，一个月认识自己的身体。', [-18, 12]),
    group(4, '足尖力量训练营', '循序渐进的脚踝与脚背训练，需已通过足尖评估。', [5, 26]),
    group(5, '暑期开肩挑战', '七天肩背打开计划，已圆满结束。', [-60, -53], {
      reward_choice: 2,
      active_user_number: 7,
    }),
    group(
      CROWDED_GROUP,
      '全国晨练接力 · 一年一圈',
      '每天早上接过上一位同学的把杆，再传给下一位。',
      [-300, 65],
      {
        active_user_number: 2086,
        category_id: 2,
      },
    ),
  ];
}

/** The check-in groups and who has signed in to them on which day. */
class Groups {
  list = makeGroups();
  signIns: SignIn[] = [];
  private studio: Studio;

  /**
   * The field values above are set before this body runs, which is why `record` can already add to
   * `signIns`.
   */
  constructor(studio: Studio) {
    this.studio = studio;
    const signed = (group: number, daysAgo: number[]) => {
      for (const day of daysAgo) this.record(group, 1, now() - day * DAY);
    };
    signed(5, [59, 58, 56, 55]);
    // Twelve days in all, of which the last five are in a row up to yesterday; signing in today
    // makes it six.
    signed(1, [20, 19, 18, 14, 13, 9, 8, 5, 4, 3, 2, 1]);
    // Yesterday is missing, so the streak is 0 while the total is 3.
    signed(2, [7, 4, 2]);
  }

  private record(group: number, member: number, create_time: number) {
    this.signIns.push({ id: this.signIns.length + 1, group, member, create_time });
  }

  /**
   * Compares as numbers, so "3" finds group 3. Callers can rely on getting a group, since an
   * unknown id throws.
   */
  find(id: unknown): Group {
    const found = this.list.find(group => group.id === Number(id));
    if (!found) throw new Refusal(404, '打卡活动不存在');
    return found;
  }

  of(member: Member, group: number): SignIn[] {
    return this.signIns
      .filter(one => one.member === member.id && one.group === group)
      .sort((a, b) => b.create_time - a.create_time);
  }

  /**
   * A set of calendar days, so two sign-ins that fall on one day in this zone count once.
   */
  days(member: Member, group: number, zone: unknown) {
    return new Set(this.of(member, group).map(one => dayOf(one.create_time, zone)));
  }

  /** Counts today too once it is signed; a day not yet signed does not break the row. */
  progress(member: Member, group: number, zone: unknown) {
    const days = this.days(member, group, zone);
    const today = days.has(dayOf(now(), zone));
    let consecutive_days = 0;
    // Walks back a day at a time from today, or from yesterday if today is unsigned, and stops at
    // the first gap.
    for (let time = now() - (today ? 0 : DAY); days.has(dayOf(time, zone)); time -= DAY) consecutive_days++;
    return { state: today ? 1 : 0, consecutive_days, cumulative_days: days.size };
  }

  /**
   * All refusals come before the record and the points, so a refused sign-in leaves nothing
   * behind. The progress is worked out again at the end to include the new day.
   */
  signIn(member: Member, id: unknown, zone: unknown) {
    const group = this.find(id);
    if (!group.is_show) throw new Refusal(400, '打卡暂未开放');
    if (now() < group.start_time) throw new Refusal(400, '活动尚未开始');
    if (now() > group.end_time) throw new Refusal(400, '活动已结束');
    if (this.progress(member, group.id, zone).state) throw new Refusal(400, '今日已打卡');
    this.record(group.id, member.id, now());
    this.studio.use(wallets)(member).addPoints(5, '每日打卡奖励');
    return this.progress(member, group.id, zone);
  }

  joined(member: Member): Group[] {
    return this.list.filter(group => this.of(member, group.id).length > 0);
  }

  ranking(id: unknown, viewer: Member | undefined) {
    const group = this.find(id);
    const all = this.studio.use(people);
    // Takes at most as many people as the group has active users, so the group with 7 lists no
    // more than seven of them. Their honours follow from the ids and lie between 40 and 520 in
    // steps of 5: user 101 at index 0 in group 1 gets 70.
    const ranked = all.others
      .slice(0, Math.min(all.others.length, group.active_user_number))
      .map((user, index) => ({
        user,
        total_honours: 40 + ((user.id * 71 + group.id * 13 + index) % 97) * 5,
      }));
    // Ten for each sign-in, so 12 sign-ins give 120.
    const own = viewer ? this.of(viewer, group.id).length * 10 : 0;
    // A viewer who has not signed in to the group is left out of the list and gets rank 0 below.
    if (viewer && own) ranked.push({ user: all.author(viewer.id), total_honours: own });
    // Before the start the list is empty, and with it the total number is 0.
    const list = group.start_time > now() ? [] : ranked.sort((a, b) => b.total_honours - a.total_honours);
    return {
      total_honours: own,
      ranking_number: list.findIndex(one => one.user.id === viewer?.id) + 1,
      total_number: list.length,
      list,
    };
  }
}

export const groups = (studio: Studio) => new Groups(studio);
