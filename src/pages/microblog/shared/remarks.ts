import type { NoteReply } from '@/services/noteComments';

/** Whom a reply names as answered: nobody when it answers the comment under which it stands. */
export const answeredIn = (floor: { user_id: number }, { source, to_user_id }: NoteReply) =>
  to_user_id === floor.user_id ? undefined : (source?.user?.nickname ?? undefined);
