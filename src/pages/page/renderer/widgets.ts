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

/**
 * The widget of each type of block; blocks of other types draw nothing. Those with which the studio's pages begin are
 * there at once, the others when a page has such a block.
 */
const widgets: Record<string, WidgetModule> = {
  album: lazyModule(() => Album),
  article: lazyModule(() => import('../components/Article')),
  article2: lazyModule(() => import('../components/ArticleList')),
  auxiliary_blank: lazyModule(() => AuxiliaryBlank),
  checkin: lazyModule(() => import('../components/Checkin')),
  coupon: lazyModule(() => import('../components/Coupon')),
  goods: lazyModule(() => import('../components/Goods')),
  goods_guess_like: lazyModule(() => import('../components/GoodsGuessLike')),
  goods_list: lazyModule(() => import('../components/GoodsList')),
  goods_relation: lazyModule(() => import('../components/GoodsRelation')),
  goods_seckill: lazyModule(() => import('../components/GoodsSeckill')),
  image_ads: lazyModule(() => ImageAds),
  image_gallery: lazyModule(() => import('../components/ImageGallery')),
  image_nav: lazyModule(() => ImageNav),
  lesson: lazyModule(() => Lesson),
  microblog: lazyModule(() => import('../components/Notes')),
  mini_live: lazyModule(() => import('../components/MiniLive')),
  points_exchange_goods: lazyModule(() => import('../components/PointsExchangeGoods')),
  points_mall_goods: lazyModule(() => import('../components/PointsGoods')),
  rich_text: lazyModule(() => import('../components/RichText')),
  separator: lazyModule(() => Separator),
  shop_window: lazyModule(() => ShopWindow),
  supplier: lazyModule(() => import('../components/Supplier')),
  text_nav: lazyModule(() => import('../components/TextNav')),
  title: lazyModule(() => Title),
  top_menu: lazyModule(() => import('../components/TopMenu')),
  video: lazyModule(() => import('../components/Video')),
  weidian_goods: lazyModule(() => import('../components/OutsideGoods')),
};

export const widgetOf = (type: string): WidgetModule | undefined =>
  Object.hasOwn(widgets, type) ? widgets[type] : undefined;
