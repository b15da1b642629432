import { getPhoneCountryCode, withPhoneCountryCode } from './phoneArea';

const areas = [
  { name: '马来西亚', area: 'MY', code: '+60' },
  { name: '美国', area: 'US', code: '1' },
  { name: '中国大陆', area: 'CN', code: '8686' },
];

test.each([
  ['my', areas, '60'],
  [' US ', areas, '1'],
  ['CN', areas, '86'],
  ['MY', [{ name: '', area: 'MY', code: '' }], '60'],
  ['MY', [], '60'],
  ['US', [], '86'],
  [undefined, areas, '86'],
])('the calling code of %s', (area, list, code) => expect(getPhoneCountryCode(list, area)).toBe(code));

test('a form sends the code, never the area', () =>
  expect(withPhoneCountryCode({ phone_area: 'MY', username: '123456' }, areas)).toEqual({
    username: '123456',
    phone_country_code: '60',
  }));
