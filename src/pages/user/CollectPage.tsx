/*
 * Lists the member's collection in tabs by kind, using the shared marked screen for loading and
 * this page for drawing. Articles become rows; lessons and albums become tiles with a badge
 * telling them apart.
 */
import { standardOptions } from '@/components/screenOptions';
import { microblogService } from '@/services/notes';
import { RelationTypeEnum } from '@/services/relationType';
import { MarkedRow } from './favourites/MarkedRow';
import { MarkedScreen } from './favourites/MarkedScreen';
import { MarkedTile } from './favourites/MarkedTile';

export const screenProps = { options: standardOptions('我的收藏') };

/**
 * The kinds are kept as literal types for the draw function. Columns go with the drawing below:
 * two for the kinds shown as tiles, none given for articles, which are rows.
 */
const tabs = [
  { title: '课程', kind: RelationTypeEnum.LESSON as const, columns: 2 },
  { title: '音乐', kind: RelationTypeEnum.ALBUM as const, columns: 2 },
  { title: '文章', kind: RelationTypeEnum.ARTICLE as const },
];

export default function CollectPage() {
  return (
    <MarkedScreen
      service={microblogService.myCollection}
      tabs={tabs}
      draw={({ kind, content }) =>
        kind === RelationTypeEnum.ARTICLE ? (
          <MarkedRow content={content} />
        ) : (
          <MarkedTile content={content} badge={kind === RelationTypeEnum.LESSON ? 'play' : 'music'} />
        )
      }
    />
  );
}
