import type http from 'node:http';
import { draw } from './drawing.ts';
import { png } from './png.ts';
import { drawIcon, drawPoster } from './posters.ts';
import { sendRanged } from './send.ts';
import { drawVideo } from './video.ts';
import { webp } from './webp.ts';

function shapeIn(name: string) {
  const [, width = 600, height = 400] = /(\d{2,4})x(\d{2,4})/.exec(name) ?? [];
  return { width: Math.min(1600, +width), height: Math.min(3000, +height) };
}

/** A picture, or the copy that the image storage gives: of the asked size and shape, but never larger than the picture. */
function drawPicture(name: string, process = ''): Buffer {
  const whole = shapeIn(name);
  const [, w = whole.width, h = (+w * whole.height) / whole.width] =
    /^image\/resize,(?:m_fill,)?w_(\d+)(?:,h_(\d+))?/.exec(process) ?? [];
  const part = Math.min(1, whole.width / +w, whole.height / +h);
  const [width, height] = [Math.max(1, Math.round(+w * part)), Math.max(1, Math.round(+h * part))];
  return (isWebP(process) ? webp : png)(draw(name, width, height), width, height);
}

const isWebP = (process: string) => process.endsWith('/format,webp');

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
  return drawPoster(drawPicture(name), {
    ...shapeIn(name),
    title: query.get('title') ?? '',
    text: query.get('text') ?? '',
    room: [Number(query.get('left')), Number(query.get('right'))],
  });
}

const MAKERS: Record<string, [type: string, make: (name: string, process: string) => Buffer]> = {
  picture: ['image/png', drawPicture],
  video: ['video/mp4', name => drawVideo(name, Number(/-(\d+)s\.mp4$/.exec(name)?.[1] ?? 20))],
};

/**
 * /media/picture/NAME.png, with WIDTHxHEIGHT in the name where it is not 600x400, /media/video/NAME.mp4, with "-30s" at
 * the end of the name where it is not 20 seconds long, and /media/page/NAME.html. Pictures come as copies, too, for
 * `x-oss-process` as the app asks for it.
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
  const { searchParams } = new URL(request.url ?? '', 'http://studio');
  if (path.endsWith('.svg')) {
    response.writeHead(200, { ...headers, 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' });
    return void response.end(drawSvg(path, searchParams));
  }
  const make = MAKERS[path.split('/')[2] ?? ''];
  if (!make) return void response.writeHead(404, headers).end();
  const [stored, draw] = make;
  const process = searchParams.get('x-oss-process') ?? '';
  const file = made.get(path + process) ?? draw(path.slice(path.lastIndexOf('/') + 1), process);
  made.set(path + process, file);
  const type = isWebP(process) ? 'image/webp' : stored;
  sendRanged(request, response, file, { ...headers, 'content-type': type, 'cache-control': 'max-age=3600' });
}
