import type { HourLedger } from '../shared/api/records';
import { formatHourWithUnit, nullableText } from '../shared/rules/texts';
import { formatStoreTime } from '../shared/time/classTimes';

export type LedgerFilter = 'all' | 'issue' | 'charge' | 'refund' | 'adjust';

export const ledgerFilters: { key: LedgerFilter; title: string; eventType?: number }[] = [
  { key: 'all', title: '全部' },
  { key: 'issue', title: '开通', eventType: 100 },
  { key: 'charge', title: '扣减', eventType: 200 },
  { key: 'refund', title: '返还', eventType: 300 },
  { key: 'adjust', title: '调整', eventType: 400 },
];

export const ledgerFilterQuery = (filter: LedgerFilter) => ({
  eventType: ledgerFilters.find(({ key }) => key === filter)?.eventType,
});

export const ledgerTypeText = (eventType: unknown): string =>
  ledgerFilters.find(one => one.eventType === Number(eventType))?.title ?? '流水';

/** A movement of class hours with its place in the ledger. */
export interface LedgerEntry extends HourLedger {
  /** It is the first of this month. */
  month?: string;
  /** The last one of its month. */
  closes?: boolean;
  /** The last one of all. */
  end?: boolean;
}

/** The rows by the months they fall in, both in the order in which the server tells them. */
export function byMonth(rows: HourLedger[], timeZone?: string): LedgerEntry[] {
  const months = new Map<string, HourLedger[]>();
  for (const row of rows) {
    const month = formatStoreTime(row.createdAt, timeZone, 'YYYY年MM月');
    months.set(month, [...(months.get(month) ?? []), row]);
  }
  const entries = [...months].flatMap(([month, group]) =>
    group.map((row, i) => ({
      ...row,
      month: i > 0 ? undefined : month === '-' ? '未记录月份' : month,
      closes: i === group.length - 1,
    })),
  );
  return entries.map((entry, i) => ({ ...entry, end: i === entries.length - 1 }));
}

/** What the line of a movement says. */
export function entryTexts(row: HourLedger, timeZone?: string) {
  const change = Number(row.changeHours ?? 0);
  const time = formatStoreTime(row.createdAt, timeZone, 'YYYY-MM-DD HH:mm');
  return {
    title: nullableText(row.remark, '课时变动'),
    text: `${ledgerTypeText(row.eventType)} · ${time} · 余额 ${formatHourWithUnit(row.balanceAfter)}`,
    change: `${change > 0 ? '+' : ''}${formatHourWithUnit(change)}`,
    spent: change < 0,
  };
}
