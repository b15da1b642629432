/*
 * Supplies the sample notes of the check-in groups and plants them in a note family of their own.
 * Hand-written notes fill groups 1 to 3, while the crowded group gets one written note and a long
 * generated series. Each note carries its group in `more.checkin_id`, which has to match an id of
 * the groups in `groups.ts`. Ages are given in hours.
 */
import type { Studio } from '../../studio.ts';
import { crowdNotes, crowdTalk } from './crowd.ts';
import { CROWDED_GROUP } from './groups.ts';
import { NoteFamily } from './noteFamily.ts';
import { type NoteSeed, plant } from './seeds.ts';

/**
 * Puts the group's id into copies of the seeds. Other values in `more` are kept, a `checkin_id`
 * already there is replaced, and a seed without `more` simply gets the id.
 */
const inGroup = (checkin_id: number, seeds: NoteSeed[]): NoteSeed[] =>
  seeds.map(seed => ({ ...seed, more: { ...seed.more, checkin_id } }));

/**
 * The crowded group gets 2000 notes, one written and 1999 generated. The generated ones begin at
 * 121 hours, an hour older than the written note, so that the note with 1000 comments is the
 * newest there. At one and a half hours apart the oldest is 3118 hours old, about 130 days, well
 * within the 300 days that the group has run.
 */
const SEEDS: NoteSeed[] = [
  ...inGroup(1, [
    {
      by: 105,
      hoursAgo: 0.4,
      text: '第 41 天。早起十五分钟，把杆在窗边，今天的阳光替老师纠正了我的肩。',
      images: 1,
      likes: 33,
      talk: [
        [
          116,
          '窗边把杆太羡慕了',
          [
            [105, '其实是晾衣杆，哈哈'],
            [116, '那更羡慕了，一物两用'],
            [110, '我家的也安排上'],
            [105, '记得选承重好的'],
          ],
        ],
        [103, '41 天！向你看齐'],
      ],
    },
    {
      by: 110,
      hoursAgo: 2,
      text: '今日份：前压腿左右各两分钟，竖叉还差一拳。上个月还差两拳，四舍五入等于下去了。',
      images: 3,
      likes: 52,
      talk: [
        [101, '这个四舍五入我服'],
        [104, '一拳一拳来，不急'],
      ],
    },
    {
      by: 113,
      hoursAgo: 6,
      text: '加班到九点，还是把 tendu 做完了。八个方向，一个都没偷懒。',
      images: 1,
      likes: 71,
      talk: [[111, '致敬打工舞者']],
    },
    {
      by: 101,
      hoursAgo: 15,
      text: '小鹿今天学会了 pas de chat，落地没有声音。邻居可以放心了。',
      images: 2,
      likes: 46,
    },
    {
      by: 109,
      hoursAgo: 26,
      text: '带着妈妈一起打卡。她说年轻时在工厂文艺队跳过《红色娘子军》，一抬手就是范儿。',
      images: 4,
      likes: 189,
      talk: [
        [108, '请代我向阿姨问好，这个手位非常标准。'],
        [102, '阿姨收徒弟吗'],
        [114, '破防了，我也去叫我妈'],
        [115, '这才是真正的基本功'],
      ],
    },
    {
      by: 1,
      hoursAgo: 31,
      text: '连续打卡第五天，脚背终于有一点弧度了。',
      images: 1,
      likes: 24,
      talk: [[105, '继续！第十天会有惊喜', [[1, '冲第十天']]]],
    },
    {
      by: 116,
      hoursAgo: 40,
      text: '弹力带断了，弹到了猫。猫没事，我被它看了一晚上。改用毛巾，效果也不错。',
      images: 1,
      likes: 95,
    },
    {
      by: 106,
      hoursAgo: 55,
      text: '足尖站立 3 组 × 8 次，记录脚趾状态：良好。提醒大家练完要放松小腿，泡沫轴滚两分钟。',
      images: 2,
      likes: 61,
    },
    {
      by: 112,
      hoursAgo: 70,
      text: '没去成教室，在厨房等水开的时候做了三十个 relevé。水开了，我也热了。',
      images: 1,
      likes: 37,
    },
    {
      by: 103,
      hoursAgo: 96,
      text: '今天状态一般，只做了呼吸和手位。老师说，状态一般还来的日子，才是练功。',
      images: 1,
      likes: 120,
    },
  ]),
  ...inGroup(2, [
    {
      by: 104,
      hoursAgo: 3,
      text: '亲子第 9 天：女儿负责喊口令，我负责被口令。',
      images: 3,
      likes: 42,
      talk: [[107, '小老师上岗啦']],
    },
    {
      by: 114,
      hoursAgo: 30,
      text: '儿子说芭蕾是“很慢很慢的功夫”。我觉得他说对了。',
      images: 1,
      likes: 86,
    },
  ]),
  ...inGroup(3, [
    {
      by: 111,
      hoursAgo: 9,
      text: '零基础第 12 天，终于分清了 croisé 和 effacé。写在手心里考试不算作弊。',
      images: 1,
      likes: 66,
      talk: [[113, '手心给我也看看']],
    },
    {
      by: 115,
      hoursAgo: 50,
      text: '把教学视频看了四遍，身体说它看懂了，镜子说没有。明天第五遍。',
      images: 2,
      likes: 48,
    },
  ]),
  {
    by: 108,
    hoursAgo: 120,
    text: '接力第三百天。请在这里留下今天的把杆：在哪里、几点钟、谁陪着你。',
    images: 2,
    likes: 1874,
    talk: crowdTalk(1000),
    more: { checkin_id: CROWDED_GROUP },
  },
  ...crowdNotes(1999, 121, { checkin_id: CROWDED_GROUP }),
];

/**
 * Each call builds a new family from the same seeds.
 */
export const checkinNotes = (studio: Studio) => plant(new NoteFamily(studio, 5001), SEEDS);
