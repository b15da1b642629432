import { colors } from '@/config/colors';
import type { CheckinGroup, SignedDay } from '@/services/checkin';
import { listOf } from '@/utils/listOf';
import { Time } from '@/utils/time';

const signedMark = {
  customStyles: {
    container: { backgroundColor: colors.white },
    text: { color: colors.black, fontWeight: '600' as const },
  },
};

/** The calendar's marks, by day. */
export const marksOf = (days: SignedDay[] | undefined) =>
  Object.fromEntries(listOf(days).flatMap(({ day, state }) => (state === 1 ? [[day, signedMark]] : [])));

/** Whether members can sign in to the group at all. One that has yet to begin says so itself. */
export const takesSignIns = ({ is_show, start_time, end_time }: CheckinGroup) =>
  is_show !== 0 && Time.status(start_time, end_time) !== 2;
