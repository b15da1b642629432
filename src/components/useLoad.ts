import { useCallback, useEffect, useRef, useState } from 'react';
import { reportCaughtError } from '@/diagnostics/diagnostics';
import { useStore } from '@/store/hooks';
import { type ApiResponse, failure, NO_REPLY, reasonOf, succeeded } from '@/utils/apiResponse';
import { useLatest, useLatestLoad } from '@/utils/latest';
import { toasts } from '@/utils/toasts';
import { useReconnect } from './useReconnect';
import { useReturn } from './useReturn';

/**
 * Reads the record. What it reads first can be shown while the rest is on its way, and stays when the rest fails;
 * a part that can't be read anew can be taken from `last`, the value in view. Showing nothing takes that away.
 */
type Ask<Value> = (
  signal: AbortSignal,
  show: (value?: Value) => void,
  last?: Value,
) => Promise<ApiResponse<Value>>;

export interface LoadOptions<Value> {
  /** What the record is of, as an id: another one starts anew. */
  subject?: unknown;
  /** What the calling screen has handed over stands there until the record has come. */
  initial?: Value;
  /** Reads again whenever the screen comes back into view; what could not be read at all is tried again in any case. */
  onReturn?: boolean;
  /** Asks for nothing yet: nobody is signed in, or the id is not known. */
  wait?: boolean;
  /** A failed refresh shows no message: the screen says it in its own way. */
  quiet?: boolean;
  /** It is nobody's own: while a member has to sign in again it stays, and what they were writing with it. */
  forEveryone?: boolean;
}

export interface Load<Value> {
  value: Value | undefined;
  /** Why the last read failed; an earlier value still stands. */
  failed: string | undefined;
  loading: boolean;
  /** Tells whether the record could be read. */
  reload: () => Promise<boolean>;
  /** Shows what a write has made of the record. */
  change: (change: (value: Value) => Value) => void;
}

interface State<Value> {
  subject: unknown;
  member: unknown;
  value?: Value;
  failed?: string;
  loading: boolean;
}

/**
 * A screen's own record. What was shown stays while it is read again, and a failure says why; the read is repeated
 * when the network comes back. An answer for another subject or member, or to an earlier question, is dropped.
 *
 *     const goods = useLoad(signal => goodsService.info({ id }, { signal }), { subject: id });
 */
export function useLoad<Value>(ask: Ask<Value>, options: LoadOptions<Value> = {}): Load<Value> {
  const { subject, initial, onReturn = false, wait = false, quiet = false, forEveryone = false } = options;
  const member = useStore(state => state.user.userToken);
  const [state, setState] = useState<State<Value>>({ subject, member, value: initial, loading: !wait });
  // What a guest was shown, a member may see as well.
  const isCurrent =
    Object.is(state.subject, subject) && (forEveryone || state.member === member || !state.member);
  const shown = isCurrent ? state : { subject, member, value: initial, loading: !wait };
  const latestRef = useLatest({ ask, shown, quiet });
  const running = useLatestLoad();
  const gone = useRef(false);
  useEffect(() => {
    gone.current = false;
    return () => {
      gone.current = true;
    };
  }, []);

  const reload = useCallback(async () => {
    // A write that has outlived its screen ends without another read.
    if (gone.current) return false;
    const signal = running.start();
    const put = (change: Partial<State<Value>>) => {
      if (!signal.aborted)
        setState(({ value, failed }) => ({ value, failed, subject, member, loading: true, ...change }));
    };
    const last = latestRef.current.shown.value;
    put({ value: last });
    const reply = await latestRef.current
      .ask(signal, value => put({ value }), last)
      .catch((error: unknown) => {
        if (!signal.aborted) reportCaughtError(error, 'load');
        return failure(NO_REPLY, '请求失败，请稍后重试');
      });
    if (signal.aborted) return false;
    if (succeeded(reply)) {
      put({ value: reply.result, failed: undefined, loading: false });
      return true;
    }
    const failed = reasonOf(reply);
    const { shown, quiet } = latestRef.current;
    if (shown.value !== undefined && !quiet) toasts.loadFailed(failed);
    put({ failed, loading: false });
    return false;
  }, [running, latestRef, subject, member]);

  useEffect(() => {
    if (!wait) void reload();
    return () => running.cancel();
  }, [wait, reload, running]);

  const missing = shown.failed !== undefined && shown.value === undefined;
  useReturn(reload, wait || !(onReturn || missing));
  useReconnect(shown.failed !== undefined, reload);

  const change = useCallback((next: (value: Value) => Value) => {
    setState(now => (now.value === undefined ? now : { ...now, value: next(now.value) }));
  }, []);
  const { value, failed, loading } = shown;
  return { value, failed, loading, reload, change };
}
