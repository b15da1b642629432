/*
 * Binds the server calls for distributors, invitations and salesmen, grouped by the server path
 * they go to. Most lists are paged and loosely typed, because their rows are plain records of
 * unknown fields; the log of invitations has a shape of its own.
 */
import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';

/**
 * A field's value is unknown to the compiler, so check its type before showing it or calculating
 * with it.
 */
type Rows = PagedList<Record<string, unknown>>;

/**
 * Test `level_info` itself rather than its title: a distributor's title may be null.
 */
export interface DistributorInfo {
  info?: Record<string, unknown>;
  /** Present once the member is a distributor. */
  level_info?: { title: string | null } | null;
}

export interface SalesManInfo {
  /**
   * May be null or missing, so check it before reading `id`, the one field with a known type.
   */
  info?: { id: number; [field: string]: unknown } | null;
}

/** A member who came by the signed-in member's invitation. */
export interface PromoteLogEntry {
  id: number;
  /**
   * The profile can be missing, and so can its avatar or nickname, so a row needs something to
   * show in their place.
   */
  to_user_profile?: { avatar: string | null; nickname: string } | null;
  /** When the member joined, in unix seconds. */
  to_user?: { create_time: number } | null;
}

export const distributionService = {
  distributorInfo: get<object, DistributorInfo>('/server/distribution/distributorInfo'),
  configInfo: get('/server/distribution/configInfo'),
  goodsSearch: get<PagingQuery, Rows>('/server/distribution/goodsSearch'),
  statistics: get('/server/distribution/statistics'),
};

/**
 * `inviteCustomer` here reads a paged list; the one in `promoteService` is a POST to another path.
 */
export const distributorService = {
  customers: get<PagingQuery, Rows>('/server/distributor/customers'),
  promotionOrder: get<PagingQuery, Rows>('/server/distributor/promotionOrder'),
  customerDetail: get('/server/distributor/customerDetail'),
  ranking: get<PagingQuery, Rows>('/server/distributor/ranking'),
  statistics: get('/server/distributor/statistics'),
  inviteCustomer: get<PagingQuery, Rows>('/server/distributor/inviteCustomer'),
};

export const promoteService = {
  inviteCustomer: post('/server/promote/inviteCustomer'),
  logList: get<PagingQuery, PagedList<PromoteLogEntry>>('/server/promote/logList'),
};

/**
 * `info` takes no id, so the server has to tell from the request whose record is meant.
 */
export const salesManService = {
  info: get<object, SalesManInfo>('/server/salesMan/info'),
  inviter: get('/server/salesMan/inviter'),
  add: post('/server/salesMan/add'),
};
