/*
 * Loads the record of one fixed page and hands the whole load to DecoratedTab, which draws the tab
 * with a way to the article search.
 */
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { DecoratedTab } from '@/pages/page/shared/DecoratedTab';
import { pageService } from '@/services/page';

export const screenProps = { options: standardOptions('Music') };

const ARTICLE_PAGE = 4;

export default function ArticleTabScreen() {
  const load = useLoad(signal => pageService.info({ id: ARTICLE_PAGE }, { signal }));
  return <DecoratedTab title="文章" desc="发现更多文章内容" search="article/search" load={load} />;
}
