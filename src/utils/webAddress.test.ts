/*
 * Checks that a missing scheme becomes https, an existing one stays, and blank or missing input
 * gives an empty text.
 */
import { webAddress } from './webAddress';

test.each([
  [' about://img.example/a.png ', 'https://img.example/a.png'],
  ['//img.example/a.png', 'https://img.example/a.png'],
  ['img.example/a.png', 'https://img.example/a.png'],
  ['http://img.example/a.png', 'http://img.example/a.png'],
  ['  ', ''],
  [null, ''],
])('%j is %s', (stored, address) => {
  expect(webAddress(stored)).toBe(address);
});
