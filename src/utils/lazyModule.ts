/**
 * What `import()` gives. The bundler hands over a module that is already there beside the promise: always on phones,
 * whose bundle is whole, and in a browser once it has the file.
 */
export type Loading<Module> = Promise<Module> & { _result?: Module | Promise<Module> };

export interface LazyModule<Module> {
  /** The module, if it is there without waiting; otherwise it is on its way now. */
  open(): Module | undefined;
  load(): Promise<Module>;
}

/** A module that runs when something first needs it. A load that failed is tried again by the next one. */
export function lazyModule<Module extends object>(load: () => Loading<Module>): LazyModule<Module> {
  let module: Module | undefined;
  return {
    open() {
      if (module) return module;
      const loading = load();
      loading.then(
        loaded => {
          module = loaded;
        },
        () => undefined,
      );
      if (loading._result && !('then' in loading._result)) module = loading._result;
      return module;
    },
    async load() {
      module ??= await load();
      return module;
    },
  };
}
