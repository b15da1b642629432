import { screen } from '../page.ts';
import { onPage } from '../studio.ts';
import { send } from '../tree/events.ts';
import { colorOf } from '../tree/looks.ts';
import type { Props } from '../tree/node.ts';
import type { Kind, View } from '../tree/view.ts';

/** Where the build keeps a picture of the app: phones name it by its folder, the build by its content. */
export function addressOf(uri: string): string {
  const hash = /[?&]hash=([0-9a-f]+)/.exec(uri)?.[1];
  return hash ? `/assets/${hash}` : onPage(uri);
}

const FITS: Record<string, string> = { stretch: 'fill', center: 'none', repeat: 'none' };

const sourceOf = ({ src, source }: Props) => [src ?? source].flat()[0]?.uri as string | undefined;

function load(view: View, picture: HTMLImageElement): void {
  const uri = sourceOf(view.props);
  send(view.node, 'topLoadStart');
  picture.onload = () => {
    const { naturalWidth: width, naturalHeight: height } = picture;
    send(view.node, 'topLoad', {
      cacheType: 'none',
      source: { uri, url: uri, width, height, mediaType: null },
    });
    send(view.node, 'topLoadEnd');
    send(view.node, 'topDisplay');
  };
  picture.onerror = () => {
    send(view.node, 'topError', { error: 'could not be loaded' });
    send(view.node, 'topLoadEnd');
  };
}

/** Pictures, those of the system and of Expo alike. */
export const image: Kind = {
  update(view, props, before) {
    const uri = sourceOf(props);
    let picture = view.element.querySelector('img');
    if (!uri) return picture?.remove();
    if (!picture) {
      picture = screen.createElement('img');
      picture.alt = '';
      view.element.prepend(picture);
    }
    const fit = props.contentFit ?? props.resizeMode ?? 'cover';
    const tint = colorOf(props.tintColor);
    const address = addressOf(uri);
    picture.style.cssText = `object-fit:${FITS[fit] ?? fit}`;
    if (tint) {
      // Only the shape is the picture's own.
      picture.style.cssText += `;mask:url("${address}") center/contain no-repeat;background:${tint};object-position:-9999px`;
    }
    if (props.blurRadius) picture.style.cssText += `;filter:blur(${props.blurRadius}px)`;
    view.looks += ';overflow:clip';
    if (uri === sourceOf(before)) return;
    load(view, picture);
    picture.src = address;
  },
};
