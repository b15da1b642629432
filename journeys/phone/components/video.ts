import { sharedObjects } from '../modules/sharedObjects.ts';
import { VideoPlayer } from '../modules/video.ts';
import { screen } from '../page.ts';
import { send } from '../tree/events.ts';
import { type Kind, type View, views } from '../tree/view.ts';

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
};

/** What the app can ask of the view itself, which it knows by its number. */
const functions = {
  async enterFullscreen(this: { nativeTag: number }) {
    const view = views.get(this.nativeTag);
    await (view && pictureOf(view))?.requestFullscreen();
  },
  exitFullscreen: () => screen.exitFullscreen(),
};

export const videoViews = {
  ExpoVideo_SurfaceVideoView: functions,
  ExpoVideo_TextureVideoView: functions,
  ExpoVideo_VideoView: functions,
};
