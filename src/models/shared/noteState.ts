import type { MicroblogNote } from '@/services/notes';
import { emptyInfo, emptyList, emptyReply, type Held } from '@/store/held';

/** The slice that the models of both kinds of notes begin with. */
export const noteState = () => ({
  list: emptyList<MicroblogNote>(),
  info: { result: { info: { user: {}, images: [], goods: [], topic: {} } } } as Held<
    MicroblogNote,
    { info: object }
  >,
  userInfo: emptyInfo(),
  tagList: emptyList(),
  tagInfo: {
    result: { info: { title: '', img: '', discription: '', visit_number: 0, create_time: 0 } },
  } as Held<unknown, { info: object }>,
  favorit: emptyReply(),
  cancelFavorit: emptyReply(),
  collect: emptyReply(),
  cancelCollect: emptyReply(),
});

/** The effects of both models that do no more than call and store. */
export const PLAIN_NOTE_EFFECTS = [
  'list',
  'info',
  'userInfo',
  'tagList',
  'tagInfo',
  'favorit',
  'cancelFavorit',
  'collect',
  'cancelCollect',
] as const;
