/**
 * Writes SVG text for posters and icons. A poster embeds its photo as a data URL, darkens it
 * towards the bottom and sets title and text there; an icon is a stroke path on a gradient. Title
 * and text go through escaped(), which turns markup characters into numeric references, while the
 * remaining values are put in as they are.
 */
const escaped = (text: string) => text.replace(/[<>&"]/g, letter => `&#${letter.charCodeAt(0)};`);

interface Poster {
  width: number;
  height: number;
  title: string;
  text: string;
  /** Free room at the left and right, where the picture must not touch the edge of the screen. */
  room: [left: number, right: number];
}

/** A picture with words on it, as the studio's designer makes them. `photo` is a PNG of the same shape. */
export function drawPoster(
  photo: Buffer,
  { width, height, title, text, room: [left, right] }: Poster,
): string {
  // Scales with the tighter side: 600 by 400 gives min(60, 64) = 60.
  const size = Math.round(Math.min(width * 0.1, height * 0.16));
  const x = left + size * 0.9;
  // Baseline of the title. At 600 by 400 with text it is 400 - 114 = 286 and the text follows one
  // size lower at 346; without text the title itself drops to 346.
  const y = height - size * (text ? 1.9 : 0.9);
  // Corners are rounded only where the picture keeps clear of a screen edge; a poster without room
  // fills its whole frame squarely.
  const corner = left || right ? 24 : 0;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<defs>
<linearGradient id="shade" x2="0" y2="1"><stop offset=".35" stop-opacity="0"/><stop offset="1" stop-opacity=".72"/></linearGradient>
<clipPath id="frame"><rect x="${left}" width="${width - left - right}" height="${height}" rx="${corner}"/></clipPath>
</defs>
<g clip-path="url(#frame)">
<image href="data:image/png;base64,${photo.toString('base64')}" width="${width}" height="${height}"/>
<rect width="${width}" height="${height}" fill="url(#shade)"/>
<g fill="#fff" font-family="'Songti SC','Noto Serif CJK SC','Noto Serif SC',serif">
<text x="${x}" y="${y}" font-size="${size}" font-weight="700">${escaped(title)}</text>
<text x="${x}" y="${y + size}" font-size="${size * 0.58}" fill-opacity=".8">${escaped(text)}</text>
</g>
</g>
</svg>`;
}

/** Strokes in a field of 24 by 24, and the colours of the ground from corner to corner. */
const ICONS: Record<string, readonly [strokes: string, from: string, to: string]> = {
  lesson: ['M3 7h12v10H3z M15 11l6-3v8l-6-3', '#E0445C', '#8E1230'],
  music: [
    'M9 18V5l11-2v13 M9 18a3 3 0 1 1-6 0a3 3 0 0 1 6 0 M20 16a3 3 0 1 1-6 0a3 3 0 0 1 6 0',
    '#A57BE8',
    '#5B34A6',
  ],
  article: ['M5 3h14v18H5z M9 8h6 M9 12h6 M9 16h3', '#5AA7E0', '#22578F'],
  checkin: ['M21 12a9 9 0 1 1-5-8 M8 11l4 4l9-10', '#46BE97', '#17684F'],
  shop: ['M5 8h14l1 13H4z M8 8a4 4 0 0 1 8 0', '#F0A04B', '#A8571A'],
  beginner: [
    'M12 21v-9 M12 14a6 6 0 0 1 8-7c0 5-3 7-8 7 M12 12C7 12 4 9 4 5c5 0 8 2 8 7',
    '#7CC26B',
    '#35702B',
  ],
  barre: ['M3 10v4 M7 6v12 M12 3v18 M17 7v10 M21 10v4', '#D77BC3', '#82306F'],
  album: ['M21 12a9 9 0 1 1-18 0a9 9 0 0 1 18 0 M14 12a2 2 0 1 1-4 0a2 2 0 0 1 4 0', '#7D8BEA', '#3A469E'],
  search: ['M18 11a7 7 0 1 1-14 0a7 7 0 0 1 14 0 M16 16l5 5', '#4DB6C4', '#1B6571'],
  guide: ['M12 6C9 4 6 4 3 5v14c3-1 6-1 9 1c3-2 6-2 9-1V5c-3-1-6-1-9 1z M12 6v14', '#E8857B', '#9A3B32'],
};

/** The round-cornered icon of an entry. */
export function drawIcon(name: string): string {
  // A name without an icon gets a grey plus sign.
  const [strokes, from, to] = ICONS[name] ?? ['M12 5v14 M5 12h14', '#8A8394', '#4B4553'];
  // The strokes' field of 24 sits 13 units in on each side, which centres it in the 50 of the view
  // box.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 50 50">
<linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
<rect x="1" y="1" width="48" height="48" rx="16" fill="url(#ground)"/>
<path transform="translate(13 13)" d="${strokes}" fill="none" stroke="#fff" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>
</svg>`;
}
