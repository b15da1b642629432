import { type AlbumContent, albumContentService, albumService, type MusicAlbum } from '@/services/album';
import { type MusicNote, type MusicPlaylist, musicEndpoints } from '@/services/music';
import { microblogService } from '@/services/notes';
import { RelationTypeEnum } from '@/services/relationType';
import type { PagedList, PagingQuery } from '@/store/held';
import type { ApiResponse } from '@/utils/apiResponse';
import {
  getAlbumContentListParams,
  type MusicTrack,
  mapAlbumContentListToMusic,
  uniqueTracks,
} from './tracks';

/** A refusal of the server; code -1 is one that was made here, before any request. */
export class MusicRequestError extends Error {
  code: number;
  constructor(message: string, code = -1) {
    super(message);
    this.name = 'MusicRequestError';
    this.code = code;
  }
}

const granted = <Result>(reply: ApiResponse<Result>): reply is ApiResponse<Result> & { result: Result } =>
  String(reply.code) === '0';

async function resultOf<Result>(request: Promise<ApiResponse<Result>>): Promise<Result> {
  const reply = await request;
  if (!granted(reply)) throw new MusicRequestError(reply.msg || '音乐库请求失败', Number(reply.code));
  return reply.result;
}

const GROUP = 100;
const SEARCH_ROWS = 20;
const MOST_PAGES = 1000;

const groupsOf = <Item>(items: readonly Item[]): Item[][] =>
  Array.from({ length: Math.ceil(items.length / GROUP) }, (_, place) =>
    items.slice(place * GROUP, (place + 1) * GROUP),
  );

export async function readAllPages<Item>(read: (page: number) => Promise<PagedList<Item>>): Promise<Item[]> {
  const rows: Item[] = [];
  for (let page = 1; page <= MOST_PAGES; page++) {
    const { list, total_number } = await read(page);
    if (!Number.isFinite(total_number) || total_number < 0) throw new Error('Invalid music pagination');
    rows.push(...list);
    if (rows.length >= total_number) return rows;
    if (list.length === 0) throw new Error('Incomplete music pagination');
  }
  throw new Error('Music library is too large');
}

export type FavoriteKind = 'tracks' | 'albums';

/** What can be liked: a like goes to the note that the server attaches to it. */
export type Likeable = Pick<MusicTrack | MusicAlbum, 'id' | 'microblog'>;

const positive = (value: unknown): number | undefined => {
  const number = Number(value);
  return Number.isSafeInteger(number) && number > 0 ? number : undefined;
};

async function contentByIds(ids: readonly number[]): Promise<MusicTrack[]> {
  const { list } = await resultOf(albumContentService.list({ ids, rows: GROUP }));
  return mapAlbumContentListToMusic(list, 0);
}

async function tracksByIds(ids: readonly number[]): Promise<MusicTrack[]> {
  const found = new Map<number, MusicTrack>();
  for (const group of groupsOf(ids)) {
    for (const track of await contentByIds(group)) found.set(Number(track.id), track);
  }
  const missing = { album_id: 0, url: '', artist: '', artwork: '', duration: 0, can_play: false };
  return ids.map(id => found.get(id) ?? { ...missing, id, title: `#${id}` });
}

const liked = async <Content extends { id?: number }>(
  read: (query: PagingQuery) => Promise<ApiResponse<PagedList<{ relation?: Content | null }>>>,
  relation_type: RelationTypeEnum,
): Promise<Content[]> => {
  const rows = await readAllPages(page => resultOf(read({ relation_type, page, rows: GROUP })));
  return rows.flatMap(({ relation }) => (relation?.id ? relation : []));
};

function favorites(kind: 'tracks'): Promise<AlbumContent[]>;
function favorites(kind: 'albums'): Promise<MusicAlbum[]>;
function favorites(kind: FavoriteKind): Promise<(AlbumContent | MusicAlbum)[]> {
  return kind === 'tracks'
    ? liked(musicEndpoints.likedTracks, RelationTypeEnum.ALBUM_CONTENT)
    : liked(musicEndpoints.likedAlbums, RelationTypeEnum.ALBUM);
}

