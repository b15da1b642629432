/*
 * Drives the runner inside a drawn component, with fake timers for the pause and promises that the
 * tests settle by hand. Loading changes, started keys and failures go into one list, so the tests
 * check their order as well as their presence. Each test starts a runner of its own.
 */
import { draw } from '@/testing/draw';
import { useLatestLoad } from '@/utils/latest';
import { type TaskRun, useDebouncedLatestTask } from './useDebouncedLatestTask';

/** A runner whose loads end when told to, and the protocol of what it did. */
function start() {
  // Cleared in place by one test, since the callbacks keep pushing to this same array.
  const seen: string[] = [];
  const loads: (TaskRun & { key: string; end(): Promise<void>; fail(): Promise<void> })[] = [];
  let runner!: ReturnType<typeof useDebouncedLatestTask>;
  function Owner() {
    runner = useDebouncedLatestTask({
      load: useLatestLoad(),
      debounceMs: 160,
      onLoadingChange: loading => seen.push(loading ? 'loading' : 'idle'),
      onError: error => seen.push(`failed: ${error}`),
    });
    return null;
  }
  const { update } = draw(<Owner />);
  const request = (key: string) =>
    runner.run(key, run => {
      seen.push(key);
      return new Promise<void>((resolve, reject) => {
        // Advancing by zero lets the runner's code after its `await` finish before the test looks
        // at the result.
        const settle = (how: () => void) => async () => {
          how();
          await jest.advanceTimersByTimeAsync(0);
        };
        // `fail` rejects with the key itself, which is how 'failed: b' gets into the list.
        loads.push({ ...run, key, end: settle(resolve), fail: settle(() => reject(key)) });
      });
    });
  const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
  return { seen, loads, request, wait, cancel: () => runner.cancel(), leave: () => update(null) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a burst of requests starts one load, after a pause, for the last', async () => {
  const { seen, request, wait } = start();
  for (const key of ['a', 'b', 'a']) {
    request(key);
    await wait(100);
  }
  // Requests came at 0, 100 and 200 ms, each starting the 160 ms anew. It is now 300, so the load
  // is due at 360.
  expect(seen).toEqual([]);
  await wait(60);
  expect(seen).toEqual(['loading', 'a']);
});

test('a superseded load neither ends the loading state nor reports its failure', async () => {
  const { seen, loads, request, wait } = start();
  request('a');
  await wait(160);
  request('b');
  // The new request aborts the running load at once, without waiting for its own pause to pass.
  expect(loads[0]?.signal.aborted).toBe(true);
  await loads[0]?.fail();
  await wait(160);
  await loads[1]?.fail();
  // No 'idle' stands between the two keys: loading stays on from the first load to the end of the
  // second, and 'failed: a' is missing because that load was no longer current.
  expect(seen).toEqual(['loading', 'a', 'b', 'failed: b', 'idle']);
});

test('a complete load is not repeated until it is forgotten', async () => {
  const { seen, loads, request, wait, cancel } = start();
  const loadAgain = async () => {
    seen.length = 0;
    request('a');
    await wait(160);
    return seen.includes('a');
  };
  await loadAgain();
  await loads[0]?.end();
  // The first load ended without calling `complete`, so its key is loaded again.
  expect(await loadAgain()).toBe(true);
  loads[1]?.complete();
  await loads[1]?.end();
  expect(await loadAgain()).toBe(false);
  // Cancelling also forgets the completed key, so the same request starts a load once more.
  cancel();
  expect(await loadAgain()).toBe(true);
});

test('leaving the screen ends the load', async () => {
  const { loads, request, wait, leave } = start();
  request('a');
  await wait(160);
  leave();
  expect(loads[0]?.isCurrent()).toBe(false);
});
