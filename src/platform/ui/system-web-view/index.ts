export { SystemWebView } from './system-web-view';
