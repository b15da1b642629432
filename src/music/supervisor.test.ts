/*
 * Plays music on a fake audio device under fake timers and mocks the studio's resource call, to
 * see how the supervisor reacts. Before each test one stream plays for a guest and the first look
 * is over; a test then changes the studio's answer, moves the clock, and reads what sounds or
 * which state the player is in. The waits follow the supervisor's rhythm: a look every 15 seconds,
 * and a question about the track at most once a minute unless something frees it. It is ended
 * before playback is reset.
 */
import type { MusicResource } from '@/services/music';
import { device } from '@/testing/audioPlayer';
import { NO_REPLY } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { AutomaticMusicCache, allowsAutomaticCache } from './automaticCache';
import { musicOffline } from './musicOffline';
import { MusicRequestError, musicService } from './musicService';
import { offlineCopies } from './offlineCopies';
import { playMusicSelection, resetMusicPlayback } from './playback';
import { player } from './player';
import * as rights from './rights';
import { supervise } from './supervisor';

jest.mock('@/platform/audioPlayer', () => jest.requireActual('@/testing/audioPlayer'));

/**
 * `left` counts from the faked clock at the moment of the call, so a grant made once for
 * `mockResolvedValue` grows older as the test advances.
 */
const granted = (left: number, url: string): MusicResource => ({
  can_play: true,
  playback: { url, version: 'v1', expires_at: Date.now() / 1000 + left },
  can_offline: false,
});
/**
 * The album id must not be 0, or a look returns before it asks anything. The address differs from
 * the granted ones, so a test can tell which of them sounds.
 */
const track = { id: 7, album_id: 1, title: 'Adagio', artist: '', duration: 60, url: 'catalogue.mp3' };

const resource = jest.spyOn(musicService, 'resource');
let end = () => {};

beforeEach(async () => {
  // This has to come first: the expiry of the grant and the supervisor's interval must both use
  // the faked clock.
  jest.useFakeTimers();
  resource.mockReset().mockResolvedValue(granted(600, 'first.mp3'));
  await playMusicSelection({ tracks: [track], account: 0 });
  end = supervise(0);
  await jest.advanceTimersByTimeAsync(100);
});
afterEach(async () => {
  end();
  await resetMusicPlayback();
  jest.useRealTimers();
});

// Looks at 15 and 30 seconds don't ask, as the minute isn't over; between 40 and 80 seconds the
// question falls due, and the refusal stops the music.
test('a track that was withdrawn stops within the next minutes, not at every look', async () => {
  const said = jest.spyOn(toasts, 'info').mockReturnValue();
  resource.mockResolvedValue({ can_play: false, playback_message: '会员已到期', can_offline: false });
  await jest.advanceTimersByTimeAsync(40_000);
  expect(device.sounding).toBe('first.mp3');
  // The one call was made in the setup, before the answer changed.
  expect(resource).toHaveBeenCalledTimes(1);
  // A song that has begun meanwhile gives no further minute.
  player.add([{ ...track, id: 8, url: 'eighth.mp3' }]);
  player.next();
  await jest.advanceTimersByTimeAsync(40_000);
  expect(player.read().state).toBe('none');
  expect(said).toHaveBeenCalledWith('会员已到期');
});

test('a hidden Android app, which has no timers, stops it as well', async () => {
  resource.mockResolvedValue({ can_play: false, can_offline: false });
  // `setSystemTime` moves the clock without running the interval, so only the position events can
  // cause a look. Four steps of 20 seconds pass the minute after which the studio is asked again;
  // the one millisecond lets the promises settle.
  for (let position = 20; position <= 80; position += 20) {
    jest.setSystemTime(Date.now() + 20_000);
    device.happens({ currentTime: position });
    await jest.advanceTimersByTimeAsync(1);
  }
  expect(player.read().state).toBe('none');
});

// Tracks 7 and 8 are both refused, so 9 is the first that can sound. The refused ones are passed
// over but stay in the queue, hence its length of 3.
test('in a queue the next track that the studio gives takes the turn of one that was withdrawn', async () => {
  player.add([8, 9].map(id => ({ ...track, id, url: `${id}.mp3` })));
  resource.mockImplementation(async id =>
    Number(id) === 9 ? granted(600, 'ninth.mp3') : { can_play: false, can_offline: false },
  );
  await jest.advanceTimersByTimeAsync(80_000);
  expect(device.sounding).toBe('ninth.mp3');
  expect(player.read().queue).toHaveLength(3);
});

test('without a network the music plays on, and one that broke off comes back with the network', async () => {
  resource.mockRejectedValue(new Error('no network'));
  // An hour is far beyond the 600 seconds of the address: without an answer a stream is judged to
  // go on, whatever its expiry.
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(player.read().state).toBe('playing');
  device.happens({ playing: false, isLoaded: false });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(player.read().state).toBe('failed');
  resource.mockResolvedValue(granted(600, 'second.mp3'));
  // One look is enough, because every failed question frees the pace and the next look may ask at
  // once.
  await jest.advanceTimersByTimeAsync(15_000);
  expect(device.sounding).toBe('second.mp3');
});

// The first break frees the question, so a new address comes within a second and the position of
// 31 is kept. The second break falls within the same minute for this track and frees nothing: the
// calls stay at two, one from the setup and one for the mending.
test('a stream that breaks off because its address has ended goes on under a new one', async () => {
  resource.mockResolvedValue(granted(600, 'second.mp3'));
  device.happens({ currentTime: 31 });
  device.happens({ playing: false, isLoaded: false });
  await jest.advanceTimersByTimeAsync(1000);
  expect(device).toMatchObject({ sounding: 'second.mp3', status: { currentTime: 31 } });
  device.happens({ playing: false, isLoaded: false });
  await jest.advanceTimersByTimeAsync(20_000);
  expect(resource).toHaveBeenCalledTimes(2);
  expect(player.read().state).toBe('failed');
});

