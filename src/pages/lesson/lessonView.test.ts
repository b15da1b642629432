/*
 * Checks when a lesson is offered for sale, with each record tried once without and once with a
 * purchase.
 */
import type { LessonRecord } from '@/services/lesson';
import { isForSale } from './lessonView';

/**
 * Has a price but no contents, so its sections are unknown; live below has an empty list instead,
 * which makes the channel's address decide.
 */
const lesson = { id: 7, title: '把杆', img: '', is_pay: 1, pay_amount: '99.00' };
const live = { ...lesson, contents: [], polyv_live_channel: null };
const closed = { id: 701, title: '站姿', url: '', can_play: false };

test.each<[string, LessonRecord, boolean]>([
  ['closed', { ...lesson, contents: [closed] }, true],
  ['opened by a card', { ...lesson, contents: [{ ...closed, can_play: true, url: 'a' }] }, false],
  ['without its sections', lesson, false],
  ['without the rights', { ...lesson, contents: [{ id: 701, title: '站姿', url: 'a' }] }, false],
  ['without its price', { ...lesson, pay_amount: undefined, contents: [closed] }, false],
  ['broadcast without videos', { ...live, polyv_live_channel: { watchStatus: 'live', url: '' } }, true],
  ['broadcast to a card', { ...live, polyv_live_channel: { watchStatus: 'live', url: 'a' } }, false],
  ['without videos or a broadcast', live, false],
  ['free', { ...lesson, is_pay: 0, contents: [closed] }, false],
])('whether a lesson %s is for sale', (_, record, forSale) => {
  expect(isForSale(record, [])).toBe(forSale);
  // The key belongs to lesson 7 above; once it is among the purchases, no record is for sale.
  expect(isForSale(record, ['1_7'])).toBe(false);
});
