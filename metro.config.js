const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getSentryExpoConfig } = require('@sentry/react-native/metro');

// Bundles and their source maps carry one id, by which crash reports find the sources.
const config = getSentryExpoConfig(__dirname, {
  includeWebReplay: false,
  includeWebFeedback: false,
  injectReleaseForWeb: false,
  enableSourceContextInDevelopment: false,
  optionsFile: false,
});

// While developing, the app would read `.env` by itself.
if (process.env.EXPO_NO_DOTENV) config.resolver.blockList.push(/(^|[\\/])\.env[^\\/]*$/);

// The component kit draws the app's line icons: there is no icon font to ship and to wait for.
const kitIcons = path.join(__dirname, 'src/ui/kitIcons.tsx');
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  name === '@ant-design/icons-react-native'
    ? { type: 'sourceFile', filePath: kitIcons }
    : resolveRequest(context, name, platform);

// What files take from the kit is compiled by its index.
config.cacheVersion = readFileSync(path.join(__dirname, 'src/ui/index.ts'), 'utf8');

// A module runs when something of it is first used, not when a module that names it is: the start runs only what it shows.
// What a screen is made of runs with the screen's module, which is ready before the screen is opened.
const ofScreens = new Proxy({}, { has: (_, file) => /[\\/]src[\\/](components|pages|ui)[\\/]/.test(file) });
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: { blockList: ofScreens } },
});

module.exports = config;
