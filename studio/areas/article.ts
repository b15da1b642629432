/*
 * Builds the article endpoints by handing the shared articles and their relation to the common
 * content builder.
 */
import { articles } from '../data/articles.ts';
import { RELATION } from '../data/community/linkedNotes.ts';
import { contentEndpoints } from '../data/content.ts';
import type { Area } from '../studio.ts';

const article: Area = studio => contentEndpoints(studio, 'article', RELATION.article, studio.use(articles));

export default article;
