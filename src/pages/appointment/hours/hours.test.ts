/*
 * Checks the figures and texts of packages and the grouping and wording of the ledger. The cases
 * centre on what is easily told wrongly: values that are unknown rather than zero, lapsed or term
 * packages, and days that differ between UTC and the store.
 */
import type { HourPackage } from '../shared/api/records';
import { byMonth, entryTexts, ledgerFilterQuery, ledgerTypeText } from './ledgerView';
import { packageTexts, packageTotals } from './packageView';

const one = (more: Partial<HourPackage>): HourPackage => ({
  id: 1,
  state: 1,
  totalHours: 10,
  availableHours: 7.5,
  occupiedHours: 0.5,
  unconsumedHours: 8,
  ...more,
});
/**
 * The values come in the order of the tiles: left, total, expiring, frozen, issued and held by
 * bookings.
 */
const values = (packages?: HourPackage[]) => packageTotals(packages, 0).map(({ value }) => value);

// Two packages with 8 hours left give 16, and state 2 counts as frozen. An expired one adds
// nothing to what is left but still its 10 hours to the total. Term packages stay out of the sums,
// which gives 0, whereas one missing occupiedHours makes both settled figures unknown.
test.each([
  ['hours', [one({}), one({ state: 2 })], ['16 课时', '20 课时', '0', '1', '20 课时', '1 课时']],
  ['an expired one', [one({}), one({ state: 4 })], ['8 课时', '20 课时', '0', '0', '20 课时', '1 课时']],
  ['only terms', [one({ usageMode: 2 })], ['0 课时', '0 课时', '0', '0', '0 课时', '0 课时']],
  ['an unknown part', [one({ occupiedHours: undefined })], ['--', '10 课时', '0', '0', '10 课时', '--']],
  ['no packages', [], ['--', '0 课时', '0', '0', '0 课时', '--']],
])('totals of %s', (_, packages, expected) => {
  expect(values(packages)).toEqual(expected);
});

// The set folds all six values into one, so a single real figure among them would fail the test.
test('no figure is told of packages that could not be read', () =>
  expect(new Set(values())).toEqual(new Set(['--'])));

test('a package tells its hours and the store day on which it ends', () => {
  // 16:00 UTC is midnight of the next day in Shanghai, hence the first of April.
  expect(packageTexts(one({ expireAt: '2026-03-31T16:00:00Z' }), 'Asia/Shanghai')).toEqual({
    expiry: '2026-04-01',
    available: '可用 7.5 / 10 课时',
    share: 0.75,
    occupied: '0.5 课时',
    unconsumed: '8 课时',
  });
  expect(packageTexts(one({ state: 4 }))).toMatchObject({
    available: '可用 0 / 10 课时',
    share: 0,
    unconsumed: '0 课时',
  });
  expect(packageTexts(one({ usageMode: 2 }))).toMatchObject({ expiry: '-', occupied: '--' });
});

// Row 1 is 01:30 on 1 April in Shanghai though still March in UTC, so it shares a month with row
// 3. April leads because its first row came first, and row 3 moves up beside row 1, ahead of row
// 2.
test('the ledger by months, in the order of the server', () => {
  const row = (id: number, createdAt?: string, changeHours?: number) => ({ id, createdAt, changeHours });
  const entries = byMonth(
    [
      row(1, '2026-03-31T17:30:00Z', 2),
      { ...row(2, '2026-03-02T01:00:00Z', -1.5), eventType: 200, balanceAfter: 8, remark: '上课扣减' },
      row(3, '2026-04-01T02:00:00Z'),
      row(4),
    ],
    'Asia/Shanghai',
  );
  const told = entries.map(entry => {
    const { change, text } = entryTexts(entry, 'Asia/Shanghai');
    return [entry.month, change, text, entry.closes];
  });
  expect(told).toEqual([
    ['2026年04月', '+2 课时', '流水 · 2026-04-01 01:30 · 余额 0 课时', false],
    [undefined, '0 课时', '流水 · 2026-04-01 10:00 · 余额 0 课时', true],
    ['2026年03月', '-1.5 课时', '扣减 · 2026-03-02 09:00 · 余额 8 课时', true],
    ['未记录月份', '0 课时', '流水 · - · 余额 0 课时', true],
  ]);
  expect(entries.map(({ end }) => end)).toEqual([false, false, false, true]);
});

test('the types of movements', () => {
  // A type given as text is matched as a number; an unlisted or missing one gets the general word,
  // not the title of the filter for all.
  expect([100, '400', 7, undefined].map(ledgerTypeText)).toEqual(['开通', '调整', '流水', '流水']);
  // toEqual ignores undefined properties, so an eventType of undefined passes as an empty object.
  expect([ledgerFilterQuery('refund'), ledgerFilterQuery('all')]).toEqual([{ eventType: 300 }, {}]);
});
