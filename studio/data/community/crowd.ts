/*
 * Generates large numbers of notes and comments from a few phrases. Everything is computed from
 * the position, without chance, so the same arguments give the same texts, authors and likes each
 * time.
 */
import type { NoteSeed, Talk } from './seeds.ts';

const STARTS = [
  '清晨六点半',
  '午休的二十分钟',
  '下班以后',
  '雨停的时候',
  '孩子睡着之后',
  '周末的空教室',
  '出差的酒店里',
];
const DEEDS = [
  '把八拍擦地做到了第三遍才不抢拍',
  '对着镜子找了很久的重心',
  '终于记住了慢板的后半段',
  '只练了手位，肩膀却轻了很多',
  '和朋友一起数拍子，数着数着笑场了',
];
const ENDS = ['明天继续。', '比昨天多坚持了一分钟。', '老师说进步在看不见的地方。', '给自己盖一个小红花。'];
const ANSWERS = [
  '一起加油！',
  '看得我也想去把杆旁站一会儿',
  '这个节奏刚刚好',
  '求教室地址',
  '脚背好看',
  '已收藏，晚上照着练',
];

/**
 * Starts again at the beginning when the position runs past the end of the list.
 */
const pick = (words: readonly string[], at: number) => words[at % words.length] ?? '';
/**
 * Gives ids from 101 to 116. Since 7 and 16 share no factor, 16 neighbours in a row have 16
 * different authors: 101, 108, 115, 106 and so on.
 */
const author = (at: number) => 101 + ((at * 7) % 16);

/** A note so long that a list folds it. */
export const LONG_TEXT = [
  '写给半年前的自己：',
  '第一节课你会站在最后一排，跟不上任何一个组合，回家路上认真地想要退课。请不要退。',
  '第三周你会发现大腿外侧的肌肉原来一直在代替别人工作；第五周，老师走过来轻轻按了一下你的肋骨，你第一次知道“往上长”是什么意思。',
  '第二个月你会买错鞋，大了半码，在旋转的时候飞出去。没有人笑你，后排的姐姐帮你捡了回来，你们后来成了每周三一起吃面的朋友。',
  '第四个月你会遇到平台期，觉得每天都在原地。请把那几天的视频留下来，两个月以后再看，你会看见自己看不见的东西。',
  '现在是第六个月，我刚刚在中间完整地做完一遍慢板，没有扶任何东西。',
].join('\n');

/** Answers of many people: under the latest there are replies for more than a page. */
export const crowdTalk = (count: number): Talk[] =>
  Array.from({ length: count }, (_, at): Talk => {
    // Of 1000 answers the last gets 45 replies and every ninth, from the first on, gets 5. The
    // test for more than 2 spares the short talks under generated notes the long thread.
    const replies = count > 2 && at === count - 1 ? 45 : at % 9 === 0 ? 5 : 0;
    return [
      author(at),
      `${pick(ANSWERS, at * 5)}${at % 4 ? '' : ` 第 ${at + 1} 天见`}`,
      Array.from({ length: replies }, (_, place): Talk => [author(at + place + 1), pick(ANSWERS, place)]),
    ];
  });

/** Notes of everyday practice, an hour and a half apart. */
export const crowdNotes = (count: number, from: number, more: NoteSeed['more'] = {}): NoteSeed[] =>
  Array.from({ length: count }, (_, at) => ({
    by: author(at),
    hoursAgo: from + at * 1.5,
    text: at % 12 === 5 ? LONG_TEXT : `${pick(STARTS, at)}，${pick(DEEDS, at * 3)}。${pick(ENDS, at)}`,
    images: [1, 0, 3, 2, 1, 9, 4][at % 7],
    likes: (at * 13) % 90,
    talk: at % 6 ? [] : crowdTalk(2),
    more,
  }));
