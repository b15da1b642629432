/*
 * Draws short pieces of HTML through Html and checks what reaches the page: colours, words,
 * struck-through prices, table columns, pictures and line heights. Most tests go through show,
 * which sets the ground and finds the drawn letter, so they cover the clean-up of the document and
 * the renderer together.
 */
import { draw } from '@/testing/draw';
import { DarkGround } from '@/theme/look';
import { Html } from './Html';

// No test here presses a link or a picture, so no navigator is needed.
jest.mock('@/components/navigation', () => ({ useAppNavigation: () => undefined }));
// It is written for bundlers alone, and only debugging uses it.
jest.mock('stringify-entities', () => ({}));

/**
 * The ink of the dark and of the light look, written the way getComputedStyle gives colours.
 */
const WHITE = 'rgb(255, 255, 255)';
const INK = 'rgb(17, 24, 39)';

function show(html: string, dark: boolean) {
  draw(
    <DarkGround value={dark}>
      <Html html={html} width={300} tagsStyles={tags} />
    </DarkGround>,
  );
  // Parents hold the same text as their only child, so several elements match. They come in
  // document order, the innermost last, which is why the tests take at(-1).
  return [...document.querySelectorAll<HTMLElement>('*')].filter(one => one.textContent === '字');
}

// A colour stays if it can be read on its nearest ground; otherwise the ink of that ground takes
// its place. In the last case the white div makes its inside light, so #333 stays although the
// page is dark.
test.each([
  ['<p style="color:#333">字</p>', true, WHITE],
  ['<p style="color:#333">字</p>', false, 'rgb(51, 51, 51)'],
  ['<p><span style="color:#fff">字</span></p>', false, INK],
  ['<p><span style="color:red">字</span></p>', true, 'rgb(255, 0, 0)'],
  ['<p><font color="red">字</font></p>', true, 'rgb(255, 0, 0)'],
  ['<p><font color="RED">字</font></p>', true, 'rgb(255, 0, 0)'],
  ['<p><span style="color:windowtext">字</span></p>', true, WHITE],
  ['<p><span style="color:#000 !important">字</span></p>', true, WHITE],
  ['<p style="background-color:#fff">字</p>', true, INK],
  ['<div style="background-color:#fff"><span style="color:#333">字</span></div>', true, 'rgb(51, 51, 51)'],
])('%s on dark ground: %s', (html, dark, expected) => {
  const text = show(html, dark).at(-1) ?? document.body;
  expect(getComputedStyle(text).color).toBe(expected);
});

// Unknown elements lose their look but keep their words, while hidden and silent ones go with all
// they hold.
test.each([
  ['报名截止：<font color="#c24f4a">3 月 15 日</font>', '报名截止：3 月 15 日'],
  ['<center>一</center><details><summary>二</summary><p>三</p></details><o:p>四</o:p>', '一二三四'],
  ['<label>一<button>二</button></label><fieldset><legend>三</legend><nobr>四</nobr></fieldset>', '一二三四'],
  ['<table><caption>一</caption><tr><td><x-new><b>二</b><p>三</p></x-new></td></tr></table>', '一二三'],
  ['<html><head><title>一</title></head><body><style>p{}</style><script>1</script>二</body></html>', '二'],
  ['<p hidden>一</p><p style="display: none">二</p><font style="VISIBILITY:hidden">三</font>四', '四'],
])('of %s the member reads %s', (html, words) => {
  show(html, true);
  expect(document.body.textContent).toBe(words);
});

// The line is handed down from the outer element, so the inner text-decoration:none can't lift it.
test('an old price stays struck through, whatever stands in it', () => {
  for (const html of [
    '<span style="text-decoration: line-through #999">字</span>',
    '<p style="text-decoration-line:line-through"><a href="https://a.example">字</a></p>',
    '<del><span style="text-decoration:none"><u>字</u></span></del>',
  ]) {
    const text = show(html, true).at(-1) ?? document.body;
    expect(text.style.textDecoration).toBe('line-through');
  }
});

test('a cell stands in its column, whatever is merged above or beside it', () => {
  show(
    `<table><tr><th rowspan="2">日期</th><th colspan="2">价格</th></tr><tr><td>会员</td><td>非会员</td></tr>
      <tr><td colspan="2">周六</td><td>￥1,280.00</td></tr></table>`,
    true,
  );
  const rows = [...document.querySelectorAll('[data-testid=tr]')].map(row =>
    [...row.children].map(cell => `${cell.textContent}${getComputedStyle(cell).flexGrow}`).join(' '),
  );
  // Each entry is the cell's text followed by its flexGrow, so the last one is ￥1,280.00 with 1.
  // The lone 1 is the empty cell put under 日期, and each row adds up to 3 columns.
  expect(rows).toEqual(['日期1 价格2', '1 会员1 非会员1', '周六2 ￥1,280.001']);
});

test.each([
  ['https://a.example/1.png', 1],
  ['data:image/png;base64,AAAA', 1],
  ['file:///C:/1.png', 0],
  ['data:text/html,<b>', 0],
])('%s has %i place', (src, places) => {
  show(`<img alt="课表" src="${src}">`, true);
  expect(document.querySelectorAll('[aria-label="课表"]')).toHaveLength(places);
});

// The tag becomes a div with align, and align becomes text-align unless the style has one.
test.each(['<center>字</center>', '<p align="center">字</p>', '<p style="text-align:center">字</p>'])(
  '%s stands in the middle',
  html => expect(show(html, true).at(-1)?.style.textAlign).toBe('center'),
);

test('lines are as high as their letters', () => {
  const lines = show('<p><span style="font-size:30px;line-height:1">字</span></p>', true);
  // 30px times 1.5; the written line-height of 1 is dropped. Outer elements match too, with
  // heights of their own.
  expect(lines.map(({ style }) => style.lineHeight)).toContain('45px');
});

test.each([
  'font-size:0',
  'font-size:0%',
  'font-size:0em',
  'font-size:0.0pt',
  'font-size:0 !important',
  'font:0/0 a',
  'font:0px/0px serif',
])('words in %s keep the size of those around them', style => {
  const { fontSize, lineHeight } = show(`<p><span style="${style}">字</span></p>`, true).at(-1)?.style ?? {};
  // 16 is the base size that Html sets, 26 the line height that tags gives to p.
  expect([fontSize, lineHeight]).toEqual(['16px', '26px']);
});

/**
 * Kept outside show so that every draw gets the same object.
 */
const tags = { p: { lineHeight: 26 } };
