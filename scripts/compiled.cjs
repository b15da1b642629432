// Names what React's compiler can't memoise, before it ends a build. What has passed is not looked at again.
const { createHash } = require('node:crypto');
const { globSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { transformSync } = require('@babel/core');
const { reactCompiler } = require('../babel.config.js');

const PASSED = 'node_modules/.cache/compiled.json';

/**
 * A missing or unreadable list gives an empty set, so that every file is compiled again.
 */
function readPassed() {
  try {
    return new Set(JSON.parse(readFileSync(PASSED, 'utf8')));
  } catch {
    return new Set();
  }
}

const before = readPassed();
const passed = [];
let failed = false;
for (const filename of globSync('src/**/*.{ts,tsx}')) {
  if (/\.test\.tsx?$/.test(filename)) continue;
  const code = readFileSync(filename, 'utf8');
  // The mark is made from the content alone: any change to a file has it looked at again.
  const mark = createHash('sha1').update(code).digest('base64');
  try {
    const parserOpts = { plugins: filename.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] };
    if (!before.has(mark))
      transformSync(code, { filename, parserOpts, plugins: [reactCompiler], configFile: false, code: false });
    // Files skipped as known are noted too, as the list is written anew each time; failed ones
    // stay out and are tried again.
    passed.push(mark);
  } catch (error) {
    // Goes on to the next file, so one run names all failures.
    failed = true;
    console.error(`${filename}: ${error.message}`);
  }
}
mkdirSync('node_modules/.cache', { recursive: true });
writeFileSync(PASSED, JSON.stringify(passed));
process.exit(failed ? 1 : 0);
