import { useState } from 'react';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { useAskBeforeLeaving } from './useAskBeforeLeaving';
import { useCloseWhen } from './useCloseWhen';
import { useEnsureLogin } from './useEnsureLogin';
import { useWrite } from './useWrite';

/**
 * Sends a member's form and closes its screen once the studio has it. A refused form stays as it is; what is `unsent` isn't left
 * unasked.
 */
export function useSend(
  unsent: boolean,
  onSent: () => void,
): [send: (write: () => Promise<ApiResponse>) => void, busy: boolean] {
  const [sent, setSent] = useState(false);
  useCloseWhen(sent);
  const ensureLogin = useEnsureLogin();
  const [send, busy] = useWrite(async (write: () => Promise<ApiResponse>) => {
    const reply = await write();
    if (!succeeded(reply)) return toasts.notDone(reply);
    setSent(true);
    onSent();
  });
  useAskBeforeLeaving(unsent && !sent, busy);
  return [write => void (ensureLogin() && send(write)), busy];
}
