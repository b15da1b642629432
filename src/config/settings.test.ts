/*
 * Pins down how raw setting texts are read, above all the odd ones: lone or unequal quotes, values
 * that are not text, broken JSON.
 */
import { flag, normalise, parseRecord, rate } from './settings';

test.each([
  ['  "https://a.example/v3"  ', 'https://a.example/v3'],
  ["''", ''],
  ["`'x'`", "'x'"],
  ['"', '"'],
  ['"x\'', '"x\''],
  [3, undefined],
])('normalise %j', (value, expected) => expect(normalise(value)).toBe(expected));

// Finite numbers are clamped; what is not finite, or empty, takes the fallback of 0.1.
test.each([
  ['1.5', 1],
  ['-2', 0],
  ['0.25', 0.25],
  ['many', 0.1],
  ['Infinity', 0.1],
  ['', 0.1],
])('rate %j', (value, expected) => expect(rate(value, 0.1)).toBe(expected));

test('flags and the embedded record', () => {
  expect(['YES', 'On', '1', '2', ''].map(flag)).toEqual([true, true, true, false, false]);
  expect([parseRecord('{"a":1}'), parseRecord('{broken'), parseRecord('  ')]).toEqual([{ a: 1 }, {}, {}]);
});
