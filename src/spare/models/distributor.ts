/*
 * Holds the figures and lists of a distributor's own pages: customers, ranking, invitations,
 * promoted orders and statistics. All requests are plain effects, named as the fields they fill.
 */
import { distributorService } from '@/services/distribution';
import { emptyInfo, emptyList, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

/**
 * Zeros for the time before the first reply; the type of the statistics field is taken from this
 * object, so a figure added here is known there too.
 */
const noStatistics = {
  info: {
    customers_num: 0,
    promotion_order_num: 0,
    yesterday_customers_num: 0,
    amount: 0,
    settlement_amount: 0,
    unsettlement_amount: 0,
    yesterday_amount: 0,
    yesterday_settlement_amount: 0,
    yesterday_unsettlement_amount: 0,
  },
};

const slice = createSlice('distributor', {
  customers: emptyList<Record<string, unknown>>(),
  customerDetail: emptyInfo(),
  ranking: emptyList<Record<string, unknown>>(),
  inviteCustomer: emptyList<Record<string, unknown>>(),
  promotionOrder: emptyList<Record<string, unknown>>(),
  statistics: { result: noStatistics } as Held<unknown, typeof noStatistics>,
});

export const distributor = createModel(
  slice,
  plainEffects(
    distributorService,
    'customers',
    'customerDetail',
    'ranking',
    'inviteCustomer',
    'promotionOrder',
    'statistics',
  ),
);
