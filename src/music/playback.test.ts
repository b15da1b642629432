/*
 * Plays selections against a test audio device and a mocked studio, then checks which tracks the
 * queue holds and which address sounds. The queue goes on filling after `playMusicSelection`
 * resolves, so most tests wait for `settled` before they read it. The player is shared by the
 * tests; it is reset after each one, and the studio grants every track unless a test says
 * otherwise.
 */
import type { MusicResource } from '@/services/music';
import { device } from '@/testing/audioPlayer';
import { goOnWithCopy, renewMusicStream, retryMusicTrack } from './keepPlaying';
import { MusicRequestError, musicService } from './musicService';
import { offlineCopies } from './offlineCopies';
import { playMusicSelection, readMusicQueue, resetMusicPlayback, subscribeMusicQueue } from './playback';
import { player } from './player';
import type { MusicTrack } from './tracks';

// The code under test and `device` use the same testing module, so what the code plays shows up in
// `device.sounding`.
jest.mock('@/platform/audioPlayer', () => jest.requireActual('@/testing/audioPlayer'));

const seconds = () => Date.now() / 1000;
/**
 * The address carries the id and the rounded expiry, so it tells both the track and the grant: id
 * 6 until 1000.4 gives "6-until-1000.mp3".
 */
const stream = (id: unknown, expires_at = seconds() + 600, version = 'v1') => ({
  url: `${id}-until-${Math.round(expires_at)}.mp3`,
  version,
  expires_at,
});
const granted = (id: unknown): MusicResource => ({
  can_play: true,
  playback: stream(id),
  can_offline: false,
});

const tracks = (count: number): MusicTrack[] =>
  Array.from({ length: count }, (_, place) => ({
    id: place + 1,
    album_id: 1,
    title: `${place + 1}`,
    artist: '',
    duration: 60,
    url: 'catalogue.mp3',
  }));

/**
 * The player holds ids as strings while these tracks have numbers; converting them makes both
 * comparable.
 */
const ids = (list: readonly MusicTrack[]) => list.map(one => Number(one.id));
/**
 * Real time, not fake timers: the mocks answer at once, so 20 ms leave the background filling room
 * to finish.
 */
const settled = () => new Promise(done => setTimeout(done, 20));
const always = () => true;

let resource: jest.SpyInstance<Promise<MusicResource>, [number | string]>;
// The reset also drops the calls of the test before, on which the checks of `resource.mock.calls`
// depend.
beforeEach(() => {
  resource = jest
    .spyOn(musicService, 'resource')
    .mockReset()
    .mockImplementation(async id => granted(id));
});
afterEach(resetMusicPlayback);

test('the chosen track plays first, and the queue grows around it', async () => {
  const grown: number[][] = [];
  const end = subscribeMusicQueue(() => {
    const queue = ids(player.read().queue);
    // Listeners may be told without a change in the queue; only a different list is recorded, so
    // the steps can be compared exactly.
    if (queue.join() !== grown.at(-1)?.join()) grown.push(queue);
  });
  await playMusicSelection({ tracks: tracks(10), selectedId: 6, account: 0 });
  expect(resource.mock.calls[0]).toEqual(['6']);
  expect(device.sounding).toMatch(/^6-/);
  // The whole selection can be read at once, although the player's own queue is still growing.
  expect(ids(readMusicQueue())).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  await settled();
  end();
  // The chosen track stands alone first, then the four after it arrive together, then the four
  // just before it, and the remaining one last.
  expect(grown).toEqual([
    [6],
    [6, 7, 8, 9, 10],
    [2, 3, 4, 5, 6, 7, 8, 9, 10],
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
  ]);
});

test('what the studio refuses is left out, but not what a lost line kept from it; a refused choice says why and leaves the music alone', async () => {
  resource.mockImplementation(async id => {
    // A thrown error stands for a lost connection, so track 4 stays in the queue; track 3 gets a
    // real answer that refuses it and is left out.
    if (id === '4') throw new MusicRequestError('网络连接失败', 999);
    return id === '3' ? { can_play: false, playback_message: '曲目已下架', can_offline: false } : granted(id);
  });
  await playMusicSelection({ tracks: tracks(4), account: 0 });
  await settled();
  expect(ids(player.read().queue)).toEqual([1, 2, 4]);
  await expect(playMusicSelection({ tracks: tracks(4), selectedId: 3, account: 0 })).rejects.toThrow(
    '曲目已下架',
  );
  expect(device.sounding).toMatch(/^1-/);
});

test('a choice that is refused does not keep the queue before it from being filled', async () => {
  await playMusicSelection({ tracks: tracks(9), account: 0 });
  // There was no wait for `settled`, so the refusal arrives while the queue of nine may still be
  // filling.
  resource.mockImplementation(async id =>
    id === '50' ? { can_play: false, can_offline: false } : granted(id),
  );
  const other = tracks(1).map(one => ({ ...one, id: 50 }));
  await expect(playMusicSelection({ tracks: other, account: 0 })).rejects.toThrow('当前曲目暂不可播放');
  await settled();
  expect(ids(player.read().queue)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9]);
});

