import type { ComponentType } from 'react';
import { type LazyModule, lazyModule } from '@/utils/lazyModule';
import * as Album from '../components/Album';
import * as AuxiliaryBlank from '../components/AuxiliaryBlank';
import * as ImageAds from '../components/ImageAds';
import * as ImageNav from '../components/ImageNav';
import * as Lesson from '../components/Lesson';
import * as Separator from '../components/Separator';
import * as ShopWindow from '../components/ShopWindow';
import * as Title from '../components/Title';
import type { PageWidgetProps } from './contract';

/** Each widget reads the options and data of its own type of block. */
export type PageWidgetComponent = ComponentType<PageWidgetProps<never, never>>;

type WidgetModule = LazyModule<{ default: PageWidgetComponent }>;

// Each type of block has its widget here; blocks of other types draw nothing. Those with which the studio's pages begin
// are there at once, the others when a page has such a block.

/** What shows rows that it loads itself: the page asks these widgets, and no others, for their rows. */
const loading: Record<string, WidgetModule> = {
  album: lazyModule(() => Album),
  article: lazyModule(() => import('../components/Article')),
  article2: lazyModule(() => import('../components/ArticleList')),
  checkin: lazyModule(() => import('../components/Checkin')),
  coupon: lazyModule(() => import('../components/Coupon')),
  goods_guess_like: lazyModule(() => import('../components/GoodsGuessLike')),
  goods_list: lazyModule(() => import('../components/GoodsList')),
  goods_seckill: lazyModule(() => import('../components/GoodsSeckill')),
  lesson: lazyModule(() => Lesson),
  microblog: lazyModule(() => import('../components/PageMicroblog')),
  mini_live: lazyModule(() => import('../components/PageMiniLive')),
  points_exchange_goods: lazyModule(() => import('../components/PointsExchangeGoods')),
  points_mall_goods: lazyModule(() => import('../components/PointsGoods')),
  supplier: lazyModule(() => import('../components/Supplier')),
  weidian_goods: lazyModule(() => import('../components/OutsideGoods')),
};

/** What draws only that which the page's record holds. */
const drawing: Record<string, WidgetModule> = {
  auxiliary_blank: lazyModule(() => AuxiliaryBlank),
  goods: lazyModule(() => import('../components/Goods')),
  goods_relation: lazyModule(() => import('../components/PageGoodsRelation')),
  image_ads: lazyModule(() => ImageAds),
  image_gallery: lazyModule(() => import('../components/ImageGallery')),
  image_nav: lazyModule(() => ImageNav),
  rich_text: lazyModule(() => import('../components/RichText')),
  separator: lazyModule(() => Separator),
  shop_window: lazyModule(() => ShopWindow),
  text_nav: lazyModule(() => import('../components/TextNav')),
  title: lazyModule(() => Title),
  top_menu: lazyModule(() => import('../components/TopMenu')),
  video: lazyModule(() => import('../components/Video')),
};

const widgets = { ...loading, ...drawing };

// Tabs within a page load theirs too, but have no widget yet.
export const PAGE_REQUEST_TYPES: ReadonlySet<string> = new Set([...Object.keys(loading), 'tab_page']);

export const widgetOf = (type: string): WidgetModule | undefined =>
  Object.hasOwn(widgets, type) ? widgets[type] : undefined;
