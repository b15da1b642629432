/**
 * Turns refused replies into texts for the member. Refusals about permissions are recognised first
 * and replaced by a general message.
 */
export const APPOINTMENT_INFO_UNAVAILABLE_MESSAGE = '预约信息暂时无法加载';
export const APPOINTMENT_STORE_REFRESHING_MESSAGE = '门店信息已更新，正在重新加载';

interface Reply {
  code?: unknown;
  msg?: unknown;
  message?: unknown;
}

/**
 * An empty `msg` gives way to `message`; text of spaces alone is trimmed to nothing.
 */
const messageOf = (reply?: Reply | null) => String(reply?.msg || reply?.message || '').trim();

export function isAppointmentStorePermissionError(reply?: Reply | null): boolean {
  if (!reply) return false;
  // The wording counts under any code, so 500 with 'Permission Denied for store' matches too.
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
