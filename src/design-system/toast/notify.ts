import Toast from 'react-native-toast-message';

import type { NotificationTypeEnum } from '@/config';

export type ToastRequest = {
  type: NotificationTypeEnum;
  heading: string;
  text?: string;
  /** The foot suits a screen whose head the user needs next. */
  position?: 'top' | 'bottom';
  visibilityTime?: number;
  autoHide?: boolean;
};

let raised = 0;

/** Raises a toast, in place of the one that is shown. */
export function notify({ heading, text, visibilityTime = 3000, ...options }: ToastRequest): void {
  raised += 1;
  Toast.show({ ...options, text1: heading, text2: text, visibilityTime, props: { serial: raised } });
}

/** For an action that failed. It says what, where the user may look at another screen by then. */
export function notifyFailure(what?: string): void {
  notify({ type: 'error', heading: 'Something went wrong', text: what });
}
