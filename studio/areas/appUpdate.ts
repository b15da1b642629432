/*
 * Plays the update server: it publishes a release, describes it in an Android and an iOS manifest,
 * and streams the package. The single `release` variable is shared by all handlers, so a publish
 * shows in the next manifest and download. The package is drawn anew from the release each time,
 * never stored.
 */
import { createHash } from 'node:crypto';
import { type Area, Download, Envelope } from '../studio.ts';

/** What the studio has published, as `POST /app-updates/publish` sets it. */
interface Release {
  buildNumber: number;
  minSupportedBuildNumber: number;
  versionName: string;
  description: string[];
  /** Milliseconds between the parts of the package. */
  pace: number;
  /** Stands in the manifests in place of what is right. */
  wrong: Record<string, unknown>;
  /**
   * Laid over `delivery` alone, field by field.
   */
  wrongDelivery: Record<string, unknown>;
}

/**
 * 20 parts of 32,768 bytes make a package of 655,360 bytes.
 */
const PARTS = 20;
const PART_SIZE = 32_768;

/** A package is a line that names its build, and filling. */
function drawPackage({ buildNumber }: Release): Buffer {
  const file = Buffer.alloc(PARTS * PART_SIZE, 'package');
  // Overwrites the start of the filling without changing the length, so builds differ in their
  // hash but not in their size.
  file.write(`build ${buildNumber}\n`);
  return file;
}

async function* inParts(file: Buffer, pace: number) {
  for (let at = 0; at < file.length; at += PART_SIZE) {
    yield file.subarray(at, at + PART_SIZE);
    // Waits after the last part too. A pace of 0 skips the timer altogether.
    if (pace) await new Promise(done => setTimeout(done, pace));
  }
}

const appUpdate: Area = () => {
  let release: Release = {
    buildNumber: 1,
    minSupportedBuildNumber: 1,
    versionName: '1.0.0',
    description: ['课程预约更顺手', '修复了一些问题'],
    pace: 0,
    wrong: {},
    wrongDelivery: {},
  };

  // `release.wrong` is spread last and replaces whole top-level fields: a `policy` in it drops the
  // right `policy` entirely.
  const manifest = (platform: string, delivery: object) =>
    new Envelope({
      schemaVersion: 1,
      platform,
      channel: 'production',
      release: {
        releaseId: `${platform}-${release.buildNumber}`,
        buildNumber: release.buildNumber,
        versionName: release.versionName,
        publishedAt: '2026-08-06T09:00:00+08:00',
      },
      policy: { minSupportedBuildNumber: release.minSupportedBuildNumber },
      delivery: { ...delivery, ...release.wrongDelivery },
      description: release.description,
      ...release.wrong,
    });

  return {
    'POST /app-updates/publish': ({ data }) => {
      // Merges, so fields left out keep their earlier values. A `wrong` once set stays until
      // another, such as an empty object, replaces it.
      release = { ...release, ...data };
      return release;
    },
    'GET /app-updates/v1/production/android.json': () => {
      // Must be the same drawing as the download's, or the hash and size would not match the bytes
      // sent.
      const file = drawPackage(release);
      return manifest('android', {
        type: 'direct_apk',
        url: 'https://download.orvelle.example/app-release.apk',
        sha256: createHash('sha256').update(file).digest('hex'),
        sizeBytes: file.length,
      });
    },
    'GET /app-updates/v1/production/ios.json': () =>
      manifest('ios', {
        type: 'app_store',
        url: 'https://apps.apple.com/cn/app/orvelle/id1234567890',
        appStoreId: '1234567890',
      }),
    'GET /app-release.apk': () => {
      const file = drawPackage(release);
      return new Envelope(new Download(file.length, inParts(file, release.pace)));
    },
  };
};

export default appUpdate;
