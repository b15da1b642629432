const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// While developing, the app would read `.env` by itself.
if (process.env.EXPO_NO_DOTENV) config.resolver.blockList.push(/(^|[\\/])\.env[^\\/]*$/);

// The component kit draws the app's line icons: there is no icon font to ship and to wait for.
const kitIcons = path.join(__dirname, 'src/ui/kitIcons.tsx');
config.resolver.resolveRequest = (context, name, platform) =>
  name === '@ant-design/icons-react-native'
    ? { type: 'sourceFile', filePath: kitIcons }
    : context.resolveRequest(context, name, platform);

// What files take from the kit is compiled by its index.
config.cacheVersion = readFileSync(path.join(__dirname, 'src/ui/index.ts'), 'utf8');

// A module runs when something of it is first used, not when a module that names it is: the start runs only what it shows.
// What a screen is made of runs with the screen's module, which is ready before the screen is opened.
const ofScreens = new Proxy({}, { has: (_, file) => /[\\/]src[\\/](components|pages|ui)[\\/]/.test(file) });
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: { blockList: ofScreens } },
});

module.exports = config;
