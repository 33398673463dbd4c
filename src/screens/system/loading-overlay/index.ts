export { LoadingOverlayScreen } from './loading-overlay-screen';
