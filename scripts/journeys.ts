import { spawn } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { CRASH_REPORTS, exportApp, STUDIO_SETTINGS } from './expo.ts';
import { NONE, WRONG } from './failedFiles.ts';
import { buildStage, exportPhone } from './phone.ts';

// usage: npm run journeys [-- NAME ...]; BUILD=kept uses the build of the last run. ONLY='a flash sale' plays those with
// these words in their names. PHONE=android or PHONE=ios plays the phones' own app instead of the browser's, on the stage
// of journeys/phone.
const { PHONE, BUILD, ONLY } = process.env;
const names = process.argv.slice(2);
const all = readdirSync('journeys').filter(file => file.endsWith('.journey.ts'));

function refuse(why: string): never {
  console.error(why);
  process.exit(1);
}

if (PHONE && PHONE !== 'android' && PHONE !== 'ios') refuse(`PHONE is android or ios, not ${PHONE}.`);
for (const name of names) {
  if (!all.some(file => file.startsWith(name))) refuse(`No journey begins with ${name}.`);
}
const files = names.length > 0 ? all.filter(file => names.some(name => file.startsWith(name))) : all;

const build = PHONE ? `dist/phone-${PHONE}` : 'dist/journeys';
if (PHONE && BUILD === 'kept') buildStage(build);
else if (PHONE) await exportPhone(PHONE, build);
else if (BUILD !== 'kept') await exportApp('web', build, { ...STUDIO_SETTINGS, ...CRASH_REPORTS });

/** Plays some of the journeys, and names the files in which one has failed. */
function play(some: string[], atOnce: number): Promise<string[]> {
  const failed = `${build}/failed.txt`;
  const run = spawn(
    process.execPath,
    [
      '--test',
      `--test-concurrency=${atOnce}`,
      '--test-timeout=300000',
      '--test-force-exit',
      ...(ONLY ? [`--test-name-pattern=${ONLY}`] : []),
      '--test-reporter=spec',
      '--test-reporter-destination=stdout',
      '--test-reporter=./scripts/failedFiles.ts',
      `--test-reporter-destination=${failed}`,
      ...some,
    ],
    { stdio: 'inherit', env: { ...process.env, APP_BUILD: build } },
  );
  return new Promise(done => {
    run.once('exit', code => {
      const named = readFileSync(failed, 'utf8').split('\n').filter(Boolean);
      if (named.includes(NONE)) refuse(`No journey has ${ONLY} in its name.`);
      done(code === 0 ? [] : named.length > 0 ? [...new Set(named)] : some);
    });
  });
}

// Each plays in a browser of its own, which takes more than one core.
const failed = await play(
  files.map(file => `journeys/${file}`),
  Math.max(1, Math.min(6, availableParallelism() - 2)),
);
if (failed.length === 0) process.exit(0);
// A race that shows in one run of ten would pass the second time.
if (failed.includes(WRONG)) refuse('\nA journey has found something wrong: that is not played again.');
console.log(
  `\nOn a busy machine a journey can run out of time. Again, one at a time:\n${failed.join('\n')}\n`,
);
process.exit((await play(failed, 1)).length === 0 ? 0 : 1);
