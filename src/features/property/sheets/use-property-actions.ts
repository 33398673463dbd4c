import { useSheetManager } from '@/design-system/sheet';
import { rememberWhereabouts } from '@/features/common/whereabouts';
import { useSave } from '@/features/common/saving';
import { PropertyConsentType, unTrackProperty, updatePermissions } from '@/features/property/tracking';
import { EDIT_ATTRIBUTES_TAXONOMY } from '@/features/property/vocabulary';
import { navigate, SCREEN } from '@/navigation';
import { trackEvent } from '@/services/analytics';
import { getShownUprn, showHome } from '@/services/current-user';
import { getAddressLine } from '@/services/property';
import { DynamicStorageKeys, removeItem } from '@/storage';
import { delay } from '@/utils/async';

import { PROPERTY_UPDATE_RELATIONSHIP_SHEET_ID, type PropertyActionsPayload } from './sheet-payloads';

// The sheet has to be on its way out before the next screen slides in.
const ALERTS_DELAY_MS = 100;
const FEATURES_DELAY_MS = 250;

type PropertyAction =
  'toggleAlerts' | 'editAttributes' | 'setRelationship' | 'unTrack' | 'removeRelationship';

/** Runs one action at a time. After a save that failed the sheet stays, and nothing has changed. */
export function usePropertyActions(payload: PropertyActionsPayload) {
  const { property, relationship, analytics, isMyHome, index } = payload;
  const { uprn } = property;
  const { showSheet, hideSheet } = useSheetManager();

  /** My Home decides by itself what it shows instead. */
  function leaveMyHome() {
    if (getShownUprn() === uprn) showHome(undefined);
  }

  const actions: Record<PropertyAction, () => unknown> = {
    async toggleAlerts() {
      trackEvent({ eventName: 'Click Update Tracked Property', uprn, taxonomy: analytics });
      hideSheet();
      const isStillThere = rememberWhereabouts();
      await delay(ALERTS_DELAY_MS);
      const type = PropertyConsentType.PERMISSIONS;
      if (isStillThere())
        navigate(SCREEN.PROPERTY_CONSENT_PREFERENCES, { type, property, relationship, analytics });
    },

    async editAttributes() {
      hideSheet();
      trackEvent({
        eventName: 'Click Edit Attributes',
        eventLabel: 'edit_attributes',
        eventCategory: 'Module Interaction',
        eventAction: 'click',
        uprn,
        taxonomy: EDIT_ATTRIBUTES_TAXONOMY,
      });
      const isStillThere = rememberWhereabouts();
      await delay(FEATURES_DELAY_MS);
      if (isStillThere()) navigate(SCREEN.EDIT_ATTRIBUTES_SCREEN, { uprn });
    },

    setRelationship() {
      showSheet(PROPERTY_UPDATE_RELATIONSHIP_SHEET_ID, {
        payload: { property, relationship, analytics, isMyHome },
      });
    },

    async unTrack() {
      await unTrackProperty(uprn);
      trackEvent({
        eventName: 'Untrack property',
        uprn,
        taxonomy: analytics,
        ecommerce: { uprn, price: property.saleEstimate?.currentPrice, index },
      });
      leaveMyHome();
      // If it is tracked again, its page asks for the relationship again.
      removeItem(DynamicStorageKeys.hasSeenRelationshipPrompt(uprn));
      hideSheet();
    },

    async removeRelationship() {
      const type = PropertyConsentType.RELATIONSHIP;
      const outcome = await updatePermissions({ type, uprn, relationship: null, analytics });
      leaveMyHome();
      hideSheet();
      if (outcome === 'not-tracked') return;
      trackEvent({
        eventName: 'Remove MyHome Property',
        eventAction: 'save',
        eventCategory: 'track property relationship',
        eventLabel: 'edit property relationship to undefined from homeowner',
        uprn,
        taxonomy: analytics,
      });
    },
  };

  const {
    save: run,
    isSaving,
    args,
  } = useSave(
    async (action: PropertyAction) => {
      await actions[action]();
    },
    { about: getAddressLine(property.address) },
  );

  return { run, currentAction: isSaving ? args?.[0] : undefined };
}
