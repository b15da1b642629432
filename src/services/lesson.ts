import { API_SERVER } from '@/config/config';
import type { PagedList, PagingQuery } from '@/store/held';
import { Request } from '@/utils/request';
import { get, post } from '@/utils/service';
import type { LinkedNote } from './article';

/** A video of a lesson. */
export interface LessonSection {
  id: number;
  title: string;
  vid: string;
  /** How long it is. */
  second: number;
  /** Empty unless the member may play it. */
  url: string;
  can_play: boolean;
}

export interface LessonRecord {
  id: number;
  title: string;
  img: string;
  teacher_name?: string;
  description?: string;
  /** Written with the studio's editor. */
  content?: string;
  /** 1 when it is sold. */
  is_pay?: number;
  pay_amount?: number | string;
  /** Only with the record itself, not in lists. */
  contents?: LessonSection[];
  /** "live" while the channel broadcasts, "playback" when there is a replay. */
  polyv_live_channel?: { watchStatus?: string; url?: string } | null;
  is_favorit?: number;
  microblog?: LinkedNote | null;
}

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
