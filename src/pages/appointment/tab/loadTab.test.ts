/*
 * Runs loadTab without a screen against the studio, whose replies a test can delay or make fail.
 * `openTab` holds the data that a screen would hold. Each load clears the studio's faults and
 * calls, sets its own faults, runs loadTab once and returns the data with a counter of the
 * requests made. Most tests load one tab several times, to see what stays, what is read again and
 * at what cost.
 */
import { keyValue } from '@/platform/keyValue';
import { signInSample } from '@/testing/signInSample';
import { control, type Fault } from '../../../../studio/control';
import { weekDates } from '../schedule/scheduleDays';
import type { AppointmentSession } from '../shared/api/records';
import { listResultItems } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { holdsDay } from '../shared/time/time';
import { loadTab, NO_OPTIONS, NO_SCHEDULE, type TabData, withDaysRead } from './loadTab';

const studio = process.env.STUDIO_WORLD ?? '';

/** A tab without a screen, whose stores the studio gives. */
function openTab(storeId = '') {
  // A load that names no visit counts as a new one, for which `refreshView` gives up and the whole
  // schedule is read. Loads that share the visit 'one' can do with what is already there.
  let visits = 0;
  let data: TabData = {
    storeId,
    resolved: false,
    context: null,
    failed: false,
    ...NO_SCHEDULE,
    ...NO_OPTIONS,
  };
  const show = (change: Partial<TabData>) => {
    data = { ...data, ...change };
  };
  const load = async (
    faults: Fault[] = [],
    aborted = new AbortController(),
    { date = '', week = false, loggedIn = false, visit = String(++visits) } = {},
  ) => {
    // Faults and calls outlast a load in the studio, so they are cleared first; `asked` then
    // counts this load alone.
    await control(studio, { clearFaults: true, clearCalls: true });
    for (const fault of faults) await control(studio, { fault });
    const { signal } = aborted;
    // Here a run is current until its signal is aborted, so aborting is how a test supersedes a
    // load.
    await loadTab(
      { signal, isCurrent: () => !signal.aborted, complete() {} },
      {
        loggedIn,
        date,
        week,
        visit,
        // A function, because `show` replaces the object and loadTab has to see the latest data
        // after each wait.
        data: () => data,
        show,
        // Nothing is cached, so each reading of the stores is a request that can be counted, and
        // `forgetStores` has nothing to do.
        readStores: async () => listResultItems((await appointmentService.storeOptions()).result),
        forgetStores() {},
      },
    );
    const { calls } = await control(studio);
    // Paths are matched by their end, so `asked('')` counts every call.
    return { ...data, asked: (path: string) => calls.filter(call => call.path.endsWith(path)).length };
  };
  return { load, show };
}

// The remembered store lies outside the tab and would decide where the next test opens.
beforeEach(() => keyValue.remove('appointment:lastStoreId'));

test('opens on the store shown last, else on the first, and remembers it', async () => {
  expect((await openTab().load()).storeId).toBe('jingan');
  await openTab('xuhui').load();
  expect((await openTab().load()).storeId).toBe('xuhui');
  // No store on offer has this id, so it is dropped and the first store takes its place, in
  // storage too.
  await keyValue.set('appointment:lastStoreId', 'closed');
  expect((await openTab().load()).storeId).toBe('jingan');
  expect(await keyValue.get('appointment:lastStoreId')).toBe('jingan');
});

test('reads every page of the sessions', async () => {
  const { sessions, asked } = await openTab('academy').load();
  expect(sessions?.length).toBeGreaterThan(1800);
  expect(new Set(sessions?.map(({ id }) => id)).size).toBe(sessions?.length);
  // With 100 to a page, 1,801 sessions would take 19 requests.
  expect(asked('session/list')).toBe(Math.ceil((sessions?.length ?? 0) / 100));
});

test('another day costs one request, or none while the month is fresh', async () => {
  const tab = openTab('academy');
  const turnTo = (date: string) => tab.load([], undefined, { date, visit: 'one' });
  const { sessions = [], read } = await turnTo('');
  const date = new Date(Date.now() + 5 * 24 * 3_600_000).toISOString().slice(0, 10);
  expect((await turnTo(date)).asked('')).toBe(0);

  const day = sessions.filter(({ startAtLocal }) => startAtLocal?.startsWith(date));
  // Spoils the seat counts of that day and makes the read 61 seconds old, just past the 60 that it
  // counts as fresh. The next turn to the day has to bring the true counts back.
  tab.show({
    sessions: sessions.map(one => (day.includes(one) ? { ...one, bookedCount: -1 } : one)),
    read: read && { ...read, at: read.at - 61_000 },
  });
  const later = await turnTo(date);
  expect([day.length, later.asked(''), later.asked('session/list')]).toEqual([60, 1, 1]);
  const byId = (list: AppointmentSession[] = []) => new Map(list.map(one => [one.id, one.bookedCount]));
  // The day read again is put behind the others, so the counts are compared by id and not by
  // position.
  expect(byId(later.sessions)).toEqual(byId(sessions));
});

test('a failed load keeps the rows of its own store only', async () => {
  const tab = openTab('jingan');
  const { sessions } = await tab.load();
  const broken = [{ path: 'session/list', status: 500 }];
  expect(await tab.load(broken)).toMatchObject({ failed: true, sessions });
  // Only the store asked for changes; `scheduleStoreId` still names the one before, so its rows
  // may not be kept.
  tab.show({ storeId: 'xuhui' });
  expect(await tab.load(broken)).toMatchObject({ failed: true, storeId: 'xuhui', sessions: undefined });
});

