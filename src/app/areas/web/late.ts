export { WebViewScreen } from '@/screens/web/web-view';
