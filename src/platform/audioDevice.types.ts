/** What the device's player is told of a track; whoever queues tracks keeps fields of their own on them. */
export interface Playable {
  url: string;
  title: string;
  artist?: string;
  artwork?: string;
  album_title?: string;
}

export interface DeviceStatus {
  currentIndex: number;
  currentTime: number;
  duration: number;
  playing: boolean;
  isBuffering: boolean;
  isLoaded: boolean;
  /** The device is sure that it was stopped; another may only stand still between two sounds. */
  stopped?: boolean;
}

/** The part of the device's playlist that the queue stands on. */
export interface DevicePlaylist {
  readonly currentStatus: DeviceStatus;
  playbackRate: number;
  play(): void;
  pause(): void;
  next(): void;
  seekTo(seconds: number): Promise<void>;
  add(source: { uri: string; name: string }): void;
  remove(index: number): void;
  clear(): void;
  /** Shows a track on the lock screen, or nothing any more. */
  present(track: Playable | undefined): void;
  /** Lets go of it, of the lock screen last. */
  destroy(): void;
}

export interface Device {
  /** A new playlist, empty; `told` is called whenever something about it may have changed. */
  open(told: (failed: boolean) => void): DevicePlaylist;
}
