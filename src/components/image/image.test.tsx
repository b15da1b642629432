/*
 * Checks how picture addresses are built, then how drawn components behave as pictures fail. The
 * tables call `OSS` and `displayImageUri` directly and compare whole addresses. The later tests
 * draw a component and send DOM events by hand, so the order of those events is what moves a
 * picture from its resized copy to the stored one, to lost, and back.
 */
import { act } from 'react';
import { draw } from '@/testing/draw';
import { type DisplayRequest, displayImageUri } from './displayImageUri';
import { ImageCache } from './ImageCache';
import { OSS } from './OSS';
import { ThemeFastImage } from './ThemeFastImage';

jest.mock('@/config/config', () => ({ resizableImageHosts: new Set(['pics.example']) }));

const URL = 'https://pics.example/a.jpg';
const RESIZE = 'x-oss-process=image/resize,';

// 375.6 is rounded down to 375. The GIF keeps its format, its query already ends in `&` so no
// joiner is added, and its fragment stays last.
test.each([
  [URL, { width: 375.6 }, `${URL}?${RESIZE}w_375/format,webp`],
  [URL, { width: 375.6, height: 200 }, `${URL}?${RESIZE}m_fill,w_375,h_200/format,webp`],
  ['HTTPS://PICS.example/a.GIF?v=1&#top', { width: 9 }, `HTTPS://PICS.example/a.GIF?v=1&${RESIZE}w_9#top`],
  [`${URL}?v=1`, { width: 9 }, `${URL}?v=1&${RESIZE}w_9/format,webp`],
])('a resized copy of %s', (url, size, expected) => expect(OSS.image({ url, ...size })).toBe(expected));

// The port counts as part of the host, so `:8080` doesn't match. `%53ignature` decodes to a
// signature key, and `%E0%A4%A` can't be decoded, which also leaves the address alone.
test.each([
  ['https://other.example/a.jpg', { width: 9 }],
  ['https://pics.example:8080/a.jpg', { width: 9 }],
  ['//pics.example/a.jpg', { width: 9 }],
  [URL, { width: 0 }],
  [URL, { width: Number.NaN }],
  [URL, { width: 9, height: 0 }],
  [`${URL}?X-OSS-Process=style/a`, { width: 9 }],
  [`${URL}?a=1&%53ignature=x`, { width: 9 }],
  [`${URL}?%E0%A4%A=1`, { width: 9 }],
])('%s with %j stays as it is', (url, size) => expect(OSS.image({ url, ...size })).toBe(url));

// The smallest ratio wins: for 200 by 1000 with `cover` it is 1600 / 1000 = 1.6, giving 320 by
// 1600. Without a crop the cap of 2 gives 400.
test.each<[DisplayRequest, number, string | undefined]>([
  [{ width: 3000 }, 3, 'w_1600'],
  [{ width: 100 }, 3, 'w_200'],
  [{ width: 100 }, Number.NaN, 'w_100'],
  [{ width: 200, height: 1000, resizeMode: 'cover' }, 3, 'm_fill,w_320,h_1600'],
  [{ width: 200, height: 1000, resizeMode: 'contain' }, 3, 'w_400'],
  [{ width: 200, height: 1000, resizeMode: 'cover', autoHeight: true }, 3, 'w_400'],
  [{ width: 200, height: 'auto', resizeMode: 'cover' }, 3, 'w_400'],
  [{ width: '100%' }, 3, undefined],
  [{ width: 100, resizeMode: 'repeat' }, 3, undefined],
])('a picture shown at %j with pixel ratio %d', (request, ratio, size) => {
  expect(displayImageUri(URL, request, ratio)).toBe(size ? `${URL}?${RESIZE}${size}/format,webp` : URL);
  expect(displayImageUri('https://pics.example/a.webp', request, ratio)).toBe('https://pics.example/a.webp');
});

test('the stored picture stands in for a copy that fails, gives an auto height, and comes again with the network', () => {
  const onLoad = jest.fn();
  draw(<ImageCache source={{ uri: URL }} style={{ width: 300 }} autoHeight onLoad={onLoad} />);
  const image = () => document.querySelector('img') as HTMLImageElement;
  expect(image().src).toContain(RESIZE);
  // The first error rules out only the resized address, so the stored one is shown next.
  act(() => void image().dispatchEvent(new Event('error')));
  expect(image().src).toBe(URL);

  // The natural size gives the proportion 1200 / 800 = 1.5, and so a height of 300 / 1.5 = 200.
  Object.defineProperties(image(), { naturalWidth: { value: 1200 }, naturalHeight: { value: 800 } });
  act(() => void image().dispatchEvent(new Event('load')));
  expect(onLoad).toHaveBeenCalledWith({ width: 300, height: 200, pixels: 1200 });

  // Now the stored address has failed too, which makes the picture lost; only a lost one is tried
  // again on reconnecting.
  act(() => void image().dispatchEvent(new Event('error')));
  expect(document.body.innerHTML).not.toContain(RESIZE);

  for (const state of ['offline', 'online']) {
    jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(state === 'online');
    act(() => void window.dispatchEvent(new Event(state)));
  }
  expect(image().src).toContain(RESIZE);
});

test('a picture without an address has another in its place', () => {
  // Parsed JSON is untyped, so a null address gets past the compiler as it would in a real record.
  const source = JSON.parse('{"uri":null}');
  draw(<ThemeFastImage source={source} accessibilityLabel="封面" />);
  expect(document.querySelector('[aria-label="封面"]')).not.toBeNull();
});
