import type { AppNavigation } from '@/components/navigation';
import { openUrl } from '@/platform/openUrl';
import type { ArticleRecord } from '@/services/article';
import { dateTime } from '@/utils/time';
import { toasts } from '@/utils/toasts';

export const articleTime = ({ create_time }: Pick<ArticleRecord, 'create_time'>) =>
  create_time ? dateTime(create_time) : '';

/** Opens the page of the web that stands in the place of an article's own text. */
export const openOriginal = ({ url = '' }: Pick<ArticleRecord, 'url'>) =>
  /^https?:\/\//i.test(url) && openUrl(url).catch(() => toasts.fail('无法打开浏览器'));

export function openArticle(navigation: AppNavigation, article: ArticleRecord): void {
  if (article.content_type) void openOriginal(article);
  else navigation.push('article/info', { ...article });
}
