/*
 * Turns the studio's endpoints into calls that give a plain result or throw. Replies end in
 * `resultOf`, which unwraps a granted one and throws the rest with the server's code. Reads of
 * many ids are split into groups, and paged lists are read to their end before they are filtered
 * or mapped. Saving, deleting and importing go through the once helpers, which also get a function
 * that reads back what the server holds.
 */
import { type AlbumContent, albumContentService, albumService, type MusicAlbum } from '@/services/album';
import { type MusicNote, type MusicPlaylist, musicEndpoints } from '@/services/music';
import { microblogService } from '@/services/notes';
import { RelationTypeEnum } from '@/services/relationType';
import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, mapResult } from '@/utils/apiResponse';
import { inTurn } from '@/utils/inTurn';
import { addOnce, changeOnce, removeOnce } from '@/utils/once';
import {
  getAlbumContentListParams,
  type MusicTrack,
  mapAlbumContentListToMusic,
  missingTrack,
  uniqueTracks,
} from './tracks';

/** A refusal of the server; code -1 is one that was made here, before any request. */
export class MusicRequestError extends Error {
  /**
   * Kept as a number, so callers can choose by it, as `showMusicActionError` does for 403.
   */
  code: number;
  constructor(message: string, code = -1) {
    super(message);
    this.name = 'MusicRequestError';
    this.code = code;
  }
}

/**
 * Compared as text, because success may come as 0 or as '0'.
 */
const granted = <Result>(reply: ApiResponse<Result>): reply is ApiResponse<Result> & { result: Result } =>
  String(reply.code) === '0';

/**
 * A request that rejects passes through with its own error; `MusicRequestError` is for a reply
 * that isn't granted.
 */
async function resultOf<Result>(request: Promise<ApiResponse<Result>>): Promise<Result> {
  const reply = await request;
  if (!granted(reply)) throw new MusicRequestError(reply.msg || '音乐库请求失败', Number(reply.code));
  return reply.result;
}

const GROUP = 100;
const MOST_PAGES = 1000;

/** Asks for as many at a time as the studio takes; a few of these questions are under way at once. */
function inGroups<Item, Result>(
  items: readonly Item[],
  ask: (group: Item[]) => Promise<Result>,
): Promise<Result[]> {
  const turn = inTurn(4);
  // 250 items give ceil(2.5) = 3 groups, of 100, 100 and 50; no items give no group and no
  // request. The results keep the order of the groups, and one failed group fails the whole call.
  const groups = Array.from({ length: Math.ceil(items.length / GROUP) }, (_, place) =>
    items.slice(place * GROUP, (place + 1) * GROUP),
  );
  return Promise.all(groups.map(group => turn(() => ask(group))));
}

/**
 * Counts raw rows against the server's total: a total of 150 in pages of 100 ends after the second
 * page, and a total of 0 after the first. `read` must not filter its page, or the count would stay
 * short of the total.
 */
export async function readAllPages<Item>(read: (page: number) => Promise<PagedList<Item>>): Promise<Item[]> {
  const rows: Item[] = [];
  for (let page = 1; page <= MOST_PAGES; page++) {
    const { list, total_number } = await read(page);
    // `Number.isFinite` doesn't convert, so a total that comes as the text '12' is refused too.
    if (!Number.isFinite(total_number) || total_number < 0) throw new Error('Invalid music pagination');
    rows.push(...list);
    if (rows.length >= total_number) return rows;
    // Without this, a list that ends early would be asked on and on up to the page limit.
    if (list.length === 0) throw new Error('Incomplete music pagination');
  }
  // Reached when the last permitted page still leaves the total unmet; a partial list is not
  // returned.
  throw new Error('Music library is too large');
}

export type FavoriteKind = 'tracks' | 'albums';

/** What can be liked: a like goes to the note that the server attaches to it. */
export type Likeable = Pick<MusicTrack | MusicAlbum, 'id' | 'microblog'>;

/**
 * Ids come as text or number: '5' gives 5, while 0, 1.5 and a missing value give `undefined`,
 * which lets `??` go on to the next source.
 */
