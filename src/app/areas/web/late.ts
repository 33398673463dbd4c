export const WEB_LATE = {
  WebViewScreen: () =>
    (require('@/screens/web/web-view') as typeof import('@/screens/web/web-view')).WebViewScreen,
};
