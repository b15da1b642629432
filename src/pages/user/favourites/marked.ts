/*
 * Turns a favourite row from the service into what the screens show: a title, a picture, perhaps a
 * line of detail, and a function that opens the right page. readMarked first decides whether the
 * content still exists and returns undefined if not, so callers must handle that before they draw.
 */
import type { IconName } from '@/components/icons/LucideIcon';
import type { AppNavigation } from '@/components/navigation';
import type { FavoriteRow } from '@/services/notes';
import { RelationTypeEnum } from '@/services/relationType';
import { dateMinute } from '@/utils/time';

export type MarkedKind =
  | RelationTypeEnum.LESSON
  | RelationTypeEnum.ALBUM
  | RelationTypeEnum.ALBUM_CONTENT
  | RelationTypeEnum.ARTICLE;

/** What a row shows of its content, and where it leads. */
export interface Marked {
  title: string;
  img: string;
  line?: { icon: IconName; text: string };
  open: (navigation: AppNavigation) => void;
}

function lineOf(kind: MarkedKind, row: FavoriteRow): Marked['line'] {
  // The row's own time steps in only where the relation has none at all; a null there is kept and
  // gives no line.
  const { create_time = row.create_time, album_title, singer } = row.relation ?? {};
  if (kind === RelationTypeEnum.ARTICLE) {
    return create_time ? { icon: 'clock', text: dateMinute(create_time) } : undefined;
  }
  // The album's title goes before the singer when both are present.
  if (album_title) return { icon: 'disc', text: album_title };
  return singer ? { icon: 'mic', text: singer } : undefined;
}

/** What the member has liked or collected; undefined when the studio has it no more. */
export function readMarked(kind: MarkedKind, row: FavoriteRow): Marked | undefined {
  const isMusic = kind === RelationTypeEnum.ALBUM || kind === RelationTypeEnum.ALBUM_CONTENT;
  // A lesson alone may come under relative instead of relation; for an article the same data
  // counts as gone.
  const content = row.relation ?? (kind === RelationTypeEnum.LESSON ? row.relative : undefined);
  const id = Number(content?.id ?? 0);
  const album_id = Number(content?.album_id ?? 0);
  // Written as !(id > 0) so that NaN, from an id that isn't a number, counts as gone like 0 does.
  // Music needs the row's relation_id as well: an album with relation id 5 but no relation_id is
  // gone.
  const gone = !(id > 0) || (isMusic && !row.relation_id);
  if (gone || (kind === RelationTypeEnum.ALBUM_CONTENT && !(album_id > 0))) return undefined;

  const routes: Record<MarkedKind, Marked['open']> = {
    [RelationTypeEnum.LESSON]: navigation => navigation.push('lesson/info', { id }),
    // The album page gets all the fields of the content, with id last so that the number replaces
    // whatever form it came in.
    [RelationTypeEnum.ALBUM]: navigation => navigation.push('album/info', { ...content, id }),
    [RelationTypeEnum.ALBUM_CONTENT]: navigation => navigation.push('album/catalogue', { album_id, id }),
    [RelationTypeEnum.ARTICLE]: navigation => navigation.push('article/info', { id }),
  };
  // Joined with ||, so an empty title or picture falls through to the row's own, and the first of
  // its images comes last.
  return {
    title: content?.title || row.content || '',
    img: content?.img || row.img || row.images?.[0]?.url || '',
    line: lineOf(kind, row),
    open: routes[kind],
  };
}
