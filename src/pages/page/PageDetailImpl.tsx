import { useRouteParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { pageService } from '@/services/page';
import { failure } from '@/utils/apiResponse';
import { DecoratedPage } from './shared/DecoratedPage';

export const screenProps = { options: standardOptions() };

const NOT_FOUND = 404;

export default function PageDetailImpl() {
  const { id } = useRouteParams<'page/detail'>();
  const load = useLoad(
    async signal =>
      Number.parseInt(String(id), 10) > 0
        ? pageService.info({ id }, { signal })
        : failure(NOT_FOUND, '页面不存在'),
    { subject: id },
  );
  return (
    <ScreenFrame title={load.value?.name ?? ''} dark scroll={false}>
      <DecoratedPage key={id} load={load} />
    </ScreenFrame>
  );
}
