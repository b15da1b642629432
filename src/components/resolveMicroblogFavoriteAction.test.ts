/*
 * Checks what a tap on the heart leads to: login comes before anything else, numeric ids may be
 * numbers or strings, and a missing, non-numeric or zero id makes the action unavailable.
 */
import { resolveMicroblogFavoriteAction } from './resolveMicroblogFavoriteAction';

test.each([
  [{ login: false, note: undefined, liked: false }, { kind: 'login' }],
  [
    { login: true, note: '12', liked: false },
    { kind: 'favorit', id: 12 },
  ],
  [
    { login: true, note: 12, liked: true },
    { kind: 'cancelFavorit', id: 12 },
  ],
  [{ login: true, note: undefined, liked: false }, { kind: 'unavailable' }],
  [{ login: true, note: 'none', liked: false }, { kind: 'unavailable' }],
  [{ login: true, note: 0, liked: true }, { kind: 'unavailable' }],
])('%j leads to %j', (asked, action) => {
  expect(resolveMicroblogFavoriteAction(asked)).toEqual(action);
});
