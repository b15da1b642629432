import type { TestEvent } from 'node:test/reporters';

/** Stands among the files when a journey has failed for more than time. */
export const WRONG = 'wrong';
/** Stands there when none had the name that was asked for. */
export const NONE = 'none';

interface Failure {
  message?: string;
  failureType?: string;
  cause?: Failure;
  errors?: Failure[];
}

const isWait = (error: Failure = {}): boolean =>
  error.errors?.every(isWait) ?? /^[\w.]+: Timeout \d+ms exceeded/.test(error.message ?? '');

/** The runner's own reasons: the test was ended at the limit, or fails only with others. */
const NOT_ITS_FAULT = ['testTimeoutFailure', 'cancelledByParent', 'subtestsFailed'];

const isWrong = ({ failureType = '', cause }: Failure) =>
  !NOT_ITS_FAULT.includes(failureType) && !isWait(cause);

/** Names each journey's file in which a test fails, also one that is written elsewhere, or that ends before its time. */
export default async function* failedFiles(events: AsyncIterable<TestEvent>) {
  let played = false;
  for await (const { type, data } of events) {
    if (type === 'test:fail' && isWrong(data.details.error as Failure)) yield `${WRONG}\n`;
    const failed = type === 'test:fail' || (type === 'test:summary' && !data.success);
    // A file without a journey of the wanted name counts as one itself.
    if (type === 'test:pass' || type === 'test:fail') played ||= !data.name.endsWith('.journey.ts');
    if (failed && data.file?.endsWith('.journey.ts')) yield `${data.file}\n`;
  }
  if (process.env.ONLY && !played) yield `${NONE}\n`;
}
