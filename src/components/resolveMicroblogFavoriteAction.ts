export type FavoriteAction =
  { kind: 'login' } | { kind: 'favorit' | 'cancelFavorit'; id: number } | { kind: 'unavailable' };

interface Asked {
  login: boolean;
  /** The id of the note through which the content is liked. */
  note: number | string | undefined;
  liked: boolean;
}

/** What a tap on a heart does. */
export function resolveMicroblogFavoriteAction({ login, note, liked }: Asked): FavoriteAction {
  if (!login) return { kind: 'login' };
  const id = Number(note);
  if (!(id > 0) || !Number.isFinite(id)) return { kind: 'unavailable' };
  return { kind: liked ? 'cancelFavorit' : 'favorit', id };
}
