const { spawn } = require('node:child_process');

// One stand-in studio serves the whole run; each test file has a world of its own in it.
module.exports = () =>
  new Promise((ready, fail) => {
    const studio = spawn(process.execPath, ['studio/run.ts'], { stdio: ['ignore', 'pipe', 'inherit'] });
    globalThis.studioProcess = studio;
    studio.once('exit', code => fail(new Error(`the studio ended with ${code}`)));
    studio.stdout.once('data', line => {
      process.env.STUDIO_URL = String(line).trim();
      ready();
    });
  });
