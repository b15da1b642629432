/*
 * Declares the parameters of the appointment routes alone, in the same shapes that `RouteParams`
 * gives them. Neither interface extends the other, so a field changed in one has to be changed in
 * the other for the two to stay equal.
 */
import type { AppointmentCourse, AppointmentSession, Id } from '@/pages/appointment/shared/api/records';

export interface BookingRoutes {
  appointment:
    | {
        storeId?: Id;
        mode?: string;
        date?: string;
        filterCourseId?: Id;
        teacherId?: Id;
      }
    | undefined;
  'appointment/booking': { storeId?: Id; bookingId?: Id; id?: Id; sessionId?: Id } | undefined;
  'appointment/course':
    | {
        storeId?: Id;
        courseId?: Id;
        id?: Id;
        sessionCount?: number;
        /**
         * The string form has no fields to read, so narrow it first.
         */
        initialCourse?: AppointmentCourse | string;
        initialSessions?: AppointmentSession[];
      }
    | undefined;
  'appointment/detail':
    | {
        storeId?: Id;
        sessionId?: Id;
        id?: Id;
        courseId?: Id;
        /**
         * May arrive without `sessionId` or `id`, and either may arrive without it; no combination
         * is enforced.
         */
        initialSession?: AppointmentSession | string;
        /** Where going back leads when nothing is left to go back to. */
        returnMode?: string;
        returnDate?: string;
        returnCourseId?: Id;
        returnTeacherId?: Id;
      }
    | undefined;
  'appointment/ledger': { storeId?: Id } | undefined;
  'appointment/my': { storeId?: Id; bookingFilter?: string } | undefined;
  'appointment/notice': { storeId?: Id } | undefined;
  'appointment/package': { storeId?: Id } | undefined;
  'appointment/teacher': { storeId?: Id } | undefined;
  'appointment/teacherDetail':
    | {
        storeId?: Id;
        teacherId?: Id;
        id?: Id;
        teacherName?: string;
        name?: string;
        avatarUrl?: string;
        /** A list, or one text with commas between them. */
        courseTitles?: string[] | string;
        /**
         * Splitting `'A,B'` at the comma gives the list form, but a name that itself contains a
         * comma survives only as a list.
         */
        venueNames?: string[] | string;
      }
    | undefined;
}
