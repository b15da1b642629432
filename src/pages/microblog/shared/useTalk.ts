import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { PagedLoader } from '@/components/list/PagedLoader';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWrite, useWriteEach } from '@/components/useWrite';
import type { NoteComment, NoteReply } from '@/services/noteComments';
import type { PagedList } from '@/store/held';
import { type ApiResponse, NO_REPLY, reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { type NoteKind, noteFamilies } from './families';

/** What someone has said: a comment, or a reply under one. */
export type Remark = NoteComment | NoteReply;

/** A remark and the row of the list in which it stands: the comment above a reply, otherwise itself. */
export interface Place {
  remark: Remark;
  row: Remark;
}

interface Options<Row extends Remark> {
  kind: NoteKind;
  noteId: number;
  /** The comment to which the whole talk belongs; what answers nobody else answers it. */
  floorId?: number;
  readRow: (id: number) => Promise<ApiResponse<PagedList<Row>>>;
  /** The note has a comment more or less. */
  onChange?: () => void;
}

/** A talk under a note: its rows, what the member writes, and what they do to the remarks of others. */
export function useTalk<Row extends Remark>({ kind, noteId, floorId, readRow, onChange }: Options<Row>) {
  const { comments, countsReplies } = noteFamilies[kind];
  const ensureLogin = useEnsureLogin();
  const list = useRef<PagedLoader<Row>>(null);
  const [count, setCount] = useState(0);
  const [text, setText] = useState('');
  const [target, setTarget] = useState<Place>();

  const changeRows = (change: (rows: Row[]) => Row[]) => {
    const loader = list.current;
    loader?.setDataSource(change(loader.getDataSource()));
  };
  const refreshRow = async (id: number) => {
    const reply = await readRow(id);
    const fresh = succeeded(reply) ? reply.result.list?.[0] : undefined;
    if (fresh) changeRows(rows => rows.map(row => (row.id === id ? fresh : row)));
  };

  const [send, sending] = useWrite(async () => {
    if (!ensureLogin()) return;
    if (!text.trim()) return toasts.info('请输入评论内容');
    const comment_id = target?.remark.id ?? floorId;
    const reply = await comments.add({
      microblog_id: noteId,
      content: text,
      ...(comment_id && { comment_id }),
    });
    const showSent = () => (target && !floorId ? refreshRow(target.row.id) : list.current?.refresh());
    if (!succeeded(reply)) {
      toasts.fail(reasonOf(reply));
      // It may have arrived all the same: the member sees so before they send it again.
      if (reply.code === NO_REPLY) void showSent();
      return;
    }
    setText(now => (now === text ? '' : now));
    setTarget(now => (now === target ? undefined : now));
    if (countsReplies) setCount(now => now + 1);
    void showSent();
    onChange?.();
  });

  const like = useWriteEach(async (id, { remark, row }: Place) => {
    if (!ensureLogin()) return;
    const reply = await comments[remark.is_favorit ? 'cancelFavorit' : 'favorit']({ id });
    if (succeeded(reply)) await refreshRow(row.id);
    else toasts.fail(reasonOf(reply));
  });

  const remove = useWriteEach(async (id, { row }: Place) => {
    if (!ensureLogin()) return;
    const reply = await comments.del({ id });
    if (!succeeded(reply)) return toasts.fail(reasonOf(reply));
    setTarget(now => (now?.remark.id === id || now?.row.id === id ? undefined : now));
    if (id === row.id || countsReplies) setCount(now => Math.max(0, now - 1));
    if (id === row.id) changeRows(rows => rows.filter(one => one.id !== id));
    else await refreshRow(row.id);
    onChange?.();
  });

  return {
    list,
    count,
    setCount,
    /** Of each row. They stay the same from draw to draw. */
    acts: { answer: setTarget, like, remove },
    bar: {
      text,
      setText,
      sending,
      send,
      placeholder: target?.remark.user ? `回复 ${target.remark.user.nickname}：` : '说点什么...',
      onFocus: () => ensureLogin() || Keyboard.dismiss(),
      onBlur: () => text || setTarget(undefined),
    },
  };
}

export type TalkActs = ReturnType<typeof useTalk>['acts'];
