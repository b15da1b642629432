/*
 * Holds what the check-in screens show, such as groups, medals, rankings and share texts, and
 * loads it through checkinService. Each name given to plainEffects is also a field of the slice,
 * so a new request needs an entry in both. The first values already have the nested shape of a
 * result, which lets a screen read them before any reply has come.
 */
import {
  type CheckinGroup,
  type CheckinMedal,
  type CheckinShareInfo,
  type CheckinUserState,
  type CommunityStatistics,
  checkinService,
  type HonourRanking,
  type SignedDay,
} from '@/services/checkin';
import { emptyInfo, emptyList, emptyResult, type Held } from '@/store/held';
import { createModel, createSlice, plainEffects } from '@/store/model';

/**
 * Both counters of the first statistics point to this one object, so it must not be changed in
 * place.
 */
const noMarks = { favorit: 0, collect: 0 };

const noShareInfo: CheckinShareInfo = {
  share_title: '',
  share_desc: '',
  share_thumb_image: '',
  day_desc: '',
  nickname: '',
  desc: '',
  img: '',
  mini_qr: '',
};

const slice = createSlice('checkin', {
  list: emptyList<CheckinGroup>(),
  info: emptyInfo<CheckinGroup>(),
  microblogAdd: emptyResult(),
  ranking: { result: { info: {}, total_number: 0, list: [] } } as Held<
    HonourRanking,
    Partial<HonourRanking> & { info: object }
  >,
  calendar: { result: { list: [] } } as Held<{ list: SignedDay[] }>,
  userState: emptyInfo<CheckinUserState>(),
  medals: emptyList<CheckinMedal>(),
  userMedals: emptyList<CheckinMedal>(),
  setDefaultMedal: emptyResult(),
  statistics: {
    result: { info: { microblog: noMarks, checkin_microblog: noMarks, medals_num: 0 } },
  } as Held<CommunityStatistics, { info: CommunityStatistics }>,
  shareInfo: { result: { info: noShareInfo } } as Held<CheckinShareInfo, { info: CheckinShareInfo }>,
  shareAdd: emptyResult(),
});

export const checkin = createModel(
  slice,
  plainEffects(
    checkinService,
    'list',
    'ranking',
    'info',
    'microblogAdd',
    'calendar',
    'userState',
    'medals',
    'userMedals',
    'setDefaultMedal',
    'statistics',
    'shareInfo',
    'shareAdd',
  ),
);
