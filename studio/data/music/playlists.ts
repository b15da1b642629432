/*
 * Keeps the playlists of all members in memory and lets them be saved, shared by code and taken
 * over as a copy. They live in one array, newest first, which the methods narrow by owner or by
 * code. Saving and taking first ask musicRights whether the member may, then check the room left,
 * and only then change anything. The sample lists go straight through `add`, past those checks.
 */
import { createHash } from 'node:crypto';
import { type Member, Refusal, SAMPLE_MEMBER, SAMPLE_TEACHER, type Studio, text } from '../../studio.ts';
import { musicRights } from './rights.ts';
import { tracks } from './tracks.ts';

export interface Playlist {
  id: number;
  title: string;
  revision: number;
  track_ids: number[];
}

type Held = Playlist & { owner: number; code: string };

/** Under this code the sample teacher shares a playlist. */
export const SAMPLE_SHARE_CODE = '0123456789abcdef0123456789abcdef';

export const playlists = (studio: Studio) => {
  const rights = studio.use(musicRights);
  let all: Held[] = [];
  let count = 0;

  function add(owner: number, title: string, track_ids: number[], code = ''): Held {
    const made = { id: ++count, title, revision: 1, track_ids, owner, code };
    all = [made, ...all];
    return made;
  }

  const of = (member: Member) => all.filter(one => one.owner === member.id);

  function find(member: Member, id: unknown): Held {
    const found = of(member).find(one => one.id === Number(id));
    if (!found) throw new Refusal(404, '歌单不存在或已删除');
    return found;
  }

  // A limit of 0 means none, so it skips its check. Only a new list counts against the number of
  // lists; an edit is measured by its tracks alone.
  function checkRoom(member: Member, tracksWanted: number, isNew: boolean) {
    const lists = rights.limit(member, 'music.playlist', 'limit');
    if (isNew && lists && of(member).length >= lists) throw new Refusal(1, `最多可创建 ${lists} 个歌单`);
    const rows = rights.limit(member, 'music.playlist', 'tracks_per_list');
    if (rows && tracksWanted > rows) throw new Refusal(1, `每个歌单最多 ${rows} 首歌曲`);
  }

  function save(member: Member, data: Record<string, unknown>): Held {
    rights.demand(member, 'music.playlist');
    const title = text(data.title);
    if (!title.trim() || title.length > 80) throw new Refusal(400, '歌单名称需为 1 至 80 个字');
    const isNew = !Number(data.id);
    const held = isNew ? undefined : find(member, data.id);
    // Without an array in the data a held list keeps its tracks, so a rename need not send them,
    // and a new list starts empty. Doubles stay at their first place: [3, 1, 3] becomes [3, 1].
    const track_ids = [
      ...new Set(Array.isArray(data.track_ids) ? data.track_ids.map(Number) : held?.track_ids),
    ];
    checkRoom(member, track_ids.length, isNew);
    if (!held) return add(member.id, title, track_ids);
    // Of two devices that loaded revision 3, the first to save makes it 4; the second still sends
    // 3 and is refused instead of overwriting.
    if (Number(data.revision) !== held.revision) {
      throw new Refusal(409, '歌单已在其他设备上修改，请重新加载');
    }
    return Object.assign(held, { title, track_ids, revision: held.revision + 1 });
  }

  function share(member: Member, id: unknown) {
    rights.demand(member, 'music.playlist_share');
    const held = find(member, id);
    // An empty code means not shared. A code once made is kept, so sharing again returns the same
    // one.
    held.code ||= createHash('md5').update(crypto.randomUUID()).digest('hex');
    return { code: held.code, title: held.title };
  }

  function shared(code: unknown): Held {
    // Without the first test an empty code would find a list that is not shared.
    const found = all.find(one => one.code && one.code === text(code).toLowerCase());
    if (!found) throw new Refusal(404, '分享码无效或已停止分享');
    return found;
  }

  const album = (id: number, count: number) =>
    studio
      .use(tracks)
      .all()
      .filter(one => one.album_id === id)
      .slice(0, count)
      .map(one => one.id);

  const gone = 999;
  add(SAMPLE_MEMBER.id, '待整理', []);
  add(SAMPLE_MEMBER.id, '周日公园里的慢板和呼吸，还有回家路上循环的那几首华尔兹', album(8, 5));
  add(SAMPLE_MEMBER.id, '周二晚把杆课', [...album(1, 6), gone, ...album(3, 3)]);
  // `add` puts each list in front, so counting down leaves week 1 ahead of week 24.
  for (let week = 24; week > 0; week--) add(SAMPLE_TEACHER.id, `第 ${week} 周课堂`, album(11, 10 + week));
  add(SAMPLE_TEACHER.id, '全部课堂曲目', album(11, 500));
  add(SAMPLE_TEACHER.id, '成人基础班 · 一节课', album(1, 10), SAMPLE_SHARE_CODE);

  return {
    of,
    find,
    save,
    share,
    shared,
    remove(member: Member, id: unknown) {
      const held = find(member, id);
      all = all.filter(one => one !== held);
    },
    take(member: Member, code: unknown) {
      rights.demand(member, 'music.playlist');
      const { title, track_ids } = shared(code);
      checkRoom(member, track_ids.length, true);
      return add(member.id, title, [...track_ids]);
    },
    /** As its owner sees it. */
    view: ({ owner: _owner, code: _code, ...list }: Held): Playlist => list,
  };
};
