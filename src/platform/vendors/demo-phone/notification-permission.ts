type Answer = 'AUTHORIZED' | 'DENIED';

const KEY = 'quarvo/phone/notification-permission';

/** The stand-in phone's setting. It is read afresh each time, because /demo changes it too. */
export const demoNotificationPermission = {
  get(): Answer | 'NOT_DETERMINED' {
    const stored = localStorage.getItem(KEY);
    return stored === 'AUTHORIZED' || stored === 'DENIED' ? stored : 'NOT_DETERMINED';
  },
  set: (answer: Answer) => localStorage.setItem(KEY, answer),
};
