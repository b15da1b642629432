import http from 'node:http';
import { json } from 'node:stream/consumers';

/** A fault to play on the requests whose path contains `path`. */
export interface Fault {
  path: string;
  /** Answer with this refusal ... */
  code?: number;
  msg?: string;
  /** ... or with this HTTP status ... */
  status?: number;
  /** ... or break the connection. */
  drop?: boolean;
  /** Do what is asked, and lose the answer; with a `status`, as a gateway that gave up waiting for it. */
  lost?: boolean;
  /** The connection breaks once it is done, and the phone sends it again by itself: the second answer arrives. */
  repeated?: boolean;
  /** After it no connection holds until the faults are cleared. */
  last?: boolean;
  /** Send half of a file as if it were the whole ... */
  damaged?: boolean;
  /** Wait before answering, in milliseconds. */
  delay?: number;
  /** How many requests it is played on; all of them when absent. */
  times?: number;
}

export interface SeenCall {
  method: string;
  path: string;
  data: Record<string, unknown>;
  headers: Record<string, string | undefined>;
}

interface Order {
  fault?: Fault;
  clearFaults?: boolean;
  clearCalls?: boolean;
  /** Ends every sign-in, as when they have expired. */
  endSignIns?: boolean;
  /** Ends every membership card, with all the rights that it gave. */
  endCards?: boolean;
  /** Takes a track out of the music. */
  withdrawTrack?: number;
  /** Redeems a write-off code, as a store does. */
  redeemCode?: string;
  /** Moves the studio's clock on. */
  passSeconds?: number;
}

interface Told {
  calls: SeenCall[];
  faults: Fault[];
  /** The codes sent by text message, the latest last. */
  smsCodes: { phone: string; behavior: string; code: string }[];
  /** What the app has sent to the crash service. */
  crashReports: string[];
}

/** The switches of a running studio at `url`: plays faults and tells which calls and codes it has seen. */
export function control(url: string, order: Order = {}): Promise<Told> {
  return new Promise((done, fail) => {
    const request = http.request(`${url}/control`, { method: 'POST' }, reply => {
      json(reply).then(told => done(told as Told), fail);
    });
    request.on('error', fail);
    request.end(JSON.stringify(order));
  });
}
