/*
 * Derives a repeatable choice of sample reviews from the goods id alone, with only the dates
 * moving along with the clock.
 */
import { DAY, now } from '../clock.ts';
import { REVIEWS } from './samples.ts';

/** What buyers wrote about a goods, the newest first: other reviews, and another number of them, for each. */
export const reviewsOf = (goodsId: number) => {
  const first = goodsId % REVIEWS.length;
  // Runs from 0 to the full number of samples. With seven of them, goods 10 starts at index 3 and
  // shows 2, and goods 8 shows none.
  const count = (goodsId * 5) % (REVIEWS.length + 1);
  return [...REVIEWS.slice(first), ...REVIEWS.slice(0, first)]
    .slice(0, count)
    .map(({ later = '', reply = '', ...review }, n) => {
      const create_time = now() - (n * 9 + goodsId) * DAY;
      const photos = n % 3 === 0 ? [1, 2, 3] : [];
      return {
        ...review,
        id: goodsId * 100 + n,
        avatar: `/media/picture/buyer-${(goodsId + n) % 7}-120x120.png`,
        create_time,
        images: photos.map(photo => `/media/picture/review-${goodsId}-${n}-${photo}-600x600.png`),
        reply_content: reply,
        reply_time: reply ? create_time + DAY / 2 : 0,
        additional_content: later,
        additional_time: later ? create_time + 30 * DAY : 0,
      };
    });
};
