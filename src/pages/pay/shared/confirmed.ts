import { openPayments } from './openPayments';

/** What WeChat has confirmed is paid, though the studio may hear of it later. */
export const confirmedPayments = openPayments<object>('confirmedPayments');

export const isConfirmed = async (pay_sn: string) => (await confirmedPayments().find(pay_sn)) !== undefined;