test('a superseded load changes nothing more', async () => {
  const tab = openTab('jingan');
  const aborted = new AbortController();
  const running = tab.load([{ path: 'session/list', delay: 300 }], aborted);
  // Comes before the reply that is held back for 300 ms. If the load went on regardless, it would
  // set the store back to 'jingan'.
  setTimeout(() => {
    tab.show({ storeId: 'xuhui' });
    aborted.abort();
  }, 150);
  expect(await running).toMatchObject({ storeId: 'xuhui', failed: false });
});

test('filter options that did not arrive are asked for again', async () => {
  const tab = openTab('jingan');
  const first = await tab.load([{ path: 'teacher/options', status: 500 }]);
  // An incomplete answer leaves `optionsStoreId` empty, which makes the second load ask again; the
  // third finds the options there.
  expect(first.teacherOptions).toEqual([]);
  expect((await tab.load()).teacherOptions).not.toEqual([]);
  expect((await tab.load()).asked('teacher/options')).toBe(0);
});

test('who turns to another day while the filter options are on their way gets them there', async () => {
  const tab = openTab('jingan');
  const left = new AbortController();
  // The loop below must not end on a call left over from an earlier test.
  await control(studio, { clearCalls: true });
  const first = tab.load([{ path: 'teacher/options', delay: 5000 }], left, { visit: 'one' });
  // Waits until the request for the options has reached the studio. By then the schedule has been
  // shown, so the next load in the same visit needs the options only.
  while (!(await control(studio)).calls.some(({ path }) => path.endsWith('teacher/options')));
  left.abort();
  await first;
  const date = new Date(Date.now() + 24 * 3_600_000).toISOString().slice(0, 10);
  const next = await tab.load([], undefined, { date, visit: 'one' });
  expect([next.teacherOptions.length > 0, next.asked('session/list')]).toEqual([true, 0]);
});

test('a refused store is asked for once more', async () => {
  const { failed, sessions, asked } = await openTab('jingan').load([
    { path: 'session/list', code: 403, msg: '无权访问该门店', times: 1 },
  ]);
  expect(failed).toBe(false);
  expect(sessions).not.toEqual([]);
  // Once at the start, and once more after the refusal, before the sessions are asked for again.
  expect(asked('store/options')).toBe(2);
});

test('the week in view is read as one', async () => {
  const tab = openTab('jingan');
  await tab.load([], undefined, { visit: 'one' });
  const inDays = (days: number) => new Date(Date.now() + days * 24 * 3_600_000).toISOString().slice(0, 10);
  // The last day that is there already, in a week that is not.
  const date = inDays(30);
  // The days after this one are not loaded, so `refreshView` finds the end of the week missing and
  // leaves it to a full load.
  const { sessions = [], loaded } = await tab.load([], undefined, { date, week: true, visit: 'one' });
  const days = weekDates(date);
  expect(days.map(day => sessions.filter(one => one.startAtLocal?.startsWith(day)).length)).toEqual(
    days.map(() => 9),
  );
  expect(days.map(day => holdsDay(loaded, day))).toEqual(days.map(() => true));
});

test('without the member’s own context a read is not complete', async () => {
  await signInSample();
  const tab = openTab('jingan');
  const turnTo = (date: string, faults: Fault[] = []) =>
    tab.load(faults, undefined, { date, loggedIn: true, visit: 'one' });
  // The schedule arrives, but without the context `read` stays unset. That is why the next turn
  // reads everything again, although the visit is the same.
  expect(await turnTo('', [{ path: 'appointment/context', status: 500 }])).toMatchObject({
    failed: true,
    context: null,
  });
  const tomorrow = new Date(Date.now() + 24 * 3_600_000).toISOString().slice(0, 10);
  const next = await turnTo(tomorrow);
  expect([next.failed, next.context?.currentMember?.userId]).toEqual([false, 'u1']);
  // Who may not use the store has none there.
  const refused = [{ path: 'appointment/context', code: 403, msg: '无权访问该门店' }];
  // A refusal is an answer and doesn't count as unread, unlike the status 500 above.
  expect(await openTab('xuhui').load(refused, undefined, { loggedIn: true })).toMatchObject({
    failed: false,
  });
});

test('a class that has moved stands where it was read last', () => {
  const at = (id: string, startAt: string) => ({ id, startAt });
  const schedule = [
    at('before', '2026-03-01T10:00:00Z'),
    at('gone', '2026-03-02T10:00:00Z'),
    at('moved', '2026-03-05T10:00:00Z'),
    at('after', '2026-03-03T00:00:00+08:00'),
  ];
  // In UTC the day runs from 16:00 on 1 March to 16:00 on 2 March. 'before' lies ahead of it and
  // 'after' starts exactly at its excluded end, so both stay. 'gone' lies within but was not read
  // again, so it drops out, and the old 'moved' gives way by its id.
  const day = { from: '2026-03-02T00:00:00+08:00', to: '2026-03-03T00:00:00+08:00' };
  const moved = at('moved', '2026-03-02T12:00:00Z');
  expect(withDaysRead(schedule, day, [moved])).toEqual([schedule[0], schedule[3], moved]);
});
