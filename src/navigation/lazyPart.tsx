import { type ComponentType, useEffect, useState } from 'react';
import { Guard } from './Guard';
import { LoadingView } from './LoadingView';

/**
 * What `import()` gives. The bundler hands over a module that is already there beside the promise: always on phones,
 * whose bundle is whole, and in a browser once it has the file.
 */
type Loading<Module> = Promise<Module> & { _result?: Module | Promise<Module> };

interface Props {
  /** The way out that a failure offers. */
  onBack?: () => void;
  /** Called when the module had to be waited for and is there. */
  onLoaded?: () => void;
}

/** A part of the app whose module is loaded when the part is first drawn, or when `open` asks for it. */
export function lazyPart<Module extends { default: ComponentType }>(load: () => Loading<Module>) {
  let module: Module | undefined;

  /** The module, if it is there without waiting. */
  function open(): Module | undefined {
    if (module) return module;
    const loading = load();
    loading.catch(() => undefined);
    if (loading._result && 'default' in loading._result) module = loading._result;
    return module;
  }

  function Loaded({ onLoaded }: Props) {
    const [waiting, setWaiting] = useState(() => !open());
    const [failure, setFailure] = useState<{ error: unknown }>();

    // biome-ignore lint/correctness/useExhaustiveDependencies: it is waited for once
    useEffect(() => {
      if (!waiting) return;
      let gone = false;
      load().then(
        loaded => {
          module = loaded;
          if (gone) return;
          setWaiting(false);
          onLoaded?.();
        },
        error => gone || setFailure({ error }),
      );
      return () => {
        gone = true;
      };
    }, []);

    if (failure) throw failure.error;
    if (!module) return <LoadingView />;
    return <module.default />;
  }

  const Part = (props: Props) => (
    <Guard onBack={props.onBack}>
      <Loaded {...props} />
    </Guard>
  );
  return { Part, open };
}
