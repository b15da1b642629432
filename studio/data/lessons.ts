/*
 * Builds the sample lessons, their videos and what members own and have watched. Ids, pictures,
 * descriptions and ages are derived from a lesson's place in the seeds, and the videos are then
 * derived from the finished lessons. Each call creates new lists and Maps, so changes to one
 * result do not reach another.
 */
import { DAY, now } from './clock.ts';

type LessonSeed = [title: string, teacher: string, category: number, price: number, watchStatus?: string];

/** Categories: 1 beginners, 2 barre and centre, 3 pointe, 4 children, 5 stretching, 6 live. */
const SEEDS: LessonSeed[] = [
  ['零基础成人芭蕾 · 十二课入门', '苏晚', 1, 299],
  ['把杆二十分钟 · 每日跟练', '程砚', 2, 0],
  ['足尖预备 · 脚踝与脚背力量', '许意', 3, 399],
  ['周三夜读《吉赛尔》', '林以宁', 6, 0, 'live'],
  ['开肩开胯 · 安全打开身体', '周棠', 5, 199],
  ['中间练习 · 从重心到旋转', '程砚', 2, 329],
  ['小小天鹅 · 4–6 岁亲子启蒙', '何牧', 4, 259],
  ['手位与呼吸 · 让手臂会说话', '苏晚', 1, 159],
  ['大师课回放 · 变奏的乐句', '林以宁', 6, 99, 'playback'],
  ['足尖进阶 · 连接与轻盈', '许意', 3, 459],
  ['睡前十分钟拉伸', '周棠', 5, 0],
  ['少儿考级 · 三级全套示范', '何牧', 4, 369],
];

/**
 * A lesson takes 3 + id % 5 titles from the front: lesson 5 has three and lesson 4 all seven.
 * Seven is the most this formula asks for.
 */
const SECTIONS = ['开始之前', '站姿与呼吸', '慢速示范', '跟着音乐', '常见的三个错误', '完整练习', '放松'];

export interface Section {
  id: number;
  title: string;
  vid: string;
  second: number;
  url: string;
  lesson_id: number;
  img: string;
  pay_amount: string;
}

/** The videos of a lesson. */
const sections = (lesson_id: number, img: string, price: number): Section[] =>
  SECTIONS.slice(0, 3 + (lesson_id % 5)).map((title, place) => {
    // Lengths repeat as 10, 20, 30 by place and are part of the file name: the second video of
    // lesson 1 is lesson-1-2-20s, with id 102.
    const second = [10, 20, 30][place % 3] ?? 10;
    const vid = `lesson-${lesson_id}-${place + 1}-${second}s`;
    return {
      id: lesson_id * 100 + place + 1,
      title,
      vid,
      second,
      url: `/media/video/${vid}.mp4`,
      lesson_id,
      img,
      pay_amount: (price / 5).toFixed(2),
    };
  });

const about = (teacher: string, id: number) =>
  `<p>每一节都从呼吸开始，先看清动作，再跟着音乐完整做一遍。${teacher}老师会提醒最容易忽略的细节。</p>` +
  `<p><img src="/media/picture/lesson-room-${id}-750x420.png" alt="练习室"></p>` +
  '<p>练习前请准备软鞋和一把稳固的椅子；感到疼痛时请停下来休息。</p>';

/** The lessons, which of them members have, and how many seconds each has watched this week. */
export function lessons() {
  // Reordering the seeds changes the lesson ids, and with them which lessons the owned entry below
  // means. Ages grow by nine days, 2, 11, 20 and so on, so the list runs from newest to oldest.
  const list = SEEDS.map(([title, teacher_name, category_id, price, watchStatus], index) => ({
    id: index + 1,
    title,
    teacher_name,
    category_id,
    description: `${teacher_name}老师带你慢慢练，随时可以暂停和重看。`,
    content: about(teacher_name, index + 1),
    img: `/media/picture/lesson-${index + 1}-600x600.png`,
    is_pay: price > 0 ? 1 : 0,
    pay_amount: price.toFixed(2),
    create_time: now() - (index * 9 + 2) * DAY,
    polyv_live_channel: watchStatus
      ? { watchStatus, url: `/media/page/${encodeURIComponent(`直播间 ${title}`)}.html` }
      : null,
  }));
  // The price is read back from its text form; a lesson at 299.00 gives videos at 59.80 each.
  const videos = list.flatMap(one => sections(one.id, one.img, Number(one.pay_amount)));
  // Member 1 owns lessons 1 and 5 and has watched 145 minutes, kept as 8700 seconds.
  return { list, videos, owned: new Map([[1, [1, 5]]]), watched: new Map([[1, 145 * 60]]) };
}
