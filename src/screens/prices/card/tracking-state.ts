import type { PropertyCardModel } from '@/features/property/model';
import { PropertyConsentType } from '@/features/property/tracking';
import { navigate, SCREEN } from '@/navigation';
import type { Taxonomy } from '@/services/analytics';

export const OPT_IN_TOOLTIP_ID = 'property-opt-in-tracking';

export function getTrackingState({ trackedProperty }: PropertyCardModel) {
  return {
    isTracked: trackedProperty?.isTracked ?? false,
    hasPermissions: trackedProperty?.permissions?.hasPermissions ?? false,
    relationship: trackedProperty?.relationship ?? null,
  };
}

/** Whether no part of it has failed: that is undefined, and would pass for untracked, or for a home without alerts. */
export function isTrackingKnown({ trackedProperty }: PropertyCardModel): boolean {
  if (!trackedProperty) return trackedProperty === null;
  const { permissions, relationship } = trackedProperty;
  return permissions !== undefined && relationship !== undefined;
}

/** Offers to track the property or, once it is tracked, its alerts. That screen sees to signing in. */
export function openConsentScreen(property: PropertyCardModel, analytics: Taxonomy): void {
  const { isTracked, relationship } = getTrackingState(property);
  const type = isTracked ? PropertyConsentType.PERMISSIONS : PropertyConsentType.TRACK_PROPERTY;
  navigate(SCREEN.PROPERTY_CONSENT_PREFERENCES, { type, property, relationship, analytics });
}
