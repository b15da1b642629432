import type { TestEvent } from 'node:test/reporters';

/** Names each journey's file in which a test fails, also one that is written elsewhere, or that ends before its time. */
export default async function* failedFiles(events: AsyncIterable<TestEvent>) {
  for await (const { type, data } of events) {
    const failed = type === 'test:fail' || (type === 'test:summary' && !data.success);
    if (failed && data.file?.endsWith('.journey.ts')) yield `${data.file}\n`;
  }
}
