import { page } from '../page.ts';
import { addressFor } from './files.ts';
import { SharedObject } from './sharedObjects.ts';

interface Source {
  uri: string;
  name?: string;
}

/** Tracks that sound one after the other. The page plays them. */
export class Playlist extends SharedObject {
  sources: Source[];
  currentIndex = 0;
  sound = new page.Audio();
  /** Whether the member wants it to play: between two tracks nothing sounds. */
  wanted = false;
  loop: string;
  finished = false;
  timer: ReturnType<typeof setInterval>;

  constructor(sources: Source[], interval: number, loop: string) {
    super();
    this.sources = [...sources];
    this.loop = loop;
    for (const name of ['playing', 'pause', 'waiting', 'loadedmetadata', 'seeked']) {
      // At its end a browser's track pauses first, by which the app would take another app for playing.
      this.sound.addEventListener(name, () => this.sound.ended || this.tell());
    }
    this.sound.addEventListener('error', () => this.sources.length > 0 && this.tell({ error: 'not loaded' }));
    this.sound.addEventListener('ended', () => this.next());
    this.timer = setInterval(() => this.playing && this.tell(), interval);
    this.load();
  }

  get playing() {
    return this.wanted && !this.sound.paused && this.sound.readyState > 2;
  }
  get playbackRate() {
    return this.sound.playbackRate;
  }
  set playbackRate(rate) {
    this.sound.defaultPlaybackRate = rate;
    this.sound.playbackRate = rate;
  }
  get currentStatus() {
    const { currentTime, duration, readyState, error } = this.sound;
    return {
      id: String(this.__expo_shared_object_id__),
      currentIndex: this.currentIndex,
      trackCount: this.sources.length,
      currentTime,
      duration: duration || 0,
      playing: this.playing,
      isLoaded: readyState > 0,
      isBuffering: !error && this.sources.length > 0 && readyState < 3,
      playbackRate: this.playbackRate,
      didJustFinish: false,
      loop: this.loop,
    };
  }

  tell(more: object = {}) {
    this.emit('playlistStatusUpdate', { ...this.currentStatus, ...more });
  }
  load() {
    const source = this.sources[this.currentIndex];
    if (!source) {
      this.sound.removeAttribute('src');
      return this.sound.load();
    }
    this.sound.src = addressFor(source.uri);
    if (this.wanted) this.start();
  }
  /** What is loaded anew breaks off what was about to play. */
  start() {
    this.sound.play().catch(() => undefined);
  }
  move(index: number) {
    const previousIndex = this.currentIndex;
    this.currentIndex = index;
    this.load();
    this.emit('trackChanged', { previousIndex, currentIndex: index });
  }

  play() {
    this.wanted = true;
    if (this.sources.length > 0) this.start();
  }
  pause() {
    this.wanted = false;
    this.sound.pause();
  }
  next() {
    if (this.sources.length > 0) this.move((this.currentIndex + 1) % this.sources.length);
  }
  async seekTo(seconds: number) {
    this.sound.currentTime = seconds;
  }
  add(source: Source) {
    this.sources.push(source);
    if (this.sources.length === 1) this.load();
  }
  remove(index: number) {
    this.sources.splice(index, 1);
    if (index < this.currentIndex) this.currentIndex -= 1;
    else if (index === this.currentIndex) this.move(this.sources.length > index ? index : 0);
  }
  clear() {
    this.sources = [];
    this.currentIndex = 0;
    this.load();
  }
  setActiveForLockScreen() {}
  updateLockScreenMetadata() {}
  clearLockScreenControls() {}
  destroy() {
    clearInterval(this.timer);
    this.pause();
    this.clear();
  }
}
