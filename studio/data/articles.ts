/*
 * Turns short article seeds into the records that a reader gets. The marked paragraphs of a seed
 * become HTML, and its age in days becomes a creation time. Ages are counted back from the clock
 * at the time of the call, so the articles look equally fresh whenever the list is built. An
 * article with an outside page has a link and an empty content.
 */
import { DAY, now } from './clock.ts';

interface ArticleSeed {
  title: string;
  description: string;
  category_id: number;
  /**
   * Whole days before the present; 3 gives a creation time 259200 seconds back.
   */
  daysAgo: number;
  /** Paragraphs; "#" begins a heading, "!" stands for a picture with its caption, "@" for a video. */
  text?: string[];
  /** An outside page in place of a text. */
  url?: string;
}

/** Categories: 1 training, 2 shoes and clothes, 3 stage and history, 4 studio news. */
const SEEDS: ArticleSeed[] = [
  {
    title: '成人零基础学芭蕾，第一节课会发生什么',
    description: '从换鞋到谢幕，把第一节课的九十分钟讲给你听。',
    category_id: 1,
    daysAgo: 1,
    text: [
      '很多人把第一次走进教室的那一步，排练了好几个月。其实教室里没有人在看你，大家都在看镜子里的自己。',
      '!把杆是第一节课最好的朋友',
      '#前二十分钟：热身',
      '老师会从呼吸和站姿开始。你会知道什么是“头顶有一根线”，也会发现原来站着就能出汗。',
      '@first-class-20s',
      '#中间四十分钟：把杆',
      '蹲、擦地、小踢腿。动作不多，每个都会重复。记不住没有关系，前后都有同学，看着做就好。',
      '#最后三十分钟：离开把杆',
      '几个手位，一段行进，最后是屈膝礼。向老师、向琴师，也向今天的自己。',
      '带一双软鞋、一瓶水和合身的衣服就够了。头发扎起来，剩下的交给我们。',
    ],
  },
  {
    title: '什么时候可以穿足尖鞋？先看这五个标准',
    description: '不是年龄，也不是勇气，是身体准备好了没有。',
    category_id: 2,
    daysAgo: 3,
    text: [
      '“老师，我什么时候能上足尖？”这是教室里被问得最多的问题。我们用五个标准来回答。',
      '#一、稳定训练两年以上',
      '每周至少两次课，基本功的习惯已经留在身体里。',
      '#二、单脚半脚尖站立十五秒',
      '不扶把杆，脚踝不晃，骨盆不歪。',
      '!评估时老师会从侧面看脚背与小腿的连线',
      '#三、脚背与脚踝的活动度',
      '绷脚时，小腿前侧到脚背能连成一条线。',
      '#四、核心能托住身体',
      '站上足尖靠的不是脚趾，是整个身体向上的力量。',
      '#五、没有未愈的伤',
      '有任何疼痛，都先休息，再评估。',
      '每月第一个周日有免费的足尖评估，可在“约课”里预约。',
    ],
  },
  {
    title: '《天鹅湖》为什么有四个结局',
    description: '同一段音乐，不同的编舞家给了它不同的天亮。',
    category_id: 3,
    daysAgo: 6,
    text: [
      '第一次看《天鹅湖》的人，往往会和朋友争论结局：王子和奥杰塔到底有没有在一起？答案是，都对。',
      '!第四幕的湖畔，群舞是真正的主角',
      '#相拥而逝',
      '两人投湖，爱情打破了魔咒，也带走了他们。',
      '#战胜魔王',
      '王子折断魔王的翅膀，天鹅们在晨光里变回少女。',
      '#只剩王子',
      '奥杰塔永远是天鹅，王子独自留在岸边。',
      '#一场梦',
      '大幕落下，王子醒来，湖面什么也没有。',
      '下次去剧院之前，不妨先猜一猜，今晚会是哪一个天亮。',
    ],
  },
  {
    title: '练完腿酸怎么办？十分钟恢复清单',
    description: '泡沫轴、毛巾、一面墙，在家就能做。',
    category_id: 1,
    daysAgo: 9,
    text: [
      '酸痛一般在训练后一到两天出现，是肌肉在适应。下面的清单按顺序做，十分钟刚刚好。',
      '#小腿：泡沫轴两分钟',
      '从脚踝滚到膝窝下方，痛点停留五次呼吸。',
      '#大腿前侧：侧卧拉伸',
      '左右各一分钟，膝盖并拢，不要塌腰。',
      '#靠墙抬腿',
      '臀部贴墙，双腿向上，安静地待三分钟。',
      '如果是尖锐的刺痛，或休息三天仍没有好转，请停课并咨询医生。',
    ],
  },
  {
    title: '秋季汇演《四季》选角结果公布',
    description: '感谢每一位来试演的同学，排练从本周六开始。',
    category_id: 4,
    daysAgo: 12,
    text: [
      '本次试演共有六十八位会员参加，评审老师看了整整两天。',
      '!试演当天的三号教室',
      '#排练安排',
      '群舞每周六下午两点，独舞与双人舞由老师单独通知。首次排练请提前十五分钟到场量尺寸。',
      '#没有入选的同学',
      '幕后同样需要你：舞台监督、服装、化妆与摄影志愿者正在招募，请在前台登记。',
    ],
  },
  {
    title: '把杆音乐里的秘密：为什么总是八拍',
    description: '琴师林老师聊聊她在教室里的二十年。',
    category_id: 3,
    daysAgo: 16,
    text: [
      '“我弹给呼吸听，不是弹给脚听。”林老师说。',
      '八拍像一句完整的话，舞者在第四拍换气，在第八拍放下。蹲的音乐要有重量，擦地的音乐要有方向。',
      '!琴房的老钢琴，和教室同岁',
      '下次上课，试着先听两小节再动。你会发现，动作早就写在音乐里了。',
    ],
  },
  {
    title: '练功服怎么选：合身比好看更重要',
    description: '面料、领型和尺码，一篇讲清楚。',
    category_id: 2,
    daysAgo: 21,
    text: [
      '老师需要看到你的髋、膝和肩胛，所以合身的连体服不是形式，是工具。',
      '#面料',
      '夏天选含棉的，冬天选厚一点的锦纶。第一件建议买黑色。',
      '#尺码',
      '量躯干围：从肩颈点绕过裆部回到肩颈点。两个尺码之间选大的。',
    ],
  },
  {
    title: '冬季课表与假期安排',
    description: '各门店营业时间与停课日期一览。',
    category_id: 4,
    daysAgo: 27,
    text: [
      '假期期间各门店照常营业，部分课程时间有调整，请以“约课”中的课表为准。',
      '有效期内的课时包将自动顺延三天。',
    ],
  },
  {
    title: '世界芭蕾日：二十四小时后台直播回顾',
    description: '在浏览器中观看完整回顾。',
    category_id: 3,
    daysAgo: 33,
    url: 'https://www.orvelle.example/world-ballet-day',
  },
];

