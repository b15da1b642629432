import { withoutQueries } from './crashFilters';

test.each([
  ['GET https://a.example/pay?token=1 "/b?c=2" why?', 'GET https://a.example/pay "/b" why?'],
  // A page may have the app log an address of any length.
  ['/'.repeat(200_000), '/'.repeat(200_000)],
])('%.50s', (text, cut) => {
  const start = performance.now();
  expect(withoutQueries(text)).toBe(cut);
  expect(performance.now() - start).toBeLessThan(500);
});
