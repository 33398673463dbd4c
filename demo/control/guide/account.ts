import { AmplitudeFlag } from '@/services/flags/amplitude-flag';

import { DEMO_PASSCODE, UNDELIVERABLE_EMAIL } from '../../world/accounts';
import { sample, type Chapter } from './chapter';

const { DARK_MODE, NEW_SEARCH_SCREEN_V3, NOTIFICATION_CENTRE } = AmplitudeFlag;

const feedbackForm = (category: string, title: string) =>
  `/feedback-form?category=${category}&title=${encodeURIComponent(title)}`;

export const accountChapter: Chapter = {
  title: 'Account',
  screens: [
    { name: 'Signed out', address: '/account' },
    {
      name: 'With every row',
      address: '/account',
      account: 'owner',
      flags: [DARK_MODE, NEW_SEARCH_SCREEN_V3, NOTIFICATION_CENTRE],
    },
    { name: 'Appearance', address: '/appearance', flags: [DARK_MODE] },
    { name: 'Change email', address: '/change-email', account: 'owner' },
    { name: 'Verify the new email', address: sample('verify-email'), account: 'owner' },
    { name: 'Marketing preferences', address: '/marketing-preferences-settings', account: 'owner' },
    {
      name: 'Notifications, several homes',
      address: '/notification-preferences',
      account: 'owner',
      flags: [NOTIFICATION_CENTRE],
    },
    {
      name: 'Notifications, one home',
      address: '/notification-preferences',
      account: 'homeowner',
      flags: [NOTIFICATION_CENTRE],
    },
    {
      name: 'Saved search updates',
      address: '/saved-search-notifications',
      account: 'collector',
      flags: [NOTIFICATION_CENTRE],
    },
    {
      name: 'My Home updates',
      address: '/my-home-notifications',
      account: 'landlord',
      flags: [NOTIFICATION_CENTRE],
    },
    { name: 'Feedback', address: '/feedback' },
    { name: 'Report a bug', address: feedbackForm('bug', 'Report a bug') },
    { name: 'Request a feature', address: feedbackForm('feature', 'Request a feature') },
    { name: 'Delete an account', address: '/account-deletion', account: 'apple' },
  ],
  hints: [
    `A new email address is confirmed with the passcode ${DEMO_PASSCODE}; none can be sent to ${UNDELIVERABLE_EMAIL}.`,
    'Feedback, the deletion mail and the request for a rating appear in the list of events.',
    'Ten presses on the logo above the version show the anonymous id that support asks for.',
    'Signed in, five presses on the heading “Account” bring up a button. It opens the design inspector, which lists the tokens and tells what any component is made of.',
  ],
};
