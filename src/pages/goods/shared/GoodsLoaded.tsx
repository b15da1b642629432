import type { ReactNode } from 'react';
import { LoadFailed } from '@/components/LoadFailed';
import { ScreenFrame } from '@/components/ScreenFrame';
import type { Load } from '@/components/useLoad';
import { GoodsDetailPlaceholder } from './GoodsDetailPlaceholder';
import { GoodsHeader } from './GoodsHeader';

interface Props<Value> {
  load: Load<Value>;
  /** Says meanwhile that it loads. */
  text?: string;
  children: (value: Value) => ReactNode;
}

/** A goods detail once it is there; before, its outline or why it could not be loaded. */
export function GoodsLoaded<Value>({ load, text, children }: Props<Value>) {
  if (load.value !== undefined) return children(load.value);
  const failed = load.loading ? undefined : load.failed;
  return (
    <ScreenFrame header={<GoodsHeader solid={failed !== undefined} />} scroll={false}>
      {failed === undefined ? (
        <GoodsDetailPlaceholder text={text} />
      ) : (
        <LoadFailed reason={failed} onRetry={load.reload} />
      )}
    </ScreenFrame>
  );
}
