// Masked content renders in a plain `View`, and the plugin resolves to no properties.
jest.mock('@amplitude/plugin-session-replay-react-native', () => ({
  AmpMaskView: require('react-native').View,
  SessionReplayPlugin: class {
    name = 'session-replay';
    getSessionReplayProperties = async () => ({});
    stop = async () => {};
  },
}));
