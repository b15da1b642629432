import { type ComponentType, useEffect, useState } from 'react';
import { lazyModule } from '@/utils/lazyModule';
import { useMusicStarted } from './started';

const bar = lazyModule(() => import('../playing/MiniPlayer'));

/** The mini player at the bottom of the tabs and community pages. It takes no room while no track is active. */
export function FloatPlayer() {
  const started = useMusicStarted();
  const [Bar, setBar] = useState<ComponentType>();
  useEffect(() => {
    if (!started) return;
    let gone = false;
    bar.load().then(
      loaded => gone || setBar(() => loaded.MiniPlayer),
      () => undefined,
    );
    return () => {
      gone = true;
    };
  }, [started]);
  return Bar ? <Bar /> : null;
}
