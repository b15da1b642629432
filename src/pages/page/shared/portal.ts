import { pageService } from '@/services/page';
import type { PageRecord } from '@/services/pageRecords';
import { SIGN_IN_ENDED, succeeded } from '@/utils/apiResponse';

type Reply = ReturnType<typeof pageService.portal>;

let early: Reply | undefined;
let page: PageRecord | undefined;

/** Home's page. The start asks for it while the screen itself is still on its way. */
export const portal = {
  async askEarly(): Promise<void> {
    early = pageService.portal();
    const reply = await early;
    if (succeeded(reply)) page = reply.result;
  },
  /** The page, if it was quicker than the screen. */
  here: () => page,
  async load(signal: AbortSignal): Reply {
    const reply = await early;
    early = page = undefined;
    // What was refused for an expired sign-in is there for the guest.
    return reply && reply.code !== SIGN_IN_ENDED ? reply : pageService.portal({}, { signal });
  },
};
