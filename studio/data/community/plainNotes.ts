/*
 * Supplies the sample notes of the community and plants them into a new family whose ids start at
 * 1. The seeds hold ages instead of dates, so plant() places them relative to the current time
 * whenever a family is built. Content that can be liked also gets its notes through this function,
 * by way of linkedNotes, and those take ids after the planted ones.
 */
import type { Studio } from '../../studio.ts';
import { GOODS } from '../shop/samples.ts';
import { crowdNotes, crowdTalk, LONG_TEXT } from './crowd.ts';
import { NOTE_STATE, NoteFamily } from './noteFamily.ts';
import { type NoteSeed, plant } from './seeds.ts';

/**
 * Notes refer to these very objects, so a title changed at run time would change in every note
 * with that tag.
 */
const TOPICS = {
  daily: { id: 1, title: '练功日常' },
  shoes: { id: 2, title: '足尖鞋' },
  stage: { id: 3, title: '舞台记录' },
  adult: { id: 4, title: '成人零基础' },
};

/**
 * Goods ids count from 1 while the array counts from 0: id 16 reads GOODS[15]. An id beyond the
 * list gets an empty title but still a picture path.
 */
const goodsOf = (id: number) => ({
  id,
  img: `/media/picture/goods-${id}-750x750.png`,
  title: GOODS[id - 1]?.title ?? '',
});

/**
 * The order here decides the note ids, and these are part of the picture paths, so a seed inserted
 * in the middle shifts all that follow; add at the end to keep them. The by ids from 101 upwards
 * are the sample people, and 1 is a member. Fields in more override what plant() sets, which is
 * how two notes of member 1 become waiting and rejected. Of the crowd notes at the end, those at
 * places 0, 3, 6 and so on are handed to member 1, so that this member has a long list too.
 */
