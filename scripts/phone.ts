import { cpSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { stripTypeScriptTypes } from 'node:module';
import path from 'node:path';
import { STUDIO } from '../journeys/phone/studio.ts';
import { CRASH_REPORTS, exportApp, STUDIO_SETTINGS } from './expo.ts';

const STAGE = 'journeys/phone';

const SETTINGS = {
  ...STUDIO_SETTINGS,
  ...CRASH_REPORTS,
  EXPO_PUBLIC_API_SERVER: `${STUDIO}${STUDIO_SETTINGS.EXPO_PUBLIC_API_SERVER}`,
  EXPO_PUBLIC_OFFICIAL_APP_UPDATE_BASE_URL: `${STUDIO}${STUDIO_SETTINGS.EXPO_PUBLIC_OFFICIAL_APP_UPDATE_BASE_URL}`,
  EXPO_PUBLIC_AGREEMENT_URL: `${STUDIO}${STUDIO_SETTINGS.EXPO_PUBLIC_AGREEMENT_URL}`,
  EXPO_PUBLIC_PRIVACY_URL: `${STUDIO}${STUDIO_SETTINGS.EXPO_PUBLIC_PRIVACY_URL}`,
};

/** A script as a browser reads it. */
const plainScript = (source: string) =>
  stripTypeScriptTypes(readFileSync(source, 'utf8')).replace(/(from ')(\.[^']*)\.ts'/g, "$1$2.js'");

/** The stage itself. */
export function buildStage(build: string): void {
  for (const entry of readdirSync(STAGE, { recursive: true, encoding: 'utf8' })) {
    const source = path.join(STAGE, entry);
    if (entry.endsWith('.html')) cpSync(source, path.join(build, entry));
    if (!/\.(ts|css)$/.test(entry)) continue;
    const target = path.join(build, 'stage', entry.replace(/\.ts$/, '.js'));
    mkdirSync(path.dirname(target), { recursive: true });
    writeFileSync(target, entry.endsWith('.ts') ? plainScript(source) : readFileSync(source, 'utf8'));
  }
  // The system's installer is played as it is in the browser's app.
  const packages = 'src/platform/playedPackages.web';
  mkdirSync(path.join(build, 'src/platform'), { recursive: true });
  writeFileSync(path.join(build, `${packages}.js`), plainScript(`${packages}.ts`));
  cpSync('node_modules/html2canvas-pro/dist/html2canvas-pro.esm.js', path.join(build, 'html2canvas.js'));
  cpSync('node_modules/yoga-layout/dist', path.join(build, 'yoga'), { recursive: true });
}

/** Builds the phones' own app, and around it the stage that plays a phone for it in a browser. */
export async function exportPhone(platform: string, build: string): Promise<void> {
  rmSync(build, { recursive: true, force: true });
  await exportApp(platform, build, SETTINGS, ['--no-bytecode', '--no-minify']);
  const { fileMetadata } = JSON.parse(readFileSync(path.join(build, 'metadata.json'), 'utf8'));
  renameSync(path.join(build, fileMetadata[platform].bundle), path.join(build, 'index.bundle'));
  buildStage(build);
}
