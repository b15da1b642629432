import type { AppointmentClientContext, HourPackage } from '../api/records';
import { PACKAGE_STATE } from './states';

const TERM_ENTITLEMENT = 2;
const MONTH = 30 * 24 * 60 * 60_000;

/** It is booked by its dates and quota, so its hours mean nothing. */
export const isTermEntitlement = ({ usageMode }: Partial<HourPackage>) => usageMode === TERM_ENTITLEMENT;

/** Its hours are gone, whatever was left of them. */
export const hasLapsed = ({ state }: Partial<HourPackage>) =>
  [PACKAGE_STATE.voided, PACKAGE_STATE.expired].includes(Number(state));

export const isUsable = ({ state }: Partial<HourPackage>) => Number(state) === PACKAGE_STATE.active;

/** What can be booked with. */
export const packageHours = (one: Partial<HourPackage>): number =>
  isUsable(one) ? Number(one.availableHours ?? one.remainingHours ?? 0) : 0;

/** The member's balance as the store tells it. */
export const hourBalance = (context: AppointmentClientContext | null | undefined): number | undefined =>
  context?.packageSummary?.remainingHourBalance ?? context?.currentMember?.remainingHourBalance ?? undefined;

/** The class hours that can be booked with. */
export const availableHours = (packages: Partial<HourPackage>[]): number =>
  packages.filter(one => !isTermEntitlement(one)).reduce((sum, one) => sum + packageHours(one), 0);

/** The same for a member, whose balance counts where no package is known. */
export const memberHours = (
  packages: HourPackage[],
  context: AppointmentClientContext | null | undefined,
): number => (packages.length > 0 ? availableHours(packages) : Number(hourBalance(context) ?? 0));

/** How many packages expire within 30 days; those that have expired already don't count. */
export const expiringPackages = (packages: Partial<HourPackage>[], now: number): number =>
  packages.filter(({ expireAt = '' }) => {
    const left = Date.parse(expireAt) - now;
    return left > 0 && left <= MONTH;
  }).length;
