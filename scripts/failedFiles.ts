import type { TestEvent } from 'node:test/reporters';

/** Names the file of each test that fails. */
export default async function* failedFiles(events: AsyncIterable<TestEvent>) {
  for await (const { type, data } of events) {
    if (type === 'test:fail' && data.file) yield `${data.file}\n`;
  }
}
