/*
 * Describes what shoppers browse by and binds the calls that read it: laid-out category pages,
 * goods categories, brands and suppliers, along with a few settings of the shop. Everything here
 * is a GET, so nothing on the server is changed through these services. A category page nests
 * tabs, blocks and items, whereas goods categories nest within themselves.
 */
import type { PagedList, PagingQuery } from '@/store/held';
import { get } from '@/utils/service';
import type { BrandRecord } from './goods';
import type { GoodsRecord } from './goodsRecords';
import type { PageLink } from './pageRecords';

/**
 * Only the picture is certain; whatever draws an item has to manage without a title or a link.
 */
export interface CategoryPageItem {
  img: { url: string };
  title?: string;
  link?: PageLink;
}

export interface CategoryPageBlock {
  /** "banner" or "icon". */
  type: string;
  options?: { title?: string };
  data: CategoryPageItem[];
}

/**
 * A tab may come without `children`, so treat a missing list as an empty one.
 */
export interface CategoryPageTab {
  title: string;
  children?: CategoryPageBlock[];
}

/** A page of categories that the studio lays out on its server. */
export interface CategoryPageRecord {
  id?: number;
  title?: string;
  background_color?: string;
  body: CategoryPageTab[];
}

export interface GoodsCategoryRecord {
  id: number;
  name: string;
  icon?: string;
  /**
   * Subcategories have the same shape, so a walk through the tree has to recurse and stop where
   * this is missing.
   */
  _child?: GoodsCategoryRecord[];
}

export interface SupplierRecord {
  id: number;
  title: string;
  img: string;
  /**
   * Read the count from here, since `goods_list` may be missing.
   */
  goods_num: number;
  goods_list?: GoodsRecord[];
  /** Above 0 when the supplier has a page of its own. */
  page_id?: number;
}

export const brandService = { info: get<{ id: number }, BrandRecord>('/server/brand/info') };

/**
 * `portal` takes no id and leaves the choice of page to the server; `info` asks for a certain one.
 * Both answer the same record.
 */
export const categoryPageService = {
  portal: get<object, CategoryPageRecord>('/server/categoryPage/portal'),
  info: get<{ id: number }, CategoryPageRecord>('/server/categoryPage/info'),
};

export const goodsCategoryService = {
  list: get<object, PagedList<GoodsCategoryRecord>>('/server/goodsCategory/list'),
  info: get<{ id: number }, GoodsCategoryRecord>('/server/goodsCategory/info'),
};

export const goodsOverseasService = {
  /** The pages with the terms of goods from abroad; 0 for none. */
  configInfo: get<object, { consumer_rule_page_id: number; refund_rule_page_id: number }>(
    '/server/goodsOverseas/configInfo',
  ),
};

export const shopService = {
  info: get<object, { goods_category_style: number }>('/server/shop/info'),
};

export const supplierService = {
  list: get<PagingQuery, PagedList<SupplierRecord>>('/server/supplier/list'),
  info: get<{ id: number }, SupplierRecord>('/server/supplier/info'),
};
