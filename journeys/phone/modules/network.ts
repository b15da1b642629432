import { page } from '../page.ts';
import { onPage } from '../studio.ts';
import { emit } from './deviceEvents.ts';

interface Part {
  fieldName: string;
  headers: [name: string, value: string][];
  string?: string;
  uri?: string;
}

interface Body {
  string?: string;
  base64?: string;
  uri?: string;
  formData?: Part[];
}

export interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: Body;
  responseType: string;
  timeout: number;
}

const running = new Map<number, AbortController>();

const bytesOf = (base64: string) => Uint8Array.from(page.atob(base64), sign => sign.charCodeAt(0));

const fileOf = async (uri: string) => (await page.fetch(uri)).blob();

async function formOf(parts: Part[]): Promise<FormData> {
  const form = new page.FormData();
  for (const { fieldName, headers, string, uri } of parts) {
    if (uri === undefined) form.append(fieldName, string ?? '');
    else {
      const about = headers.map(([, value]) => value).join();
      form.append(fieldName, await fileOf(uri), /filename="([^"]*)"/.exec(about)?.[1] ?? 'file');
    }
  }
  return form;
}

async function bodyOf({ string, base64, uri, formData }: Body): Promise<BodyInit | undefined> {
  if (formData) return formOf(formData);
  if (base64 !== undefined) return bytesOf(base64);
  if (uri !== undefined) return fileOf(uri);
  return string;
}

async function read(reply: Response, type: string): Promise<string> {
  if (type === 'text') return reply.text();
  const bytes = new Uint8Array(await reply.arrayBuffer());
  return page.btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
}

export async function ask(id: number, request: Request): Promise<void> {
  const { method, url, headers, data, responseType, timeout } = request;
  const stop = new page.AbortController();
  running.set(id, stop);
  let late = false;
  const timer =
    timeout > 0 &&
    setTimeout(() => {
      late = true;
      stop.abort();
    }, timeout);
  try {
    const body = method === 'GET' || method === 'HEAD' ? undefined : await bodyOf(data);
    // The browser itself says how a form is divided.
    const said = Object.entries(headers).filter(
      ([name]) => !(data.formData && name.toLowerCase() === 'content-type'),
    );
    const reply = await page.fetch(onPage(url), { method, headers: said, body, signal: stop.signal });
    const { status, headers: told } = reply;
    emit('didReceiveNetworkResponse', [id, status, Object.fromEntries(told.entries()), reply.url]);
    const content = await read(reply, responseType);
    if (!running.has(id)) return;
    if (content) emit('didReceiveNetworkData', [id, content]);
    emit('didCompleteNetworkResponse', [id, null, false]);
  } catch (error) {
    if (running.has(id)) emit('didCompleteNetworkResponse', [id, String(error), late]);
  } finally {
    if (timer) clearTimeout(timer);
    running.delete(id);
  }
}

/** The phone's requests go to the studio that serves the page. */
export const network = {
  sendRequest(
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: Body,
    responseType: string,
    _parts: boolean,
    timeout: number,
  ) {
    void ask(id, { method, url, headers: Object.fromEntries(headers), data, responseType, timeout });
  },
  abortRequest(id: number) {
    const stop = running.get(id);
    running.delete(id);
    stop?.abort();
  },
  clearCookies: (done: (cleared: boolean) => void) => done(true),
};
