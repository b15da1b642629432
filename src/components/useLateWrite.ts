import { NavigationContext, type NavigationProp } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useLatest } from '@/utils/latest';
import { Listeners } from '@/utils/listeners';

const lateWrites = new Listeners();

/** Has the screen in view read again: a write has changed what it shows after it was read. */
export const tellLateWrite = () => lateWrites.tell();

/** Calls back while the screen is in view, once a write has ended whose own screen the member had left. */
export function useLateWrite(onLate: () => unknown, off = false): void {
  const navigation = useContext(NavigationContext);
  const latest = useLatest(onLate);
  useEffect(
    () => (off ? undefined : lateWrites.subscribe(() => navigation?.isFocused() && latest.current())),
    [off, navigation, latest],
  );
}

const memberId = () => global.appStore?.getState().user.self.id;

/** Watches whether the member leaves the screen during a write. Call it as that begins, and what it gives as it ends. */
export function watchWrite(
  navigation: Pick<NavigationProp<object>, 'addListener' | 'isFocused'> | undefined,
) {
  const member = memberId();
  let left = false;
  // A write that leads on by itself is over by then.
  const unwatch = navigation?.addListener('blur', () =>
    setTimeout(() => {
      left = true;
    }),
  );
  return () => {
    unwatch?.();
    // After a sign-in the screens read anew by themselves.
    if (left && memberId() === member && !navigation?.isFocused()) tellLateWrite();
  };
}
