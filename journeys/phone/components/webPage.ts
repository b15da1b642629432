import { stop } from '../modules/strict.ts';
import { page, screen } from '../page.ts';
import { onPage } from '../studio.ts';
import { send } from '../tree/events.ts';
import type { Kind, View } from '../tree/view.ts';

/** How many pages the member has gone on from the first. */
const depths = new WeakMap<HTMLIFrameElement, number>();

const frameOf = (view: View) => view.element.querySelector('iframe');

function createFrame(view: View): HTMLIFrameElement {
  const frame = screen.createElement('iframe');
  frame.style.cssText = 'width:100%;height:100%;border:0';
  view.element.append(frame);
  frame.onload = () => {
    const depth = (depths.get(frame) ?? -1) + 1;
    depths.set(frame, depth);
    const about = aboutOf(frame.src, depth);
    send(view.node, 'topLoadingProgress', { ...about, progress: 1 });
    send(view.node, 'topLoadingFinish', about);
  };
  return frame;
}

const aboutOf = (url: string, depth = 0) => ({
  url,
  title: '',
  loading: false,
  canGoBack: depth > 0,
  canGoForward: false,
  lockIdentifier: 0,
});

const refuse = (view: View, url: string) =>
  send(view.node, 'topLoadingError', {
    ...aboutOf(url),
    code: -2,
    description: 'net::ERR_INTERNET_DISCONNECTED',
  });

/** A page from outside the app. */
export const webPage: Kind = {
  update(view, props, before) {
    const source = props.newSource ?? props.source;
    const last = before.newSource ?? before.source;
    if (!source?.uri || source.uri === last?.uri) return;
    if (!/^[a-z]+:\/\/[^/?#]/i.test(source.uri))
      stop(`an iPhone ends the app at a page without a host: ${source.uri}`);
    send(view.node, 'topLoadingStart', { ...aboutOf(source.uri), loading: true, navigationType: 'other' });
    if (!page.navigator.onLine) return refuse(view, source.uri);
    (frameOf(view) ?? createFrame(view)).src = onPage(source.uri);
  },
  commands: {
    goBack(view) {
      const frame = frameOf(view);
      if (!frame) return;
      depths.set(frame, (depths.get(frame) ?? 0) - 2);
      frame.contentWindow?.history.back();
    },
  },
};
