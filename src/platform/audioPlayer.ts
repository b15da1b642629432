import { type AudioPlaylist, createAudioPlaylist, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import type { Device, DeviceStatus, Playable } from './audioDevice.types';
import { AudioQueue } from './audioQueue';

const LOCK_SCREEN = { showNextTrack: true, showPreviousTrack: true };

/** The element that plays in a browser. */
interface Media {
  readyState: number;
  error: unknown;
}

const CAN_GO_ON = 3;

function read(playlist: AudioPlaylist): DeviceStatus {
  const { currentStatus: status } = playlist;
  if (Platform.OS === 'android') {
    return { ...status, stopped: status.isLoaded && !status.isBuffering && !status.playing };
  }
  // The list never learns whether a track that it has fetched ahead is there or could not be had.
  const { _currentMedia: media } = playlist as AudioPlaylist & { _currentMedia?: Media | null };
  if (!media || status.isLoaded) return status;
  return {
    ...status,
    isLoaded: status.duration > 0 && !media.error,
    isBuffering: media.readyState < CAN_GO_ON && !media.error,
  };
}

const KEEP_SOUND = 5000;
let soundKept = 0;

/** On an iPhone each video, a silent one too, makes the app's sound its own: music would leave the lock screen. */
function keepSound() {
  if (Platform.OS !== 'ios' || Date.now() < soundKept + KEEP_SOUND) return;
  soundKept = Date.now();
  void prepareAudio().catch(() => undefined);
}

/** Milliseconds in which the list that follows takes the lock screen over: let go, a locked phone may not give it again. */
const HAND_OVER = 3000;

const deviceWith = (coverOf: (artwork: string) => string): Device => ({
  open(told) {
    const playlist = createAudioPlaylist({ loop: 'all' });
    playlist.addListener('playlistStatusUpdate', status => {
      if (status.playing) keepSound();
      told('error' in status && !!status.error);
    });
    playlist.addListener('trackChanged', () => told(false));
    let presented = false;
    return {
      get currentStatus() {
        return read(playlist);
      },
      get playbackRate() {
        return playlist.playbackRate;
      },
      set playbackRate(rate) {
        playlist.playbackRate = rate;
      },
      play: () => playlist.play(),
      pause: () => playlist.pause(),
      next: () => playlist.next(),
      seekTo: seconds => playlist.seekTo(seconds),
      add: source => playlist.add(source),
      remove: index => playlist.remove(index),
      clear: () => playlist.clear(),
      present(track) {
        const shown = presented;
        presented = track !== undefined;
        if (!track) return playlist.clearLockScreenControls();
        const { title, artist, album_title: albumTitle, artwork = '' } = track;
        // Android refuses to play for an address that lacks its scheme.
        const artworkUrl = /^https?:\/\//i.test(artwork) ? coverOf(artwork) : undefined;
        const about = { title, artist, albumTitle, artworkUrl };
        if (shown) playlist.updateLockScreenMetadata(about);
        else playlist.setActiveForLockScreen(true, about, LOCK_SCREEN);
      },
      destroy() {
        setTimeout(() => {
          playlist.destroy();
          playlist.release();
        }, HAND_OVER);
      },
    };
  },
});

/** Music goes on with the phone locked, stops for a call and comes back after it. When it is paused, no other app's begins. */
export const prepareAudio = () =>
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: 'doNotMixPersistent',
    allowsRecording: false,
    shouldRouteThroughEarpiece: false,
  });

/** `coverOf` names a copy of a track's picture that is small enough for the lock screen. */
export const createAudioQueue = <Track extends Playable>(coverOf: (artwork: string) => string) =>
  new AudioQueue<Track>(deviceWith(coverOf));
