import type { AppointmentCourse, AppointmentSession, AppointmentTeacherOption } from '../shared/api/records';
import type { AvailabilityFilter, ScheduleMode } from '../shared/rules/scheduleRules';
import type { InstantRange } from '../shared/time/time';

/** What the member looks at. */
export interface ScheduleChoices {
  mode: ScheduleMode;
  availability: AvailabilityFilter;
  /** Empty for all. */
  courseId: string;
  /** The same. */
  teacherId: string;
  /** "YYYY-MM-DD"; empty for the store's today. */
  selectedDate: string;
}

/** What the booking tab hands to `SchedulePages`, its body. The tab keeps the choices, so that they outlast a reload. */
export interface ScheduleProps {
  storeId: string;
  /** Of the store; empty when it has no known zone. */
  today: string;
  loggedIn: boolean;

  /** Nothing where they could not be read. */
  courses?: AppointmentCourse[];
  /** Of all the days around the selected one, and of the chosen course only. */
  sessions: AppointmentSession[];
  /** Whose they are: while another store loads, still those of the one before. */
  scheduleStoreId: string;
  /** The days of which all sessions are there; every day, where it isn't told. */
  loaded?: InstantRange;
  /** What is missing of the other days is on its way; else it could not be read. */
  loading?: boolean;
  /** Empty where the server gave none. */
  courseOptions: AppointmentCourse[];
  teacherOptions: AppointmentTeacherOption[];

  choices: ScheduleChoices;
  onChoose(change: Partial<ScheduleChoices>): void;
  /** `from` is the page to return to. */
  onOpenSession(session: AppointmentSession, from: ScheduleMode): void;
  onOpenCourse(course: AppointmentCourse, sessions: AppointmentSession[]): void;
}
