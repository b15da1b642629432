import { standardOptions } from '@/components/screenOptions';
import { DecoratedTab } from '@/pages/page/shared/DecoratedTab';
import { pageService } from '@/services/page';

export const screenProps = { options: standardOptions('Music') };

const ARTICLE_PAGE = 4;
const load = () => pageService.info({ id: ARTICLE_PAGE });

export default function ArticleTabScreen() {
  return <DecoratedTab title="文章" desc="发现更多文章内容" search="article/search" load={load} />;
}
