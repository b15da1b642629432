import { API_SERVER } from '@/config/config';
import type { PagedList, PagingQuery } from '@/store/held';
import { Request } from '@/utils/request';
import { get, post } from '@/utils/service';
import type { LinkedNote } from './article';

/** A video of a lesson. */
export interface LessonSection {
  id: number;
  title: string;
  /** Its name on the video platform. */
  vid?: string;
  /** How long it is. */
  second?: number;
  /** Empty unless the member may play it. */
  url?: string;
  /** See `mayWatch`. */
  can_play?: boolean | null;
}

/** What the studio leaves out of a lesson is not known: `sectionsOf`, `mayWatch` and `priceOf` read what may be missing. */
export interface LessonRecord {
  id: number;
  title: string;
  img: string;
  teacher_name?: string;
  description?: string;
  /** Written with the studio's editor. */
  content?: string;
  /** 1 when it is sold. */
  is_pay?: number | null;
  pay_amount?: number | string | null;
  /** Only with the record itself, not in lists. */
  contents?: LessonSection[] | null;
  /** "live" while the channel broadcasts, "playback" when there is a replay. */
  polyv_live_channel?: { watchStatus?: string; url?: string } | null;
  is_favorit?: number;
  microblog?: LinkedNote | null;
}

export const sectionsOf = ({ contents }: LessonRecord): readonly LessonSection[] | undefined =>
  contents ?? undefined;

/** Whether the member has the right to a section: one that comes with its address is theirs to watch. */
export const mayWatch = ({ can_play, url }: LessonSection): boolean | undefined =>
  can_play ?? (url ? true : undefined);

/** What a lesson is sold for, 0 when it is free. */
export function priceOf({ is_pay, pay_amount }: LessonRecord): number | undefined {
  const price = Number(is_pay) === 0 ? 0 : Number(pay_amount ?? Number.NaN);
  return is_pay == null || Number.isNaN(price) ? undefined : price;
}

/** Whether there is a broadcast or its replay to watch. */
export const isPolyvLiveVisible = (channel: LessonRecord['polyv_live_channel']) =>
  channel?.watchStatus === 'live' || channel?.watchStatus === 'playback';

interface PlaybackConfig {
  android_course_player_mode?: string;
}

export const lessonService = {
  playbackConfig: () =>
    Request.fetch<PlaybackConfig>({
      url: `${API_SERVER}/server/lesson/playbackConfig`,
      method: 'GET',
      skipAuth: true,
    }),
  list: get<PagingQuery, PagedList<LessonRecord>>('/server/lesson/list'),
  info: get<{ id?: number | string }, LessonRecord>('/server/lesson/info'),
  recordDuration: post<{ second: number; vid: string }>('/server/lesson/recordDuration'),
  myLesson: post<PagingQuery, PagedList<LessonRecord>>('/server/lesson/myLesson'),
};