/**
 * Renders each line by its first character and joins the results without a separator. Lines go in
 * unescaped, so markup in a seed takes effect, and a straight double quote in a caption would end
 * the `alt` attribute early.
 */
const html = (id: number, lines: string[]) =>
  lines
    .map((line, index) => {
      if (line.startsWith('#')) return `<h3>${line.slice(1)}</h3>`;
      if (line.startsWith('@')) return `<video controls src="/media/video/${line.slice(1)}.mp4"></video>`;
      if (!line.startsWith('!')) return `<p>${line}</p>`;
      // The index counts all lines, not just pictures. The picture of the second article is its
      // sixth line and so gets article-2-5-1200x800.png; adding a line above it changes that name.
      const picture = `/media/picture/article-${id}-${index}-1200x800.png`;
      // The caption serves twice, as the alternative text and as a paragraph under the picture.
      return `<p><img src="${picture}" alt="${line.slice(1)}"></p><p>${line.slice(1)}</p>`;
    })
    .join('');

/**
 * Ids follow the order of the seeds, so a seed put in front shifts the ids and pictures of the
 * rest. `daysAgo` and `text` are taken out here and do not reach the record; `url` is put back, as
 * an empty string where the seed has none.
 */
export const articles = () =>
  SEEDS.map(({ daysAgo, text = [], url = '', ...article }, index) => ({
    id: index + 1,
    ...article,
    img: `/media/picture/article-${index + 1}-600x600.png`,
    create_time: now() - daysAgo * DAY,
    content_type: url ? 1 : 0,
    url,
    content: html(index + 1, text),
  }));
