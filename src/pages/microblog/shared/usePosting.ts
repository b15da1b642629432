/*
 * Sends a new note and guards against posting it twice. With `ownNotes`, `addOnce` can look the
 * note up among the member's own; without it, a lost reply is remembered in `unanswered`, and the
 * next `submit` asks first. `onPosted` runs only after a reply that succeeded.
 */
import { useRef, useState } from 'react';
import { askFirst } from '@/components/askFirst';
import { useWrite } from '@/components/useWrite';
import { reachability } from '@/platform/reachability';
import type { MicroblogNote, microblogService, NoteAddRequest } from '@/services/notes';
import { type ApiResponse, mapResult, NO_REPLY, succeeded } from '@/utils/apiResponse';
import { listOf } from '@/utils/listOf';
import { addOnce } from '@/utils/once';
import { toasts } from '@/utils/toasts';

export interface Posting {
  post: (note: NoteAddRequest) => Promise<ApiResponse>;
  /** Lists what the member has posted, also what still awaits review. */
  ownNotes?: typeof microblogService.myBlog;
  onPosted: () => void;
}

/**
 * Images are compared by number alone: " hi " with two images matches "hi" with any two others.
 */
const isSame = (own: MicroblogNote, { content, images }: NoteAddRequest) =>
  (own.content ?? '').trim() === content.trim() && listOf(own.images).length === images.length;

/** Posts a note once. Where nothing lists it, the member is asked before it goes out again. */
export function usePosting({ post, ownNotes, onPosted }: Posting) {
  const unanswered = useRef(false);
  const [posted, setPosted] = useState(false);
  // Held in state so that one `add` serves every attempt while the component is mounted.
  const [add] = useState(() => addOnce());

  const [send, busy] = useWrite(async (note: NoteAddRequest) => {
    const { connected } = await reachability.fetch();
    // Only a plain `false` stops the post; an unknown connection lets it try.
    if (connected === false) return toasts.fail('没有网络，笔记还没有发布');
    const reply = ownNotes
      ? await add(note, post, async () =>
          mapResult(await ownNotes({ page: 1, rows: 20 }), ({ list }) =>
            listOf(list).filter(own => isSame(own, note)),
          ),
        )
      : await post(note);
    // Set anew by each reply, so a later clear answer, even a refusal, ends the asking.
    unanswered.current = !ownNotes && reply.code === NO_REPLY;
    if (unanswered.current) return toasts.fail('没有收到回复，笔记可能已经发布');
    if (!succeeded(reply)) return toasts.notDone(reply);
    setPosted(true);
    onPosted();
  });

  const submit = (note: NoteAddRequest) => {
    if (!unanswered.current) return void send(note);
    askFirst('再发布一次？', () => void send(note), { text: '上次没有收到回复，笔记可能已经发布。' });
  };
  return { submit, busy, posted };
}
