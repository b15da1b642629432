import { type VideoPlayer, VideoView, type VideoViewProps } from 'expo-video';
import type { ComponentProps } from 'react';

type Drawable = NonNullable<ComponentProps<typeof VideoView>['player']>;

/** The library's types ask for another player in the browser than its own hook gives there. */
const drawable = (player: VideoPlayer): player is Drawable => 'play' in player;

/** The moving picture of a video player. */
export const VideoSurface = ({ player, ...props }: VideoViewProps & { player: VideoPlayer }) =>
  drawable(player) && <VideoView {...props} player={player} />;
