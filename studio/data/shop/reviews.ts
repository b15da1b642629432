import type { Member, Studio } from '../../studio.ts';
import { DAY, now } from '../clock.ts';
import type { Goods } from './goods.ts';
import { REVIEWS } from './samples.ts';

export interface Review {
  id: number;
  goodsId: number;
  memberId: number;
  orderGoodsId: number;
  avatar: string | null;
  nickname: string;
  create_time: number;
  score: number;
  content: string;
  images: string[];
  reply_content: string;
  reply_time: number;
  additional_content: string;
  additional_images?: string[];
  additional_time: number;
  reply_content2: string;
  reply_time2: number;
}

const noAnswer = {
  images: [],
  reply_content: '',
  reply_time: 0,
  additional_content: '',
  additional_time: 0,
  reply_content2: '',
  reply_time2: 0,
};

function samples(goodsId: number): Review[] {
  const count = (goodsId * 5) % (REVIEWS.length + 1);
  return Array.from({ length: count }, (_, n) => {
    const {
      later = '',
      reply = '',
      ...review
    } = REVIEWS[(goodsId + n) % REVIEWS.length] ?? {
      nickname: '',
      score: 5,
      content: '',
    };
    const create_time = now() - (n * 9 + goodsId) * DAY;
    const photos = n % 3 === 0 ? [1, 2, 3] : [];
    return {
      ...noAnswer,
      ...review,
      id: goodsId * 100 + n,
      goodsId,
      memberId: 0,
      orderGoodsId: 0,
      avatar: `/media/picture/buyer-${(goodsId + n) % 7}-120x120.png`,
      create_time,
      images: photos.map(photo => `/media/picture/review-${goodsId}-${n}-${photo}-600x600.png`),
      reply_content: reply,
      reply_time: reply ? create_time + DAY / 2 : 0,
      additional_content: later,
      additional_time: later ? create_time + 30 * DAY : 0,
    };
  });
}

/** What buyers wrote about the goods, the newest first. */
export const reviews = (_studio: Studio) => {
  const all = new Map<number, Review[]>();
  let count = 100_000;

  function of(goodsId: number): Review[] {
    const found = all.get(goodsId) ?? samples(goodsId);
    all.set(goodsId, found);
    return found;
  }

  function add(member: Member, goods: Goods, orderGoodsId: number, written: Partial<Review>) {
    of(goods.id).unshift({
      ...noAnswer,
      id: ++count,
      goodsId: goods.id,
      memberId: member.id,
      orderGoodsId,
      avatar: member.avatar,
      nickname: member.nickname,
      create_time: now(),
      score: 5,
      content: '',
      ...written,
    });
  }

  const by = (member: Member) => [...all.values()].flat().filter(one => one.memberId === member.id);

  return { of, add, by };
};
