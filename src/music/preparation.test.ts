/*
 * Runs `prepareOffline` against ports held in memory, with the clock fixed at 100. `prepare`
 * returns the outcome together with the reports sent on the way, so the tests can check progress
 * as well as the end.
 */
import type { MusicResource, OfflineGrant } from '@/services/music';
import { type PreparationState, prepareOffline } from './preparation';
import type { MusicTrack } from './tracks';

const track = (id: number): MusicTrack => ({ id, album_id: 1, title: '', artist: '', duration: 0, url: '' });
const grant = (expires_at: number): OfflineGrant => ({
  url: 'https://a/1.mp3',
  version: '',
  size: 1,
  expires_at,
});

/** Track 2 may not be kept, the leave for track 3 has ended. */
async function prepare(ids: number[], signal?: AbortSignal, during = () => {}) {
  // `save` adds to this array and `available` gives it back, so the final check sees just what was
  // saved.
  const kept: { trackId: string; expires_at: number }[] = [];
  const reports: PreparationState[] = [];
  const ports = {
    resource: async (id: string): Promise<MusicResource> => ({
      can_play: true,
      can_offline: id !== '2',
      offline: grant(id === '3' ? 50 : 500 + Number(id)),
    }),
    available: async () => kept,
    async save(
      trackId: string,
      { expires_at }: OfflineGrant,
      _: MusicTrack,
      told: (percent: number) => void,
    ) {
      told(50);
      kept.push({ trackId, expires_at });
      // Runs once the track is kept, so an abort here first takes effect at the next track.
      during();
    },
  };
  const outcome = await prepareOffline(ids.map(track), 100, ports, state => reports.push(state), signal);
  return { outcome, reports };
}

test('a list is ready when all of it is kept, until the first leave ends', async () => {
  // The second 5 is dropped. The leaves end at 505 and 504, and the earlier one bounds the list.
  const { outcome, reports } = await prepare([5, 4, 5]);
  expect(outcome).toEqual({ complete: 2, total: 2, failed: [], ready: true, expiresAt: 504 });
  expect(reports.find(one => one.percent)).toMatchObject({ currentId: '5', percent: 50, working: true });
});

test('what can not be kept is counted, and the rest goes on', async () => {
  // Track 3 fails because its leave ends at 50, before the clock's 100.
  const { outcome } = await prepare([2, 3, 4]);
  expect(outcome).toEqual({ complete: 1, total: 3, failed: ['2', '3'], ready: false, expiresAt: 504 });
});

test('after a cancellation nothing more is fetched', async () => {
  const leaving = new AbortController();
  const { outcome } = await prepare([4, 5, 6], leaving.signal, () => leaving.abort());
  expect(outcome).toMatchObject({ complete: 1, failed: ['5', '6'] });
});
