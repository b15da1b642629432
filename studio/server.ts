/*
 * Runs an HTTP server whose API replies come from handlers that keep their data in memory. The
 * path of a request first picks a world, then what answers: an uploaded picture, media, the crash
 * service, the controls, or a handler under /v3. A control request changes the faults, clock and
 * data of its world, and later API requests to that world run under them. A handler's outcome
 * becomes an Envelope, whose body decides whether JSON, a stream or a file goes out.
 */
import { readdirSync } from 'node:fs';
import http from 'node:http';
import path from 'node:path';
import { text } from 'node:stream/consumers';
import { pathToFileURL } from 'node:url';
import type { Fault } from './control.ts';
import { heldCards } from './data/cards.ts';
import { type Clock, clock } from './data/clock.ts';
import { tracks } from './data/music/tracks.ts';
import { orders } from './data/shop/orders.ts';
import { media } from './media.ts';
import { readData } from './request.ts';
import { sendRanged } from './send.ts';
import {
  type Area,
  type Call,
  Download,
  type Endpoints,
  Envelope,
  Refusal,
  SentFile,
  Studio,
} from './studio.ts';

interface World {
  endpoints: Endpoints;
  studio: Studio;
  clock: Clock;
  faults: Fault[];
  calls: { method: string; path: string; data: Record<string, unknown>; headers: http.IncomingHttpHeaders }[];
  crashReports: string[];
}

const here = path.resolve(process.cwd(), 'studio');

/**
 * The modules are imported once for each start and serve all worlds. Whatever an area keeps must
 * therefore be made inside its function; a variable at the top of its module would be shared
 * between worlds.
 */
async function loadAreas(): Promise<Area[]> {
  const files = readdirSync(path.join(here, 'areas')).filter(name => name.endsWith('.ts'));
  const modules = await Promise.all(
    files.map(
      name => import(pathToFileURL(path.join(here, 'areas', name)).href) as Promise<{ default: Area }>,
    ),
  );
  return modules.map(module => module.default);
}

/** The endpoints of all areas; none may take the place of another area's. */
function openAreas(areas: Area[], studio: Studio): Endpoints {
  const all: Endpoints = {};
  for (const [name, handler] of areas.flatMap(area => Object.entries(area(studio)))) {
    // Without this check the later area would silently replace the earlier handler.
    if (name in all) throw new Error(`Two areas of the studio have ${name}.`);
    all[name as keyof Endpoints] = handler;
  }
  return all;
}

/**
 * The areas are opened under the same `time` object that the world keeps and that `control`
 * changes in place, so setup and later requests run with one clock.
 */
function createWorld(areas: Area[], ahead: number): World {
  const studio = new Studio();
  const time = { ahead };
  return {
    studio,
    clock: time,
    endpoints: clock.run(time, () => openAreas(areas, studio)),
    faults: [],
    calls: [],
    crashReports: [],
  };
}

const CORS = {
  'access-control-allow-origin': '*',
  'access-control-allow-headers': '*, Access-Token, Content-Type, Version, Source, Timezone',
  'access-control-allow-methods': 'GET, POST',
};

/**
 * With an origin, each string value at any depth that starts with /media/, or has it right after
 * src=", gets the origin in front. The origin holds the /world/NAME prefix too, so a client asks
 * the same world for the picture.
 */
