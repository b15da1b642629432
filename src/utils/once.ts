import {
  type ApiResponse,
  failure,
  isUnsure,
  mapResult,
  NO_REPLY,
  succeeded,
  UNSURE,
  unsure,
} from './apiResponse';

type Answer<Result> = Promise<ApiResponse<Result>>;

const isUnanswered = (reply: ApiResponse) => reply.code === NO_REPLY || isUnsure(reply);

/**
 * Changes what must not be changed twice. The answer to a write may get lost, and the write stand: after a failure
 * `find` reads whether it is so. While that can't be read the reply is `isUnsure`, and the next try begins with it.
 */
export function changeOnce() {
  let open = false;

  return async function change<Result>(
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
    open = !succeeded(after) || isUnanswered(reply);
    if (succeeded(after)) return reply;
    if (isUnanswered(reply)) return unsure();
    // It is most likely refused, for the reason that the studio gives.
    return after.code === NO_REPLY ? failure(UNSURE, reply.msg) : reply;
  };
}

/** Deletes, and takes what is gone already as deleted. `findLeft` reads whether it is still there. */
export const removeOnce = (remove: () => Answer<unknown>, findLeft: () => Answer<unknown>): Answer<unknown> =>
  changeOnce()(remove, async () => mapResult(await findLeft(), left => !left));

/**
 * Adds what must not be added twice, though others in the same words may be there already: `findSame` reads those, also
 * ahead of the first try. Nothing goes out before they are there: a list that comes later may hold the new one, and proves
 * nothing. `onTwin` is told when a connection that broke off has made two of one.
 */
export function addOnce(onTwin?: () => void) {
  let tried: { what: string; known: unknown[]; change: ReturnType<typeof changeOnce> } | undefined;

  return async function add<Data extends object, Result>(
    data: Data,
    write: (data: Data) => Answer<Result>,
    findSame: () => Answer<(NoInfer<Result> & { id: unknown })[]>,
  ): Answer<Result> {
    const what = JSON.stringify(data);
    if (tried?.what !== what) {
      const before = await findSame();
      if (!succeeded(before)) return { ...before, result: null };
      tried = { what, known: before.result.map(({ id }) => id), change: changeOnce() };
    }
    const { known, change } = tried;
    const findNew = async () =>
      mapResult(await findSame(), same => same.filter(({ id }) => !known.includes(id)));
    const reply = await change(
      () => write(data),
      async () => mapResult(await findNew(), ([added]) => added),
    );
    if (!isUnanswered(reply)) tried = undefined;
    if (succeeded(reply) && onTwin) void findNew().then(({ result }) => result?.[1] && onTwin());
    return reply;
  };
}
