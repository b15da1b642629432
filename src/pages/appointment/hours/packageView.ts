import type { HourPackage } from '../shared/api/records';
import { expiringPackages, hasLapsed, isTermEntitlement, packageHours } from '../shared/rules/classHours';
import { PACKAGE_STATE } from '../shared/rules/states';
import { formatHour, formatHourWithUnit } from '../shared/rules/texts';
import { formatStoreTime } from '../shared/time/classTimes';
import type { Tile } from '../shared/ui/Tiles';

const UNKNOWN = '--';

/** Left in a package, with what open bookings hold. */
const hoursLeft = (one: HourPackage) => (hasLapsed(one) ? 0 : one.unconsumedHours);

const hoursOr = (hours: number | undefined) => (hours === undefined ? UNKNOWN : formatHourWithUnit(hours));

/** The figures over all packages; each unknown where they could not be read. */
export function packageTotals(read: HourPackage[] | undefined, now: number): Tile[] {
  const packages = read ?? [];
  const hourly = packages.filter(one => !isTermEntitlement(one));
  const sum = (hoursOf: (one: HourPackage) => number | undefined) =>
    hourly.reduce((hours, one) => hours + Number(hoursOf(one) ?? 0), 0);
  const told = (value: unknown) => value !== undefined && value !== null;
  // One package that keeps them to itself would make both sums too small.
  const settled = packages.length > 0 && hourly.every(one => told(one.occupiedHours) && told(hoursLeft(one)));
  const total = formatHourWithUnit(sum(one => one.totalHours));
  const frozen = packages.filter(one => Number(one.state) === PACKAGE_STATE.frozen).length;
  const totals = [
    { label: '剩余（含预占）', value: hoursOr(settled ? sum(hoursLeft) : undefined) },
    { label: '总课时', value: total },
    { label: '30 天临期', value: String(expiringPackages(packages, now)) },
    { label: '冻结包', value: String(frozen) },
    { label: '累计开通', value: total },
    { label: '已预约待结算', value: hoursOr(settled ? sum(one => one.occupiedHours) : undefined) },
  ];
  return read ? totals : totals.map(({ label }) => ({ label, value: UNKNOWN }));
}

/** What a package's card says. */
export function packageTexts(one: HourPackage, timeZone?: string) {
  const term = isTermEntitlement(one);
  const hours = (value?: number | null) => hoursOr(term ? undefined : (value ?? undefined));
  return {
    expiry: formatStoreTime(one.expireAt, timeZone, 'YYYY-MM-DD'),
    available: term
      ? '期限权益 · 按有效期及配额预约'
      : `可用 ${formatHour(packageHours(one))} / ${formatHourWithUnit(one.totalHours)}`,
    /** The part of its hours that is left to book with; nothing where it has none to count. */
    share: term || !one.totalHours ? undefined : Math.min(1, packageHours(one) / one.totalHours),
    occupied: hours(one.occupiedHours),
    unconsumed: hours(hoursLeft(one)),
  };
}