function sendJson(response: http.ServerResponse, status: number, body: unknown, origin = '') {
  response.writeHead(status, { ...CORS, 'content-type': 'application/json; charset=utf-8' });
  // Sample data name their pictures and sound as "/media/...", also within HTML.
  const complete = (_: string, value: unknown) =>
    typeof value === 'string' ? value.replace(/^\/media\/|(?<=src=")\/media\//g, `${origin}/media/`) : value;
  response.end(JSON.stringify(body, complete));
}

async function sendFile(response: http.ServerResponse, { size, parts }: Download) {
  // The size is promised before the first part exists, so the parts have to add up to exactly that
  // many bytes.
  response.writeHead(200, { ...CORS, 'content-type': 'application/octet-stream', 'content-length': size });
  for await (const part of parts) {
    // When the client has gone, leaving the loop also tells the iterator to finish, so no further
    // parts are made.
    if (response.destroyed) return;
    response.write(part);
  }
  response.end();
}

/**
 * Turns each outcome of a handler into an Envelope instead of throwing, so the caller can still
 * apply its faults to the reply. A Refusal keeps HTTP status 200 and speaks through its code
 * alone; an unknown endpoint gives 404 and an unexpected error 500.
 */
async function answer(world: World, call: Call, key: string): Promise<Envelope> {
  const handler = world.endpoints[key as keyof Endpoints];
  if (!handler) {
    console.error(`studio: no endpoint ${key}`);
    return new Envelope({ code: 404, msg: '接口不存在', result: null }, 404);
  }
  try {
    const result = await handler(call);
    // JSON leaves out a key whose value is undefined, so a handler that returns nothing is given a
    // null result.
    return result instanceof Envelope ? result : new Envelope({ code: 0, msg: '', result: result ?? null });
  } catch (error) {
    if (error instanceof Refusal) return new Envelope({ code: error.code, msg: error.message, result: null });
    console.error(`studio: ${key} failed`, error);
    return new Envelope({ code: 500, msg: '服务器错误', result: null }, 500);
  }
}

/**
 * Clearing comes before adding, so one request can drop the old faults and set a new one. The
 * reply is gathered last and shows the state after the changes; a request without switches just
 * reads it.
 */
function control(world: World, data: Record<string, unknown>) {
  if (data.clearFaults) world.faults = [];
  if (data.fault) world.faults.push(data.fault as Fault);
  if (data.endSignIns) world.studio.signIns.clear();
  if (data.clearCalls) world.calls = [];
  if (data.endCards) world.studio.use(heldCards).endAll();
  if (data.withdrawTrack) world.studio.use(tracks).withdraw(Number(data.withdrawTrack));
  if (data.redeemCode) world.studio.use(orders).redeem(data.redeemCode);
  // This adds to the time already passed: two requests with 60 seconds each move the clock by
  // 120000 ms.
  world.clock.ahead += 1000 * Number(data.passSeconds ?? 0);
  const { calls, faults, crashReports } = world;
  return { calls, faults, crashReports, smsCodes: world.studio.smsCodes };
}

export interface RunningStudio {
  url: string;
  close(): Promise<void>;
}

export interface StudioOptions {
  port?: number;
  /** How far its clock stands before the machine's when it opens, in milliseconds. */
  ahead?: number;
  /** Answers what is not the studio's own: the app's files. */
  fallback?: (request: http.IncomingMessage, response: http.ServerResponse) => void;
  onUpgrade?: (request: http.IncomingMessage, socket: import('node:stream').Duplex, head: Buffer) => void;
}

/**
 * The API under /v3, pictures and sound under /media, a crash service for project 7 under /api, switches for tests
 * under /control. A path that begins with
 * /world/NAME has all of these for itself, with a state of its own.
 */
export async function startStudio({
  port = 0,
  ahead = 0,
  fallback,
  onUpgrade,
}: StudioOptions = {}): Promise<RunningStudio> {
  const areas = await loadAreas();
  const worlds = new Map<string, World>();

  const server = http.createServer(async (request, response) => {
    try {
      if (request.method === 'OPTIONS') return void response.writeHead(204, CORS).end();
      const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
      // For /world/a/v3/user the prefix is /world/a, the name is a and the rest is /v3/user. Paths
      // without the prefix share the one world with no name, and so does /world/a with nothing
      // after it, which then counts as an ordinary path.
      const [, prefix = '', name = '', rest = ''] = /^(\/world\/([\w-]+))?(\/.*)$/.exec(url.pathname) ?? [];
      // A world comes into being with the first request that names it and stays until the server
      // is gone.
      const world = worlds.get(name) ?? createWorld(areas, ahead);
      worlds.set(name, world);

      // Uploads are looked up before the fixed paths, so an uploaded picture is found whatever its
      // path begins with.
      const uploaded = world.studio.uploads.get(rest);
      if (uploaded) {
        const type = rest.endsWith('.png') ? 'image/png' : 'image/jpeg';
        return void response.writeHead(200, { ...CORS, 'content-type': type }).end(uploaded);
      }
      if (rest.startsWith('/media/')) return media(rest, request, response, CORS);
      if (rest === '/api/7/envelope/') {
        world.crashReports.push(await text(request));
        return sendJson(response, 200, {});
      }
      if (rest === '/control') {
        const order = await readData(request, url);
        return sendJson(
          response,
          200,
          clock.run(world.clock, () => control(world, order)),
        );
      }
      if (!rest.startsWith('/v3/')) {
        if (fallback) return fallback(request, response);
        return sendJson(response, 404, { code: 404, msg: '页面不存在', result: null });
      }

      const operation = rest.slice('/v3'.length);
      const data = await readData(request, url);
      // Noted before any fault applies, so a call that is dropped or refused is listed as well.
      world.calls.push({ method: request.method ?? '', path: operation, data, headers: request.headers });
      // The first fault that matches wins. One without `times` applies until it is cleared; one
      // with `times` 2 applies to two requests, then stays in the list at 0 and is passed over.
      const fault = world.faults.find(one => operation.includes(one.path) && one.times !== 0);
      if (fault) {
        // Counted down before the wait, so a request that arrives during the delay already sees
        // the lower number.
        if (fault.times) fault.times -= 1;
        if (fault.delay) await new Promise(done => setTimeout(done, fault.delay));
        // Here the connection breaks before the handler runs, so nothing is carried out. With
        // `lost` the handler does its work first and only the reply goes missing.
        if (fault.drop) return void request.socket.destroy();
        if (!fault.lost && (fault.code !== undefined || fault.status)) {
          const body = { code: fault.code ?? 500, msg: fault.msg ?? '', result: null };
          return sendJson(response, fault.status ?? 200, body);
        }
      }

      // The token is looked up at each use, so a handler sees sign-ins as they are at that moment.
      const visitor = () => world.studio.signIns.get(String(request.headers['access-token'] ?? ''));
      const member = () => {
        const found = visitor();
        // Thrown within the handler, this is caught by `answer` and reaches the client as code
        // 10005 with status 200.
        if (!found) throw new Refusal(10005, '登录已失效，请重新登录');
        return found;
      };
      const call: Call = { data, headers: request.headers, origin: url.origin + prefix, member, visitor };
      const carryOut = () =>
        clock.run(world.clock, () => answer(world, call, `${request.method} ${operation}`));
      // The handler runs twice with the same data, as if the request had arrived twice; the client
      // gets the second reply.
      if (fault?.repeated) await carryOut();
      const reply = await carryOut();
      // Every operation contains a slash, so from the next request on this drops all API calls of
      // the world until the faults are cleared. The present reply still goes out.
      if (fault?.last) world.faults.unshift({ path: '/', drop: true });
      if (fault?.lost && fault.status) return void response.writeHead(fault.status).end();
      if (fault?.lost) return void request.socket.destroy();
      if (reply.body instanceof Download) return await sendFile(response, reply.body);
      if (reply.body instanceof SentFile) {
        const { bytes, type, name } = reply.body;
        // Half of the file is sent with headers that fit the half, so the transfer itself looks
        // complete.
        const sent = fault?.damaged ? bytes.subarray(0, bytes.length / 2) : bytes;
        const kept = name && {
          'content-disposition': `attachment; filename*=UTF-8''${encodeURIComponent(name)}`,
        };
        return sendRanged(request, response, sent, { ...CORS, 'content-type': type, ...kept });
      }
      sendJson(response, reply.status, reply.body, call.origin);
    } catch (error) {
      console.error('studio: malformed request', request.method, request.url, error);
      sendJson(response, 400, { code: 400, msg: '请求格式不正确', result: null });
    }
  });
  // A connection that is closed while its next request is on the way would look like a fault of the studio.
  server.keepAliveTimeout = 0;
  if (onUpgrade) server.on('upgrade', onUpgrade);
  // A port that cannot be opened rejects the start instead of leaving it waiting.
  await new Promise<void>((ready, fail) => {
    server.once('error', fail).listen(port, '127.0.0.1', ready);
  });
  const address = server.address();
  if (typeof address !== 'object' || !address) throw new Error('the studio has no port');
  return {
    url: `http://127.0.0.1:${address.port}`,
    close: () =>
      new Promise(closed => {
        // The callback waits for open connections to end, so the next line cuts them; otherwise
        // closing could hang on a client that stays connected.
        server.close(() => closed());
        server.closeAllConnections();
      }),
  };
}
