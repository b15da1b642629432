import { useEffect, useState } from 'react';
import { useLatest } from '@/utils/latest';
import type { LazyModule } from '@/utils/lazyModule';

interface Options {
  /** Does not ask for it, as after a failure until the member tries again. */
  wait?: boolean;
  /** Called when the module had to be waited for and is there. */
  onLoaded?: () => void;
  onFailed: (error: unknown) => void;
}

/** The module of a part of the screen, as soon as it is there. */
export function useLazyModule<Module extends object>(
  lazy: LazyModule<Module> | undefined,
  { wait = false, onLoaded, onFailed }: Options,
): Module | undefined {
  const [module, setModule] = useState(() => lazy?.open());
  const latest = useLatest({ onLoaded, onFailed });

  useEffect(() => {
    if (!lazy || module || wait) return;
    let gone = false;
    lazy.load().then(
      loaded => {
        if (gone) return;
        setModule(loaded);
        latest.current.onLoaded?.();
      },
      error => gone || latest.current.onFailed(error),
    );
    return () => {
      gone = true;
    };
  }, [lazy, module, wait, latest]);
  return module;
}