async function favoriteTracks(): Promise<MusicTrack[]> {
  const tracks: MusicTrack[] = [];
  for (const group of groupsOf(await favorites('tracks'))) {
    const found = new Map((await contentByIds(group.map(one => one.id))).map(one => [Number(one.id), one]));
    for (const { id, album_title } of group) {
      const track = found.get(Number(id));
      if (track) tracks.push({ ...track, album_title });
    }
  }
  return uniqueTracks(tracks);
}

/** Gives the id of the note that holds the likes. */
async function setFavorite(kind: FavoriteKind, item: Likeable, like: boolean): Promise<number> {
  const id = positive(item.id);
  const lookUp = async (known: number): Promise<Likeable | undefined> =>
    kind === 'tracks' ? (await tracksByIds([known]))[0] : resultOf(albumService.info({ id: known }));
  const note = id && (positive(item.microblog?.id) ?? positive((await lookUp(id))?.microblog?.id));
  if (!note) throw new MusicRequestError('暂无法收藏该内容');
  await resultOf(microblogService[like ? 'favorit' : 'cancelFavorit']({ id: note }));
  return note;
}

async function notes(ids: readonly string[]): Promise<Record<string, MusicNote>> {
  const all: Record<string, MusicNote> = {};
  for (const track_ids of groupsOf(ids)) {
    for (const id of track_ids) all[id] = { track_id: Number(id), text: '', revision: 0 };
    const { list } = await resultOf(musicEndpoints.notes({ track_ids }));
    for (const note of list) all[String(note.track_id)] = note;
  }
  return all;
}

async function searchTracks(keyword: string, page = 1): Promise<{ tracks: MusicTrack[]; hasMore: boolean }> {
  const title = keyword.trim();
  const { list, total_number } = await resultOf(
    albumContentService.list({ page, rows: SEARCH_ROWS, ...(title && { title }) }),
  );
  return {
    tracks: uniqueTracks(mapAlbumContentListToMusic(list, 0)),
    hasMore: list.length > 0 && page * SEARCH_ROWS < Number(total_number),
  };
}

async function albumTracks(id: number): Promise<MusicTrack[]> {
  const rows = await readAllPages(page =>
    resultOf(albumContentService.list(getAlbumContentListParams(id, page))),
  );
  return uniqueTracks(mapAlbumContentListToMusic(rows, id));
}

/** The studio's music: gives results, and throws a `MusicRequestError` for a refusal. */
export const musicService = {
  entitlements: () => resultOf(musicEndpoints.entitlements()),
  playlists: () => resultOf(musicEndpoints.playlists()),
  playlist: (id: number) => resultOf(musicEndpoints.playlistInfo({ id })),
  savePlaylist: (playlist: MusicPlaylist) => resultOf(musicEndpoints.savePlaylist(playlist)),
  deletePlaylist: (id: number) => resultOf(musicEndpoints.deletePlaylist({ id })),
  sharePlaylist: (id: number) => resultOf(musicEndpoints.sharePlaylist({ id })),
  revokeShare: (id: number) => resultOf(musicEndpoints.revokePlaylistShare({ id })),
  importPlaylist: (code: string) => resultOf(musicEndpoints.importPlaylist({ code })),
  resource: (track_id: number | string) => resultOf(musicEndpoints.resource({ track_id })),
  exportOriginal: (track_id: number | string) => resultOf(musicEndpoints.export({ track_id })),
  saveNote: (note: MusicNote) => resultOf(musicEndpoints.saveNote(note)),
  notes,
  searchTracks,
  tracksByIds,
  albumTracks,
  favorites,
  favoriteTracks,
  setFavorite,
};
