jest.mock('react-native-webview', () => ({ WebView: require('react-native').View }));
