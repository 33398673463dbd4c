export { PropertyActionsActionSheetContent } from './property-actions-sheet';
export { PropertyRelationshipActionSheetContent } from './relationship-sheet';
export {
  PROPERTY_ACTIONS_SHEET_ID,
  PROPERTY_UPDATE_RELATIONSHIP_SHEET_ID,
  type PropertyActionsPayload,
  type RelationshipPayload,
} from './sheet-payloads';
