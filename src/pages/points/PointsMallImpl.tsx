/*
 * Loads the studio's coin shop page and hands the load to the component that draws decorated
 * pages.
 */
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { DecoratedPage } from '@/pages/page/shared/DecoratedPage';
import { foundPage } from '@/services/page';
import { pointsMallService } from '@/services/pointsMall';

export const screenProps = { options: standardOptions() };

/** What the studio offers for coins. */
export default function PointsMallImpl() {
  // The reply goes through `foundPage` before `useLoad` sees it; the signal lets the request be
  // aborted.
  const load = useLoad(async signal => foundPage(await pointsMallService.pagePortal({}, { signal })));
  return (
    <ScreenFrame title="塔币商城" scroll={false}>
      <DecoratedPage load={load} pullDownRefresh={false} />
    </ScreenFrame>
  );
}
