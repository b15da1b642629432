interface Emitter {
  emit(name: string, ...told: unknown[]): void;
}

const callable = new Map<string, () => { default?: Emitter } & Emitter>();

/** The app's own modules that the phone calls. */
export const registerCallable = (name: string, make: () => never) => void callable.set(name, make);

export function call(name: string): Emitter {
  const found = callable.get(name)?.();
  if (!found) throw new Error(`the app has no ${name}`);
  return found.default ?? found;
}

/** Tells the app what has happened on the phone. */
export const emit = (name: string, ...told: unknown[]) => call('RCTDeviceEventEmitter').emit(name, ...told);
