/*
 * Checks the cancellation terms of a record and builds the question put to the member from them.
 * Reading gives either a complete quote or null, so the confirmation needs no fallbacks. It hands
 * back the deduction flag it was worded from, which lets the caller keep what the member was told.
 */
import type { CancellationTerms } from '../api/records';
import { validateRFC3339Instant } from '../time/time';

export const NO_TERMS = '取消条件暂不可用，请刷新后重试';

export type CancellationQuote = Required<CancellationTerms>;

/** The terms of a freshly read record; null when they are incomplete. */
export function readCancellationQuote(
  record: CancellationTerms | null | undefined,
): CancellationQuote | null {
  const { freeCancelDeadline, willDeductOnCancel, cancelHourCost } = record ?? {};
  if (typeof willDeductOnCancel !== 'boolean' || typeof freeCancelDeadline !== 'string') return null;
  // Zero, or digits without a leading zero, with at most two decimals: 1.5 and '1.50' pass, while
  // '01', '1.' and -1 don't. A null becomes the text 'null' and fails too.
  if (cancelHourCost === undefined || !/^(0|[1-9]\d*)(\.\d{1,2})?$/.test(String(cancelHourCost))) return null;
  try {
    validateRFC3339Instant(freeCancelDeadline);
  } catch {
    return null;
  }
  return { freeCancelDeadline, willDeductOnCancel, cancelHourCost };
}

type Translate = (text: string) => string;

export function cancellationConfirmation(quote: CancellationQuote, translate: Translate) {
  const { willDeductOnCancel, cancelHourCost } = quote;
  return {
    message: willDeductOnCancel
      ? translate(`现在取消将扣除 ${cancelHourCost} 课时，确定取消吗？`)
      : translate('现在取消不扣课时，确定取消吗？'),
    confirmLabel: translate(willDeductOnCancel ? '确认取消并扣课时' : '免费取消'),
    expectedWillDeductOnCancel: willDeductOnCancel,
  };
}
