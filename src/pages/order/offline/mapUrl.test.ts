/*
 * Checks both addresses that mapUrl can build: Number drops the trailing zeros of 121.469800, and
 * a null latitude becomes 0, which leads to the search.
 */
import { mapUrl } from './mapUrl';

test.each([
  ['121.469800', '31.222100', 'marker?position=121.4698,31.2221&name=%E6%B7%AE%E6%B5%B7%E5%BA%97'],
  ['', null, 'search?keyword=%E4%B8%8A%E6%B5%B7%20688%20%E6%B7%AE%E6%B5%B7%E5%BA%97'],
])('the map shows the store at "%s" "%s"', (longitude, latitude, wanted) => {
  const store = { name: '淮海店', combine_detail: '上海', address: '688', longitude, latitude };
  expect(mapUrl(store)).toBe(`https://uri.amap.com/${wanted}&callnative=1`);
});
