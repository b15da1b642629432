/*
 * Builds every call to the booking server from a few factories. A call rewrites its fields, sends
 * them and checks the reply's shape before a screen sees it. Reads are sent once; writes are
 * repeated once when no answer came. Two operations add steps of their own: booking drops the
 * member's id, and the teacher context may look at a second store.
 */
import { API_SERVER } from '@/config/config';
import { NO_REPLY, unsure } from '@/utils/apiResponse';
import { Request } from '@/utils/request';
import {
  type AppointmentListResult,
  type AppointmentResponse,
  normalizeAppointmentResponse,
  normalizeAppointmentTransportData,
} from './contract';
import { isAppointmentStorePermissionError } from './errors';
import type {
  AppointmentBooking,
  AppointmentClientContext,
  AppointmentCourse,
  AppointmentSession,
  AppointmentStore,
  AppointmentTeacherAdjustment,
  AppointmentTeacherBooking,
  AppointmentTeacherContext,
  AppointmentTeacherFeedback,
  AppointmentTeacherLeave,
  AppointmentTeacherOption,
  HourLedger,
  HourPackage,
} from './records';

const BASE = `${API_SERVER}/server/appointment`;

interface Options {
  signal?: AbortSignal;
}

type Operation<Result> = (
  fields?: Record<string, unknown>,
  options?: Options,
) => Promise<AppointmentResponse<Result>>;

/**
 * Curried, so that method and reply shape are fixed once and each path adds only its result type.
 * That type is a claim by the caller: the contract checks the outer shape, not the fields of a
 * record.
 */
const operation =
  (method: 'GET' | 'POST', mode: 'list' | 'detail') =>
  <Result>(path: string): Operation<Result> => {
    // Worked out once from the path, so an operation is public only if its path starts with
    // '/public/'.
    const skipAuth = path.startsWith('/public/');
    return async (fields, { signal } = {}) => {
      // Refused fields throw here, inside the async function, so callers get a rejection and
      // nothing is sent.
      const data = normalizeAppointmentTransportData(fields);
      const reply = await Request.fetch({ url: BASE + path, method, data, skipAuth, signal });
      return normalizeAppointmentResponse<Result>(reply, mode);
    };
  };

const detail = operation('GET', 'detail');
/** Each write has a key, under which it takes effect once: without an answer it can be sent again. */
const post = <Result>(path: string): Operation<Result> => {
  const send = operation('POST', 'detail')<Result>(path);
  return async (fields, options) => {
    const reply = await send(fields, options);
    // Only a missing answer leads to a second try. A refusal is returned as it is, and a rejection
    // passes through without a repeat.
    if (reply.code !== NO_REPLY) return reply;
    // The same fields go out again, idempotency key included; with a fresh key the server could
    // carry out the write twice.
    const again = await send(fields, options);
    // After two silent tries the outcome is unknown, so the message is replaced by the one for an
    // unsure result. The code stays `NO_REPLY`.
    return again.code === NO_REPLY ? { ...again, msg: unsure().msg } : again;
  };
};
const list = <Item>(path: string) => operation('GET', 'list')<AppointmentListResult<Item>>(path);

const book = post<AppointmentBooking>('/book');

const teacherAt = detail<AppointmentTeacherContext>('/teacher/context');

/** Who the member is as a teacher: at the store that is asked for or, where they don't teach there, at their own. */
const teacherContext: typeof teacherAt = async (fields, options) => {
  const there = await teacherAt(fields, options);
  // A permission refusal counts as an answer, since it may only mean that they don't teach at this
  // store. Other failures are returned without a second lookup.
  const answered = there.code === 0 || isAppointmentStorePermissionError(there);
  // Without a store the first call was already the general one, so asking again would bring
  // nothing new.
  if (!fields?.storeId || !answered || there.result?.hasTeacher) return there;
  const own = await teacherAt({}, options);
  // If the second lookup is refused as well, the first reply stands, so the caller sees the
  // outcome for the store it asked about.
  return own.code === 0 ? own : there;
};

/** The only road from the booking screens to the server. A reply outside the contract rejects. */
export const appointmentService = {
  context: detail<AppointmentClientContext>('/context'),
  courseList: list<AppointmentCourse>('/public/course/list'),
  courseOptions: list<AppointmentCourse>('/public/course/options'),
  storeOptions: list<AppointmentStore>('/public/store/options'),
  courseDetail: detail<AppointmentCourse>('/public/course/detail'),
  sessionList: list<AppointmentSession>('/public/session/list'),
  sessionDetail: detail<AppointmentSession>('/public/session/detail'),
  memberSessionDetail: detail<AppointmentSession>('/session/detail'),
  // The screens hold the member's id for their own checks; the server takes it from the sign-in.
  book: ({ userId: _, ...fields }: Record<string, unknown> = {}) => book(fields),
  cancel: post('/cancel'),
  checkIn: post('/checkIn'),
  confirmReschedule: post('/reschedule/confirm'),
  myBookings: list<AppointmentBooking>('/myBookings'),
  hourPackages: list<HourPackage>('/hourPackages'),
  hourLedgers: list<HourLedger>('/hourLedgers'),
  teacherOptions: list<AppointmentTeacherOption>('/public/teacher/options'),
  teacherContext,
  teacherSessions: list<AppointmentSession>('/teacher/sessions'),
  teacherBookings: list<AppointmentTeacherBooking>('/teacher/bookings'),
  teacherAdjustments: list<AppointmentTeacherAdjustment>('/teacher/adjustments'),
  teacherLeaves: list<AppointmentTeacherLeave>('/teacher/leaves'),
  teacherLeave: post('/teacher/leave'),
  teacherFeedbacks: list<AppointmentTeacherFeedback>('/teacher/feedbacks'),
  saveTeacherFeedback: post('/teacher/feedback'),
};
