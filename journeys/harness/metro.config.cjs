const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const root = path.resolve(__dirname, '../..');
const config = getDefaultConfig(root);

// The app as it is, but for its screens: the harness pages stand in their place.
const screens = path.join(root, 'src/navigation/HomeStack.tsx');
const harness = path.join(__dirname, 'HomeStack.tsx');

config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  return found.filePath === screens && context.originModulePath !== harness
    ? { ...found, filePath: harness }
    : found;
};

module.exports = config;
