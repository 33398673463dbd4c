export { BelowToasts } from './below-toasts';
export { notify, notifyFailure, type ToastRequest } from './notify';
export { ToastNotification } from './toast-notification';
