import type { NoteReply } from '@/services/noteComments';
import type { PagedList } from '@/store/held';
import { type ApiResponse, mapResult } from '@/utils/apiResponse';
import { listOf } from '@/utils/listOf';
import { changeOnce } from '@/utils/once';
import { type NoteKind, noteFamilies } from './families';
import type { Remark } from './useTalk';

/** Whom a reply names as answered: nobody when it answers the comment under which it stands. */
export const answeredIn = (floor: { user_id: number }, { source, to_user_id }: NoteReply) =>
  to_user_id === floor.user_id ? undefined : (source?.user?.nickname ?? undefined);

/** Where a reply stands: its note, and the comment above it. */
interface Floor {
  microblog_id: number;
  floor_id: number;
}

/** A remark as the studio has it now; undefined when it has gone. A comment has no floor. */
export async function readRemark(
  kind: NoteKind,
  id: number,
  floor?: Floor,
): Promise<ApiResponse<Remark | undefined>> {
  const { comments } = noteFamilies[kind];
  const found: ApiResponse<PagedList<Remark>> = await comments[floor ? 'subList' : 'list']({
    ids: [id],
    ...floor,
  });
  return mapResult(found, ({ list }) => listOf(list)[0]);
}

/** Likes a remark, or takes that back. */
export function turnLike(
  kind: NoteKind,
  { id, is_favorit }: Pick<Remark, 'id' | 'is_favorit'>,
  floor?: Floor,
): Promise<ApiResponse> {
  const { comments } = noteFamilies[kind];
  return changeOnce()<unknown>(
    () => comments[is_favorit ? 'cancelFavorit' : 'favorit']({ id }),
    async () => mapResult(await readRemark(kind, id, floor), now => now && !now.is_favorit === !!is_favorit),
  );
}