const positive = (value: unknown): number | undefined => {
  const number = Number(value);
  return Number.isSafeInteger(number) && number > 0 ? number : undefined;
};

/** Those that the studio still has, by their id. */
async function findTracks(ids: readonly number[]): Promise<Map<number, MusicTrack>> {
  const found = await inGroups(ids, async group => {
    const { list } = await resultOf(albumContentService.list({ ids: group, rows: GROUP }));
    return mapAlbumContentListToMusic(list, 0);
  });
  // Keyed by number, since a track's id may be a text and the lookups are made with numbers.
  return new Map(found.flat().map(track => [Number(track.id), track]));
}

/** In the order asked; one that has gone is there by its number alone. */
async function tracksByIds(ids: readonly number[]): Promise<MusicTrack[]> {
  const found = await findTracks(ids);
  return ids.map(id => found.get(id) ?? missingTrack(id));
}

/**
 * The order of the tracks counts: [5, 3] and [3, 5] are different playlists. Ids aren't compared,
 * as a new playlist has 0 until it is saved.
 */
const isSame = (wanted: MusicPlaylist) => (held: MusicPlaylist) =>
  wanted.title.trim() === held.title.trim() && wanted.track_ids.join() === held.track_ids.join();

/** The music's code may come as a text. */
async function numbered<Result>(request: Promise<ApiResponse<Result>>): Promise<ApiResponse<Result>> {
  const reply = await request;
  return { ...reply, code: Number(reply.code) };
}

/** What `read` finds among the member's playlists. */
const amongPlaylists = async <Found>(read: (lists: MusicPlaylist[]) => Found) =>
  mapResult(await numbered(musicEndpoints.playlists()), ({ list }) => read(list));

const addingPlaylist = addOnce();
const savingPlaylist = changeOnce();

/**
 * Id 0 means a new playlist, which can be recognised by title and tracks alone, so several may
 * match. An existing one must match in id as well, or another playlist with the same content would
 * be taken for it.
 */
function savePlaylist(playlist: MusicPlaylist) {
  const save = () => numbered(musicEndpoints.savePlaylist(playlist));
  const same = () => amongPlaylists(lists => lists.filter(isSame(playlist)));
  return resultOf(
    playlist.id === 0
      ? addingPlaylist(playlist, save, same)
      : savingPlaylist(save, async () =>
          mapResult(await same(), lists => lists.find(({ id }) => id === playlist.id)),
        ),
  );
}

/**
 * The second function tells whether the playlist is still there.
 */
const deletePlaylist = (id: number) =>
  resultOf(
    removeOnce(
      () => numbered(musicEndpoints.deletePlaylist({ id })),
      () => amongPlaylists(lists => lists.some(list => list.id === id)),
    ),
  );

/**
 * For imports, `userId` goes to the helper beside the code but not into the request. The whole
 * list is read back, because a code doesn't tell what the new playlist holds.
 */
const takingPlaylist = addOnce();

/** Each import is a playlist of its own, also of the same code. */
const importPlaylist = (userId: number, code: string) =>
  resultOf(
    takingPlaylist(
      { userId, code },
      () => numbered(musicEndpoints.importPlaylist({ code })),
      () => amongPlaylists(lists => lists),
    ),
  );

const savingNote = changeOnce();

/**
 * The read-back looks for the same track with the same text. The revision isn't compared, so it
 * may differ from the one sent.
 */
const saveNote = (note: MusicNote) =>
  resultOf(
    savingNote(
      () => numbered(musicEndpoints.saveNote(note)),
      async () =>
        mapResult(await numbered(musicEndpoints.notes({ track_ids: [String(note.track_id)] })), ({ list }) =>
          list.find(held => Number(held.track_id) === Number(note.track_id) && held.text === note.text),
        ),
    ),
  );

/**
 * Rows without a usable relation are dropped after the paging, so they still count towards the
 * total.
 */
