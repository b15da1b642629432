/** A module that is there, as always on phones, or the browser's promise of it. */
export type Loading<Module> = Module | Promise<Module>;

export interface LazyModule<Module> {
  /** The module, if it is there without waiting; otherwise it is on its way now. */
  open(): Module | undefined;
  load(): Promise<Module>;
}

/** A module that runs when something first needs it. A load that failed is tried again by the next one. */
export function lazyModule<Module extends object>(load: () => Loading<Module>): LazyModule<Module> {
  let module: Module | undefined;
  const keep = (loaded: Module) => {
    module = loaded;
    return loaded;
  };
  return {
    open() {
      if (module) return module;
      const loading = load();
      if (!('then' in loading)) return keep(loading);
      loading.then(keep, () => undefined);
      return undefined;
    },
    load: async () => module ?? keep(await load()),
  };
}
