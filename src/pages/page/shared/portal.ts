import { pageService } from '@/services/page';
import type { PageRecord } from '@/services/pageRecords';
import { SIGN_IN_ENDED, succeeded } from '@/utils/apiResponse';
import { readStored } from '@/utils/changeStored';
import { isRecord } from '@/utils/isRecord';
import { storage } from '@/utils/storage';

type Reply = ReturnType<typeof pageService.portal>;

const KEPT = 'home_page';

let early: Reply | undefined;
let page: PageRecord | undefined;

const keep = (record: PageRecord) => void storage.set(KEPT, record).catch(() => undefined);

async function takeKept(): Promise<void> {
  const stored = (await readStored(KEPT).catch(() => null)) as PageRecord | null;
  if (isRecord(stored)) page = stored;
}

async function askAnew(kept: Promise<void>): Reply {
  const reply = await pageService.portal();
  await kept;
  if (!succeeded(reply)) return reply;
  // The same page stays as it is drawn.
  if (page && JSON.stringify(reply.result) === JSON.stringify(page)) return { ...reply, result: page };
  page = reply.result;
  keep(page);
  return reply;
}

/** Home's page. The start shows the last one at once, and asks for it while the screen itself is still on its way. */
export const portal = {
  askEarly(): void {
    early = askAnew(takeKept());
  },
  /** The page, if it was quicker than the screen. */
  here: () => page,
  async load(signal: AbortSignal): Reply {
    const first = await early;
    early = page = undefined;
    // What was refused for an expired sign-in is there for the guest.
    if (first && first.code !== SIGN_IN_ENDED) return first;
    const reply = await pageService.portal({}, { signal });
    if (succeeded(reply)) keep(reply.result);
    return reply;
  },
};
