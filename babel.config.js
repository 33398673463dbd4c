module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    // The preset would add the worklets plugin itself, but passes it no options.
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [
      ['react-native-unistyles/plugin', { root: 'src' }],
      // A browser has no second thread, so it needs no copy of each worklet's source to send there.
      [
        'react-native-worklets/plugin',
        { omitNativeOnlyData: isBrowser, substituteWebPlatformChecks: isBrowser },
      ],
    ],
  };
};
