/*
 * Checks where a share code is found in pasted text, how the share text reads, and how a track
 * moves within a playlist.
 */
import { movePlaylistTrack, parsePlaylistShare, playlistShareText } from './playlistShare';

const CODE = '0123456789abcdef0123456789abcdef';

// The code may come in a whole share text, a link, a sentence or alone; upper case is accepted,
// but the result is in lower case.
test.each([
  [playlistShareText('周二把杆', CODE, 'https://api/v3')],
  [playlistShareText('Tuesday', CODE, 'https://api/v3', true)],
  [CODE.toUpperCase()],
  [`https://api/v3/server/music/sharePage?CODE=${CODE}#top`],
  [`分享码：${CODE} 快来`],
])('finds the code in %j', text => expect(parsePlaylistShare(text)).toBe(CODE));

// Each text but the empty one spoils an edge of the code: a 33rd digit or a full stop right behind
// it, a slash or `id=` right before it.
test.each([[`${CODE}0`], [`${CODE}。`], [`/${CODE}`], [`id=${CODE}`], ['']])('finds none in %j', text =>
  expect(parsePlaylistShare(text)).toBeUndefined(),
);

test('the share text ends without a line feed and holds a clean link', () => {
  expect(playlistShareText('周二把杆', CODE, 'https://api/v3')).toBe(
    `Orvelle歌单分享《周二把杆》\n\nhttps://api/v3/server/music/sharePage?code=${CODE}\n\n打开Orvelle App → 音乐列表 → 歌单 → 导入分享。`,
  );
});

// Moves off either end are checked with `toBe`, as the same array has to come back and not a copy.
test('a track changes places with its neighbour', () => {
  const list = [1, 2, 3];
  expect(movePlaylistTrack(list, 2, -1)).toEqual([1, 3, 2]);
  expect(movePlaylistTrack(list, 0, -1)).toBe(list);
  expect(movePlaylistTrack(list, 2, 1)).toBe(list);
});
