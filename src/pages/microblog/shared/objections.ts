/*
 * Asks the member before a note or its author is blocked, or a note is reported, then sends the
 * choice through `object`. Both ways end in the same `blockService.add` request, and a failure is
 * told there, so the callers only act on success.
 */
import { askFirst } from '@/components/askFirst';
import { systemAlert } from '@/platform/systemAlert';
import { BLOCKED, type BlockRequest, blockService, COMMUNITY } from '@/services/block';
import type { MicroblogNote } from '@/services/notes';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';

const object = async (type: Blocked, id = 0): Promise<boolean> => {
  const request: BlockRequest = { thread_id: id, thread_module: COMMUNITY, thread_type: BLOCKED[type] };
  const reply = await blockService.add(request);
  if (!succeeded(reply)) toasts.fail(reasonOf(reply));
  return succeeded(reply);
};

type Blocked = keyof typeof BLOCKED;

/** Lets the member choose not to see a note, or anything of its author, again. */
export function askToBlock({ id, user_id }: MicroblogNote, onBlocked?: () => void): void {
  // The dialog does not wait for this: `onBlocked` runs only after the request has succeeded, and
  // a refusal leaves the caller's list as it was.
  const block = async (type: Blocked, thread?: number) => {
    if (await object(type, thread)) onBlocked?.();
  };
  systemAlert('屏蔽', '选择要屏蔽的选项？', [
    { text: '取消', style: 'cancel' },
    { text: '屏蔽作者', onPress: () => void block('author', user_id) },
    { text: '屏蔽该条', onPress: () => void block('note', id) },
  ]);
}

export function askToReport({ id }: MicroblogNote): void {
  const report = async () => {
    // A failed request has already shown its reason, so no thanks may follow it.
    if (!(await object('note', id))) return;
    systemAlert('感谢举报', '我们已收到您的举报，平台将会在24小时之内给出回复或处理', [{ text: '知道了' }]);
  };
  askFirst('举报', () => void report(), { text: '确定要举报该条吗？' });
}
