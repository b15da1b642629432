/*
 * Pins down the workbench's pure parts, without drawing a screen or sending a request: the wording
 * of times and codes, the choice of the store and the life of a form's key. The clock is passed in
 * as a number, so the results don't depend on when the tests run.
 */
import type { AppointmentStore } from '../shared/api/records';
import { FormKey } from './formKey';
import { placeOf } from './useWorkbench';
import {
  adjustmentStateText,
  adjustmentTypeText,
  bookingStatusTone,
  formatRange,
  rosterState,
} from './workbenchTexts';

// Shanghai is eight hours ahead of UTC, so 01:00Z reads 09:00 and 10:00Z reads 18:00. A missing
// end leaves the start alone; a missing start gives "-" even where there is an end.
test.each([
  ['2026-09-09T01:00:00Z', '2026-09-09T10:00:00Z', '09月09日 09:00-18:00'],
  ['2026-09-09T01:00:00Z', '2026-09-11T10:00:00Z', '09月09日 09:00-09月11日 18:00'],
  ['2026-09-09T01:00:00Z', undefined, '09月09日 09:00'],
  [undefined, '2026-09-09T10:00:00Z', '-'],
])('from %s to %s', (start, end, text) => {
  expect(formatRange(start, end, 'Asia/Shanghai')).toBe(text);
});

// Codes may come as numbers or as strings. 9, 7 and undefined stand for codes that the tables
// don't know.
test('codes as they are told', () => {
  expect([1, '2', 3, 9].map(adjustmentTypeText)).toEqual(['改期', '代课', '停课', '调课']);
  expect([100, 300, undefined].map(adjustmentStateText)).toEqual(['待处理', '已失效', '处理中']);
  expect([100, '150', 300, 450, 600, 7].map(bookingStatusTone)).toEqual([
    'green',
    'yellow',
    'grey',
    'green',
    'grey',
    'green',
  ]);
  expect(rosterState({ bookingId: 1, bookingState: '100' }).text).toBe('预约成功');
  expect(rosterState({ bookingId: 1, bookingState: 7 }).text).toBe('处理中');
});

test('the workbench is of the store asked for, or else of one where the teacher teaches', () => {
  const a = { storeKey: 'a' };
  const b = { storeKey: 'b' };
  const storeOf = (stores: AppointmentStore[], currentStore?: AppointmentStore) =>
    placeOf({ stores, teachers: [], currentStore }, 'a').storeId;
  // In turn: the current store b wins over the requested a; with no current store, a is found
  // among the stores; a current store that isn't listed gives way to the first listed, b; with no
  // stores the requested id stays.
  expect([storeOf([a, b], b), storeOf([b, a]), storeOf([b], a), storeOf([])]).toEqual(['b', 'a', 'b', 'a']);
});

test('a form keeps its key until it is dropped or the subject changes', () => {
  const key = new FormKey();
  const take = (subject: string, now: number) => key.take(subject, 'leave-', now);
  expect([take('a', 1), take('a', 2), take('b', 3)]).toEqual(['leave-1', 'leave-1', 'leave-3']);
  key.drop();
  expect(take('b', 4)).toBe('leave-4');
});
