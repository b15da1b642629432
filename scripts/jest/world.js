const { randomUUID } = require('node:crypto');

for (const name of Object.keys(process.env)) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name];

process.env.STUDIO_WORLD = `${process.env.STUDIO_URL}/world/${randomUUID()}`;
const api = `${process.env.STUDIO_WORLD}/v3`;
Object.assign(process.env, {
  EXPO_PUBLIC_API_SERVER: `${api}/`,
  EXPO_PUBLIC_OFFICIAL_APP_UPDATE_BASE_URL: `${api}/app-updates/v1/production/`,
  EXPO_PUBLIC_WECHAT_API: api,
  EXPO_PUBLIC_WECHAT_SANDBOX: api,
});

// That the studio breaks off a request is what a test has asked for, and the page is told.
const { _virtualConsole: page } = globalThis;
page?.removeAllListeners('jsdomError');
page?.on('jsdomError', error => error.type !== 'XMLHttpRequest' && console.error(error));

// jsdom knows no media.
globalThis.matchMedia = () => ({ matches: false, addEventListener() {}, removeEventListener() {} });
