/*
 * Checks that a like changes only after the studio accepts it, that simultaneous changes share one
 * request, and that outdated lists are turned away by their revision.
 */
import { isLiked, MusicFavorites } from './favorites';

test('a like shows once the studio has it, and a list asked for before it does not undo it', async () => {
  const favorites = new MusicFavorites();
  const liked = () => isLiked(favorites.get(1), 'tracks', 5, false);
  const { revision } = favorites.get(1);
  let sent = 0;
  const send = async () => {
    sent += 1;
    expect(liked()).toBe(false);
  };
  // The second change joins the first: one request is sent, and its own value of false is dropped.
  await Promise.all([
    favorites.set(1, 'tracks', '5', true, send),
    favorites.set(1, 'tracks', '5', false, send),
  ]);
  expect([sent, liked()]).toEqual([1, true]);
  // The like raised the revision from 0 to 1, so a list asked for at 0 is refused.
  expect(favorites.hydrate(1, revision, [], [])).toBe(false);
  expect(favorites.hydrate(1, revision + 1, [{ id: 6 }], [])).toBe(true);
  // Once the lists are loaded, a missing id means not liked, whatever the fallback says.
  expect([liked(), isLiked(favorites.get(1), 'tracks', 7, true)]).toEqual([false, false]);
  expect(isLiked(favorites.get(2), 'tracks', 7, true)).toBe(true);
});

test('a refused like changes nothing and can be tried again', async () => {
  const favorites = new MusicFavorites();
  const refused = favorites.set(1, 'albums', '5', true, () => Promise.reject(new Error('no')));
  await expect(refused).rejects.toThrow('no');
  expect(favorites.get(1).revision).toBe(0);
  await favorites.set(1, 'albums', '5', true, async () => undefined);
  expect(favorites.get(1).albums).toEqual({ 5: true });
});
