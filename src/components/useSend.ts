import { useState } from 'react';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { useAskBeforeLeaving } from './useAskBeforeLeaving';
import { useCloseWhen } from './useCloseWhen';
import { useEnsureLogin } from './useEnsureLogin';
import { useWrite } from './useWrite';

type Send = (write: () => Promise<ApiResponse>) => void;

interface Form {
  changed: boolean;
  emptied: boolean;
}

/**
 * Sends a member's form, as `useFields` holds it, and closes its screen once the studio has it. A refused form stays as it
 * is, a changed one isn't left unasked, and one with a field `emptied` isn't sent: the studio would keep what was there.
 * `sendElse` is for what isn't the form, as a deletion.
 */
export function useSend(
  { changed, emptied }: Form,
  onSent: () => void,
): [send: Send, busy: boolean, sendElse: Send] {
  const [sent, setSent] = useState(false);
  useCloseWhen(sent);
  const ensureLogin = useEnsureLogin();
  const [run, busy] = useWrite(async (write: () => Promise<ApiResponse>) => {
    const reply = await write();
    if (!succeeded(reply)) return toasts.notDone(reply);
    setSent(true);
    onSent();
  });
  useAskBeforeLeaving(changed && !sent, busy);
  const sendElse: Send = write => void (ensureLogin() && run(write));
  const send: Send = write => (emptied ? toasts.fail('已填写的内容不能清空') : sendElse(write));
  return [send, busy, sendElse];
}
