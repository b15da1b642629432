import { useState } from 'react';
import { useRouteParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { pageService } from '@/services/page';
import { failure } from '@/utils/apiResponse';
import { DecoratedPage } from './shared/DecoratedPage';

export const screenProps = { options: standardOptions() };

export default function PageDetail() {
  const { id } = useRouteParams<'page/detail'>();
  return <Page key={id} id={id} />;
}

const NOT_FOUND = 404;

function Page({ id }: { id?: number | string }) {
  const [name, setName] = useState('');
  const load = async () =>
    Number.parseInt(String(id), 10) > 0 ? pageService.info({ id }) : failure(NOT_FOUND, '页面不存在');

  return (
    <ScreenFrame title={name} dark scroll={false}>
      <DecoratedPage load={load} onPage={page => setName(page.name)} />
    </ScreenFrame>
  );
}
