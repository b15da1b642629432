/**
 * Describes the records exchanged with the booking server, from stores and members to sessions,
 * bookings, hour packages and teacher data. Most fields are optional, so readers must cope with
 * their absence. Ids may be numbers or texts and need `sameId` to be compared. Bookings and
 * sessions share the time and cancellation fields through two base interfaces.
 */
export type Id = string | number;

/** A text that the server may send as a nullable-text object. */
type NullableText = string | null | { String?: string; Valid?: boolean };

/**
 * Any of three fields may identify the store; `appointmentStoreKey` takes the first non-empty of
 * `storeKey`, `storeId` and `id`, so compare stores through it.
 */
export interface AppointmentStore {
  storeKey?: Id;
  storeId?: Id;
  id?: Id;
  name?: string;
  address?: string;
  /** The IANA zone in which all its times are told. */
  timeZone?: string;
}

interface AppointmentMember {
  /**
   * `useMemberContext` takes the member as ready only when this is present and not empty or 0.
   */
  userId?: Id;
  remainingHourBalance?: number;
  phone?: string;
  name?: string;
}

/**
 * `stores` and `members` are required here because `normalizeAppointmentClientContext` passes both
 * through `listOf`; the other fields stay as the server sent them.
 */
export interface AppointmentClientContext {
  stores: AppointmentStore[];
  members: unknown[];
  currentStore?: AppointmentStore;
  currentMember?: AppointmentMember;
  packageSummary?: { remainingHourBalance?: number };
}

export interface AppointmentTeacherContext {
  /**
   * Decides in the service's `teacherContext` whether the answer for the asked store stands or the
   * teacher's own store is looked up.
   */
  hasTeacher?: boolean;
  currentTeacher?: { id?: Id; name?: string; avatarUrl?: string; canSubstitute?: boolean };
  stores: AppointmentStore[];
  teachers: unknown[];
  currentStore?: AppointmentStore;
}

export interface AppointmentCourse {
  id: Id;
  title?: string;
  name?: string;
  description?: NullableText;
  coverUrl?: string;
  durationMinutes?: number;
  defaultHourCost?: number;
  defaultCapacity?: number;
  upcomingCount?: number;
}

export interface AppointmentTeacherOption {
  id: Id;
  name?: string;
  bio?: NullableText;
  avatarUrl?: string;
  upcomingCount?: number;
}

/** What a cancellation costs, as the server works it out now. */
export interface CancellationTerms {
  freeCancelDeadline?: string;
  /**
   * Goes back with a cancellation as `expectedWillDeductOnCancel`; the service test has a mismatch
   * refused with 409, so the member can't be charged on terms they weren't shown.
   */
  willDeductOnCancel?: boolean;
  /**
   * May arrive as text, so convert it before doing sums.
   */
  cancelHourCost?: number | string;
}

export interface ClassTime {
  startAt?: string;
  endAt?: string;
  startAtLocal?: string;
  endAtLocal?: string;
  timeZone?: string;
}

export interface RosterMember {
  id?: Id;
  userId?: Id;
  name?: string;
  avatarUrl?: string;
  state?: number;
}

export interface AppointmentSession extends CancellationTerms, ClassTime {
  id: Id;
  /**
   * Without it `useSession` reads no course and leaves the page with the session's own title.
   */
  courseId?: Id;
  courseTitle?: string;
  courseName?: string;
  title?: string;
  teacherId?: Id;
  teacherName?: string;
  teacherAvatarUrl?: string;
  roomName?: string;
  note?: NullableText;
  state?: number;
  capacity?: number;
  bookedCount?: number;
  waitlistCount?: number;
  hourCost?: number;
  canBook?: boolean;
  canWaitlist?: boolean;
  unavailableReason?: NullableText;
  /**
   * Used by `useSession` to pick the member's booking out of their list; when it is absent, no
   * booking is read.
   */
  myBookingId?: Id;
  myBookingState?: number;
  hasActiveParticipation?: boolean;
  isFixedClassMemberIncluded?: boolean;
  freeCancelBeforeMinutes?: number;
  studentRoster?: { visible?: boolean; items?: RosterMember[] };
}

export interface AppointmentBooking extends CancellationTerms, ClassTime {
  id: Id;
  sessionId?: Id;
  /**
   * In the service test a plain booking is listed with 100, and one made through the waitlist
   * answers 150.
   */
  state?: number;
  stateText?: NullableText;
  rescheduleState?: number;
  adjustmentId?: Id;
  proposedStartAt?: string;
  confirmDeadline?: string;
  canCancel?: boolean;
  canCheckIn?: boolean;
  checkinPolicyText?: NullableText;
  cancelPolicyText?: NullableText;
  hourCost?: number;
  bookedAt?: string;
  courseTitle?: string;
  courseName?: string;
  teacherName?: string;
  teacherAvatarUrl?: string;
  roomName?: string;
}

export interface HourPackage {
  id: Id;
  title?: string;
  state?: number;
  /** 2 is a term entitlement, booked by validity and quota rather than by hours. */
  usageMode?: number;
  availableHours?: number;
  remainingHours?: number;
  totalHours?: number;
  occupiedHours?: number;
  unconsumedHours?: number;
  expireAt?: string;
}

export interface HourLedger {
  id: Id;
  eventType?: number;
  changeHours?: number;
  balanceAfter?: number;
  remark?: NullableText;
  createdAt?: string;
}

/** One member on the roster of a teacher's class. */
export interface AppointmentTeacherBooking {
  bookingId: Id;
  sessionId?: Id;
  memberDisplayName?: string;
  memberAvatarUrl?: string;
  /** As far as a teacher may see it. */
  memberPhoneMasked?: string;
  /**
   * Either a number or a text, so a strict comparison with a number can miss.
   */
  bookingState?: number | string;
  bookingStateText?: NullableText;
  hasFeedback?: boolean;
}

/** A class of the teacher's that is moved, taken over or dropped. */
export interface AppointmentTeacherAdjustment {
  id: Id;
  type?: number;
  state?: number;
  proposedStartAt?: string;
  proposedEndAt?: string;
  reason?: NullableText;
}

export interface AppointmentTeacherLeave {
  id: Id;
  reason?: NullableText;
  startAt?: string;
  endAt?: string;
  state?: number;
}

export interface AppointmentTeacherFeedback {
  id: Id;
  type?: number;
  content?: NullableText;
  updatedAt?: string;
}
