/*
 * Gets articles through useOwnRows and draws each as a card below the other, under the title from
 * the block's options if there is one.
 */
import { FavoriteHeart, noteOf } from '@/components/FavoriteHeart';
import { ArticleCard } from '@/pages/article/shared/ArticleCard';
import { type ArticleRecord, articleService } from '@/services/article';
import type { PageWidgetProps } from '../renderer/contract';
import { Rows } from '../rows/Rows';
import { type RowOptions, useOwnRows } from '../rows/useOwnRows';

/** Articles one below the other. */
export default function ArticleList(props: PageWidgetProps<RowOptions, ArticleRecord[]>) {
  const { title } = props.payload.options ?? {};
  const articles = useOwnRows(props, articleService.list);
  return <Rows title={title} rows={articles} draw={drawArticle} />;
}

/**
 * Needs nothing from the component, so it stands outside and stays the same function at each
 * render. Articles without a note get no heart.
 */
const drawArticle = (article: ArticleRecord) => (
  <ArticleCard article={article} actions={noteOf(article) && <FavoriteHeart content={article} />} />
);
