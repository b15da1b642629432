import { draw } from '@/testing/draw';
import { DarkGround } from '@/theme/look';
import { Html } from './Html';

jest.mock('@/components/navigation', () => ({ useAppNavigation: () => undefined }));
// It is written for bundlers alone, and only debugging uses it.
jest.mock('stringify-entities', () => ({}));

const WHITE = 'rgb(255, 255, 255)';
const INK = 'rgb(17, 24, 39)';

function show(html: string, dark: boolean) {
  draw(
    <DarkGround value={dark}>
      <Html html={html} width={300} tagsStyles={tags} />
    </DarkGround>,
  );
  return [...document.querySelectorAll<HTMLElement>('*')].filter(one => one.textContent === '字');
}

test.each([
  ['<p style="color:#333">字</p>', true, WHITE],
  ['<p style="color:#333">字</p>', false, 'rgb(51, 51, 51)'],
  ['<p><span style="color:#fff">字</span></p>', false, INK],
  ['<p><span style="color:red">字</span></p>', true, 'rgb(255, 0, 0)'],
  ['<p style="background-color:#fff">字</p>', true, INK],
  ['<div style="background-color:#fff"><span style="color:#333">字</span></div>', true, 'rgb(51, 51, 51)'],
])('%s on dark ground: %s', (html, dark, expected) => {
  const text = show(html, dark).at(-1) ?? document.body;
  expect(getComputedStyle(text).color).toBe(expected);
});

test('lines are as high as their letters', () => {
  const lines = show('<p><span style="font-size:30px;line-height:1">字</span></p>', true);
  expect(lines.map(({ style }) => style.lineHeight)).toContain('45px');
});

const tags = { p: { lineHeight: 26 } };
