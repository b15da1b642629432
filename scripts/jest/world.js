const { randomUUID } = require('node:crypto');

process.env.STUDIO_WORLD = `${process.env.STUDIO_URL}/world/${randomUUID()}`;
process.env.EXPO_PUBLIC_API_SERVER = `${process.env.STUDIO_WORLD}/v3`;
process.env.EXPO_PUBLIC_OFFICIAL_APP_UPDATE_BASE_URL = `${process.env.STUDIO_WORLD}/v3/app-updates/v1/production`;
