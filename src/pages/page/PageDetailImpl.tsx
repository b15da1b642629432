/*
 * Loads the page whose id comes with the route and draws it in a frame titled with its name. An id
 * that doesn't parse to a number above 0, such as "abc" or "0", gets NO_SUCH_PAGE without a
 * request.
 */
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { NO_SUCH_PAGE, pageService } from '@/services/page';
import { DecoratedPage } from './shared/DecoratedPage';

export const screenProps = { options: standardOptions() };

export default function PageDetailImpl() {
  const { id } = useParams<'page/detail'>();
  const load = useLoad(
    async signal =>
      Number.parseInt(String(id), 10) > 0 ? pageService.info({ id }, { signal }) : NO_SUCH_PAGE,
    { subject: id },
  );
  // The key mounts the page anew for another id, so its state doesn't carry over.
  return (
    <ScreenFrame title={load.value?.name ?? ''} dark scroll={false}>
      <DecoratedPage key={id} load={load} />
    </ScreenFrame>
  );
}
