const path = require('node:path');
const config = require('../../metro.config.js');

const root = path.resolve(__dirname, '../..');

// The app as it is, but for its screens: the harness pages stand in their place.
const screens = path.join(root, 'src/navigation/HomeStack.tsx');
const harness = path.join(__dirname, 'HomeStack.tsx');

const { resolveRequest } = config.resolver;

config.resolver.resolveRequest = (context, name, platform) => {
  const found = resolveRequest(context, name, platform);
  return found.filePath === screens && context.originModulePath !== harness
    ? { ...found, filePath: harness }
    : found;
};

module.exports = config;
