const { randomUUID } = require('node:crypto');

for (const name of Object.keys(process.env)) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name];

process.env.STUDIO_WORLD = `${process.env.STUDIO_URL}/world/${randomUUID()}`;
for (const name of ['API_SERVER', 'WECHAT_API', 'WECHAT_SANDBOX']) {
  process.env[`EXPO_PUBLIC_${name}`] = `${process.env.STUDIO_WORLD}/v3`;
}
process.env.EXPO_PUBLIC_OFFICIAL_APP_UPDATE_BASE_URL = `${process.env.STUDIO_WORLD}/v3/app-updates/v1/production`;

// That the studio breaks off a request is what a test has asked for, and the page is told.
const { _virtualConsole: page } = globalThis;
page?.removeAllListeners('jsdomError');
page?.on('jsdomError', error => error.type !== 'XMLHttpRequest' && console.error(error));

// jsdom knows no media.
globalThis.matchMedia = () => ({ matches: false, addEventListener() {}, removeEventListener() {} });
