/*
 * Exercises the offline library and its file port on a phone held in memory, with a clock that the
 * test moves. Most tests start from `setUp`, then either save through the library or plant files
 * and records directly, and compare what the port lists or the phone stores afterwards. Through
 * `served` a test changes what a download meets: its status, its text, the free space or something
 * that happens on the way.
 */
import type { OfflineGrant } from '@/services/music';
import { digest, memoryFiles } from '@/testing/memoryFiles';
import { musicOffline } from './musicOffline';
import { type MusicOfflineEntry, offlineFiles } from './offlineFiles';
import { OFFLINE_QUOTA, OfflineLibrary } from './offlineLibrary';
import { musicFilePath } from './offlinePaths';

/**
 * Two differing versions, in the 64-character form that goes into the file names.
 */
const V1 = 'a'.repeat(64);
const V2 = 'b'.repeat(64);
const FOLDER = '/documents/music-offline-v1/7';

/**
 * The size of 5 is the length of 'music'. The upper-case ending and the dot in the query make the
 * choice of the file's ending less simple.
 */
const grant = (more: Partial<OfflineGrant> = {}): OfflineGrant => ({
  url: 'https://files/song.MP3?token=1.2',
  version: V1,
  size: 5,
  expires_at: 1000,
  ...more,
});

/**
 * Gives each test a phone, port and library of its own, for member 7. The clock starts at 100,
 * well before the `expires_at` of 1000.
 */
function setUp() {
  const phone = memoryFiles();
  const clock = { now: 100 };
  const port = offlineFiles(7, phone.files);
  const library = new OfflineLibrary(port, () => clock.now);
  const record = (entry: Partial<MusicOfflineEntry> & { path: string }) => ({
    ...grant(),
    trackId: '1',
    sha256: V1,
    ...entry,
  });
  // Writes the record straight to the phone, past the port, and without the music file it speaks
  // of.
  const put = (entry: Parameters<typeof record>[0]) =>
    phone.write(`${entry.path}.json`, JSON.stringify(record(entry)));
  /** Says of a track that so many bytes are kept of it. */
  const fill = (trackId: string, size: number, more: Partial<MusicOfflineEntry> = {}) =>
    port.write(record({ trackId, size, path: `${FOLDER}/${trackId}-${V1}.mp3`, ...more }));
  const kept = async () => (await port.entries()).map(entry => entry.trackId);
  return { ...phone, clock, port, library, put, fill, kept };
}

test.each([
  ['https://a/song.MP3?x=1.wav#y', 'mp3'],
  ['https://a/stream', 'audio'],
  ['https://a/file.php', 'audio'],
])('%s is kept as .%s', (url, ending) => {
  // The query and the fragment don't count, so `1.wav` is ignored, and `.php` falls back to
  // `audio`.
  expect(musicFilePath('/f', '12', V1, url)).toBe(`/f/12-${V1}.${ending}`);
  expect(() => musicFilePath('/f', '../12', V1, url)).toThrow('Invalid music file identity');
});

test('only a member has kept music, and always the same', () => {
  // The fraction is refused too, since an account must be a positive safe integer.
  for (const id of [0, -1, 1.5]) expect(() => musicOffline(id)).toThrow('请先登录');
  expect(musicOffline(3)).toBe(musicOffline(3));
});