const liked = async <Content extends { id?: number }>(
  read: (query: PagingQuery) => Promise<ApiResponse<PagedList<{ relation?: Content | null }>>>,
  relation_type: RelationTypeEnum,
): Promise<Content[]> => {
  const rows = await readAllPages(page => resultOf(read({ relation_type, page, rows: GROUP })));
  return rows.flatMap(({ relation }) => (relation?.id ? relation : []));
};

/**
 * The overloads tie the kind to its result, so a caller that names the kind needs no cast.
 */
function favorites(kind: 'tracks'): Promise<AlbumContent[]>;
function favorites(kind: 'albums'): Promise<MusicAlbum[]>;
function favorites(kind: FavoriteKind): Promise<(AlbumContent | MusicAlbum)[]> {
  return kind === 'tracks'
    ? liked(musicEndpoints.likedTracks, RelationTypeEnum.ALBUM_CONTENT)
    : liked(musicEndpoints.likedAlbums, RelationTypeEnum.ALBUM);
}

/**
 * The liked rows give the ids, the order and `album_title`; the rest of a track comes from a
 * second read. Unlike in `tracksByIds`, a track that isn't found is left out.
 */
async function favoriteTracks(): Promise<MusicTrack[]> {
  const relations = await favorites('tracks');
  const found = await findTracks(relations.map(one => one.id));
  const tracks = relations.flatMap(({ id, album_title }) => {
    const track = found.get(Number(id));
    return track ? { ...track, album_title } : [];
  });
  return uniqueTracks(tracks);
}

/** Gives the id of the note that holds the likes. */
async function setFavorite(kind: FavoriteKind, item: Likeable, like: boolean): Promise<number> {
  // An unusable id ends in the error with code -1 below, before any lookup.
  const id = positive(item.id);
  // Called when the item itself brings no usable note id.
  const lookUp = async (known: number): Promise<Likeable | undefined> =>
    kind === 'tracks' ? (await tracksByIds([known]))[0] : resultOf(albumService.info({ id: known }));
  const note = id && (positive(item.microblog?.id) ?? positive((await lookUp(id))?.microblog?.id));
  if (!note) throw new MusicRequestError('暂无法收藏该内容');
  await resultOf(microblogService[like ? 'favorit' : 'cancelFavorit']({ id: note }));
  return note;
}

async function notes(ids: readonly string[]): Promise<Record<string, MusicNote>> {
  const found = await inGroups(ids, async track_ids => {
    const { list } = await resultOf(musicEndpoints.notes({ track_ids }));
    return list;
  });
  // The empty notes go in first, so that a found one overwrites its place under the same text key.
  const none = ids.map(id => [id, { track_id: Number(id), text: '', revision: 0 }]);
  return Object.fromEntries([...none, ...found.flat().map(note => [String(note.track_id), note])]);
}

/**
 * Duplicates are removed after the last page; taken out earlier, they would keep the count below
 * the total.
 */
async function albumTracks(id: number): Promise<MusicTrack[]> {
  const rows = await readAllPages(page =>
    resultOf(albumContentService.list(getAlbumContentListParams(id, page))),
  );
  return uniqueTracks(mapAlbumContentListToMusic(rows, id));
}

/** The studio's music: gives results, and throws a `MusicRequestError` for a refusal. */
export const musicService = {
  entitlements: () => resultOf(musicEndpoints.entitlements()),
  // `numbered` isn't needed here, as `resultOf` takes a text code itself.
  playlists: () => resultOf(musicEndpoints.playlists()),
  playlist: (id: number) => resultOf(musicEndpoints.playlistInfo({ id })),
  savePlaylist,
  deletePlaylist,
  sharePlaylist: (id: number) => resultOf(musicEndpoints.sharePlaylist({ id })),
  revokeShare: (id: number) => resultOf(musicEndpoints.revokePlaylistShare({ id })),
  importPlaylist,
  resource: (track_id: number | string) => resultOf(musicEndpoints.resource({ track_id })),
  exportOriginal: (track_id: number | string) => resultOf(musicEndpoints.export({ track_id })),
  saveNote,
  notes,
  tracksByIds,
  albumTracks,
  favorites,
  favoriteTracks,
  setFavorite,
};
