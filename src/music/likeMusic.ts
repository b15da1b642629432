import { favoriteChanged } from '@/components/FavoriteHeart';
import { musicFavorites } from './favorites';
import { type FavoriteKind, type Likeable, musicService } from './musicService';

/** Gives a like or takes it away; all hearts of the track or album follow once the studio has it. */
export const likeMusic = (userId: number, kind: FavoriteKind, item: Likeable, value: boolean) =>
  musicFavorites.set(userId, kind, String(item.id), value, async () => {
    const note = await musicService.setFavorite(kind, item, value);
    favoriteChanged.emit({ id: note, liked: value });
  });