test('a stream is mended while the studio still thinks about the next track', async () => {
  // An expiry of 1 is long past, so the next track needs a new address, and the promise for it
  // below never settles. The supervisor doesn't wait for it, otherwise its look would never end
  // and the break couldn't be mended.
  player.add([{ ...track, id: 8, url: '8.mp3', playbackExpires: 1 }]);
  resource.mockImplementation(id =>
    Number(id) === 8 ? new Promise(() => {}) : Promise.resolve(granted(600, 'second.mp3')),
  );
  await jest.advanceTimersByTimeAsync(15_000);
  device.happens({ playing: false, isLoaded: false });
  await jest.advanceTimersByTimeAsync(1000);
  expect(device.sounding).toBe('second.mp3');
});

test("a member whose rights have ended hears the music at its own speed; another's copies fall silent", async () => {
  jest.spyOn(rights, 'refreshMusicRights').mockResolvedValue(undefined);
  player.setRate(1.2);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(player.read()).toMatchObject({ rate: 1, state: 'playing' });
  // The supervisor runs for guest 0, so a copy that belongs to account 12 resets the playback at
  // the next look.
  player.replace(0, { ...track, url: 'kept.mp3', offlineAccount: 12 });
  await jest.advanceTimersByTimeAsync(15_000);
  expect(player.read().state).toBe('none');
});

describe('a song that is kept on the phone', () => {
  const copy = (left: number) => ({
    ...track,
    url: 'kept.mp3',
    remoteUrl: 'catalogue.mp3',
    offlineAccount: 12,
    offlineVersion: 'v1',
    offlineExpires: Date.now() / 1000 + left,
  });
  // The supervisor must hold this same library object for member 12, or the spy would not see its
  // call.
  const revoke = jest.spyOn(musicOffline(12), 'revoke').mockResolvedValue();

  beforeEach(() => {
    jest.spyOn(offlineCopies, 'available').mockResolvedValue([]);
    // The outer setup has started a supervisor for guest 0. Left running, it would reset the
    // playback as soon as a copy of member 12 plays, and `afterEach` would end only the newer one.
    end();
    end = supervise(12);
  });

  test('stops with its leave while there is no network, and says why, also among others like it', async () => {
    const said = jest.spyOn(toasts, 'info').mockReset();
    resource.mockRejectedValue(new MusicRequestError('网络连接失败', NO_REPLY));
    // This leave lasts 20 seconds, so the copy still sounds at 10 and is over by the look at 30.
    // The other two end at 10 seconds and can't take its place, which is why `skipTo` must not be
    // called and the reason is told just once.
    player.replace(0, copy(20));
    player.add([8, 9].map(id => ({ ...copy(10), id, url: `${id}.mp3` })));
    const begun = jest.spyOn(player, 'skipTo');
    await jest.advanceTimersByTimeAsync(10_000);
    expect(device.sounding).toBe('kept.mp3');
    await jest.advanceTimersByTimeAsync(30_000);
    expect(player.read().state).toBe('none');
    expect(begun).not.toHaveBeenCalled();
    expect(said.mock.calls).toEqual([[expect.stringContaining('期限已到')]]);
  });

  // The leave of 5 seconds is over at the first look, which lets the supervisor ask before the
  // minute is up. The answer from the setup allows playing but not keeping: the copy is revoked
  // and the stream takes over at the same position.
  test('goes on as a stream when only the right to keep it has ended', async () => {
    player.replace(0, copy(5));
    device.happens({ currentTime: 31 });
    await jest.advanceTimersByTimeAsync(20_000);
    expect(device).toMatchObject({ sounding: 'first.mp3', status: { currentTime: 31 } });
    expect(player.read().track).not.toHaveProperty('offlineAccount');
    expect(revoke).toHaveBeenCalledWith('7');
  });
});

// With `all` a connection is enough, `wifi` also needs an unmetered one, and `off` refuses even on
// the best network.
test.each([
  ['all', true, false, true],
  ['wifi', true, true, true],
  ['wifi', true, false, false],
  ['off', true, true, false],
  ['all', false, false, false],
] as const)(
  'saving by itself on %s networks; connected %s, unmetered %s: %s',
  (mode, connected, unmetered, is) => {
    expect(allowsAutomaticCache({ mode, connected, unmetered })).toBe(is);
  },
);

test('only the version that plays is saved, once, and a failure gives the track a rest', async () => {
  const save = jest.fn(async () => undefined);
  const offline = { url: 'copy.mp3', version: 'v1', size: 1, expires_at: 1 };
  const cache = new AutomaticMusicCache({
    available: async () => [],
    resource: async () => ({ can_play: true, can_offline: true, offline }),
    save,
  });
  // The studio offers version v1 to keep, so a track that plays as v2 is not saved.
  await cache.cache({ ...track, musicVersion: 'v2' });
  expect(save).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  const playing = { ...track, musicVersion: 'v1' };
  // Two calls at the same time share one saving.
  await Promise.all([cache.cache(playing), cache.cache(playing)]);
  expect(save).toHaveBeenCalledTimes(1);
  save.mockRejectedValueOnce(new Error('full'));
  await cache.cache(playing);
  // The failure just before puts the track to rest, so this call saves nothing and the count stays
  // at 2. `cancel` lifts the rest, and the third saving follows without any wait.
  await cache.cache(playing);
  expect(save).toHaveBeenCalledTimes(2);
  cache.cancel();
  await cache.cache(playing);
  expect(save).toHaveBeenCalledTimes(3);
});
