/*
 * Holds the zoom and offset of one picture as shared values, which gestures change on the drawing
 * thread. A pinch writes them raw at each update, so the picture may pass its bounds while the
 * fingers are down. When the pinch ends, `settle` hands the values to `place`, which animates them
 * back into range. A double tap goes through `place` directly.
 */
import { usePinchGesture, useTapGesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { fitInto, keepInView, MAX_SCALE, offsetAfterZoom, type Size } from './zoom';

const DOUBLE_TAP_SCALE = 2.5;

/** How far the picture on show is zoomed and moved, with the gestures that zoom it. */
export function useZoom(view: Size) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  // Counts as large as the view until a caller sets the real size, on which the bounds in `place`
  // depend.
  const picture = useSharedValue<Size>(view);

  const place = (toScale: number, toX: number, toY: number) => {
    'worklet';
    const fitted = fitInto(view, picture.get());
    scale.set(withTiming(toScale));
    x.set(withTiming(keepInView(toX, fitted.width * toScale, view.width)));
    y.set(withTiming(keepInView(toY, fitted.height * toScale, view.height)));
  };
  /** Brings the picture back to where it may stay. */
  const settle = () => {
    'worklet';
    place(Math.min(MAX_SCALE, Math.max(1, scale.get())), x.get(), y.get());
  };

  const pinch = usePinchGesture({
    onUpdate: event => {
      'worklet';
      scale.set(scale.get() * event.scaleChange);
      x.set(offsetAfterZoom(x.get(), event.focalX - view.width / 2, event.scaleChange));
      y.set(offsetAfterZoom(y.get(), event.focalY - view.height / 2, event.scaleChange));
    },
    onDeactivate: settle,
  });
  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    maxDelay: 250,
    maxDistance: 10,
    onActivate: event => {
      'worklet';
      if (scale.get() > 1) return place(1, 0, 0);
      const pointX = event.x - view.width / 2;
      // In a view 400 wide, a tap at 300 gives point 100 and offset 100 - 100 * 2.5 = -150.
      const pointY = event.y - view.height / 2;
      place(
        DOUBLE_TAP_SCALE,
        offsetAfterZoom(0, pointX, DOUBLE_TAP_SCALE),
        offsetAfterZoom(0, pointY, DOUBLE_TAP_SCALE),
      );
    },
  });
  return { scale, x, y, picture, settle, pinch, doubleTap };
}

export type Zoom = ReturnType<typeof useZoom>;
