export type { PageMessage, WebViewHandle, WebViewProblem, WebViewProps } from './types';
export { WebView } from './web-view';
