/*
 * Binds the acts of a talk to one remark and its row, giving the handlers for its heart and for a
 * press, which opens the sheet of choices.
 */
import { useMemberId } from '@/store/hooks';
import { askWhatToDo, type Choices } from './askWhatToDo';
import type { Remark, TalkActs } from './useTalk';

export type RemarkActs = TalkActs & Pick<Choices, 'cancel' | 'brief'>;

/** What the member can do to a remark, in the row where it stands. */
export function useRemarkActs({ answer, like, remove, cancel, brief }: RemarkActs) {
  const me = useMemberId();
  return (remark: Remark, row: Remark) => {
    const place = { remark, row };
    // An id of 0 owns nothing, so a remark with `user_id` 0 never offers removal.
    const isMine = me > 0 && remark.user_id === me;
    return {
      onLike: () => void like(remark.id, place),
      onPress: () =>
        askWhatToDo(remark, {
          answer: () => answer(place),
          remove: isMine ? () => void remove(remark.id, place) : undefined,
          cancel,
          brief,
        }),
    };
  };
}
