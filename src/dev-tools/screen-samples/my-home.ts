import { PROPERTY_ACTIONS_SHEET_ID, PROPERTY_UPDATE_RELATIONSHIP_SHEET_ID } from '@/features/property/sheets';
import { BASE_TAXONOMY } from '@/features/property/vocabulary';
import { navigate, SCREEN } from '@/navigation';
import { pushClient } from '@/platform/vendors/push';
import { showNotificationNudge } from '@/screens/my-home/push-nudge';
import { fetchProperty } from '@/services/property';

import type { Samples } from './types';

async function loadProperty(uprn: string) {
  const property = (await fetchProperty(uprn))?.property;
  if (!property) throw new Error(`The demo has no property ${uprn}`);
  return { property, relationship: property.trackedProperty?.relationship, analytics: BASE_TAXONOMY };
}

async function openConsent(
  uprn: string,
  type: 'track-property' | 'update-property-permissions',
  isMyHome = false,
) {
  navigate(SCREEN.PROPERTY_CONSENT_PREFERENCES, { ...(await loadProperty(uprn)), type, isMyHome });
}

export const myHomeSamples: Samples = {
  'home-equity': () => navigate(SCREEN.HOME_EQUITY, { uprn: '105' }),
  'equity-calculator': () => {
    navigate(SCREEN.HOME_EQUITY, { uprn: '105' });
    navigate(SCREEN.EQUITY_CALCULATOR, { uprn: '105' });
  },
  'add-my-home': () => openConsent('150', 'track-property', true),
  'track-property': () => openConsent('151', 'track-property'),
  'property-alerts': () => openConsent('105', 'update-property-permissions'),
  'property-actions-action-sheet': async ({ showSheet }) =>
    showSheet(PROPERTY_ACTIONS_SHEET_ID, {
      payload: { ...(await loadProperty('100')), hasPermissions: true },
    }),
  'property-update-relationship-action-sheet': async ({ showSheet }) =>
    showSheet(PROPERTY_UPDATE_RELATIONSHIP_SHEET_ID, { payload: await loadProperty('100') }),
  'estimates-info': () =>
    navigate(SCREEN.INFO, { title: 'About Quarvo Estimates', type: 'estimates-calculation' }),
  'buyer-demand-info': () =>
    navigate(SCREEN.INFO, { title: 'How we measure sale potential', type: 'buyer-demand-info' }),
  'push-notification-nudge': async (sheets) => {
    const uprn = '104';
    const property = (await fetchProperty(uprn))?.property;
    showNotificationNudge(sheets, {
      uprn,
      outcode: property?.address?.postcode?.split(' ')[0] ?? '',
      currentPropertyPermissionIds: property?.trackedProperty?.permissions?.ids ?? [],
      authorizationStatus: await pushClient.getStatus(),
    });
  },
};
