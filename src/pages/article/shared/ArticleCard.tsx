/*
 * Draws an article as a ContentCard; a press goes through openArticle, which decides between the
 * detail page and the browser.
 */
import type { ReactNode } from 'react';
import { ContentCard } from '@/components/ContentCard';
import { useAppNavigation } from '@/components/navigation';
import type { ArticleRecord } from '@/services/article';
import { articleTime, openArticle } from './article';

interface Props {
  article: ArticleRecord;
  /**
   * Passed through to ContentCard, so a list can add its own controls.
   */
  actions?: ReactNode;
}

export function ArticleCard({ article, actions }: Props) {
  const navigation = useAppNavigation();
  return (
    <ContentCard
      img={article.img}
      title={article.title}
      note={articleTime(article)}
      actions={actions}
      onPress={() => openArticle(navigation, article)}
    />
  );
}
