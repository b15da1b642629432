import type { Device, DevicePlaylist, DeviceStatus } from '@/platform/audioDevice.types';

/**
 * A phone's playlist without sound. It tells of each change while the change is made, and one at or before the track
 * that plays starts that track anew.
 */
export class FakeDevice implements Device {
  uris: string[] = [];
  /** A browser fetches each ahead at the speed of that moment, and changes only that of the one that plays. */
  speeds: number[] = [];
  status: DeviceStatus = this.silent();
  /** How often the sound was cut off. */
  cuts = 0;
  opened = 0;
  onLockScreen: string | undefined;
  private told: (failed: boolean) => void = () => undefined;

  private silent(): DeviceStatus {
    return {
      currentIndex: 0,
      currentTime: 0,
      duration: 60,
      playing: false,
      isBuffering: false,
      isLoaded: true,
    };
  }

  get sounding() {
    return this.status.playing ? this.uris[this.status.currentIndex] : undefined;
  }

  get speed() {
    return this.speeds[this.status.currentIndex];
  }

  /** Something happens on the phone that the app did not ask for. */
  happens(change: Partial<DeviceStatus>, failed = false) {
    this.status = { ...this.status, ...change };
    this.told(failed);
  }

  open(told: (failed: boolean) => void): DevicePlaylist {
    this.told = told;
    this.opened++;
    this.uris = [];
    this.speeds = [];
    this.status = this.silent();
    const device = this;
    let speed = 1;
    return {
      get currentStatus() {
        return device.status;
      },
      get playbackRate() {
        return speed;
      },
      set playbackRate(rate) {
        speed = rate;
        device.speeds[device.status.currentIndex] = rate;
      },
      play: () => {
        this.status = { ...this.status, playing: true };
      },
      pause: () => {
        this.status = { ...this.status, playing: false };
      },
      next: () => {
        const currentIndex = (this.status.currentIndex + 1) % this.uris.length;
        this.happens({ currentIndex, currentTime: 0 });
      },
      seekTo: async seconds => {
        this.status = { ...this.status, currentTime: seconds };
      },
      add: ({ uri }) => {
        this.uris.push(uri);
        this.speeds[this.uris.length - 1] = speed;
        this.told(false);
      },
      remove: index => {
        if (index <= this.status.currentIndex) this.cuts++;
        this.uris.splice(index, 1);
        this.speeds.splice(index, 1);
        this.told(false);
      },
      clear: () => {
        if (this.status.playing) this.cuts++;
        this.uris = [];
        this.happens(this.silent());
      },
      present: track => {
        this.onLockScreen = track?.title;
      },
      destroy: () => undefined,
    };
  }
}
