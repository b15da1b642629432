import { type ApiResponse, isUnsure, mapResult, NO_REPLY, succeeded, unsure } from './apiResponse';

type Answer<Result> = Promise<ApiResponse<Result>>;

/**
 * Sends what must not be done twice. The answer to a write may get lost, and the write stand: after a failure `find`
 * reads what the studio has of it, if anything. While that can't be read the reply is `isUnsure`, and the next try
 * begins with it.
 */
export function sendOnce() {
  let open = false;

  return async function send<Result>(
    write: () => Answer<Result>,
    find: () => Answer<NoInfer<Result> | null | undefined | false>,
  ): Answer<Result> {
    if (open) {
      const before = await find();
      if (!succeeded(before)) return unsure();
      if (before.result) return { ...before, result: before.result };
    }
    const reply = await write();
    open = false;
    if (succeeded(reply)) return reply;
    // Also a refusal can mean that it stands: phones and browsers repeat a request that got no answer by themselves.
    const after = await find();
    if (succeeded(after) && after.result) return { ...after, result: after.result };
    const unanswered = reply.code === NO_REPLY || isUnsure(reply);
    open = !succeeded(after) || unanswered;
    return !succeeded(after) && (unanswered || after.code === NO_REPLY) ? unsure() : reply;
  };
}

/** Deletes, and takes what is gone already as deleted. `findLeft` reads whether it is still there. */
export const removeOnce = (remove: () => Answer<unknown>, findLeft: () => Answer<unknown>): Answer<unknown> =>
  sendOnce()(remove, async () => mapResult(await findLeft(), left => !left));

/**
 * Adds what may be there already in the same words: `before` is read ahead of the first try, so that `find` can tell the
 * new one from those.
 */
export function addOnce<Before>() {
  let tried: { what: string; before: Before; send: ReturnType<typeof sendOnce> } | undefined;

  return async function add<Result>(
    what: string,
    readBefore: () => Before | Promise<Before>,
    write: () => Answer<Result>,
    find: (before: Before) => Answer<NoInfer<Result> | null | undefined | false>,
  ): Answer<Result> {
    if (tried?.what !== what) tried = { what, before: await readBefore(), send: sendOnce() };
    const { before, send } = tried;
    const reply = await send(write, () => find(before));
    if (succeeded(reply)) tried = undefined;
    return reply;
  };
}