test('records that lead elsewhere are left out; those from before the app moved lead here', async () => {
  const { port, put, write } = setUp();
  const name = `${V1}.mp3`;
  put({ path: `${FOLDER}/1-${name}` });
  write(`${FOLDER}/2-${name}`, 'music');
  // Another root, but the same folder, member and file name at the end, so it is led back to the
  // file in `FOLDER`.
  const moved = { trackId: '2', path: `/old/Documents/music-offline-v1/7/2-${name}` };
  write(`${FOLDER}/2-${name}.json`, JSON.stringify({ ...grant(), ...moved }));
  // Wrong in turn: a foreign folder, member 8, and a file of track 4 in a record of track 3. The
  // path lengths 75, 94 and 100 give the three records different names.
  for (const path of [`/etc/3-${name}`, `/old/music-offline-v1/8/3-${name}`, `${FOLDER}/4-${name}`]) {
    write(`${FOLDER}/3-${path.length}.json`, JSON.stringify({ ...grant(), trackId: '3', path }));
  }
  // A record that can't be parsed is passed over and doesn't fail the reading of the others.
  write(`${FOLDER}/5-${name}.json`, '{');
  expect((await port.entries()).map(entry => entry.path)).toEqual([
    `${FOLDER}/1-${name}`,
    `${FOLDER}/2-${name}`,
  ]);
  expect(await port.entries('12')).toEqual([]);
  await expect(port.remove({ ...grant(), trackId: '3', sha256: V1, path: '/etc/passwd' })).rejects.toThrow();
});

test('a file of an earlier build gets its ending', async () => {
  const { port, put, write, stored } = setUp();
  write(`${FOLDER}/1-${V1}.audio`, 'music');
  put({ path: `${FOLDER}/1-${V1}.audio`, sha256: digest('music') });
  // Two readings at once must agree, and the renaming between them must leave one file and one
  // record.
  const [first, second] = await Promise.all([port.entries(), port.entries('1')]);
  expect(first).toEqual(second);
  expect([...stored.keys()].sort()).toEqual([`${FOLDER}/1-${V1}.mp3`, `${FOLDER}/1-${V1}.mp3.json`]);
});

test('what was being saved when the app was ended takes no room', async () => {
  const { port, put, write, stored } = setUp();
  const [kept, cut] = [`${FOLDER}/1-${V1}.mp3`, `${FOLDER}/2-${V1}.mp3`];
  write(kept, 'music');
  put({ path: kept });
  // None of these leftovers belongs to a finished record, so reading the entries clears them away.
  for (const path of [cut, `${cut}.part`, `${cut}.json.tmp`]) write(path, 'mus');
  await port.entries();
  expect([...stored.keys()]).toEqual([kept, `${kept}.json`]);
});

test('a damaged file is not played', async () => {
  const { library, port, write } = setUp();
  const entry = await library.save('1', grant());
  expect(await port.verify(entry)).toBe(true);
  // 'noise' has the same 5 bytes in length as 'music', so the size can't give it away, but the
  // checksum does.
  write(entry.path, 'noise');
  expect(await library.available('1')).toEqual([]);
});

// In the last case 10485764 free bytes are too few for a file of 5: room must remain beyond the
// file itself.
test.each([
  ['another status', { status: 206 }, '音乐文件不完整，请重试'],
  ['a byte too few', { text: 'musi' }, '音乐文件不完整，请重试'],
  ['no room on the phone', { free: 5 + 10485759 }, '设备存储空间不足'],
])('a download with %s leaves what was there', async (_, given, message) => {
  const { library, served, stored } = setUp();
  await library.save('1', grant());
  const before = [...stored.keys()];
  Object.assign(served, given);
  // Asks for another version, because the one already kept would need no download.
  await expect(library.save('1', grant({ version: V2 }))).rejects.toThrow(message);
  expect([...stored.keys()]).toEqual(before);
});

test('saves of the same file share a download, and one by hand keeps it', async () => {
  const { library, served } = setUp();
  // The automatic save starts first and the other joins it. The result counts as saved by hand,
  // and the later automatic save doesn't turn that back.
  const [, byHand] = await Promise.all([
    library.save('1', grant(), { automatic: true }),
    library.save('1', grant()),
  ]);
  expect(byHand.automatic).toBe(false);
  await library.save('1', grant(), { automatic: true });
  expect([served.downloads, (await library.available())[0]?.automatic]).toEqual([1, false]);
});

