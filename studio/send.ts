import type http from 'node:http';

/** Sends a file, or the part of it that the request names: players seek by asking for a part. */
export function sendRanged(
  request: http.IncomingMessage,
  response: http.ServerResponse,
  file: Buffer,
  headers: Record<string, string>,
) {
  const known = { ...headers, 'accept-ranges': 'bytes' };
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '') ?? [];
  if (!from && !to) {
    return void response.writeHead(200, { ...known, 'content-length': file.length }).end(file);
  }
  const start = from ? Number(from) : Math.max(0, file.length - Number(to));
  const end = Math.min(file.length, from && to ? Number(to) + 1 : file.length);
  if (start >= end) {
    return void response.writeHead(416, { ...known, 'content-range': `bytes */${file.length}` }).end();
  }
  const range = `bytes ${start}-${end - 1}/${file.length}`;
  response.writeHead(206, { ...known, 'content-range': range, 'content-length': end - start });
  response.end(file.subarray(start, end));
}
