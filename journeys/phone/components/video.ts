import { sharedObjects } from '../modules/sharedObjects.ts';
import { VideoPlayer } from '../modules/video.ts';
import { screen } from '../page.ts';
import { send } from '../tree/events.ts';
import type { Kind, View } from '../tree/view.ts';

function pictureOf(view: View): HTMLVideoElement | undefined {
  const player = sharedObjects.get(view.props.player);
  return player instanceof VideoPlayer ? player.picture : undefined;
}

/** Shows what a player plays. */
export const video: Kind = {
  update(view, props) {
    const picture = pictureOf(view);
    if (!picture) return;
    picture.style.cssText = `width:100%;height:100%;object-fit:${props.contentFit ?? 'contain'}`;
    picture.controls = props.nativeControls === true;
    picture.onfullscreenchange = () =>
      send(view.node, picture.matches(':fullscreen') ? 'topFullscreenEnter' : 'topFullscreenExit');
    if (picture.parentElement !== view.element) view.element.replaceChildren(picture);
  },
  commands: {
    enterFullscreen: view => void pictureOf(view)?.requestFullscreen(),
    exitFullscreen: () => void screen.exitFullscreen(),
  },
};
