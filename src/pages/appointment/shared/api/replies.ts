/*
 * Small helpers that read replies leniently: whether a code means success, which store applies,
 * and lists and contexts brought to a dependable form. The screens and readers use them after the
 * contract has checked a reply's outer shape.
 */
import { appointmentStoreId } from '@/config/config';
import { listOf } from '@/utils/listOf';
import type { AppointmentListResult } from './contract';
import type { AppointmentClientContext, AppointmentTeacherContext, Id } from './records';

/**
 * The match is strict: the text '0' passes, but '1' and 'ok' do not.
 */
export const responseOk = (code: unknown): boolean =>
  code === 0 || code === '0' || code === 1 || code === 'OK';

/**
 * `||` also passes over an empty text and 0, so both fall back to the configured store, and then
 * to an empty text.
 */
export const resolveStoreId = (params: { storeId?: Id } = {}): string =>
  String(params.storeId || appointmentStoreId || '');

export const listResultItems = <Item>(result?: Partial<AppointmentListResult<Item>> | null): Item[] =>
  listOf(result?.list);

/**
 * Anything but an object becomes null; an object is copied, so the reply itself is not changed.
 */
const contextOf = (result: unknown) => (typeof result === 'object' && result !== null ? { ...result } : null);

export function normalizeAppointmentClientContext(
  result: Partial<AppointmentClientContext> | null | undefined,
): AppointmentClientContext | null {
  const context: Partial<AppointmentClientContext> | null = contextOf(result);
  return context && { ...context, stores: listOf(context.stores), members: listOf(context.members) };
}

export function normalizeAppointmentTeacherContext(
  result: Partial<AppointmentTeacherContext> | null | undefined,
): AppointmentTeacherContext | null {
  const context: Partial<AppointmentTeacherContext> | null = contextOf(result);
  return context && { ...context, stores: listOf(context.stores), teachers: listOf(context.teachers) };
}
