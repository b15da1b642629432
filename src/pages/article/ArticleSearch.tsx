import { standardOptions } from '@/components/screenOptions';
import { ContentSearch } from '@/pages/page/shared/ContentSearch';
import { type ArticleRecord, articleService } from '@/services/article';
import { ArticleCard } from './shared/ArticleCard';

export const screenProps = { options: standardOptions('Music') };

export default function ArticleSearch() {
  return <ContentSearch page={7} placeholder="请输入名称" service={articleService.list} renderItem={draw} />;
}

const draw = ({ item }: { item: ArticleRecord }) => <ArticleCard article={item} />;
