import type { PressableProps } from 'react-native';

type OnKeyDown = PressableProps['onKeyDown'];

/** Browsers leave to buttons the keys with which keyboards press: links need "Enter", boxes to tick the space bar. */
export const pressByKey =
  (key: 'Enter' | ' ', onKeyDown?: OnKeyDown): OnKeyDown =>
  event => {
    onKeyDown?.(event);
    const target: unknown = event.currentTarget;
    if (event.nativeEvent.key !== key || !(target instanceof HTMLElement)) return;
    event.preventDefault();
    target.click();
  };
