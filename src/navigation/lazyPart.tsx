import { type ComponentType, useState } from 'react';
import { Guard } from '@/components/Guard';
import { useLazyModule } from '@/components/useLazyModule';
import { type Loading, lazyModule } from '@/utils/lazyModule';
import { FailedView } from './FailedView';
import { LoadingView } from './LoadingView';

interface Props {
  /** The way out that a failure offers. */
  onBack?: () => void;
  /** Called when the module had to be waited for and is there. */
  onLoaded?: () => void;
}

const noop = () => undefined;

/** A part of the app whose module is loaded when the part is first drawn, or when `open` asks for it. */
export function lazyPart<Module extends { default: ComponentType }>(load: () => Loading<Module>) {
  const lazy = lazyModule(load);

  function Loaded({ onLoaded }: Props) {
    const [failure, setFailure] = useState<{ error: unknown }>();
    const module = useLazyModule(lazy, { onLoaded, onFailed: error => setFailure({ error }) });
    if (failure) throw failure.error;
    if (!module) return <LoadingView />;
    return <module.default />;
  }

  const Part = (props: Props) => (
    <Guard failed={retry => <FailedView onRetry={retry} onBack={props.onBack} />}>
      <Loaded {...props} />
    </Guard>
  );
  return {
    Part,
    open: lazy.open,
    /** Has the module ready before the part is drawn. What fails now is tried again then. */
    prepare: () => lazy.load().then(noop, noop),
  };
}
