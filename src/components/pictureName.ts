import { tx } from '@/i18n/tx';
import type { PageLink } from '@/services/pageRecords';

const names: Partial<Record<string, string>> = {
  album_portal: '音乐',
  article_portal: '文章',
  goods: '商品',
  category_page: '商品分类',
  checkin: '打卡',
  lesson_search: '课程',
  album_search: '专辑',
  article_search: '文章',
  lesson_category: '课程',
  album_category: '专辑',
  lesson: '课程',
  article: '文章',
  album: '专辑',
  goods_category: '商品分类',
  brand: '品牌',
};

/** What a picture of the studio's leads to, for who can't see it. Its place tells it from its neighbours. */
export const pictureName = (link: PageLink | null | undefined, index: number) =>
  `${tx(names[link?.action ?? ''] ?? '活动')} ${index + 1}`;