test('nobody waits for a track that they no longer want', async () => {
  // The answer for track 1 never comes, so `await first` can end only if the later choice releases
  // the earlier call.
  resource.mockImplementation(async id => (id === '1' ? new Promise(() => {}) : granted(id)));
  const first = playMusicSelection({ tracks: tracks(2), account: 0 });
  // One turn of the microtask queue lets the first call get under way before the second replaces
  // it.
  await Promise.resolve();
  await playMusicSelection({ tracks: tracks(2), selectedId: 2, account: 0 });
  await first;
  expect(device.sounding).toMatch(/^2-/);
});

test('a pause while the next choice loads keeps that one silent, too', async () => {
  await playMusicSelection({ tracks: tracks(2), account: 0 });
  const next = playMusicSelection({ tracks: tracks(2), selectedId: 2, account: 0 });
  // The pause falls between the choice and its loading; the new track must become current without
  // starting to sound.
  player.pause();
  await next;
  expect(player.read()).toMatchObject({ track: { id: '2' }, state: 'paused' });
});

test('the studio is asked only for addresses that its list does not have', async () => {
  // Track 4's listed address has only 30 seconds left, less than its 60 seconds of music; the
  // others have 600.
  const listed = tracks(5).map(one => ({ ...one, playbackExpires: seconds() + (one.id === 4 ? 30 : 600) }));
  await playMusicSelection({ tracks: listed, account: 0 });
  await settled();
  expect(ids(player.read().queue)).toEqual([1, 2, 3, 4, 5]);
  // The chosen track is asked about even though its listed address still holds. Of the rest only 4
  // is, while 2, 3 and 5 use the list's address.
  expect(resource.mock.calls).toEqual([['1'], ['4']]);
});

test('the last choice counts, and a sign-out leaves silence', async () => {
  const first = playMusicSelection({ tracks: tracks(9), selectedId: 2, account: 0 });
  // The slice leaves track 3 alone, so any track of the first choice that slipped in would show in
  // the queue.
  await playMusicSelection({ tracks: tracks(3).slice(2), account: 0 });
  await first;
  await settled();
  expect(ids(player.read().queue)).toEqual([3]);

  // The sign-out comes before this call finishes; the call must still resolve, without filling the
  // emptied queue.
  const late = playMusicSelection({ tracks: tracks(9), account: 0 });
  await resetMusicPlayback();
  await late;
  await settled();
  expect(player.read()).toMatchObject({ queue: [], state: 'none' });
});

test('the rest of a long album is read behind the first sound, and a retry does not cut it short', async () => {
  // The selection has two tracks and `all` delivers seven, so five can come only from the reading
  // in the background.
  const all = jest.fn(async () => tracks(7));
  await playMusicSelection({ tracks: tracks(2), selectedId: 2, account: 0, all });
  const retried = retryMusicTrack(0);
  await settled();
  await retried;
  expect(ids(player.read().queue)).toEqual([1, 2, 3, 4, 5, 6, 7]);
});

// The columns are the seconds left, the version that is playing and whether the address is
// changed. At 5 of 60 seconds, 55 remain: 100 is enough and 20 is not. An older version is
// replaced even with 300 left.
test.each([
  ['holds for long', 300, 'v1', false],
  ['ends soon', 20, 'v1', true],
  ['ends, but after the track', 100, 'v1', false],
  ['is of an older recording', 300, 'v0', true],
])('an address that %s', async (_, left, version, renewed) => {
  resource.mockResolvedValue({ ...granted(1), playback: stream(1, seconds() + left, version) });
  await playMusicSelection({ tracks: tracks(1), account: 0 });
  await settled();
  device.happens({ currentTime: 5 });
  const { track } = player.read();
  if (!track) throw new Error('nothing plays');
  const fresh = stream(1, seconds() + 900);
  await renewMusicStream(track, fresh, always);
  await settled();
  expect(device.sounding === fresh.url).toBe(renewed);
  // The position holds in each case, so a change of address doesn't start the track over.
  expect(device.status.currentTime).toBe(5);
});

test('a track that breaks off without a network gives way to the next that is kept on the phone', async () => {
  await playMusicSelection({ tracks: tracks(4), selectedId: 2, account: 0 });
  await settled();
  // Only track 4 has a copy, so going on from track 2 has to pass over track 3.
  const grant = { url: 'copy.mp3', version: 'v1', size: 1, expires_at: seconds() + 600 };
  const copy = { ...grant, trackId: '4', path: '', sha256: '', playUrl: 'kept.mp3' };
  const available = jest.spyOn(offlineCopies, 'available').mockResolvedValue([copy]);
  // While track 2 still sounds, the call must change nothing; only after the device stops does the
  // same call move on.
  await goOnWithCopy(7, always);
  expect(device.sounding).toMatch(/^2-/);
  device.happens({ playing: false }, true);
  await goOnWithCopy(7, always);
  expect(device.sounding).toBe('kept.mp3');
  available.mockRestore();
});
