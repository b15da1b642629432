type Listener = (...told: never[]) => void;

export class EventEmitter {
  heard = new Map<string, Set<Listener>>();
  addListener(name: string, listener: Listener) {
    const all = this.heard.get(name) ?? new Set();
    this.heard.set(name, all.add(listener));
    return { remove: () => void all.delete(listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.heard.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.heard.delete(name);
  }
  emit(name: string, ...told: unknown[]) {
    for (const listener of this.heard.get(name) ?? []) (listener as (...args: unknown[]) => void)(...told);
  }
  listenerCount(name: string) {
    return this.heard.get(name)?.size ?? 0;
  }
}

/** Objects of the phone by the number that its views know them by. */
export const sharedObjects = new Map<number, SharedObject>();

let last = 0;

/** An object of the app that has another side on the phone. */
export class SharedObject extends EventEmitter {
  __expo_shared_object_id__: number;
  constructor() {
    super();
    last += 1;
    this.__expo_shared_object_id__ = last;
    sharedObjects.set(last, this);
  }
  release() {
    sharedObjects.delete(this.__expo_shared_object_id__);
  }
}

export class SharedRef extends SharedObject {}
export class NativeModule extends EventEmitter {}
