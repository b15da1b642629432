import dayjs from 'dayjs';
import type { CheckinGroup } from '@/services/checkin';

const dayOf = (time: number) => dayjs.unix(time).format('YYYY年MM月DD日');

/** From when to when a group runs. */
export const periodOf = ({ start_time, end_time }: Partial<CheckinGroup>): string =>
  start_time && end_time ? `${dayOf(start_time)} -  ${dayOf(end_time)}` : '';
