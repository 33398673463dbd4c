/*
 * Lists the account tab and the pages that open over it in the root stack. A row ties a route to
 * its screen, its header, the experiment it depends on and what an address may tell it. The names
 * given to `late` match the exports of `late.ts` beside this file, so a screen is renamed in both.
 */
import { SCREEN, TABS } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';

import { late } from '../../late-code';
import { oneOf, text } from '../address-fields';
import { IN_MEMORY, withBack, type Area } from '../area';

/**
 * Neither field of the feedback form is optional: `category=bug&title=Map` is read as both
 * parameters, while `category=other` or a missing title makes `readFields` return nothing. An
 * empty title still counts as text. The three notification pages share one flag, so they come and
 * go together.
 */
export const ACCOUNT_AREA = {
  tabs: {
    [SCREEN.ACCOUNT]: { screen: late('AccountScreen') },
  },
  root: {
    [SCREEN.ACCOUNT_DELETION]: {
      screen: late('AccountDeletionScreen'),
      options: withBack('Delete your account'),
      tab: TABS.ACCOUNT,
    },
    [SCREEN.APPEARANCE]: {
      screen: late('AppearanceScreen'),
      options: withBack('Appearance'),
      flag: AmplitudeFlag.DARK_MODE,
      tab: TABS.ACCOUNT,
    },
    [SCREEN.CHANGE_EMAIL_SCREEN]: {
      screen: late('ChangeEmailScreen'),
      options: withBack('Change your email'),
      tab: TABS.ACCOUNT,
    },
    [SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN]: {
      screen: late('AccountChangeEmailVerificationScreen'),
      address: IN_MEMORY,
      tab: TABS.ACCOUNT,
    },
    [SCREEN.FEEDBACK]: {
      screen: late('FeedbackScreen'),
      options: withBack('Share your feedback'),
      tab: TABS.ACCOUNT,
    },
    [SCREEN.FEEDBACK_FORM]: {
      screen: late('FeedbackFormScreen'),
      address: { category: oneOf('bug', 'usability', 'feature'), title: text },
      tab: TABS.ACCOUNT,
    },
    [SCREEN.MARKETING_PREFERENCES_SETTINGS]: {
      screen: late('MarketingPreferencesSettingsScreen'),
      options: withBack('Your marketing preferences'),
      tab: TABS.ACCOUNT,
    },
    [SCREEN.NOTIFICATION_PREFERENCES]: {
      screen: late('NotificationPreferencesScreen'),
      options: withBack('Notification preferences'),
      flag: AmplitudeFlag.NOTIFICATION_CENTRE,
      tab: TABS.ACCOUNT,
    },
    [SCREEN.SAVED_SEARCH_NOTIFICATIONS]: {
      screen: late('SavedSearchNotificationsScreen'),
      options: withBack('Saved search updates'),
      flag: AmplitudeFlag.NOTIFICATION_CENTRE,
      tab: TABS.ACCOUNT,
    },
    [SCREEN.MY_HOME_NOTIFICATIONS]: {
      screen: late('MyHomeNotificationsScreen'),
      options: withBack('My Home updates'),
      flag: AmplitudeFlag.NOTIFICATION_CENTRE,
      tab: TABS.ACCOUNT,
    },
  },
} satisfies Area;
