/*
 * Searches articles by handing the shared SearchScreen the article list service and a way to draw
 * a result.
 */
import { standardOptions } from '@/components/screenOptions';
import { SearchScreen } from '@/pages/page/shared/SearchScreen';
import { type ArticleRecord, articleService } from '@/services/article';
import { ArticleCard } from './shared/ArticleCard';

export const screenProps = { options: standardOptions('Music') };

const SEARCH_PAGE = 7;

export default function ArticleSearch() {
  return (
    <SearchScreen
      placeholder="请输入名称"
      pageId={SEARCH_PAGE}
      service={articleService.list}
      renderItem={drawArticle}
      numColumns={1}
    />
  );
}

/**
 * Stands outside the component so that it stays the same function from render to render and gives
 * the list no cause to redraw.
 */
const drawArticle = ({ item }: { item: ArticleRecord }) => <ArticleCard article={item} />;
