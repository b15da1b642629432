import { SIGN_IN_ENDED } from './apiResponse';
import { readStored } from './changeStored';
import { toasts } from './toasts';

/** The `access_token` of the stored sign-in record; nothing when no readable record is stored. */
export async function readAccessToken(): Promise<string | undefined> {
  const record = (await readStored('token')) as { access_token?: unknown } | null;
  return typeof record?.access_token === 'string' ? record.access_token : undefined;
}

/**
 * Signs the member out, and tells them, when a reply says that the sign-in sent with it is no longer valid. A reply to
 * an earlier sign-in leaves the present one alone.
 */
export async function endSessionOn(body: unknown, sentToken: string | undefined): Promise<void> {
  const { code, msg } = (body ?? {}) as { code?: unknown; msg?: unknown };
  if (code !== SIGN_IN_ENDED || !global.appStore?.getState().user.login) return;
  const current = await readAccessToken().catch(() => sentToken);
  if (current === sentToken && global.appStore.getState().user.login) {
    void global.appStore.dispatch({ type: 'user/invalidateSession' });
    toasts.info(String(msg || '登录已失效，请重新登录'));
  }
}
