/*
 * Checks how rights are judged by the server's clock, and how they are read, shared and stored.
 * The table gives `allowsMusic` fixed entries; the second group runs the reading functions with a
 * mocked service and network. Its tests use different member ids, because the module keeps answers
 * in memory from one test to the next.
 */
import { keyValue } from '@/platform/keyValue';
import { reachability } from '@/platform/reachability';
import { MusicRequestError, musicService } from './musicService';
import { allowsMusic, type MusicRightsEntry, refreshMusicRights, requireMusicRight } from './rights';

const rights = (expires_at: number, lease_expires_at = 900) => ({
  server_time: 100,
  lease_expires_at,
  capabilities: { 'music.speed': { allowed: true, expires_at } },
});

// The answer came at 500 here and 100 on the server, so 530 here is 130 there: an end of 131
// holds, 130 doesn't, and a lease until 120 is over. 430 is more than 60 seconds before the
// saving.
test.each([
  ['before its end by the server', 530, rights(131), 7, true],
  ['at its end by the server', 530, rights(130), 7, false],
  ['past the lease', 530, rights(800, 120), 7, false],
  ['with the clock set back', 430, rights(800), 7, false],
  ['of another member', 530, rights(800), 8, false],
])('a right %s', (_, now, held, userId, allowed) => {
  const entry: MusicRightsEntry = { userId: 7, savedAt: 500, rights: held };
  expect(allowsMusic(entry, userId, 'music.speed', now)).toBe(allowed);
});

describe('reading the rights', () => {
  const ask = jest.spyOn(musicService, 'entitlements');
  const connected = (is: boolean) =>
    jest
      .spyOn(reachability, 'fetch')
      .mockResolvedValue({ connected: is, internetReachable: is, type: 'wifi', unmetered: is });

  beforeEach(() => {
    ask.mockReset().mockResolvedValue(rights(800));
    connected(true);
  });

  test('reads at the same time share a request, and its answer serves for a minute', async () => {
    jest.useFakeTimers({ now: 500_000 });
    await Promise.all([refreshMusicRights(1, true), refreshMusicRights(1, true)]);
    // At 559 the answer is 59 seconds old and still serves; at 560 it is 60 and a new request goes
    // out.
    jest.setSystemTime(559_000);
    await refreshMusicRights(1);
    expect(ask).toHaveBeenCalledTimes(1);
    jest.setSystemTime(560_000);
    await refreshMusicRights(1);
    expect(ask).toHaveBeenCalledTimes(2);
    jest.useRealTimers();
  });

  test('without a network the last answer counts, until the server refuses the member', async () => {
    const stored = { userId: 2, savedAt: 5, rights: rights(800) };
    await keyValue.set('music-rights-v1:2', JSON.stringify(stored));
    // Member 3's key holds an entry that names member 2 as its owner, so it is not accepted.
    await keyValue.set('music-rights-v1:3', JSON.stringify(stored));
    connected(false);
    expect(await refreshMusicRights(2, true)).toEqual(stored);
    expect(await refreshMusicRights(3, true)).toBeUndefined();
    expect(ask).not.toHaveBeenCalled();

    // The stored answer dates from second 5, long past the minute, so the error speaks of the
    // network and not of the membership.
    await expect(requireMusicRight(2, 'music.speed')).rejects.toThrow('联网后才能确认会员权益');

    connected(true);
    // A 403 removes the entry from memory and from storage, so going offline afterwards brings
    // nothing back.
    ask.mockRejectedValue(new MusicRequestError('已停用', 403));
    expect(await refreshMusicRights(2, true)).toBeUndefined();
    await expect(requireMusicRight(2, 'music.speed')).rejects.toThrow('当前功能需要相应会员权益');
    connected(false);
    expect(await refreshMusicRights(2, true)).toBeUndefined();
  });

  test('an answer that can not be stored counts', async () => {
    jest.spyOn(keyValue, 'set').mockRejectedValueOnce(new Error('full'));
    expect(await refreshMusicRights(4, true)).toMatchObject({ userId: 4 });
  });
});