test('a save by hand goes on when the automatic one that it had joined is cancelled', async () => {
  const { library, served } = setUp();
  const leaving = new AbortController();
  served.during = async () => {
    // Cancels in the middle of the first download, while the save by hand depends on it.
    if (served.downloads === 1) leaving.abort();
  };
  const automatic = library.save('1', grant(), { automatic: true, signal: leaving.signal });
  const byHand = library.save('1', grant());
  await expect(automatic).rejects.toThrow('离线授权已过期或下载已取消');
  expect(await byHand).toMatchObject({ automatic: false });
});

test('a new version takes the place of the one before, unless that is playing', async () => {
  const { library, kept } = setUp();
  const first = await library.save('1', grant());
  library.protect([first]);
  await library.save('1', grant({ version: V2 }));
  // Both entries are of track 1, one for each version.
  expect(await kept()).toEqual(['1', '1']);
  library.protect([]);
  // V2 is kept already, so `force` has it saved once more; with the protection lifted, the older
  // version now goes.
  await library.save('1', grant({ version: V2 }), { force: true });
  expect(await kept()).toEqual(['1']);
});

test('the automatic cache makes room, the oldest first; what was saved by hand stays', async () => {
  const { library, fill, kept } = setUp();
  // Two halves fill the quota, so even 5 bytes need room. Track 3, saved at 10, goes before track
  // 2, saved at 20.
  const most = OFFLINE_QUOTA / 2;
  await fill('2', most, { automatic: true, savedAt: 20 });
  await fill('3', most, { automatic: true, savedAt: 10 });
  await library.save('1', grant());
  expect(await kept()).toEqual(['2', '1']);
  // Replaces the record of track 2 with one that isn't automatic. With the 5 bytes of track 1 the
  // quota is exactly full, and nothing in it may make way.
  await fill('2', OFFLINE_QUOTA - 5);
  await expect(library.save('4', grant())).rejects.toThrow('离线空间已满，请先清理文件');
  expect(await kept()).toEqual(['2', '1']);
});

test('files that play, or while one is saved, are not cleared', async () => {
  const { library, kept } = setUp();
  const entry = await library.save('1', grant());
  library.protect([entry]);
  await expect(library.clear()).rejects.toThrow('播放队列正在使用');
  library.protect([]);
  // Not awaited, so that the clearing meets a save under way; it is refused even though it names
  // another track.
  const saving = library.save('2', grant());
  await expect(library.clear(['1'])).rejects.toThrow('请等待离线保存完成');
  await saving;
  await library.clear(['1']);
  expect(await kept()).toEqual(['2']);
});

test('a withdrawn file is no longer played, and one whose leave ends while it is fetched is not kept', async () => {
  const { library, served, clock, kept } = setUp();
  await library.save('1', grant());
  await library.revoke('1');
  // Withdrawing bars the file from playing but leaves its entry in place.
  expect([await library.available(), await kept()]).toEqual([[], ['1']]);
  served.during = async () => {
    // Exactly `expires_at`: the leave has ended at that moment, not one tick later.
    clock.now = 1000;
  };
  await expect(library.save('2', grant())).rejects.toThrow('离线授权已过期或下载已取消');
  expect(await kept()).toEqual(['1']);
});

test('a transfer shows that it waits, how far it is and that it failed', async () => {
  const { library, served } = setUp();
  const seen: unknown[] = [];
  // Notes the state of track 1 at each notice; the empty object is the one that waits.
  library.transfers.subscribe(() => seen.push(library.transfers.read()['1']));
  served.status = 500;
  const save = () => library.transfers.request('1', () => library.save('1', grant()));
  // Both requests are for the same track: they share one download, and each of them is told of its
  // failure.
  await Promise.all([expect(save()).rejects.toThrow(), expect(save()).rejects.toThrow()]);
  expect(served.downloads).toBe(1);
  expect(seen).toEqual([{}, { percent: 0 }, { percent: 40 }, { failed: true }, { failed: true }]);
});
