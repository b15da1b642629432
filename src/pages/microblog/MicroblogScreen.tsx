/*
 * Shows the community as a decorated page, with a button for writing a note and a floating player.
 * The load object goes to `DecoratedPage` as a whole, so loading and failure aren't handled here.
 */
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { FloatPlayer } from '@/music/shared/FloatPlayer';
import { pageService } from '@/services/page';
import { DecoratedPage } from '../page/shared/DecoratedPage';
import { WriteNote } from './shared/WriteNote';

export const screenProps = { options: standardOptions() };

/** The decorated page on which the plain notes stand. */
const COMMUNITY_PAGE = 2;

/** The community's notes. */
export default function MicroblogScreen() {
  // The signal is passed on to let the request be aborted.
  const load = useLoad(signal => pageService.info({ id: COMMUNITY_PAGE }, { signal }));
  return (
    <ScreenFrame dark scroll={false} title="社群" backgroundColor={colors.night} right={<WriteNote />}>
      <DecoratedPage load={load} />
      <FloatPlayer />
    </ScreenFrame>
  );
}
