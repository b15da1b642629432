/*
 * Reads the payment methods as a list of codes and titles.
 */
import type { PagedList } from '@/store/held';
import { get } from '@/utils/service';

export const paymentService = {
  list: get<object, PagedList<{ code: string; title: string }>>('/server/payment/list'),
};
