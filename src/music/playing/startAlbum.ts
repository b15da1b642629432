import { type AlbumContent, albumContentService } from '@/services/album';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { MusicRequestError, musicService } from '../musicService';
import { playMusicSelection, resetMusicPlayback } from '../playback';
import {
  ALBUM_CONTENT_PAGE_SIZE,
  getAlbumContentListParams,
  mapAlbumContentListToMusic,
  normalizeMusicList,
  resolveInitialTrackIndex,
} from '../tracks';

export interface AlbumStart {
  album_id: number;
  /** The track to begin with, by its id or by its place in the album. */
  id?: number | string;
  index?: number;
  /** Rows that the member has just seen. */
  contentList?: AlbumContent[];
}

/** Enough rows to begin with, read only where none are at hand, and the place in them. */
async function firstRows({ album_id, id, index, contentList }: AlbumStart) {
  const place = validIndex(index);
  if (Array.isArray(contentList) && contentList.length > 0) return { rows: contentList, place };
  const page = Math.floor((place ?? 0) / ALBUM_CONTENT_PAGE_SIZE) + 1;
  const reply = await albumContentService.list(
    id === undefined ? getAlbumContentListParams(album_id, page) : { ids: [id], rows: 1 },
  );
  if (!succeeded(reply)) throw new MusicRequestError(reasonOf(reply, '加载失败'), Number(reply.code));
  return { rows: reply.result?.list ?? [], place: place && place % ALBUM_CONTENT_PAGE_SIZE };
}

/** Plays an album from a track on. Tells whether it has any tracks. */
export async function startAlbum(
  start: AlbumStart,
  account: number,
  wanted: () => boolean,
): Promise<boolean> {
  const { album_id, id } = start;
  const { rows, place } = await firstRows(start);
  if (!wanted()) return true;
  if (rows.length === 0 && id === undefined) return false;

  const tracks = mapAlbumContentListToMusic(rows, album_id);
  const playable = normalizeMusicList(tracks);
  const selected = { selectedTrackId: id, selectedSourceIndex: place };
  const chosen = playable[resolveInitialTrackIndex(playable, selected) ?? -1];
  if (!chosen) {
    const asked = tracks[resolveInitialTrackIndex(tracks, selected) ?? -1];
    // What the member asked for can't play; what played before was not asked for any more.
    if (playable.length > 0 || id !== undefined) await resetMusicPlayback();
    const none = playable.length === 0 && (id === undefined || start.contentList === rows);
    throw new MusicRequestError(
      asked?.playback_message || (none ? '暂无可播放音频' : '所选音频暂无可播放资源'),
    );
  }
  const complete = start.contentList === rows && rows.length < ALBUM_CONTENT_PAGE_SIZE;
  await playMusicSelection({
    tracks: playable,
    selectedId: chosen.id,
    account,
    wanted,
    all: complete ? undefined : () => musicService.albumTracks(album_id),
  });
  return true;
}

const validIndex = (index: unknown) =>
  typeof index === 'number' && Number.isFinite(index) && index >= 0 ? index : undefined;
