import { screen, soon } from '../page.ts';
import { send } from '../tree/events.ts';
import { dress, type Kind, type View } from '../tree/view.ts';

const widthOf = (view: View) => view.frame?.width || 1;

const turnTo = (view: View, page: number, animated: boolean) =>
  view.element.scrollTo({ left: page * widthOf(view), behavior: animated ? 'smooth' : 'instant' });

function putAside(view: View): void {
  for (const [position, page] of view.children.entries()) {
    page.aside = position * widthOf(view);
    dress(page);
  }
}

/** Pages side by side, one of which is seen. */
export const pager: Kind = {
  element(view) {
    const element = screen.createElement('div');
    element.className = 'view scroller pages';
    let shown = view.node.props.initialPage ?? 0;
    element.addEventListener('scroll', () => {
      const place = element.scrollLeft / widthOf(view);
      const position = Math.floor(place);
      send(view.node, 'topPageScroll', { position, offset: place - position });
    });
    element.addEventListener('scrollend', () => {
      const position = Math.round(element.scrollLeft / widthOf(view));
      send(view.node, 'topPageScrollStateChanged', { pageScrollState: 'idle' });
      if (position === shown) return;
      shown = position;
      send(view.node, 'topPageSelected', { position });
    });
    return element;
  },
  update(view, props) {
    const how = props.scrollEnabled === false ? 'hidden' : 'auto';
    view.looks += `;overflow:${how} hidden;scroll-snap-type:x mandatory`;
  },
  place: putAside,
  arrange: putAside,
  appear(view) {
    const position = view.props.initialPage ?? 0;
    turnTo(view, position, false);
    soon(() => send(view.node, 'topPageSelected', { position }));
  },
  commands: {
    setPage: (view, page: number) => turnTo(view, page, true),
    setPageWithoutAnimation: (view, page: number) => turnTo(view, page, false),
    setScrollEnabledImperatively() {},
  },
};
