export { notify, notifyFailure, type ToastRequest } from './notify';
export { testId } from './standard-toast';
export { ToastNotification } from './toast-notification';
