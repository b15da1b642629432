import dayjs from 'dayjs';
import type { AppNavigation } from '@/components/navigation';
import { openUrl } from '@/platform/openUrl';
import type { ArticleRecord } from '@/services/article';

export const articleTime = ({ create_time }: Pick<ArticleRecord, 'create_time'>) =>
  create_time ? dayjs.unix(create_time).format('YYYY-MM-DD HH:mm:ss') : '';

/** Opens the page of the web that stands in the place of an article's own text. */
export const openOriginal = ({ url = '' }: Pick<ArticleRecord, 'url'>) =>
  /^https?:\/\//i.test(url) && openUrl(url).catch(() => undefined);

export function openArticle(navigation: AppNavigation, article: ArticleRecord): void {
  if (article.content_type) void openOriginal(article);
  else navigation.push('article/info', { ...article });
}
