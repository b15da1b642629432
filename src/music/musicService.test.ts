/*
 * Runs the music service against a mocked `Request.fetch`, so these tests need no server. The mock
 * notes path and data in `asked` and takes its reply from `answer`, which a test sets before it
 * calls the service. `asked` is emptied before each test, while `answer` stays as it was last set.
 */
import { Request } from '@/utils/request';
import { musicService, readAllPages } from './musicService';

const asked: { url: string; data: Record<string, unknown> }[] = [];
let answer: (path: string) => unknown = () => ({});

jest.spyOn(Request, 'fetch').mockImplementation(async ({ url, data }) => {
  // Keeps what follows `/server/`, such as `music/playlists`.
  const path = url.replace(/.*\/server\//, '');
  asked.push({ url: path, data });
  const reply = answer(path);
  // An `Error` from `answer` becomes a reply with code 403, not a rejected request.
  if (reply instanceof Error) return { code: 403, msg: reply.message } as never;
  // Music paths reply with a text code and the others with a number, so both forms have to pass as
  // success.
  return { code: path.startsWith('music/') ? '0' : 0, msg: '', result: reply } as never;
});

beforeEach(() => {
  asked.length = 0;
});

const onlyFive = () => ({ list: [{ id: 5, title: 'Plié' }], total_number: 1 });

test('tracks asked by id come in the order asked, with a stand-in for what is gone', async () => {
  answer = onlyFive;
  // Id 5 is asked twice but comes once in the reply: both places are filled from one lookup.
  const found = await musicService.tracksByIds([5, 7, 5]);
  expect(found.map(one => one.title)).toEqual(['Plié', '#7', 'Plié']);
  expect(found[1]).toMatchObject({ id: 7, can_play: false, url: '' });
});

test('notes are asked in groups; a track without one has an empty one', async () => {
  answer = () => ({ list: [{ track_id: 3, text: '慢', revision: 2 }] });
  // The note of track 3 comes back from all three groups and still ends up as one entry.
  const notes = await musicService.notes(Array.from({ length: 250 }, (_, place) => String(place + 1)));
  expect(asked.map(one => one.data.track_ids)).toMatchObject([
    { length: 100 },
    { length: 100 },
    { length: 50 },
  ]);
  expect([notes[3], notes[250]]).toEqual([
    { track_id: 3, text: '慢', revision: 2 },
    { track_id: 250, text: '', revision: 0 },
  ]);
});

// The text '12' must not be converted to a number. In the second case 12 rows are promised and
// none has come.
test.each([
  ['a total that is a text', { list: [{}], total_number: '12' }, 'Invalid music pagination'],
  ['pages that end early', { list: [], total_number: 12 }, 'Incomplete music pagination'],
])('a paged read fails on %s', async (_, page, message) => {
  await expect(readAllPages(async () => page as never)).rejects.toThrow(message);
});

test('a like goes to the note of the content, which is looked up where it is missing', async () => {
  answer = path => (path.startsWith('albumContent') ? { list: [{ id: 5, microblog: { id: 90 } }] } : {});
  // This track brings no note, so it is looked up by `ids`, hence the `undefined` below. The next
  // call names note 91 and goes straight to it.
  await musicService.setFavorite('tracks', { id: '5' }, true);
  await musicService.setFavorite('tracks', { id: 5, microblog: { id: 91 } }, false);
  expect(asked.map(one => [one.url, one.data.id])).toEqual([
    ['albumContent/list', undefined],
    ['microblog/favorit', 90],
    ['microblog/cancelFavorit', 91],
  ]);
  answer = () => ({ list: [] });
  await expect(musicService.setFavorite('tracks', { id: 5 }, true)).rejects.toMatchObject({ code: -1 });
});

test('a playlist whose saving got no answer is found among those of the same tracks', async () => {
  const playlist = { id: 0, title: '把杆', revision: 0, track_ids: [5, 3] };
  const earlier = { ...playlist, id: 7, revision: 1 };
  const saved = { ...playlist, id: 8, revision: 1 };
  const lists = [{ ...saved, id: 6, title: '中间' }, earlier];
  answer = path => {
    // A copy, so that the later push can't alter a list already handed out.
    if (path === 'music/playlists') return { list: [...lists] };
    // The playlist is held although the reply is an error. The title rules out 6, and 7 was there
    // before the save, which leaves 8.
    lists.push(saved);
    return new Error('请求超时');
  };
  expect(await musicService.savePlaylist(playlist)).toEqual(saved);
});

test('a refusal is thrown with its code and words', async () => {
  answer = () => new Error('请先开通会员');
  await expect(musicService.resource(5)).rejects.toMatchObject({ code: 403, message: '请先开通会员' });
});
