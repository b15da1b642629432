export interface DeviceInfo {
  version: string;
  buildNumber: string;
  bundleId: string;
  /** "android", "ios" or "web". */
  platform: string;
  systemName: string;
  systemVersion: string;
  model: string;
  manufacturer: string;
  brand: string;
  deviceId: string;
  name(): Promise<string>;
  /** 0 to 1; below 0 where it can't be read. */
  batteryLevel(): Promise<number>;
  timeZone: string;
  /** The tag of the member's first language. */
  locale: string;
  /** The app speaks that language now; browsers and their screen readers ask for it. */
  tellLanguage(tag: string): void;
}
