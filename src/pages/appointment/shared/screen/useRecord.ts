import { type LoadOptions, useLoad } from '@/components/useLoad';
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

type Read<Value> = (signal: AbortSignal, show: (value: Value) => void, last?: Value) => Promise<Value>;

/**
 * What a booking screen shows, read anew whenever it comes into view. A read that throws takes the record out of view,
 * as the class may be gone; one that can do without a part takes it from `last`.
 */
export function useRecord<Value>(read: Read<Value>, options?: LoadOptions<Value>) {
  const { value, ...load } = useLoad<Value>(
    (signal, show, last) =>
      read(signal, show, last).then(success, error =>
        failure(NO_REPLY, error instanceof Unavailable ? error.message : appointmentLoadErrorMessage()),
      ),
    { onReturn: true, quiet: true, ...options },
  );
  return { ...load, value: load.failed === undefined ? value : undefined };
}
