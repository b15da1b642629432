import { openPayments } from './openPayments';

const confirmed = openPayments<object>('confirmedPayments');

/** What WeChat has confirmed is paid, though the studio may hear of it later. */
export const rememberPaid = (pay_sn: string) => confirmed.keep(pay_sn, {});

export const isConfirmed = async (pay_sn: string) => (await confirmed.find(pay_sn)) !== undefined;
