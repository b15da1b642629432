import { getPhoneCountryCode } from './phoneArea';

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
