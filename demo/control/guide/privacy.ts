/*
 * Lists the consent, privacy settings and terms pages, which open by plain path while signed out.
 */
import type { Chapter } from './chapter';

export const privacyChapter: Chapter = {
  title: 'Privacy',
  screens: [
    { name: 'Consent', address: '/privacy' },
    { name: 'Privacy settings', address: '/privacy-settings?isOnboardingFlow=false' },
    { name: 'Terms of use', address: '/legal?path=terms' },
  ],
};
