export { WebViewScreen } from './web-view-screen';
