/*
 * Checks the texts that describe a card: its benefits in the shop, its term and its benefits in
 * music. Small literal cards go straight into the functions, and the expected arrays fix the order
 * of the entries as well as their wording.
 */
import type { MusicBenefits } from '@/services/memberCard';
import { benefitsOf, musicBenefitsOf, termOf } from './cardTexts';

test('what a card gives in the shop', () => {
  // '8.50' goes through Number and so reads 8.5, while '0.00' becomes 0 and drops the discount
  // even with discount_choice 1.
  const titles = (card: object) => benefitsOf({ title: '季卡', ...card }).map(({ text }) => text);
  expect(titles({ discount_choice: 1, discount_rate: '8.50', free_freight_choice: 1 })).toEqual([
    '畅享本卡专属权益',
    '会员价 8.5 折',
    '订单免运费',
  ]);
  expect(titles({ lesson_select_mode: 1, discount_choice: 1, discount_rate: '0.00' })).toEqual([
    '解锁全站所有课程',
  ]);
  expect(titles({ discount_rate: '8.50' })).toEqual(['畅享本卡专属权益']);
  expect(titles({ member_card_user_id: 1, discount_rate: '8.50' })).toEqual([
    '畅享本卡专属权益',
    '会员价 8.5 折',
  ]);
});

test.each([
  [{ valid_time_choice: 1, valid_days: 0 }, '永久有效'],
  [{ valid_time_choice: 2, valid_days: 90 }, '有效期 90 天'],
  [{ valid_time_choice: 2 }, ''],
  [{}, ''],
])('a card on sale with %j holds: %s', (term, told) =>
  expect(termOf({ id: 1, title: '季卡', price: 1, ...term })).toBe(told),
);

test('what a card gives in music, with its limits', () => {
  // The keys stand in another order than the expected titles, because the table in cardTexts sets
  // the order.
  const music_benefits: MusicBenefits = {
    scope: 'albums',
    capabilities: {
      'music.playlist': { limit: 20, tracks_per_list: 200 },
      'music.full_play': { limit: 0 },
      'music.unheard_of': { limit: 0 },
    },
  };
  expect(musicBenefitsOf({ title: '季卡', music_benefits })).toEqual([
    { title: '指定专辑' },
    { title: '完整播放', text: '不限' },
    { title: '歌单', text: '数量上限 20 · 每单歌曲数 200' },
  ]);
  expect(musicBenefitsOf({ title: '季卡', music_benefits: null })).toEqual([]);
  expect(musicBenefitsOf({ title: '季卡', music_benefits: {} as MusicBenefits })).toEqual([]);
});
