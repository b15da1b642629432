import { screen } from '../page.ts';
import { onPage } from '../studio.ts';
import { SharedObject } from './sharedObjects.ts';

type Source = string | { uri?: string } | null;

const addressOf = (source: Source) => (typeof source === 'string' ? source : (source?.uri ?? ''));

/** A video, which a view shows. The page plays it. */
export class VideoPlayer extends SharedObject {
  picture = screen.createElement('video');
  status = 'idle';
  timer?: ReturnType<typeof setInterval>;

  constructor(source: Source) {
    super();
    const { picture } = this;
    picture.playsInline = true;
    const told = (name: string, status: string) => picture.addEventListener(name, () => this.turn(status));
    told('loadstart', 'loading');
    told('waiting', 'loading');
    told('canplay', 'readyToPlay');
    told('playing', 'readyToPlay');
    told('error', 'error');
    for (const name of ['play', 'pause']) {
      picture.addEventListener(name, () => this.emit('playingChange', { isPlaying: this.playing }));
    }
    picture.addEventListener('ended', () => this.emit('playToEnd'));
    void this.replaceAsync(source);
  }

  turn(status: string) {
    const oldStatus = this.status;
    if (status === oldStatus) return;
    this.status = status;
    this.emit('statusChange', { status, oldStatus });
  }
  get playing() {
    return !this.picture.paused;
  }
  get currentTime() {
    return this.picture.currentTime;
  }
  set currentTime(time) {
    this.picture.currentTime = time;
  }
  get duration() {
    return this.picture.duration || 0;
  }
  get muted() {
    return this.picture.muted;
  }
  set muted(muted) {
    this.picture.muted = muted;
  }
  get loop() {
    return this.picture.loop;
  }
  set loop(loop) {
    this.picture.loop = loop;
  }
  get playbackRate() {
    return this.picture.playbackRate;
  }
  set playbackRate(rate) {
    this.picture.playbackRate = rate;
  }
  /** In seconds; 0 for never. */
  set timeUpdateEventInterval(interval: number) {
    clearInterval(this.timer);
    const tell = () =>
      this.emit('timeUpdate', { currentTime: this.currentTime, bufferedPosition: this.duration });
    this.timer = interval > 0 ? setInterval(tell, interval * 1000) : undefined;
  }

  play() {
    this.picture.play().catch(() => undefined);
  }
  pause() {
    this.picture.pause();
  }
  replace(source: Source) {
    void this.replaceAsync(source);
  }
  async replaceAsync(source: Source) {
    const address = onPage(addressOf(source));
    if (address) this.picture.src = address;
    this.emit('sourceChange', { source });
  }
  override release() {
    clearInterval(this.timer);
    this.pause();
    this.picture.removeAttribute('src');
    this.picture.load();
    super.release();
  }
}
