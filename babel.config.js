module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
    overrides: [
      {
        // A table of components costs nothing until one of them is drawn: each is loaded on its first use.
        test: file => /[\\/]src[\\/].*[\\/](index|iconTable)\.ts$/.test(file ?? ''),
        plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: () => true }]],
      },
    ],
  };
};
