import { screen } from '../page.ts';
import { send } from '../tree/events.ts';
import type { Props } from '../tree/node.ts';
import type { Kind, View } from '../tree/view.ts';

function metrics(view: View): Props {
  const { scrollLeft: x, scrollTop: y, clientWidth, clientHeight } = view.element;
  const content = view.children[0]?.frame;
  return {
    contentOffset: { x, y },
    contentSize: { width: content?.width ?? 0, height: content?.height ?? 0 },
    layoutMeasurement: { width: clientWidth, height: clientHeight },
    contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
    velocity: { x: 0, y: 0 },
    zoomScale: 1,
    responderIgnoreScroll: true,
  };
}

const scrollTo = (view: View, left: number, top: number, animated: boolean) =>
  view.element.scrollTo({ left, top, behavior: animated ? 'smooth' : 'instant' });

/** React lays out the content of a view that scrolls sideways as a row. */
const isSideways = ({ props }: View) => props.flexDirection === 'row';

export const scroll: Kind = {
  element(view) {
    const element = screen.createElement('div');
    element.className = 'view scroller';
    const tell = (name: string) => send(view.node, name, metrics(view));
    // A finger drags it, and then it may glide on by itself.
    let [touched, dragged, gliding] = [false, false, false];
    element.addEventListener('touchstart', () => {
      touched = true;
    });
    element.addEventListener('touchend', () => {
      touched = false;
      if (dragged) {
        tell('topScrollEndDrag');
        tell('topMomentumScrollBegin');
      }
      gliding = dragged;
      dragged = false;
    });
    element.addEventListener('scroll', () => {
      if (touched && !dragged) tell('topScrollBeginDrag');
      dragged ||= touched;
      tell('topScroll');
    });
    element.addEventListener('scrollend', () => {
      tell(gliding ? 'topMomentumScrollEnd' : 'topScrollEndDrag');
      gliding = false;
    });
    return element;
  },
  update(view, props) {
    const how = props.scrollEnabled === false ? 'hidden' : 'auto';
    const sideways = isSideways(view);
    view.looks += sideways ? `;overflow:${how} hidden` : `;overflow:hidden ${how}`;
    if (props.contentInset) view.looks += `;--below:${props.contentInset.bottom ?? 0}px`;
    if (props.pagingEnabled) view.looks += `;scroll-snap-type:${sideways ? 'x' : 'y'} mandatory`;
  },
  appear(view) {
    const { x = 0, y = 0 } = view.props.contentOffset ?? {};
    if (x || y) scrollTo(view, x, y, false);
  },
  commands: {
    scrollTo,
    scrollToEnd(view, animated: boolean) {
      const { scrollWidth, scrollHeight } = view.element;
      if (isSideways(view)) scrollTo(view, scrollWidth, 0, animated);
      else scrollTo(view, 0, scrollHeight, animated);
    },
  },
};
