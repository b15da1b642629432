/*
 * Hands a paged Rail the article service as its source and leaves a press to openArticle, which
 * gets the navigation and the whole article record.
 */
import { useAppNavigation } from '@/components/navigation';
import { openArticle } from '@/pages/article/shared/article';
import { type ArticleRecord, articleService } from '@/services/article';
import { Rail, type RailBlock } from '../rows/Rail';

/** Articles side by side. */
export default function Article(props: RailBlock<ArticleRecord>) {
  const navigation = useAppNavigation();
  return (
    <Rail
      {...props}
      paged
      service={articleService.list}
      onPress={article => openArticle(navigation, article)}
    />
  );
}
