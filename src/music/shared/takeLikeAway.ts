import { musicFavorites } from '../favorites';
import type { FavoriteKind } from '../musicService';

/** Tells every heart of the music that the studio has taken this like back. */
export const takeLikeAway = (userId: number, kind: FavoriteKind, id: number) =>
  musicFavorites.set(userId, kind, String(id), false, async () => undefined);
