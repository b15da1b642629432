/*
 * Defines the membership cards on sale and keeps those that members hold. A purchase goes through
 * `grant`, which either adds a card or extends a running one of the same kind; the other functions
 * read the resulting list or end its cards. Times are in seconds, and an end of 0 stands for a
 * card that does not run out, so code that compares ends must treat 0 apart.
 */
import { type Member, SAMPLE_MEMBER, SAMPLE_TEACHER, type Studio } from '../studio.ts';
import { DAY, now } from './clock.ts';
import { barreOnly, everything, type MusicBenefits, yearly } from './music/benefits.ts';

export interface Card {
  id: number;
  title: string;
  img: string;
  description: string;
  price: string;
  line_price: string;
  /** 1 holds for good, 2 for `valid_days`. */
  valid_time_choice: number;
  /**
   * Not used for the end of a card that holds for good; the lifetime card has 0 here.
   */
  valid_days: number;
  /** 1 all lessons, 2 those of `category_ids`, 3 those of `lesson_ids`. */
  lesson_select_mode: number;
  category_ids: number[];
  lesson_ids: number[];
  discount_choice: number;
  /**
   * In tenths of the price, as Chinese shops state it: "9.00" leaves 90 percent to pay, "8.50"
   * leaves 85.
   */
  discount_rate: string;
  free_freight_choice: number;
  content: string;
  music_benefits: MusicBenefits | null;
}

export interface HeldCard {
  member_card_user_id: number;
  card: Card;
  start: number;
  /**
   * Zero when the card holds for good.
   */
  end: number;
  order: { pay_sn: string; payment_code: string; pay_amount: string; create_time: number };
}

/**
 * Fills in a one-year card for all lessons without discount; `rest` comes last and so overrides
 * these defaults.
 */
const card = (id: number, title: string, price: string, rest: Partial<Card>): Card => ({
  id,
  title,
  price,
  img: `/media/picture/member-card-${id}-690x400.png`,
  description: '',
  line_price: price,
  valid_time_choice: 2,
  valid_days: 365,
  lesson_select_mode: 1,
  category_ids: [],
  lesson_ids: [],
  discount_choice: 0,
  discount_rate: '0.00',
  free_freight_choice: 0,
  content: `<p>${title}自开通之日起生效，视频课程、音乐曲库与商城权益同时开放。</p>`,
  music_benefits: null,
  ...rest,
});

export const CARDS: Card[] = [
  card(1, '芭蕾年度会员', '1688.00', {
    description: '全部视频课程与音乐曲库，商城九折',
    line_price: '1988.00',
    music_benefits: yearly,
    discount_choice: 1,
    discount_rate: '9.00',
    free_freight_choice: 1,
  }),
  card(2, '基础训练季卡', '398.00', {
    description: '把杆与柔韧类课程，90 天',
    line_price: '468.00',
    valid_days: 90,
    lesson_select_mode: 2,
    category_ids: [2, 5],
    music_benefits: barreOnly,
  }),
  card(3, '足尖专题卡', '268.00', {
    description: '足尖入门与变奏示范，30 天',
    valid_days: 30,
    lesson_select_mode: 3,
    lesson_ids: [3, 10],
  }),
  card(4, '终身芭蕾会员', '6880.00', {
    description: '全部课程长期有效，商城八五折并包邮',
    line_price: '8880.00',
    music_benefits: everything,
    valid_time_choice: 1,
    valid_days: 0,
    discount_choice: 1,
    discount_rate: '8.50',
    free_freight_choice: 1,
  }),
];

/** Whether a card opens a lesson. */
export const opens = (
  { lesson_select_mode, category_ids, lesson_ids }: Card,
  { id, category_id }: { id: number; category_id: number },
) => lesson_select_mode === 1 || category_ids.includes(category_id) || lesson_ids.includes(id);

/** The membership cards that members hold, the newest first. */
export const heldCards = (_studio: Studio) => {
  const all = new Map<number, HeldCard[]>();
  let count = 0;
  const of = (member: Member) => all.get(member.id) ?? [];

  // Buying a card again while it runs adds to its end and keeps its first start. With 10 days
  // left, another 90-day card ends 100 days from now. The new record replaces the old one and has
  // a new `member_card_user_id`.
  function grant(member: Member, bought: Card, order: HeldCard['order'], start = now()): HeldCard {
    // Compares by identity, so `bought` must be the object from `CARDS`; a copy would not be
    // recognised as a renewal.
    const before = of(member).find(one => one.card === bought && one.end > start);
    const from = before ? before.end : start;
    const held: HeldCard = {
      member_card_user_id: ++count,
      card: bought,
      start: before?.start ?? start,
      end: bought.valid_time_choice === 1 ? 0 : from + bought.valid_days * DAY,
      order,
    };
    all.set(member.id, [held, ...of(member).filter(one => one !== before)]);
    return held;
  }

  const active = (held: HeldCard) => held.end === 0 || held.end > now();
  // Gives one expired and two running cards: the 30-day card bought 200 days ago is over, the
  // yearly one has 245 days left and the teacher's 90-day one has 30. The sample member's older
  // card is granted first to keep the newest in front.
  for (const [holder, id, age, payment_code] of [
    [SAMPLE_MEMBER, 3, 200, 'wechat'],
    [SAMPLE_MEMBER, 1, 120, 'alipay'],
    [SAMPLE_TEACHER, 2, 60, 'apple_pay'],
  ] as const) {
    const bought = CARDS.find(one => one.id === id) as Card;
    const create_time = now() - age * DAY;
    const order = { pay_sn: `HY20260${id}01`, payment_code, pay_amount: bought.price, create_time };
    grant(holder, bought, order, create_time);
  }

  const record = (held: HeldCard) => ({
    ...held.card,
    member_card_user_id: held.member_card_user_id,
    member_card_id: held.card.id,
    status: active(held) ? 'active' : 'expired',
    expire_start_time: held.start,
    expire_end_time: held.end,
  });

  return {
    of,
    grant,
    active,
    record,
    // The newest running card wins when a member holds several.
    current: (member: Member) => of(member).find(active),
    /** Ends every card, as when a member is given the money back. */
    endAll() {
      // A past time is needed here, because 0 would make the cards last for good.
      for (const one of [...all.values()].flat()) one.end = now() - 1;
    },
  };
};