const SEEDS: NoteSeed[] = [
  {
    by: 103,
    hoursAgo: 0.7,
    text: '今天的中间练习终于没有在 pirouette 里找不着北。老师说的“先看到自己，再转过去”，原来是真的。',
    images: 3,
    likes: 46,
    more: { tags: [TOPICS.daily] },
    talk: [
      [
        105,
        '同款顿悟！我是贴了一张小纸条在镜子上才学会留头的',
        [
          [103, '这个办法好，明天就贴'],
          [110, '+1，我也去贴'],
        ],
      ],
      [112, '第二张的手臂好舒服'],
    ],
  },
  {
    by: 106,
    hoursAgo: 5,
    text: '新鞋第一天，掰鞋底掰到手酸。记录一下：软化脚背处三次，缝带子用双线，松紧带交叉更跟脚。',
    images: 5,
    likes: 88,
    more: { tags: [TOPICS.shoes] },
    talk: [
      [
        101,
        '求问鞋带用的是哪种？我的总是滑',
        [
          [106, '棉质的，正面缎面背面哑光，不滑'],
          [101, '收到，谢谢！'],
          [115, '我用的也是这种'],
          [106, '握手'],
        ],
      ],
      [109, '缝带子那步救了我'],
      [116, '脚背看着好羡慕'],
    ],
  },
  {
    by: 111,
    hoursAgo: 20,
    text: '三十岁，第七个月。昨天第一次完整跳完把杆组合没有看别人。没有人鼓掌，但我在更衣室里给自己鼓了。',
    images: 1,
    likes: 213,
    more: { tags: [TOPICS.adult] },
    talk: [
      [104, '给你鼓掌！我四十二，第三个月', [[111, '一起加油，把杆见！']]],
      [113, '看哭了'],
      [102, '周六班集体鼓掌'],
      [108, '这就是我们办成人班的意义。'],
    ],
  },
  {
    by: 102,
    hoursAgo: 28,
    text: '周六上午十点班的全家福，少了两位出差的同学。窗外下雨，琴声刚刚好。',
    images: 4,
    likes: 64,
    more: { tags: [TOPICS.daily] },
    talk: [[114, '那天我在出差……下周一定到']],
  },
  {
    by: 108,
    hoursAgo: 45,
    text: '给初学者的一个小提醒：开胯不是把脚掰到一百八十度，是从大腿根部向外旋。脚尖的方向永远跟着膝盖，今天少五度，十年后还能跳。',
    likes: 176,
    talk: [
      [105, '保存了，明天练习前读一遍'],
      [111, '膝盖表示感谢'],
    ],
  },
  {
    by: 112,
    hoursAgo: 52,
    text: '彩排结束，地胶上全是松香的味道。谢谢灯光老师给《雪之华尔兹》那一束蓝。',
    images: 2,
    likes: 97,
    more: { tags: [TOPICS.stage] },
  },
  {
    by: 104,
    hoursAgo: 75,
    text: '女儿第一次上台，紧张到把谢幕跳了两遍。台下的我也跟着屈膝了两次。',
    images: 6,
    likes: 151,
    more: { tags: [TOPICS.stage] },
    talk: [
      [107, '可爱到喵叫'],
      [110, '谢幕两遍说明舍不得下台，天生的演员'],
    ],
  },
  {
    by: 115,
    hoursAgo: 98,
    text: '午休二十分钟，会议室里做了一套拉伸。同事问我在干什么，我说在给下午的自己续命。',
    likes: 39,
    more: { tags: [TOPICS.daily] },
  },
  {
    by: 107,
    hoursAgo: 120,
    text: '教室新来的钢琴老师会在擦地时弹即兴，今天弹的是《月亮代表我的心》，全班差点笑场。',
    images: 1,
    likes: 72,
  },
  {
    by: 110,
    hoursAgo: 146,
    text: '练功服整理：三套连体、两条纱裙、一件护腿。其实最常穿的还是那件洗到发白的黑色吊带。',
    images: 3,
    likes: 58,
  },
  {
    by: 116,
    hoursAgo: 190,
    text: '绷脚背打卡第三十天。左脚终于追上右脚了，明天开始练右脚的耐心。',
    images: 2,
    likes: 84,
    talk: [[106, '左右脚互相等一等']],
  },
  {
    by: 109,
    hoursAgo: 240,
    text: '听了一晚上《吉赛尔》第二幕，决定把闹钟也换成它。结果今天梦见自己在森林里迟到。',
    likes: 45,
  },
  {
    by: 114,
    hoursAgo: 300,
    text: '出差到外地，在酒店走廊扶着窗台做了十分钟 plié。路过的保洁阿姨也试了一个，比我稳。',
    images: 1,
    likes: 132,
    talk: [
      [103, '阿姨可能是隐藏高手'],
      [102, '请把阿姨带回十点班'],
    ],
  },
  {
    by: 1,
    hoursAgo: 64,
    text: '第一次上足尖课。站起来的那一秒很安静，好像全世界只剩下两个脚尖。',
    images: 2,
    likes: 57,
    more: { tags: [TOPICS.shoes] },
    talk: [[106, '欢迎来到高处！记得及时剪脚趾甲', [[1, '已经学到教训了……']]]],
  },
  {
    by: 1,
    hoursAgo: 8,
    text: '想约周日下午的中级班，有没有同去的？',
    more: { state: NOTE_STATE.waiting },
  },
  {
    by: 1,
    hoursAgo: 410,
    text: '转让一双足尖鞋，可加联系方式详聊。',
    images: 1,
    more: { state: NOTE_STATE.rejected },
  },
  {
    by: 113,
    hoursAgo: 33,
    text: LONG_TEXT,
    images: 9,
    likes: 342,
    more: { tags: [TOPICS.adult, TOPICS.daily] },
    talk: crowdTalk(64),
  },
  {
    by: 106,
    hoursAgo: 49,
    text: '被问得最多的三样放在这里：护垫、弹力带、发网。都是用坏过两个以上才敢推荐的。',
    images: 2,
    likes: 118,
    more: { tags: [TOPICS.shoes], goods: [16, 22, 18].map(goodsOf) },
    talk: [[101, '护垫选轻薄还是加厚？', [[106, '第一年加厚，之后轻薄']]]],
  },
  ...crowdNotes(60, 420).map((seed, at) => (at % 3 ? seed : { ...seed, by: 1 })),
];

export function plainNotes(studio: Studio) {
  const family = plant(new NoteFamily(studio, 1), SEEDS);
  // Member 1 already likes the first note of author 111, the third seed. The second 1 is the time
  // of the like, not a count; the note then shows 213 + 1 = 214 likes.
  family.notes.find(note => note.user_id === 111)?.liked.set(1, 1);
  return family;
}
