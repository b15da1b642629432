/*
 * Checks how calling codes are looked up, and how typed or filled-in numbers are stripped and cut
 * to length.
 */
import { getPhoneCountryCode, phoneWithin, plainPhone, withPhoneCountryCode } from './phoneArea';

/**
 * The codes differ on purpose: one with a plus, one without, and "8686", which has more than three
 * digits and is therefore refused, so CN falls back to its known "86".
 */
const areas = [
  { name: '马来西亚', area: 'MY', code: '+60' },
  { name: '美国', area: 'US', code: '1' },
  { name: '中国大陆', area: 'CN', code: '8686' },
];

// With an empty list MY is still known, while US ends at the default "86".
test.each([
  ['my', areas, '60'],
  [' US ', areas, '1'],
  ['CN', areas, '86'],
  ['MY', [{ name: '', area: 'MY', code: '' }], '60'],
  ['MY', [], '60'],
  ['US', [], '86'],
  [undefined, areas, '86'],
])('the calling code of %s', (area, list, code) => expect(getPhoneCountryCode(list, area)).toBe(code));

// Only the given country's prefix goes; a foreign one keeps its plus.
test.each([
  ['+86 138 0000-0000', '86', '13800000000'],
  ['(415) 555-0100', '1', '4155550100'],
  ['+65 8123 4567', '86', '+6581234567'],
  ['+86 138\u20110000\u20130000', '86', '13800000000'],
])('%s with the code %s is the number %s', (typed, code, phone) =>
  expect(plainPhone(typed, code)).toBe(phone),
);

test.each([
  ['+86 137 1234 5678', '86', '13712345678'],
  ['+86 137 1234 5678 9', undefined, '13712345678'],
  ['137 1234 56789', '86', '13712345678'],
  ['\u2068137\u20111234\u20115678\u2069', '86', '13712345678'],
  ['\u202a12345678\u202c', '86', '12345678'],
  ['(415) 555-0100', '1', '4155550100'],
  ['+60 12-345 6789', '60', '123456789'],
  // Its country can still be chosen.
  ['+60 12-345 6789', '86', '+60123456789'],
])('where there is room for 11, %s with the code %s becomes %s', (typed, code, phone) =>
  expect(phoneWithin(11, typed, code)).toBe(phone),
);

// The 9 typed after 137 makes twelve digits. Cutting would give 13791234567 and lose the final 8,
// so the held number wins.
test('a digit typed into a full number does not push out the last', () =>
  expect(phoneWithin(11, '137912345678', '86', '13712345678')).toBe('13712345678'));

test('a form sends the code, never the area', () =>
  expect(withPhoneCountryCode({ phone_area: 'MY', username: '123456' }, areas)).toEqual({
    username: '123456',
    phone_country_code: '60',
  }));
