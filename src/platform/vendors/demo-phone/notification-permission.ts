import { phoneStore } from './phone-store';

type Answer = 'AUTHORIZED' | 'DENIED';

/** The stand-in phone's setting. */
export const demoNotificationPermission = {
  get(): Answer | 'NOT_DETERMINED' {
    const stored = phoneStore.getString('notification-permission');
    return stored === 'AUTHORIZED' || stored === 'DENIED' ? stored : 'NOT_DETERMINED';
  },
  set: (answer: Answer) => phoneStore.set('notification-permission', answer),
};
