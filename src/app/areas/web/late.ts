import { WebViewScreen } from '@/screens/web/web-view';

export const WEB_LATE = {
  WebViewScreen: () => WebViewScreen,
};
