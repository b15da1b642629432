/*
 * Feeds the hook a view 600 high, a content height and some scroll offsets, then counts the calls
 * of `onEnd` after the timers have run.
 */
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { draw } from '@/testing/draw';
import { useEndInView } from './useEndInView';

/**
 * Name, content height, offsets, expected calls. At offset 1200 the view reaches 1800, the whole
 * content; at 700 it reaches only 1300, too far off.
 */
const rests = [
  ['rows that do not fill the view', 300, [], 1],
  ['the top of a long list', 1800, [], 0],
  ['a place on the way', 1800, [200, 700], 0],
  ['the end, reached before its last row was drawn', 1800, [600, 1200], 1],
] as const;

test.each(rests)('a view that rests at %s', (_place, content, offsets, calls) => {
  jest.useFakeTimers();
  const onEnd = jest.fn();
  let measures: ReturnType<typeof useEndInView> | undefined;
  function List() {
    measures = useEndInView(onEnd);
    return null;
  }
  draw(<List />);
  measures?.onLayout({ nativeEvent: { layout: { height: 600 } } } as LayoutChangeEvent);
  measures?.onContentSizeChange(390, content);
  for (const y of offsets) {
    measures?.onScroll({ nativeEvent: { contentOffset: { y } } } as NativeSyntheticEvent<NativeScrollEvent>);
  }
  jest.runAllTimers();
  expect(onEnd).toHaveBeenCalledTimes(calls);
  jest.useRealTimers();
});
