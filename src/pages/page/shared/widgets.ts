import type { ComponentType } from 'react';
import { type LazyModule, lazyModule } from '@/utils/lazyModule';
import type { PageWidgetProps } from './contract';

/** Each widget reads the options and data of its own type of block. */
export type PageWidgetComponent = ComponentType<PageWidgetProps<never, never>>;

type WidgetModule = LazyModule<{ default: PageWidgetComponent }>;

/** The widget of each type of block; blocks of other types draw nothing. */
export const widgets: Record<string, WidgetModule> = {
  album: lazyModule(() => import('../components/Album')),
  auxiliary_blank: lazyModule(() => import('../components/AuxiliaryBlank')),
  image_ads: lazyModule(() => import('../components/ImageAds')),
  image_nav: lazyModule(() => import('../components/ImageNav')),
  lesson: lazyModule(() => import('../components/Lesson')),
  separator: lazyModule(() => import('../components/Separator')),
  shop_window: lazyModule(() => import('../components/ShopWindow')),
  text_nav: lazyModule(() => import('../components/TextNav')),
  title: lazyModule(() => import('../components/Title')),
  top_menu: lazyModule(() => import('../components/TopMenu')),
};

export const widgetOf = (type: string): WidgetModule | undefined =>
  Object.hasOwn(widgets, type) ? widgets[type] : undefined;

/** Has the widgets with which pages begin ready by the time that the page is there. */
export function prepareWidgets(): void {
  for (const type of ['image_ads', 'image_nav', 'title', 'shop_window', 'lesson']) widgetOf(type)?.open();
}
