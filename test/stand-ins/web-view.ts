// A view that keeps the library's props, so that a test can play the page through `fireEvent`.
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = require('react');
  const commands = { reload: jest.fn(), stopLoading: jest.fn(), goBack: jest.fn(), clearCache: jest.fn() };

  function WebView({ ref, ...props }: { ref: unknown }) {
    useImperativeHandle(ref, () => commands);
    return createElement(require('react-native').View, props);
  }
  return { WebView, commands };
});
