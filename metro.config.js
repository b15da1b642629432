const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The component kit draws the app's line icons: there is no icon font to ship and to wait for.
const kitIcons = path.join(__dirname, 'src/ui/kitIcons.tsx');
config.resolver.resolveRequest = (context, name, platform) =>
  name === '@ant-design/icons-react-native'
    ? { type: 'sourceFile', filePath: kitIcons }
    : context.resolveRequest(context, name, platform);

module.exports = config;
