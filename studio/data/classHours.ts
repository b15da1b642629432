/*
 * Keeps a purse for each member: packages of class hours and a ledger of changes, newest first.
 * The purse is made with sample data when it is first asked for, and later calls share and change
 * that same object. `charge` takes hours from the packages and then writes the ledger row from
 * what is left. Times are in milliseconds.
 */
import moment from 'moment-timezone';
import type { Member } from '../studio.ts';
import { nowMs } from './clock.ts';

interface Ledger {
  id: string;
  eventType: number;
  changeHours: number;
  balanceAfter: number;
  remark: string;
  createdAt: number;
}

interface Package {
  id: string;
  title: string;
  state: number;
  usageMode: number;
  totalHours: number;
  /** Left, including what open bookings hold. */
  unconsumedHours: number;
  expireAt: number;
}

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const LEDGER_REMARKS: Record<number, string> = {
  100: '购买课时包',
  200: '上课扣减',
  300: '门店取消课程，课时返还',
  400: '课时校正',
};

/**
 * Keeps state 1 and leaves out usage mode 2. Of the sample packages the first two count, so 31.5
 * and 4 make a balance of 35.5.
 */
const usable = (packages: Package[]) => packages.filter(one => one.state === 1 && one.usageMode !== 2);
const sum = (packages: Package[]) => packages.reduce((total, one) => total + one.unconsumedHours, 0);

/** The packages of class hours each member bought, and what was taken from them. */
export function classHours() {
  const purses = new Map<number, { packages: Package[]; ledgers: Ledger[] }>();
  // One counter serves packages and ledger rows of all members, so no number is used twice.
  let made = 0;

  const samplePackages = (sample: boolean) => {
    const make = (
      title: string,
      totalHours: number,
      unconsumedHours: number,
      days: number,
      more = {},
    ): Package => ({
      id: `p${++made}`,
      title,
      state: 1,
      usageMode: 1,
      totalHours,
      unconsumedHours,
      expireAt: nowMs() + days * DAY,
      ...more,
    });
    if (!sample) return [make('新会员体验课', 1, 1, 30)];
    return [
      make('成人芭蕾 50 课时包', 50, 31.5, 260),
      make('暑期 10 课时体验包', 10, 4, 18),
      make('小班季卡', 0, 0, 75, { usageMode: 2 }),
      make('旧年 20 课时包', 20, 2, -40, { state: 4 }),
    ];
  };

  // Works from the newest row back to the oldest, starting with the present balance.
  const sampleLedgers = (sample: boolean, balance: number) => {
    const today = moment.tz(nowMs(), 'Asia/Shanghai').startOf('day').valueOf();
    let balanceAfter = balance;
    return Array.from({ length: sample ? 48 : 1 }, (_, i): Ledger => {
      // The order of the tests matters where they overlap: row 31 fits both the first and the
      // second, and becomes 300.
      const eventType = i % 9 === 4 ? 300 : i % 16 === 15 || !sample ? 100 : i % 13 === 7 ? 400 : 200;
      const changeHours = eventType === 200 ? -1 : eventType === 100 ? 10 : eventType === 400 ? -0.5 : 1;
      const row = {
        id: `l${++made}`,
        eventType,
        changeHours,
        balanceAfter,
        remark: LEDGER_REMARKS[eventType] ?? '',
        // At the end of a class, some days apart.
        createdAt: today - Math.ceil(1 + i * 2.3) * DAY + (645 + ((i * 195) % 600)) * MINUTE,
      };
      // Undoes the change to find the balance before it: after a class that left 35.5 hours, the
      // next older row shows 36.5.
      balanceAfter -= changeHours;
      return row;
    });
  };

  const of = (member: Member) => {
    let purse = purses.get(member.id);
    if (!purse) {
      const sample = member.id === 1;
      const packages = samplePackages(sample);
      purse = { packages, ledgers: sampleLedgers(sample, sum(usable(packages))) };
      purses.set(member.id, purse);
    }
    return purse;
  };

  return {
    of,
    left: (member: Member) => sum(usable(of(member).packages)),
    // Empties the packages in their order. Two hours taken from packages holding 1.5 and 4 leave 0
    // and 3.5.
    charge(member: Member, hours: number, remark: string, createdAt = nowMs()) {
      const { packages, ledgers } = of(member);
      let rest = hours;
      for (const one of usable(packages)) {
        const part = Math.min(rest, one.unconsumedHours);
        one.unconsumedHours -= part;
        rest -= part;
      }
      ledgers.unshift({
        id: `l${++made}`,
        eventType: 200,
        changeHours: -hours,
        balanceAfter: sum(usable(packages)),
        remark,
        createdAt,
      });
    },
  };
}
