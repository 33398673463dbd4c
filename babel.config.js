module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');

  // A browser has no second thread, so it needs no copy of each worklet's source to send there.
  const worklets = { omitNativeOnlyData: isBrowser, substituteWebPlatformChecks: isBrowser };
  // The plugin writes this into its options. Were it enumerable, Jest's cache key would change with every file.
  Object.defineProperty(worklets, 'importForwarding', { writable: true });

  return {
    // The preset would add the worklets plugin itself, but passes it no options.
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [
      ['react-native-unistyles/plugin', { root: 'src' }],
      ['react-native-worklets/plugin', worklets],
    ],
  };
};
