import { NavigationContext } from '@react-navigation/native';
import { useVideoPlayer, type VideoPlayer, type VideoPlayerStatus } from 'expo-video';
import { useContext, useEffect, useState } from 'react';
import { playback } from '@/store/playback';
import { clockText } from './clock';

export interface Video {
  player: VideoPlayer;
  playing: boolean;
  /** It waits for the network. */
  loading: boolean;
  failed: boolean;
  /** Seconds. */
  time: number;
  duration: number;
  toggle: () => void;
  seek: (seconds: number) => void;
  /** Loads it again after a failure. */
  retry: () => void;
}

const begin = { playing: false, loading: true, failed: false, time: 0, duration: 0 };

/** Only one video sounds at a time, and no music with it: one that starts pauses them. */
let sounding: VideoPlayer | undefined;
playback.pauseVideo = () => sounding?.pause();

/**
 * A video that waits at its beginning until the member plays it, or begins at this `time` and goes on if it was
 * `playing`. Another address goes on in the same player.
 */
export function useVideo(uri: string, { time: start = 0, playing: goesOn = false } = {}): Video {
  const player = useVideoPlayer(uri);
  const [state, setState] = useState(begin);
  const navigation = useContext(NavigationContext);

  // Under another screen it would sound on, with nothing to stop it.
  useEffect(() => navigation?.addListener('blur', () => player.pause()), [navigation, player]);

  useEffect(() => {
    const put = (change: Partial<typeof begin>) => setState(now => ({ ...now, ...change }));
    let begun = start === 0 && !goesOn;
    function follow(status: VideoPlayerStatus) {
      put({ loading: status === 'loading', failed: status === 'error', duration: player.duration || 0 });
      if (begun || status !== 'readyToPlay') return;
      begun = true;
      moveTo(player, start);
      put({ time: start });
      if (goesOn) player.play();
    }
    const subscriptions = [
      player.addListener('playingChange', ({ isPlaying: playing }) => {
        if (playing && sounding !== player) sounding?.pause();
        if (playing) {
          sounding = player;
          playback.pause();
        }
        tellTime(player, playing);
        put({ playing, time: player.currentTime });
      }),
      player.addListener('timeUpdate', ({ currentTime: time }) => put({ time })),
      player.addListener('sourceChange', () =>
        put({ failed: false, time: 0, duration: player.duration || 0 }),
      ),
      player.addListener('statusChange', ({ status }) => follow(status)),
    ];
    // It may have loaded before anybody listened.
    follow(player.status);
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      tellTime(player, false);
      if (sounding === player) sounding = undefined;
    };
  }, [player, start, goesOn]);

  const seek = (time: number) => {
    moveTo(player, time);
    setState(now => ({ ...now, time }));
  };
  return {
    ...state,
    player,
    seek,
    toggle() {
      if (state.playing) return player.pause();
      if (clockText(state.time) === clockText(state.duration)) seek(0);
      player.play();
    },
    retry() {
      setState(begin);
      void player.replaceAsync(uri);
    },
  };
}

function tellTime(player: VideoPlayer, often: boolean) {
  player.timeUpdateEventInterval = often ? 0.25 : 0;
}

function moveTo(player: VideoPlayer, time: number) {
  player.currentTime = time;
}
