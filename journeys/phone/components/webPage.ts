import { screen } from '../page.ts';
import { onPage } from '../studio.ts';
import { send } from '../tree/events.ts';
import type { Kind, View } from '../tree/view.ts';

function open(view: View, url: string): void {
  const frame = view.element.querySelector('iframe') ?? screen.createElement('iframe');
  const about = { url, title: '', loading: false, canGoBack: false, canGoForward: false, lockIdentifier: 0 };
  frame.style.cssText = 'width:100%;height:100%;border:0';
  frame.onload = () => {
    send(view.node, 'topLoadingProgress', { ...about, progress: 1 });
    send(view.node, 'topLoadingFinish', about);
  };
  send(view.node, 'topLoadingStart', { ...about, loading: true, navigationType: 'other' });
  frame.src = onPage(url);
  if (!frame.isConnected) view.element.append(frame);
}

/** A page from outside the app. */
export const webPage: Kind = {
  update(view, props, before) {
    const source = props.newSource ?? props.source;
    const last = before.newSource ?? before.source;
    if (source?.uri && source.uri !== last?.uri) open(view, source.uri);
  },
};
