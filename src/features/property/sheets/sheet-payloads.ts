import type { PropertyListItemFragment, TrackedPropertyRelationship } from '@/graphql';
import type { Taxonomy } from '@/services/analytics';

export const PROPERTY_ACTIONS_SHEET_ID = 'property-actions-action-sheet';
export const PROPERTY_UPDATE_RELATIONSHIP_SHEET_ID = 'property-update-relationship-action-sheet';

export type RelationshipPayload = {
  property: Pick<PropertyListItemFragment, 'uprn' | 'trackedProperty'>;
  relationship?: TrackedPropertyRelationship | null;
  /** The opener's taxonomy, sent with the sheet's events. */
  analytics: Taxonomy;
  isMyHome?: boolean;
};

export type PropertyActionsPayload = Omit<RelationshipPayload, 'property'> & {
  property: RelationshipPayload['property'] & {
    address: { fullAddress: string | null } | null;
    saleEstimate?: { currentPrice: number | null } | null;
  };
  hasPermissions: boolean;
  /** The property's position in the opener's list. */
  index?: number;
};

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [PROPERTY_ACTIONS_SHEET_ID]: PropertyActionsPayload;
    [PROPERTY_UPDATE_RELATIONSHIP_SHEET_ID]: RelationshipPayload;
  }
}
