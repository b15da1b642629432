import { useAppNavigation } from '@/components/navigation';
import { openArticle } from '@/pages/article/shared/article';
import { type ArticleRecord, articleService } from '@/services/article';
import type { PageWidgetProps } from '../shared/contract';
import { type RowOptions, useOwnRows } from '../shared/useOwnRows';
import { Rail, type RailOptions } from './Rail';

/** Articles side by side. */
export default function Article(props: PageWidgetProps<RowOptions & RailOptions, ArticleRecord[]>) {
  const navigation = useAppNavigation();
  return (
    <Rail
      options={props.payload.options}
      rows={useOwnRows(props, articleService.list)}
      onMore={props.handelLink}
      onPress={article => openArticle(navigation, article)}
    />
  );
}
