import { type Member, SAMPLE_MEMBER, type Studio } from '../studio.ts';
import { DAY, HOUR, now } from './clock.ts';

interface Body {
  title: string;
  description: string;
  cover?: string;
  action?: { name: string; param?: Record<string, unknown> };
}

export interface Message {
  id: number;
  member_id: number;
  channel_sign: number;
  /** 1 order, 2 activity, 3 system. */
  template_sign: number;
  create_time: number;
  read_state: number;
  body: Body;
}

const SAMPLES: [template: number, body: Body][] = [
  [
    1,
    {
      title: '您的订单已发货',
      description: '连体练功服与袜裤已由顺丰发出，请留意查收。',
      cover: '/media/picture/goods-1-200x200.png',
      action: { name: 'order.detail', param: { id: 5 } },
    },
  ],
  [
    2,
    {
      title: '秋季汇演《四季》',
      description: '会员可预留两张亲友票，先到先得。',
      cover: '/media/picture/activity-1-700x300.png',
      action: { name: 'page.detail', param: { id: 12 } },
    },
  ],
  [
    3,
    {
      title: '积分到账',
      description: '本周打卡满五天，奖励 20 积分。',
      action: { name: 'points.receive', param: { id: 1 } },
    },
  ],
  [
    3,
    {
      title: '会员权益提醒',
      description: '您的年度会员已开通，视频课程与音乐曲库全部开放。',
      action: { name: 'memberCard.reward', param: { id: 1 } },
    },
  ],
  [3, { title: '静安店元旦营业时间', description: '1 月 1 日 13:00 起开放，早课顺延至 2 日。' }],
  [
    1,
    {
      title: '退货申请已收到',
      description: '连体练功服的退货申请正在处理，请留意进度。',
      action: { name: 'refund.detail', param: { id: 1 } },
    },
  ],
  [
    3,
    {
      title: '收到新的评论',
      description: '陈可一 在您关注的打卡下留言：41 天！向你看齐',
      action: { name: 'checkinMicroblog.comment', param: { type: 1, id: 5006, microblog_id: 5001 } },
    },
  ],
  [
    3,
    {
      title: '收到一份礼物',
      description: '一只工作室纪念帆布包等您领取，请填写收货地址。',
      action: { name: 'gift.reward', param: { id: 1 } },
    },
  ],
  [
    2,
    {
      title: '一月打卡挑战',
      description: '连续打卡二十一天，赢取限定勋章。',
      action: { name: 'checkin.detail', param: { id: 1 } },
    },
  ],
  [
    3,
    {
      title: '代言人资格调整',
      description: '您的代言人资格已到期。',
      action: { name: 'distributor.unbecome' },
    },
  ],
];

const NOTIFICATIONS = 3;

/** What the studio has told its members, the newest first. */
export const messages = (_studio: Studio) => {
  const all: Message[] = [];
  function send(member: Member, template_sign: number, body: Body, create_time = now(), read_state = 0) {
    const id = all.length + 1;
    all.unshift({
      id,
      member_id: member.id,
      channel_sign: NOTIFICATIONS,
      template_sign,
      create_time,
      read_state,
      body,
    });
  }
  for (let i = 27; i >= 0; i--) {
    const [template, body] = SAMPLES[i % SAMPLES.length] ?? [3, { title: '', description: '' }];
    send(SAMPLE_MEMBER, template, body, now() - i * 2 * DAY - 3 * HOUR, i < 4 ? 0 : 1);
  }
  return { send, of: (member: Member) => all.filter(one => one.member_id === member.id) };
};
