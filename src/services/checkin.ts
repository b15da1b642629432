import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';
import { checkinMicroblogService, type NoteAuthor } from './notes';

/** The group of the whole community. */
export const COMMUNITY_GROUP = 1;

/** A challenge of the community; times are unix seconds. */
export interface CheckinGroup {
  id: number;
  title: string;
  content?: string;
  /** The rules. */
  desc?: string;
  img?: string;
  start_time?: number;
  end_time?: number;
  /** 0: nobody can sign in. */
  is_show?: number;
  /** 1 counts consecutive days, anything else all days. */
  reward_choice?: number;
  /** In lists. */
  active_user_list?: { avatar: string }[];
  active_user_number?: number;
  /** In the list of the groups that a member has joined. */
  consecutive_days?: number;
  cumulative_days?: number;
}

export interface CheckinShareInfo {
  share_title: string;
  share_desc: string;
  share_thumb_image: string;
  day_desc: string;
  nickname: string;
  desc: string;
  img: string;
  mini_qr: string;
}

export interface CheckinMedal {
  id: number;
  img: string;
  title: string;
  desc: string;
  /** Not 0 on the medal that the member wears. */
  is_default?: number;
}

export interface HonourRanking extends PagedList<{ user: NoteAuthor; total_honours: number }> {
  /** The signed-in member's own. */
  total_honours: number;
  ranking_number: number;
}

export interface CheckinUserState {
  /** 1 when the member has signed in today. */
  state?: number;
  consecutive_days?: number;
}

export interface SignedDay {
  /** "YYYY-MM-DD". */
  day: string;
  state: number;
}

export interface SignInEntry {
  id: number;
  user: NoteAuthor;
  create_time: number;
}

interface MarkCounts {
  favorit: number;
  collect: number;
}

export interface CommunityStatistics {
  microblog: MarkCounts;
  checkin_microblog: MarkCounts;
  medals_num: number;
}

interface GroupId {
  id: number | string;
}

export const checkinService = {
  list: get<PagingQuery, PagedList<CheckinGroup>>('/server/checkin/list'),
  info: get<GroupId, CheckinGroup>('/server/checkin/info'),
  ranking: get<GroupId, HonourRanking>('/server/checkin/ranking'),
  tags: get('/server/checkin/tags'),
  userTags: get('/server/checkin/userTags'),
  medals: get<PagingQuery, PagedList<CheckinMedal>>('/server/checkin/medals'),
  userMedals: get<PagingQuery, PagedList<CheckinMedal>>('/server/checkin/userMedals'),
  setDefaultMedal: post<{ medals_id: number }>('/server/checkin/setDefaultMedal'),
  joinList: get<PagingQuery, PagedList<CheckinGroup>>('/server/checkin/joinList'),
  userLog: get<PagingQuery, PagedList<SignInEntry>>('/server/checkin/userLog'),
  calendar: get<GroupId & { date: string }, { list: SignedDay[] }>('/server/checkin/calendar'),
  userState: get<GroupId, CheckinUserState>('/server/checkin/userState'),
  userCheckinInfo: get('/server/checkin/userCheckinInfo'),
  statistics: get<object, CommunityStatistics>('/server/checkin/statistics'),
  shareInfo: get<GroupId, CheckinShareInfo>('/server/checkin/shareInfo'),
  shareAdd: post('/server/checkin/shareAdd'),
  getShareQr: get('/server/checkin/getShareQr'),
  signin: post<{ checkin_id: number | string }>('/server/checkin/signin'),
  microblogAdd: checkinMicroblogService.add,
};
