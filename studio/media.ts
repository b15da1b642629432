import type http from 'node:http';
import { deflateSync } from 'node:zlib';
import { draw } from './drawing.ts';
import { drawIcon, drawPoster } from './posters.ts';
import { sendRanged } from './send.ts';
import { drawSound } from './sounds.ts';
import { drawVideo } from './video.ts';

const crcTable = Array.from({ length: 256 }, (_, n) => {
  let c = n;
  for (let k = 0; k < 8; k++) c = c & 1 ? 0xedb88320 ^ (c >>> 1) : c >>> 1;
  return c >>> 0;
});

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  let crc = 0xffffffff;
  for (const byte of body) crc = (crcTable[(crc ^ byte) & 0xff] ?? 0) ^ (crc >>> 8);
  const out = Buffer.alloc(body.length + 8);
  out.writeUInt32BE(data.length, 0);
  body.copy(out, 4);
  out.writeUInt32BE((crc ^ 0xffffffff) >>> 0, body.length + 4);
  return out;
}

const hash = (name: string) => [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);

function drawPicture(name: string, width: number, height: number): Buffer {
  const pixels = draw(name, width, height);
  // Each row begins with the number of its filter: none.
  const rows = Buffer.alloc((width * 3 + 1) * height);
  for (let y = 0; y < height; y++)
    pixels.copy(rows, y * (width * 3 + 1) + 1, y * width * 3, (y + 1) * width * 3);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 2, 0, 0, 0], 8);
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

const made = new Map<string, Buffer>();

/** A web page that shows its name, for the places that open a page of somebody else. */
export function drawPage(name: string): string {
  const title = name.replace(/[<&]/g, letter => (letter === '<' ? '&lt;' : '&amp;'));
  return `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><h3>${title}</h3>`;
}

/** /media/poster/NAME-WIDTHxHEIGHT.svg?title=...&text=...&left=...&right=... and /media/icon/NAME.svg */
function drawSvg(path: string, query: URLSearchParams): string {
  const name = path.slice(path.lastIndexOf('/') + 1, -'.svg'.length);
  if (path.startsWith('/media/icon/')) return drawIcon(name);
  const { width, height } = shapeIn(name);
  return drawPoster(drawPicture(name, width, height), {
    width,
    height,
    title: query.get('title') ?? '',
    text: query.get('text') ?? '',
    room: [Number(query.get('left')), Number(query.get('right'))],
  });
}

function shapeIn(name: string) {
  const [, width = 600, height = 400] = /(\d{2,4})x(\d{2,4})/.exec(name) ?? [];
  return { width: Math.min(1600, +width), height: Math.min(3000, +height) };
}

const MAKERS: Record<string, [type: string, make: (name: string) => Buffer]> = {
  picture: [
    'image/png',
    name => {
      const { width, height } = shapeIn(name);
      return drawPicture(name, width, height);
    },
  ],
  sound: ['audio/wav', name => drawSound(hash(name), 20)],
  video: ['video/mp4', name => drawVideo(name, Number(/-(\d+)s\.mp4$/.exec(name)?.[1] ?? 20))],
};

/**
 * /media/picture/NAME.png, with WIDTHxHEIGHT in the name where it is not 600x400, /media/sound/NAME.wav,
 * /media/video/NAME.mp4, with "-30s" at the end of the name where it is not 20 seconds long, and
 * /media/page/NAME.html.
 */
export function media(
  path: string,
  request: http.IncomingMessage,
  response: http.ServerResponse,
  headers: Record<string, string>,
) {
  if (path.startsWith('/media/page/')) {
    response.writeHead(200, { ...headers, 'content-type': 'text/html; charset=utf-8' });
    return void response.end(
      drawPage(decodeURIComponent(path.slice('/media/page/'.length).replace(/\.html$/, ''))),
    );
  }
  if (path.endsWith('.svg')) {
    const { searchParams } = new URL(request.url ?? '', 'http://studio');
    response.writeHead(200, { ...headers, 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' });
    return void response.end(drawSvg(path, searchParams));
  }
  const make = MAKERS[path.split('/')[2] ?? ''];
  if (!make) return void response.writeHead(404, headers).end();
  const [type, draw] = make;
  const file = made.get(path) ?? draw(path.slice(path.lastIndexOf('/') + 1));
  made.set(path, file);
  sendRanged(request, response, file, { ...headers, 'content-type': type, 'cache-control': 'max-age=3600' });
}
