import { DeviceEventEmitter } from 'react-native';

/** An event that any screen may listen to, with what it tells. */
export const deviceEvent = <Told>(name: string) => ({
  emit: (told: Told) => DeviceEventEmitter.emit(name, told),
  /** Returns what ends the listening. */
  listen(listener: (told: Told) => void): () => void {
    const subscription = DeviceEventEmitter.addListener(name, listener);
    return () => subscription.remove();
  },
});
