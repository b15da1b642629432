import { useEvent } from 'expo';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { VideoSurface } from '@/components/video/VideoSurface';

interface Props {
  url: string;
  playing: boolean;
  rate: number;
  /** Where it should be, in seconds. */
  position: number;
}

const DRIFT = 0.6;

const setRate = (video: VideoPlayer, rate: number) => {
  video.playbackRate = rate;
};

function keepStep(video: VideoPlayer, position: number) {
  if (Math.abs(video.currentTime - position) > DRIFT) video.currentTime = position;
}

/** A silent video that keeps step with the music and leaves the sound to it. */
export function CoverVideo({ url, playing, rate, position }: Props) {
  const video = useVideoPlayer(url, made => {
    made.muted = true;
    made.volume = 0;
    made.loop = true;
    made.audioMixingMode = 'mixWithOthers';
    made.showNowPlayingNotification = false;
  });
  const { status } = useEvent(video, 'statusChange', { status: video.status });
  const ready = status === 'readyToPlay';

  useEffect(() => {
    if (playing) video.play();
    else video.pause();
  }, [video, playing]);
  useEffect(() => setRate(video, rate), [video, rate]);
  useEffect(() => {
    if (ready) keepStep(video, position);
  }, [video, ready, position]);

  return (
    <VideoSurface
      player={video}
      nativeControls={false}
      contentFit="cover"
      style={[styles.video, !ready && styles.hidden]}
    />
  );
}

const styles = StyleSheet.create({
  video: { position: 'absolute', width: '100%', height: '100%' },
  hidden: { opacity: 0 },
});
