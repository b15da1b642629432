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
// What no phone runs of the packages: drawings styled by a sheet, ready-made effects, the crash client's own forms.
const NOT_ON_PHONES =
  /^(css-tree|css-select|\.\/(default(Animations|Transitions)|screenTransition|FeedbackForm|FeedbackButton|ScreenshotButton))$/;
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '@ant-design/icons-react-native') return { type: 'sourceFile', filePath: kitIcons };
  if (platform !== 'web' && NOT_ON_PHONES.test(name)) return { type: 'empty' };
  return resolveRequest(context, name, platform);
};

// What files take from an index is compiled by these.
config.cacheVersion = ['src/ui/index.ts', 'scripts/straightImports.cjs']
  .map(file => readFileSync(path.join(__dirname, file), 'utf8'))
  .join();

// A module runs when something of it is first used, not when a module that names it is: the start runs only what it shows.
// What a screen is made of runs with the screen's module, which is ready before the screen is opened.
const ofScreens = new Proxy({}, { has: (_, file) => /[\\/]src[\\/](components|pages|ui)[\\/]/.test(file) });
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: { blockList: ofScreens } },
});

module.exports = config;
