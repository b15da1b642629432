import { type Load, type LoadOptions, useLoad } from '@/components/useLoad';
import { failure, NO_REPLY, success } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { appointmentLoadErrorMessage } from '../api/errors';

/** Ends a read with a reason for the member. */
export class Unavailable extends Error {
  constructor(message = appointmentLoadErrorMessage()) {
    super(message);
  }
}

/** Says at once that something could not be read, unless nobody waits for it any more. */
export function tellUnread(signal: AbortSignal): void {
  if (!signal.aborted) toasts.loadFailed(appointmentLoadErrorMessage());
}

/** What a read could get of a record whose rest it could not: it is shown, and read again once the network is back. */
export class Part<Value> {
  constructor(readonly value: Value) {}
}

/** Says that the record could not be read anew, and leaves it as it was. */
export function keep<Value>(signal: AbortSignal, last: Value | undefined): Part<Value> {
  tellUnread(signal);
  if (last === undefined) throw new Unavailable();
  return new Part(last);
}

type Read<Value> = (
  signal: AbortSignal,
  show: (value: Value) => void,
  last?: Value,
) => Promise<Value | Part<Value>>;

/**
 * What a booking screen shows, read anew whenever it comes into view. A read that throws takes the record out of view, as the
 * class may be gone; one that can do without a part takes it from `last` and answers with a `Part`.
 */
export function useRecord<Value>(read: Read<Value>, options?: LoadOptions<Value>): Load<Value> {
  return useLoad<Value>(
    async (signal, show, last) => {
      try {
        const value = await read(signal, show, last);
        if (!(value instanceof Part)) return success(value);
        show(value.value);
        return failure(NO_REPLY, appointmentLoadErrorMessage());
      } catch (error) {
        show();
        const reason = error instanceof Unavailable ? error.message : appointmentLoadErrorMessage();
        return failure(NO_REPLY, reason);
      }
    },
    { onReturn: true, quiet: true, ...options },
  );
}
