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

export function ledgerFilterQuery(filter: LedgerFilter) {
  const eventType = ledgerFilters.find(({ key }) => key === filter)?.eventType;
  return eventType ? { eventType } : {};
}

export const ledgerTypeText = (eventType: unknown): string =>
  ledgerFilters.find(one => one.eventType === Number(eventType))?.title ?? '流水';

/** A line of the ledger as it is drawn. */
export type LedgerLine =
  | { kind: 'month'; key: string; text: string }
  | {
      kind: 'entry';
      key: string;
      title: string;
      text: string;
      change: string;
      spent: boolean;
      last: boolean;
    };

function entry(row: HourLedger, key: string, last: boolean, timeZone?: string): LedgerLine {
  const change = Number(row.changeHours ?? 0);
  const time = formatStoreTime(row.createdAt, timeZone, 'YYYY-MM-DD HH:mm');
  return {
    kind: 'entry',
    key,
    title: nullableText(row.remark, '课时变动'),
    text: `${ledgerTypeText(row.eventType)} · ${time} · 余额 ${formatHourWithUnit(row.balanceAfter)}`,
    change: `${change > 0 ? '+' : ''}${formatHourWithUnit(change)}`,
    spent: change < 0,
    last,
  };
}

/** The rows below the months they fall in, both in the order in which the server tells them. */
export function ledgerLines(rows: HourLedger[], timeZone?: string): LedgerLine[] {
  const months = new Map<string, HourLedger[]>();
  for (const row of rows) {
    const month = formatStoreTime(row.createdAt, timeZone, 'YYYY年MM月');
    const group = months.get(month) ?? [];
    months.set(month, group);
    group.push(row);
  }
  return [...months].flatMap(([month, group]): LedgerLine[] => [
    { kind: 'month', key: month, text: month === '-' ? '未记录月份' : month },
    ...group.map((row, i) => entry(row, `${month} ${row.id || i}`, i === group.length - 1, timeZone)),
  ]);
}
