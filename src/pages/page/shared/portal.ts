import { pageService } from '@/services/page';
import { SIGN_IN_ENDED } from '@/utils/apiResponse';

type Reply = ReturnType<typeof pageService.portal>;

let early: Reply | undefined;

/** Home's page. The start asks for it while the screen itself is still on its way. */
export const portal = {
  askEarly(): void {
    early = pageService.portal();
  },
  async load(signal: AbortSignal): Reply {
    const reply = await early;
    early = undefined;
    // What was refused for an expired sign-in is there for the guest.
    return reply && reply.code !== SIGN_IN_ENDED ? reply : pageService.portal({}, { signal });
  },
};
