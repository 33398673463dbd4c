module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');

  // A browser has no second thread, so it needs no copy of each worklet's source to send there.
  const worklets = { omitNativeOnlyData: isBrowser, substituteWebPlatformChecks: isBrowser };

  // The preset would add the worklets plugin itself, but passes it no options.
  const preset = { worklets: false, reanimated: false };

  return {
    presets: [['babel-preset-expo', preset]],
    // What the areas' tables import is required when its row is first read, in the browser too.
    overrides: [
      {
        test: (file) => /src.app.(areas.+(late|routes)|late-code.late-components)\.ts$/.test(file),
        presets: [
          ['babel-preset-expo', { ...preset, disableImportExportTransform: false, lazyImports: true }],
        ],
      },
    ],
    plugins: [
      ['react-native-unistyles/plugin', { root: 'src' }],
      ['react-native-worklets/plugin', worklets],
    ],
  };
};
