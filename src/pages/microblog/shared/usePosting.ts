import { useRef, useState } from 'react';
import { askFirst } from '@/components/askFirst';
import { useWrite } from '@/components/useWrite';
import { reachability } from '@/platform/reachability';
import type { MicroblogNote, microblogService, NewNote } from '@/services/notes';
import { type ApiResponse, NO_REPLY, reasonOf, succeeded } from '@/utils/apiResponse';
import { listOf } from '@/utils/listOf';
import { toasts } from '@/utils/toasts';

export interface Posting {
  post: (note: NewNote) => Promise<ApiResponse>;
  /** Lists what the member has posted, also what still awaits review. */
  ownNotes?: typeof microblogService.myBlog;
  onPosted: () => void;
}

const HOUR = 3600;

const isSame = (own: MicroblogNote, { content, images }: NewNote) =>
  (own.content ?? '').trim() === content.trim() &&
  listOf(own.images).length === images.length &&
  own.create_time > Date.now() / 1000 - HOUR;

/** Posts a note, and not unasked a second time when the answer to the first got lost. */
export function usePosting({ post, ownNotes, onPosted }: Posting) {
  const unanswered = useRef(false);
  const [posted, setPosted] = useState(false);
  const finish = () => {
    setPosted(true);
    onPosted();
  };

  /** Undefined when nobody can tell. */
  const stands = async (note: NewNote) => {
    const reply = await ownNotes?.({ page: 1, rows: 20 });
    return reply && succeeded(reply) ? listOf(reply.result.list).some(own => isSame(own, note)) : undefined;
  };

  const [send, sending] = useWrite(async (note: NewNote) => {
    const { connected } = await reachability.fetch();
    if (connected === false) return toasts.fail('没有网络，笔记还没有发布');
    const reply = await post(note);
    if (succeeded(reply)) return finish();
    if (reply.code !== NO_REPLY) return toasts.fail(reasonOf(reply));
    unanswered.current = true;
    const there = await stands(note);
    if (there) finish();
    else toasts.fail(there === false ? reasonOf(reply) : '没有收到回复，笔记可能已经发布');
  });

  const [submit, looking] = useWrite(async (note: NewNote) => {
    const there = unanswered.current && (await stands(note));
    if (there) finish();
    else if (there === false) await send(note);
    else askFirst('再发布一次？', () => void send(note), { text: '上次没有收到回复，笔记可能已经发布。' });
  });
  return { submit, busy: sending || looking, posted };
}
