import { useEffect, useRef, useState } from 'react';
import { type ApiResponse, isUnsure, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { PhotoUploads } from './imageUpload/PhotoUploads';
import { usePhotosUnderWay } from './imageUpload/usePhotoUploads';
import { useAskBeforeLeaving } from './useAskBeforeLeaving';
import { useCloseWhen } from './useCloseWhen';
import { useEnsureLogin } from './useEnsureLogin';
import { tellLateWrite } from './useLateWrite';
import { useWrite } from './useWrite';

type Send = (write: () => Promise<ApiResponse>) => void;

interface Form {
  changed: boolean;
  emptied: boolean;
  photos?: PhotoUploads;
}

const NONE = new PhotoUploads();

/**
 * Sends a member's form, as `useFields` holds it, and closes its screen once the studio has it. A refused form stays as it
 * is, a changed one isn't left unasked, and one whose photos are on their way isn't sent yet. Nor is one with a field
 * `emptied`, as `post` would leave it out and the studio keep what was there: with `postWhole` say `emptied: false`.
 * `sendElse` is for what isn't the form, as a deletion.
 */
export function useSend(
  { changed, emptied, photos = NONE }: Form,
  onSent: () => void,
): [send: Send, busy: boolean, sendElse: Send] {
  const [sent, setSent] = useState(false);
  useCloseWhen(sent);
  const ensureLogin = useEnsureLogin();
  /** Who leaves without knowing whether it stands looks for it where they go. */
  const doubted = useRef(false);
  useEffect(() => () => void (doubted.current && tellLateWrite()), []);
  const [run, busy] = useWrite(async (write: () => Promise<ApiResponse>) => {
    const reply = await write();
    doubted.current = isUnsure(reply);
    if (!succeeded(reply)) return toasts.notDone(reply);
    setSent(true);
    onSent();
  });
  const photosLeft = usePhotosUnderWay(photos).length > 0;
  useAskBeforeLeaving((changed || photosLeft) && !sent, busy);
  const sendElse: Send = write => void (ensureLogin() && run(write));
  const send: Send = write => {
    if (emptied) toasts.fail('已填写的内容不能清空');
    else if (photos.ready()) sendElse(write);
  };
  return [send, busy, sendElse];
}
