import type { Device, DevicePlaylist, Playable } from './audioDevice.types';

type PlayerState = 'none' | 'loading' | 'playing' | 'paused' | 'failed';

export interface Playback<Track> {
  queue: readonly Track[];
  /** The place of the active track; -1 without one. */
  index: number;
  track: Track | undefined;
  state: PlayerState;
  /** Whether it is to play as soon as it can. */
  wanted: boolean;
  /** The system, a call or the headset has stopped it, not the member in the app. */
  interrupted: boolean;
  position: number;
  duration: number;
  rate: number;
}

const LOOK_AGAIN = 400;
const GIVE_UP = 30_000;

const nothing = {
  queue: [],
  index: -1,
  track: undefined,
  state: 'none',
  wanted: false,
  interrupted: false,
  position: 0,
  duration: 0,
} as const;

/**
 * A queue that begins again at its end. The device holds the active track and its neighbours only: it goes on to them
 * by itself, with the phone locked too, and a change elsewhere in the queue never touches the sound. Behind the active
 * track the device's list may change freely; a change before it would start the track anew on some phones.
 */
export class AudioQueue<Track extends Playable> {
  private now: Playback<Track> = { ...nothing, rate: 1 };
  private readonly listeners = new Set<() => void>();
  private playlist: DevicePlaylist | undefined;
  /** What the device holds, and where in it the active track stands. */
  private held: Track[] = [];
  private at = 0;
  /** Where the active track begins once it is loaded; 0 is wherever it stands. */
  private startAt = 0;
  /** While the device moves to another position, it still tells the old one. */
  private seeks = 0;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private loadingSince = 0;
  private changing = false;

  constructor(private readonly device: Device) {}

  readonly read = (): Playback<Track> => this.now;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** Puts other tracks in the place of all, and stands at one of them without playing. */
  set(queue: readonly Track[], index = 0, position = 0): void {
    this.tell({ queue, wanted: false, interrupted: false });
    if (queue[index]) this.load(index, position);
    else this.reset();
  }

  add(tracks: readonly Track[], before = this.now.queue.length): void {
    const { queue, index } = this.now;
    this.tell({
      queue: [...queue.slice(0, before), ...tracks, ...queue.slice(before)],
      index: before <= index ? index + tracks.length : index,
    });
    this.holdNeighbours();
  }

  /** Another version of a track takes its place. The active one goes on from where it is. */
  replace(index: number, track: Track): void {
    const old = this.now.queue[index];
    if (!old) return;
    this.tell({ queue: this.now.queue.map((one, place) => (place === index ? track : one)) });
    if (old.url === track.url) {
      this.held = this.held.map(one => (one === old ? track : one));
      if (index === this.now.index) this.tell({ track });
    } else if (index === this.now.index) this.load(index, this.now.position);
    else this.holdNeighbours();
  }

  skipTo(index: number, position = 0): void {
    if (this.now.queue[index]) this.load(index, position);
  }

  next(): void {
    const { queue, index, state } = this.now;
    const next = (index + 1) % queue.length;
    const ready = this.held[this.at + 1];
    // The device has loaded it already.
    if (this.playlist && ready && ready === queue[next] && state !== 'failed') {
      this.playlist.next();
      if (this.now.wanted) this.playlist.play();
      this.follow();
    } else this.skipTo(next);
  }

  previous(): void {
    const { queue, index } = this.now;
    this.skipTo((index - 1 + queue.length) % queue.length);
  }

  play(): void {
    const { track, state, index, position } = this.now;
    if (!track) return;
    this.tell({ wanted: true, interrupted: false });
    if (state === 'failed') {
      this.load(index, position);
      return;
    }
    // It may have to load again what it was paused at.
    this.loadingSince = Date.now();
    if (this.startAt === 0) this.playlist?.play();
    this.follow();
  }

  pause(): void {
    this.tell({ wanted: false, interrupted: false });
    this.playlist?.pause();
    this.follow();
  }

  async seekTo(seconds: number): Promise<void> {
    if (!this.now.track) return;
    this.tell({ position: seconds });
    if (this.startAt > 0 || !this.playlist?.currentStatus.isLoaded) {
      this.startAt = Math.max(seconds, 0.01);
      return;
    }
    this.seeks++;
    await this.playlist.seekTo(seconds).finally(() => this.seeks--);
  }

  setRate(rate: number): void {
    if (this.playlist) this.playlist.playbackRate = rate;
    this.tell({ rate });
  }

  /** Silence, and an empty queue. */
  reset(): void {
    clearTimeout(this.timer);
    this.playlist?.present(undefined);
    this.close();
    this.tell({ ...nothing, rate: 1 });
  }

  private tell(change: Partial<Playback<Track>>): void {
    const now = { ...this.now, ...change };
    const keys = Object.keys(change) as (keyof Playback<Track>)[];
    if (keys.every(key => Object.is(now[key], this.now[key]))) return;
    this.now = now;
    for (const listener of [...this.listeners]) listener();
  }

  private close(): void {
    const { playlist } = this;
    this.playlist = undefined;
    this.held = [];
    playlist?.clear();
    playlist?.destroy();
  }

