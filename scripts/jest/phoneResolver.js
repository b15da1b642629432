const reactNative = require('@react-native/jest-preset/jest/resolver');
const animations = require('react-native-reanimated/jest/resolver');

module.exports = (request, { defaultResolver, ...options }) =>
  reactNative(request, {
    ...options,
    defaultResolver: (name, asked) => animations(name, { ...asked, defaultResolver }),
  });
