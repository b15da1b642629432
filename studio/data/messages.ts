/*
 * Turns a table of sample notices into message records and hands them to the sample member alone;
 * everyone else gets an empty list. Position in the table decides id, age and read state, so new
 * samples belong at the top if they are to be the newest.
 */
import { type Member, SAMPLE_MEMBER } from '../studio.ts';
import { DAY, HOUR, now } from './clock.ts';

const ORDER = 1;
const ACTIVITY = 2;
const SYSTEM = 3;
const NOTIFICATIONS = 3;

type Sample = [
  template: number,
  title: string,
  description: string,
  action?: string,
  param?: Record<string, unknown>,
  cover?: string,
];

const SAMPLES: Sample[] = [
  [
    ORDER,
    '您的订单已发货',
    '连体练功服与袜裤已由顺丰发出，请留意查收。',
    'order.detail',
    { id: 5 },
    'goods-1-200x200',
  ],
  [
    ACTIVITY,
    '秋季汇演《四季》',
    '会员可预留两张亲友票，先到先得。',
    'page.detail',
    { id: 12 },
    'activity-1-700x300',
  ],
  [SYSTEM, '积分到账', '本周打卡满五天，奖励 20 积分。', 'points.receive', { id: 1 }],
  [
    SYSTEM,
    '会员权益提醒',
    '您的年度会员已开通，视频课程与音乐曲库全部开放。',
    'memberCard.reward',
    { id: 1 },
  ],
  [SYSTEM, '静安店元旦营业时间', '1 月 1 日 13:00 起开放，早课顺延至 2 日。'],
  [ORDER, '退货申请已收到', '连体练功服的退货申请正在处理，请留意进度。', 'refund.detail', { id: 1 }],
  [
    SYSTEM,
    '收到新的评论',
    '陈可一 在您关注的打卡下留言：41 天！向你看齐',
    'checkinMicroblog.comment',
    { type: 1, id: 5006, microblog_id: 5001 },
  ],
  [SYSTEM, '收到一份礼物', '一只工作室纪念帆布包等您领取，请填写收货地址。', 'gift.reward', { id: 1 }],
  [ACTIVITY, '一月打卡挑战', '连续打卡二十一天，赢取限定勋章。', 'checkin.detail', { id: 1 }],
  [SYSTEM, '代言人资格调整', '您的代言人资格已到期。', 'distributor.unbecome'],
];

/** What the studio has told its members, the newest first. */
export const messages = () => {
  // Ids run down as age goes up: the first of ten gets id 10 and is 3 hours old, the second gets 9
  // and is 2 days and 3 hours old. Samples without a cover or action leave that field undefined.
  const all = SAMPLES.map(([template_sign, title, description, name, param, cover], index) => ({
    id: SAMPLES.length - index,
    channel_sign: NOTIFICATIONS,
    template_sign,
    create_time: now() - index * 2 * DAY - 3 * HOUR,
    read_state: index < 4 ? 0 : 1,
    body: {
      title,
      description,
      cover: cover && `/media/picture/${cover}.png`,
      action: name && { name, param },
    },
  }));
  // The sample member gets the same array on every call, so a change made to a record is still
  // there at the next call.
  return { of: (member: Member) => (member.id === SAMPLE_MEMBER.id ? all : []) };
};
