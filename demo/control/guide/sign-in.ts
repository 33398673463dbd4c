/*
 * Lists the ways to sign in and register, with the pages that follow. The passcode, the passwords
 * and most special e-mail addresses in the hints are read from the account constants, so the text
 * changes with them. Entries for someone who is already signed in name an account; the others open
 * signed out.
 */
import { AmplitudeFlag } from '@/services/flags/amplitude-flag';

import {
  DEMO_PASSCODE,
  DEMO_PASSWORD,
  REFUSED_EMAILS,
  UNDELIVERABLE_EMAIL,
  WEAK_PASSWORD,
} from '../../world/accounts';
import { sample, type Chapter } from './chapter';

/**
 * Shared by two entries: AUTH_REFACTOR alone turns the passcode form into the one that asks for
 * the address first.
 */
const SIGN_IN = '/authentication?authenticationType=sign-in';

/**
 * On the password page authenticationType picks the form, sign-in or register.
 */
export const signInChapter: Chapter = {
  title: 'Signing in',
  screens: [
    { name: 'By passcode', address: SIGN_IN },
    { name: 'Address first', address: SIGN_IN, flags: [AmplitudeFlag.AUTH_REFACTOR] },
    { name: 'By password', address: '/password-authentication?authenticationType=sign-in' },
    { name: 'Register', address: '/password-authentication?authenticationType=register' },
    { name: 'Forgot password', address: '/forgot-password' },
    { name: 'Replace a weak password', address: sample('weak-password') },
    { name: 'Change password', address: '/change-password', account: 'owner' },
    {
      name: 'Consents after registering',
      address: '/marketing-preferences?hasMyHomeProperty=false&showFirstPartyOptIn=true',
      account: 'newcomer',
    },
    { name: 'My situation', address: '/my-situation?hasMyHomeProperty=false', account: 'newcomer' },
  ],
  hints: [
    `The passcode is always ${DEMO_PASSCODE} and the password ${DEMO_PASSWORD}. Mails are listed among the events.`,
    'Any other address registers a new account. So does Grace in Google’s account picker.',
    `${REFUSED_EMAILS.weak} has the password “${WEAK_PASSWORD}”, and must change it to sign in.`,
    `${REFUSED_EMAILS.locked} has tried too many passwords: “Address first” then sends a passcode.`,
    `${REFUSED_EMAILS.unverified} is told to reset the password.`,
    `No mail reaches ${UNDELIVERABLE_EMAIL}.`,
    'With the experiment “My situation”, new accounts and homeowner@example.com are asked about their plans.',
  ],
};
