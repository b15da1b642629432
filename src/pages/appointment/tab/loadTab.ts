import { tx } from '@/i18n/tx';
import { toasts } from '@/utils/toasts';
import { appointmentStoreKey } from '../shared/api/contract';
import {
  APPOINTMENT_STORE_REFRESHING_MESSAGE,
  isAppointmentStorePermissionError,
} from '../shared/api/errors';
import { readSessions } from '../shared/api/readSessions';
import type {
  AppointmentClientContext,
  AppointmentCourse,
  AppointmentSession,
  AppointmentStore,
  AppointmentTeacherOption,
} from '../shared/api/records';
import {
  listResultItems,
  normalizeAppointmentClientContext,
  resolveStoreId,
  responseOk,
} from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { lastStore } from '../shared/screen/lastStore';
import { startMoment } from '../shared/time/classTimes';
import {
  addDays,
  appointmentDaysRange,
  appointmentToday,
  holdsDay,
  type InstantRange,
  weekStart,
} from '../shared/time/time';
import { requestWithAppointmentStorePermissionRetry } from './permissionRetry';
import { readFilterOptions, readSchedule } from './readSchedule';
import { resolveAppointmentStoreId, validateCachedAppointmentStore } from './storeChoice';
import type { TaskRun } from './useDebouncedLatestTask';

export interface TabData {
  /** The store that was asked for or settled on. */
  storeId: string;
  /** Whether the store has been settled. */
  resolved: boolean;
  context: AppointmentClientContext | null;
  /** The last schedule could not be read, or only in part: perhaps without what tells the member's own classes. */
  failed: boolean;
  /** Whose the courses and sessions are: while another store loads, still those of the one before. */
  scheduleStoreId: string;
  /** Nothing until they were read, as with the sessions. */
  courses?: AppointmentCourse[];
  sessions?: AppointmentSession[];
  /** The days of which all sessions are there. */
  loaded: InstantRange;
  /** When and for which visit the whole schedule was read, and in which zone its days are told. */
  read?: { at: number; visit: string; timeZone: string };
  /** The store whose filter options are all there. */
  optionsStoreId: string;
  courseOptions: AppointmentCourse[];
  teacherOptions: AppointmentTeacherOption[];
}

export const NO_SCHEDULE = {
  scheduleStoreId: '',
  courses: undefined,
  sessions: undefined,
  loaded: { from: '', to: '' },
  read: undefined,
};
export const NO_OPTIONS = { optionsStoreId: '', courseOptions: [], teacherOptions: [] };

interface Tab {
  loggedIn: boolean;
  /** Empty for the store's today. */
  date: string;
  /** The whole week of that date is in view. */
  week: boolean;
  /** Stays the same while the member does no more than turn from day to day. */
  visit: string;
  data: () => TabData;
  show: (change: Partial<TabData>) => void;
  /** Nothing when they can't be read. */
  readStores: () => Promise<AppointmentStore[] | undefined>;
  forgetStores: () => void;
}

/** The stores on offer, and requests that ask once more where the member may not use the store. */
function storeAccess({ isCurrent }: TaskRun, tab: Tab, offered: AppointmentStore[]) {
  let stores = offered;
  let told = false;
  const ids = () => stores.map(appointmentStoreKey);
  return {
    ids,
    find: (storeId: string) => stores.find(store => appointmentStoreKey(store) === storeId),
    async request<Reply>(
      storeId: string,
      request: (storeId: string) => Promise<Reply>,
      refused: (reply: Reply) => boolean,
    ) {
      const answer = await requestWithAppointmentStorePermissionRetry({
        storeId,
        request: id => request(String(id)),
        shouldRetry: refused,
        async resolveRetryStoreId() {
          tab.forgetStores();
          const fresh = await tab.readStores();
          if (!isCurrent()) return '';
          stores = fresh ?? stores;
          return resolveAppointmentStoreId({
            requestedStoreId: storeId,
            fallbackStoreId: resolveStoreId(),
            availableStoreIds: ids(),
          });
        },
        onRetry() {
          if (!told) toasts.info(tx(APPOINTMENT_STORE_REFRESHING_MESSAGE));
          told = true;
        },
      });
      return { reply: answer.response, storeId: String(answer.storeId) };
    },
  };
}

type StoreAccess = ReturnType<typeof storeAccess>;

async function readContext(access: StoreAccess, tab: Tab, storeId: string, signal: AbortSignal) {
  // The schedule is open to all: it shows without the member, and their own marks stay while they can't be read anew.
  const last = tab.data().context;
  const known = appointmentStoreKey(last?.currentStore) === storeId ? last : null;
  try {
    const { reply, storeId: answered } = await access.request(
      storeId,
      id => appointmentService.context({ storeId: id }, { signal }),
      isAppointmentStorePermissionError,
    );
    if (responseOk(reply.code)) {
      return { context: normalizeAppointmentClientContext(reply.result), storeId: answered, unread: false };
    }
    const refused = isAppointmentStorePermissionError(reply);
    return { context: known, storeId: answered, unread: !known && !refused };
  } catch {
    return { context: known, storeId, unread: !known };
  }
}

/** The store to show, and the member's context there. */
async function settleStore(access: StoreAccess, tab: Tab, stored: string, signal: AbortSignal) {
  const verdict = validateCachedAppointmentStore({ cachedStoreId: stored, availableStoreIds: access.ids() });
  if (verdict.shouldRemoveCachedStore) lastStore.remove();
  const { cachedStoreId } = verdict;
  const fallbackStoreId = resolveStoreId();
  const candidate =
    (verdict.shouldRemoveCachedStore && verdict.uniqueStoreId) ||
    resolveAppointmentStoreId({
      requestedStoreId: tab.data().storeId,
      cachedStoreId,
      fallbackStoreId,
      availableStoreIds: access.ids(),
    });
  const asked = { context: null, storeId: candidate, unread: false };
  const { context, storeId, unread } =
    tab.loggedIn && candidate ? await readContext(access, tab, candidate, signal) : asked;
  const shown = resolveAppointmentStoreId({
    requestedStoreId: storeId,
    cachedStoreId,
    fallbackStoreId,
    currentStoreId: appointmentStoreKey(context?.currentStore),
    availableStoreIds: access.ids(),
  });
  return { context, storeId: shown, unread };
}