  private hold(track: Track): void {
    this.held.push(track);
    this.playlist?.add({ uri: track.url, name: track.title });
  }

  private load(index: number, position: number): void {
    const { queue, state } = this.now;
    const track = queue[index];
    if (!track) return;
    // After a failure some devices play nothing more in the same list.
    if (state === 'failed') this.close();
    const playlist = this.playlist ?? this.open();
    this.held = [];
    this.at = 0;
    this.startAt = position;
    this.loadingSince = Date.now();
    // The device tells of each change while it is made: until all are, it isn't followed.
    this.changing = true;
    try {
      playlist.clear();
      this.hold(track);
      this.show(index, { state: 'loading', position });
      this.holdNeighbours();
    } finally {
      this.changing = false;
    }
    if (this.now.wanted && position === 0) playlist.play();
    this.follow();
  }

  private open(): DevicePlaylist {
    const playlist = this.device.open(failed => {
      if (playlist !== this.playlist) return;
      if (failed) this.fail();
      else this.follow();
    });
    playlist.playbackRate = this.now.rate;
    this.playlist = playlist;
    return playlist;
  }

  private show(index: number, change: Partial<Playback<Track>>): void {
    const track = this.now.queue[index];
    this.tell({ index, track, duration: 0, ...change });
    this.playlist?.present(track);
  }

  private holdNeighbours(): void {
    const { queue, index } = this.now;
    const { playlist } = this;
    if (!playlist || index < 0) return;
    const next = queue[(index + 1) % queue.length];
    const previous = queue[(index - 1 + queue.length) % queue.length];
    // From its first place the device goes back to its last.
    const behind = [queue.length > 1 && next, queue.length > 2 && this.at === 0 && previous].filter(
      track => !!track,
    );
    const from = this.at + 1;
    let same = 0;
    while (same < behind.length && this.held[from + same] === behind[same]) same++;
    while (this.held.length > from + same) {
      playlist.remove(this.held.length - 1);
      this.held.pop();
    }
    for (const track of behind.slice(same)) this.hold(track);
  }

  /** The device has gone on or back by itself, at a track's end or by the buttons of the lock screen or headset. */
  private moved(to: number): void {
    const { queue, index } = this.now;
    const back = to === this.at - 1 || (this.at === 0 && to === this.held.length - 1 && to > 1);
    const target = (index + (back ? -1 : 1) + queue.length) % queue.length;
    if (this.held[to] !== queue[target]) {
      this.load(target, 0);
      return;
    }
    this.at = to;
    // A browser has fetched it ahead, at the speed of that time.
    if (this.playlist) this.playlist.playbackRate = this.now.rate;
    this.loadingSince = Date.now();
    this.show(target, { position: 0 });
    this.holdNeighbours();
  }

  private follow(): void {
    const { playlist } = this;
    if (!playlist || this.changing || !this.now.track || this.now.state === 'failed') return;
    let status = playlist.currentStatus;
    if (status.currentIndex !== this.at && this.held[status.currentIndex]) {
      this.moved(status.currentIndex);
      status = playlist.currentStatus;
    }
    if (this.startAt > 0) {
      if (status.isLoaded) this.begin(playlist);
      else this.lookAgain();
      return;
    }
    const sounds = status.playing && status.isLoaded && !status.isBuffering;
    // An Android app that is hidden has no timers to look again with.
    if (status.stopped && this.now.state === 'playing' && this.now.wanted && this.seeks === 0) {
      this.stop();
      return;
    }
    const wanted = this.now.wanted || sounds;
    if (sounds) this.loadingSince = Date.now();
    this.tell({
      wanted,
      interrupted: this.now.interrupted && !sounds,
      state: sounds ? 'playing' : wanted ? 'loading' : 'paused',
      position: this.seeks > 0 ? this.now.position : status.currentTime,
      duration: status.duration || this.now.duration,
    });
    if (wanted && !sounds) this.lookAgain();
  }

  /** The track is loaded and begins where it should, not at its start. */
  private begin(playlist: DevicePlaylist): void {
    const { startAt } = this;
    this.startAt = 0;
    void this.seekTo(startAt).then(() => {
      if (playlist !== this.playlist) return;
      if (this.now.wanted) playlist.play();
      this.follow();
    });
  }

  /** It is to play and doesn't: it still loads, it was stopped from outside, or it never will. */
  private lookAgain(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      const status = this.playlist?.currentStatus;
      if (!status || !this.now.wanted || this.now.state === 'failed') return;
      const idle = !status.playing && !status.isBuffering && this.startAt === 0 && this.seeks === 0;
      if (idle && status.isLoaded) this.stop();
      else if (idle || Date.now() - this.loadingSince > GIVE_UP) this.fail();
      else this.follow();
    }, LOOK_AGAIN);
  }

  /** The system, a call or the headset did it. */
  private stop(): void {
    this.tell({ wanted: false, interrupted: true, state: 'paused' });
  }

  private fail(): void {
    clearTimeout(this.timer);
    this.tell({ state: 'failed' });
  }
}
