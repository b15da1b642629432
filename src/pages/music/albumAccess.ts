import type { PurchasedKey } from '@/models/virtualOrder';
import type { AlbumContent, MusicAlbum } from '@/services/album';
import { RelationTypeEnum } from '@/services/relationType';

/** Whether the album is still to be bought: a membership plays albums that are sold, too. */
export function isForSale(
  album: Partial<MusicAlbum>,
  rows: readonly AlbumContent[],
  purchased: readonly PurchasedKey[],
): boolean {
  const bought = purchased.includes(`${RelationTypeEnum.ALBUM}_${album.id ?? 0}`);
  return Boolean(album.is_pay) && !bought && !rows.some(row => row.can_play);
}
