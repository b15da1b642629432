import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useLatest } from '@/utils/latest';

// Rows come to the view in batches; only then is its height that of them all.
const SETTLED = 200;
const CLOSE = 40;

/**
 * Calls `onEnd` when the view has come to rest with the end of its rows in it. The list view itself tells of an end
 * only to those who scroll, and not to a member who gets there before the last row is drawn.
 */
export function useEndInView(onEnd: () => unknown) {
  const seen = useRef({ view: 0, content: 0, offset: 0 });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatest(onEnd);
  useEffect(() => () => clearTimeout(timer.current), []);

  const measured = (change: Partial<typeof seen.current>) => {
    Object.assign(seen.current, change);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const { view, content, offset } = seen.current;
      if (view > 0 && content <= view + offset + CLOSE) latest.current();
    }, SETTLED);
  };
  return {
    onLayout: (event: LayoutChangeEvent) => measured({ view: event.nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => measured({ content }),
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) =>
      measured({ offset: event.nativeEvent.contentOffset.y }),
  };
}
