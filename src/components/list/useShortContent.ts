import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useLatest } from '@/utils/latest';

// Rows come to the view in batches; only then is its height that of them all.
const SETTLED = 200;

/** Calls `onShort` when the rows end within the view: the list view tells of an end only to those who scroll. */
export function useShortContent(onShort: () => unknown) {
  const heights = useRef({ view: 0, content: 0 });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatest(onShort);
  useEffect(() => () => clearTimeout(timer.current), []);

  const measured = (change: { view?: number; content?: number }) => {
    Object.assign(heights.current, change);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const { view, content } = heights.current;
      if (view > 0 && content <= view) latest.current();
    }, SETTLED);
  };
  return {
    onLayout: (event: LayoutChangeEvent) => measured({ view: event.nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => measured({ content }),
  };
}
