import { type ApiResponse, NO_REPLY, succeeded } from './apiResponse';

type Answer<Result> = Promise<ApiResponse<Result>>;

/**
 * Sends what must not be done twice. The answer to a write may get lost, and the write stand: after a failure `find`
 * reads what the studio has of it, if anything. While that can't be read, the next try begins with it.
 */
export function sendOnce() {
  let unsure = false;

  return async function send<Result>(
    write: () => Answer<Result>,
    find: () => Answer<NoInfer<Result> | null | undefined | false>,
  ): Answer<Result> {
    if (unsure) {
      const before = await find();
      if (!succeeded(before)) return { ...before, result: null };
      if (before.result) return { ...before, result: before.result };
    }
    const reply = await write();
    unsure = false;
    if (succeeded(reply)) return reply;
    // Also a refusal can mean that it stands: phones and browsers repeat a request that got no answer by themselves.
    const after = await find();
    if (succeeded(after) && after.result) return { ...after, result: after.result };
    unsure = !succeeded(after) || reply.code === NO_REPLY;
    return reply;
  };
}
