/*
 * Checks the pure list functions for tracks: what reaches the player, where it starts and what a
 * search finds.
 */
import { filterTracks, type MusicTrack, normalizeMusicList, resolveInitialTrackIndex } from './tracks';

const track = (id: number, more: Partial<MusicTrack> = {}): MusicTrack => ({
  id,
  album_id: 1,
  title: '',
  artist: '',
  duration: 0,
  url: 'https://a/1.mp3',
  ...more,
});

// Of the three only the first stays: a blank address and `can_play: false` both drop a track. Its
// id becomes a string and its place serves as the index.
test('the player gets only what can be played', () => {
  const list = normalizeMusicList([
    track(1, { url: ' https://a/1.mp3 ' }),
    track(2, { url: ' ' }),
    track(3, { can_play: false }),
  ]);
  expect(list).toMatchObject([{ id: '1', index: 0, url: 'https://a/1.mp3', title: '未命名音频' }]);
});

// The source index is compared with `index`, not with the place: 2.7 is rounded down to 2, which
// the second track has, so the result is 1. An id goes before a source index.
test.each([
  [{ selectedSourceIndex: 2.7 }, 1],
  [{ selectedSourceIndex: -1 }, undefined],
  [{ selectedTrackId: '8', selectedSourceIndex: 0 }, 1],
  [{ selectedTrackId: 9 }, undefined],
  [{}, 0],
])('%j starts at %j', (selected, place) => {
  expect(resolveInitialTrackIndex([track(7, { index: 0 }), track(8, { index: 2 })], selected)).toBe(place);
});

test('a search finds titles, artists, albums and notes, each track once', () => {
  const tracks = [track(1, { title: 'Plié' }), track(2, { album_title: 'PLIÉ 课' }), track(3), track(3)];
  const notes = { 3: { track_id: 3, text: '先讲 plié', revision: 1 } };
  const ids = (found: MusicTrack[]) => found.map(one => one.id);
  expect(ids(filterTracks(tracks, notes, ' PLIÉ ', false))).toEqual([1, 2, 3]);
  expect(ids(filterTracks(tracks, notes, '', true))).toEqual([3]);
  expect(ids(filterTracks(tracks, notes, '', false, new Set(['2'])))).toEqual([2]);
});
