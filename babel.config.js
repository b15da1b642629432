const path = require('node:path');
const straightImports = require('./scripts/straightImports.cjs');

const PHONES = ['android', 'ios'];

/** Does the memoising of the app's own components. What it can't do ends the build and is named. */
const reactCompiler = [
  'babel-plugin-react-compiler',
  { panicThreshold: 'all_errors', environment: { validateNoImpureFunctionsInRender: true } },
];

/** The phones' bundle is whole: `lazyScreen(() => import('x'))` and its like take the module from it without waiting. */
const loadAtOnce = ({ types }) => ({
  visitor: {
    Import(path) {
      const caller = path.parentPath.parentPath.parent.callee?.name;
      if (/^lazy(Module|Part|Screen)$/.test(caller)) path.replaceWith(types.identifier('require'));
    },
  },
});

module.exports = api => {
  const onPhones = api.caller(caller => PHONES.includes(caller?.platform));
  // Unit tests run the packages as they are.
  const straight = [straightImports, { packages: !api.env('test') }];
  // Most of the time that tests of the phones' code take goes into preparing it.
  const testsPhones = onPhones && api.caller(caller => caller?.bundler === 'jest');
  return {
    presets: ['babel-preset-expo'],
    plugins: onPhones ? [straight, loadAtOnce] : [straight],
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
    overrides: [
      {
        test: file =>
          !testsPhones && /^src[\\/].*(?<!\.test)\.tsx?$/.test(path.relative(__dirname, file ?? '')),
        plugins: [reactCompiler],
      },
      {
        // A table of components costs nothing until one of them is drawn: each is loaded on its first use.
        test: file =>
          /[\\/](src[\\/].*[\\/](index|iconTable)\.ts|react-native-web[\\/]dist[\\/]index\.js)$/.test(
            file ?? '',
          ),
        plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: () => true }]],
      },
    ],
  };
};

module.exports.reactCompiler = reactCompiler;
