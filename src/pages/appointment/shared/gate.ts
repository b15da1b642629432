import { useCallback, useMemo } from 'react';
import type { AppNavigation } from '@/components/navigation';
import { useStore } from '@/store/hooks';
import type { Id } from './records';

export const APPOINTMENT_INFO_UNAVAILABLE_MESSAGE = '预约信息暂时无法加载';
export const APPOINTMENT_STORE_REFRESHING_MESSAGE = '门店信息已更新，正在重新加载';

interface Reply {
  code?: unknown;
  msg?: unknown;
  message?: unknown;
}

/** Whether a member is signed in; `ensureLogin` sends a guest to the sign-in screen and answers false. */
export function useAppointmentLogin(navigation: Pick<AppNavigation, 'navigate'>) {
  const loggedIn = useStore(state => Boolean(state.user?.login));
  const ensureLogin = useCallback(() => {
    if (!loggedIn) navigation.navigate('login');
    return loggedIn;
  }, [loggedIn, navigation]);
  return useMemo(() => ({ loggedIn, ensureLogin }), [loggedIn, ensureLogin]);
}

const messageOf = (reply?: Reply | null) => String(reply?.msg || reply?.message || '').trim();

export function isAppointmentStorePermissionError(reply?: Reply | null): boolean {
  if (!reply) return false;
  return (
    Number(reply.code) === 403 ||
    /无权访问|权限不足|无权限|forbidden|permission denied|unauthori[sz]ed/i.test(messageOf(reply))
  );
}

export const appointmentLoadErrorMessage = () => APPOINTMENT_INFO_UNAVAILABLE_MESSAGE;

/** The server's words for a refused write, but never its words about permissions. */
export function appointmentActionErrorMessage(reply: Reply | null | undefined, fallback: string): string {
  if (isAppointmentStorePermissionError(reply)) return APPOINTMENT_INFO_UNAVAILABLE_MESSAGE;
  return messageOf(reply) || fallback;
}

/** Asks a second time, and never a third, when the member may not use the store that was asked for. */
export async function requestWithAppointmentStorePermissionRetry<Response>({
  storeId,
  request,
  shouldRetry,
  resolveRetryStoreId,
  onRetry,
}: {
  storeId: Id;
  request: (storeId: Id) => Promise<Response>;
  shouldRetry: (response: Response) => boolean;
  resolveRetryStoreId: () => Promise<Id>;
  onRetry?: (storeId: Id) => void;
}): Promise<{ response: Response; storeId: Id; retried: boolean }> {
  const response = await request(storeId);
  const next = shouldRetry(response) ? await resolveRetryStoreId() : '';
  if (!next) return { response, storeId, retried: false };
  onRetry?.(next);
  return { response: await request(next), storeId: next, retried: true };
}
