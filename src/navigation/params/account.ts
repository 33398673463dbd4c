import type { SCREEN } from '../screen';

export type AccountParams = {
  [SCREEN.PRIVACY]: undefined;
  [SCREEN.PRIVACY_SETTINGS]: { isOnboardingFlow: boolean };
  [SCREEN.LEGAL_SCREEN]: { path: 'privacy' | 'terms' };
  [SCREEN.ACCOUNT_DELETION]: undefined;
  [SCREEN.APPEARANCE]: undefined;
  [SCREEN.CHANGE_PASSWORD_SCREEN]: undefined;
  [SCREEN.CHANGE_EMAIL_SCREEN]: undefined;
  [SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN]: { oldEmail: string; newEmail: string };
  [SCREEN.FEEDBACK]: undefined;
  [SCREEN.FEEDBACK_FORM]: { category: 'bug' | 'usability' | 'feature'; title: string };
  [SCREEN.MARKETING_PREFERENCES]: { hasMyHomeProperty: boolean; showFirstPartyOptIn?: boolean };
  [SCREEN.MARKETING_PREFERENCES_SETTINGS]: undefined;
  [SCREEN.MY_SITUATION]: { hasMyHomeProperty: boolean };
  [SCREEN.NOTIFICATION_PREFERENCES]: undefined;
  [SCREEN.SAVED_SEARCH_NOTIFICATIONS]: undefined;
  [SCREEN.MY_HOME_NOTIFICATIONS]: undefined;
  [SCREEN.SEARCH_PREFERENCES]: undefined;
};