/** What stays in view of a store when it can't be read: rows of another must not pass for its own. */
const keptOf = (data: TabData, storeId: string) => (data.scheduleStoreId === storeId ? data : NO_SCHEDULE);

interface Asked {
  storeId: string;
  /** The member's context could not be read. */
  unread: boolean;
}

/** Gives the store that was shown in the end. */
async function showSchedule(access: StoreAccess, tab: Tab, asked: Asked, { signal, isCurrent }: TaskRun) {
  const answer = await access
    .request(
      asked.storeId,
      id => readSchedule(id, access.find(id), tab.date, signal),
      ({ courses, sessions }) => [courses, sessions].some(isAppointmentStorePermissionError),
    )
    .catch(() => undefined);
  if (!isCurrent()) return '';
  const storeId = answer?.storeId ?? asked.storeId;
  const kept = keptOf(tab.data(), storeId);
  const { courses, sessions, from = '', to = '' } = answer?.reply ?? {};
  const coursesOk = responseOk(courses?.code);
  const sessionsOk = responseOk(sessions?.code);
  const complete = coursesOk && sessionsOk && !asked.unread;
  tab.show({
    storeId,
    failed: !complete,
    scheduleStoreId: storeId,
    courses: coursesOk ? listResultItems(courses?.result) : kept.courses,
    sessions: sessionsOk ? listResultItems(sessions?.result) : kept.sessions,
    loaded: sessionsOk ? { from, to } : kept.loaded,
    read: complete
      ? { at: Date.now(), visit: tab.visit, timeZone: access.find(storeId)?.timeZone ?? '' }
      : undefined,
  });
  return storeId;
}

/** How long a schedule stands before the seats of what comes into view are read again. */
const FRESH = 60_000;

/** The schedule with the days of `range` as they were read anew. A class that has moved stands where it was read last. */
export function withDaysRead(
  schedule: AppointmentSession[],
  { from, to }: InstantRange,
  read: AppointmentSession[],
): AppointmentSession[] {
  const ids = new Set(read.map(({ id }) => id));
  const others = schedule.filter(session => {
    const start = startMoment(session);
    return !ids.has(session.id) && (start < Date.parse(from) || start >= Date.parse(to));
  });
  return [...others, ...read];
}

/** Reads again what is in view, if that much; false where more is missing. */
async function refreshView({ signal, isCurrent }: TaskRun, tab: Tab): Promise<boolean> {
  const { read, loaded, scheduleStoreId: storeId } = tab.data();
  if (read?.visit !== tab.visit) return false;
  const now = Date.now();
  const date = tab.date || appointmentToday(read.timeZone, now);
  const [first, days] = tab.week ? [weekStart(date), 7] : [date, 1];
  if (!holdsDay(loaded, first) || !holdsDay(loaded, addDays(first, days - 1))) return false;
  if (now - read.at > FRESH) {
    const range = appointmentDaysRange(first, days, read.timeZone);
    const reply = await readSessions({ storeId, ...range }, signal).catch(() => undefined);
    if (!isCurrent()) return true;
    const sessions = withDaysRead(tab.data().sessions ?? [], range, listResultItems(reply?.result));
    tab.show(responseOk(reply?.code) ? { failed: false, sessions } : { failed: true });
  }
  return true;
}

/** What the filters offer, where it is not there yet: whoever turned to another day has ended the read before. */
async function showOptions({ signal, isCurrent, complete }: TaskRun, tab: Tab, storeId: string) {
  if (!isCurrent()) return;
  if (tab.data().optionsStoreId !== storeId) {
    const options = await readFilterOptions(storeId, signal);
    if (!isCurrent()) return;
    tab.show({
      optionsStoreId: options.complete ? storeId : '',
      courseOptions: options.courses,
      teacherOptions: options.teachers,
    });
  }
  complete();
}

/** Settles on a store, then loads what the tab shows of it. */
export async function loadTab(run: TaskRun, tab: Tab): Promise<void> {
  if (await refreshView(run, tab)) return showOptions(run, tab, tab.data().scheduleStoreId);
  const { signal, isCurrent, complete } = run;
  const stored = tab.data().storeId ? '' : await lastStore.read();
  if (!isCurrent()) return;
  const stores = await tab.readStores();
  if (!isCurrent()) return;
  if (!stores) {
    const { courses, sessions, loaded } = keptOf(tab.data(), tab.data().storeId);
    tab.show({ courses, sessions, loaded, resolved: true });
    return complete();
  }

  const access = storeAccess(run, tab, stores);
  const { unread, ...settled } = await settleStore(access, tab, stored, signal);
  if (!isCurrent()) return;
  tab.show({ ...settled, resolved: true });
  if (!settled.storeId) {
    tab.show({ ...NO_SCHEDULE, ...NO_OPTIONS });
    tab.forgetStores();
    return lastStore.remove();
  }
  if (settled.storeId !== stored) lastStore.write(settled.storeId);

  const storeId = await showSchedule(access, tab, { storeId: settled.storeId, unread }, run);
  if (!isCurrent()) return;
  if (storeId !== settled.storeId) lastStore.write(storeId);
  await showOptions(run, tab, storeId);
}
