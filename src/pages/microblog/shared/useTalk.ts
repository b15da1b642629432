import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { PagedLoader } from '@/components/list/PagedLoader';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWrite, useWriteEach } from '@/components/useWrite';
import type { NoteComment, NoteReply } from '@/services/noteComments';
import type { PagedList } from '@/store/held';
import { useMemberId } from '@/store/hooks';
import { type ApiResponse, isUnsure, mapResult, succeeded } from '@/utils/apiResponse';
import { listOf } from '@/utils/listOf';
import { addOnce, removeOnce } from '@/utils/once';
import { toasts } from '@/utils/toasts';
import { type NoteKind, noteFamilies } from './families';
import { readRemark, turnLike } from './remarks';

/** What someone has said: a comment, or a reply under one. */
export type Remark = NoteComment | NoteReply;

/** A remark and the row of the list in which it stands: the comment above a reply, otherwise itself. */
export interface Place {
  remark: Remark;
  row: Remark;
}

const PAGE = 20;

const repliesTo = (row: Remark | undefined): NoteReply[] => (row && 'reply' in row ? listOf(row.reply) : []);

interface Options<Row extends Remark> {
  kind: NoteKind;
  noteId: number;
  /** The comment to which the whole talk belongs; what answers nobody else answers it. */
  floorId?: number;
  readRow: (id: number) => Promise<ApiResponse<PagedList<Row>>>;
  /** So many more remarks stand there: 1 or -1, and 0 where nobody knows. */
  onChange: (by: number) => void;
}

/** A talk under a note: its rows, what the member writes, and what they do to the remarks of others. */
export function useTalk<Row extends Remark>({ kind, noteId, floorId, readRow, onChange }: Options<Row>) {
  const { comments } = noteFamilies[kind];
  const ensureLogin = useEnsureLogin();
  const list = useRef<PagedLoader<Row>>(null);
  const [text, setText] = useState('');
  const [target, setTarget] = useState<Place>();

  const startsAt = useRef(0);
  /** Takes how far below the top of the list the remarks begin. */
  const beginAt = (y: number) => {
    startsAt.current = y;
  };
  const showFirst = (animated = true) =>
    list.current?.listView?.scrollToOffset({ offset: startsAt.current, animated });
  const me = useMemberId();
  const [add] = useState(() => addOnce());

  const changeRows = (change: (rows: Row[]) => Row[]) => {
    const loader = list.current;
    loader?.setDataSource(change(loader.getDataSource()));
  };
  const refreshRow = async (id: number) => {
    const reply = await readRow(id);
    const fresh = succeeded(reply) ? reply.result.list?.[0] : undefined;
    if (fresh) changeRows(rows => rows.map(row => (row.id === id ? fresh : row)));
  };

  /** The remarks to a comment, or to the note, among which a new one stands. */
  const readPage = (under: number | undefined, page: number): Promise<ApiResponse<PagedList<Remark>>> => {
    const query = { microblog_id: noteId, page, rows: PAGE };
    return under ? comments.subList({ ...query, floor_id: under }) : comments.list(query);
  };
  /** What the member has said there in these words, the latest first. */
  const sentIn = (remarks: Remark[] | undefined, content: string) =>
    listOf(remarks)
      .filter(one => one.user_id === me && one.content.trim() === content.trim())
      .sort((a, b) => b.id - a.id);
  /** The studio may list the latest first or last. */
  const findSent = async (content: string, under?: number) => {
    const first = await readPage(under, 1);
    const pages = Math.ceil((first.result?.total_number ?? 0) / PAGE);
    const last = pages > 1 ? await readPage(under, pages) : first;
    return mapResult(last, ({ list }) => sentIn([...listOf(first.result?.list), ...listOf(list)], content));
  };
  /** It comes first, or stands with the replies below the row that it answers. */
  const showSent = async (content: string, under?: number) => {
    await (under ? refreshRow(under) : list.current?.refresh());
    const rows = list.current?.getDataSource() ?? [];
    const shown = under ? repliesTo(rows.find(({ id }) => id === under)) : rows;
    const sent = sentIn(shown, content)[0] ?? (await findSent(content, under ?? floorId)).result?.[0];
    if (!sent) return;
    const others = (remarks: Remark[]) => remarks.filter(({ id }) => id !== sent.id);
    if (under) {
      const withSent = (row: Row) => ({ ...row, reply: [...others(repliesTo(row)), sent] });
      return changeRows(now => now.map(row => (row.id === under ? withSent(row) : row)));
    }
    changeRows(now => [sent, ...others(now)] as Row[]);
    showFirst();
  };

  const [send, sending] = useWrite(async () => {
    Keyboard.dismiss();
    if (!ensureLogin()) return;
    if (!text.trim()) return toasts.info('请输入评论内容');
    const comment_id = target?.remark.id ?? floorId;
    const under = floorId ? undefined : target?.row.id;
    const reply = await add(
      { microblog_id: noteId, content: text, ...(comment_id && { comment_id }) },
      comments.add,
      () => findSent(text, under ?? floorId),
    );
    // The member looks whether it stands.
    if (isUnsure(reply)) {
      void (under ? showSent(text, under) : list.current?.reread());
      onChange(0);
    }
    if (!succeeded(reply)) return toasts.notDone(reply);
    // What the member has typed on meanwhile is the next one.
    setText(now => (now.startsWith(text) ? now.slice(text.length) : now));
    setTarget(now => (now === target ? undefined : now));
    void showSent(text, under);
    onChange(1);
  });

  const floorOf = (id: number, row: Remark) => {
    const floor_id = floorId ?? (id === row.id ? undefined : row.id);
    return floor_id ? { microblog_id: noteId, floor_id } : undefined;
  };

  const like = useWriteEach(async (id, { remark, row }: Place) => {
    if (!ensureLogin()) return;
    const reply = await turnLike(kind, remark, floorOf(id, row));
    if (!succeeded(reply)) toasts.notDone(reply);
    await refreshRow(row.id);
  });

  const remove = useWriteEach(async (id, { row }: Place) => {
    if (!ensureLogin()) return;
    const reply = await removeOnce(
      () => comments.del({ id }),
      () => readRemark(kind, id, floorOf(id, row)),
    );
    if (!succeeded(reply)) return toasts.notDone(reply);
    setTarget(now => (now?.remark.id === id || now?.row.id === id ? undefined : now));
    if (id === row.id) changeRows(rows => rows.filter(one => one.id !== id));
    else await refreshRow(row.id);
    onChange(-1);
  });

  return {
    list,
    beginAt,
    showFirst,
    refreshRow,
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
