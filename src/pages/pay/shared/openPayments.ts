import { changeStored, readStored } from '@/utils/changeStored';
import { memberEntry, type SharedRecord } from '@/utils/memberStorage';

type Kept<Payment> = Record<string, (Payment & { since: number }) | undefined>;

const DAY = 24 * 3600 * 1000;

/**
 * The member's payments whose end isn't known, each under what it is for. They are stored, since a phone may end the
 * app while the member pays in another one. Take them as a payment begins: they stay that member's, whose sign-in may
 * end before it does.
 */
export function openPayments<Payment extends object>(key: SharedRecord) {
  const read = (stored: unknown): Kept<Payment> =>
    Object.fromEntries(
      Object.entries((stored ?? {}) as Kept<Payment>).filter(
        ([, payment]) => payment && Date.now() - payment.since < DAY,
      ),
    );
  return () => {
    const member = global.appStore?.getState().user.self.id ?? 0;
    return {
      async find(what: string): Promise<Payment | undefined> {
        return read(await readStored(key).catch(() => null))[memberEntry(member, what)];
      },
      async keep(what: string, payment: Payment | undefined): Promise<void> {
        const kept = { [memberEntry(member, what)]: payment && { ...payment, since: Date.now() } };
        await changeStored(key, stored => ({ ...read(stored), ...kept })).catch(() => undefined);
      },
    };
  };
}
