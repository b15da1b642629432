/*
 * Turns a request into one object of data, from the query for GET and from a JSON body for other
 * methods.
 */
import type http from 'node:http';
import { text } from 'node:stream/consumers';
import { Refusal } from './studio.ts';

/** "page=1&ids[]=4&ids[]=7" as { page: '1', ids: ['4', '7'] }. */
function readQuery(query: URLSearchParams): Record<string, unknown> {
  const data: Record<string, unknown> = {};
  // A key repeated without brackets keeps its first value.
  for (const key of new Set(query.keys())) {
    if (key.endsWith('[]')) data[key.slice(0, -2)] = query.getAll(key);
    else data[key] = query.get(key);
  }
  return data;
}

/** What a request brings, as a query or as a body. */
export async function readData(request: http.IncomingMessage, url: URL): Promise<Record<string, unknown>> {
  if (request.method === 'GET') return readQuery(url.searchParams);
  const body = await text(request);
  // An empty body counts as no data; a JSON array passes the check below.
  const data: unknown = body ? JSON.parse(body) : {};
  if (typeof data !== 'object' || data === null) throw new Refusal(400, '请求格式不正确');
  return data as Record<string, unknown>;
}
