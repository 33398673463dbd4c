export { PropertyActionsActionSheetContentContainer } from './property-actions-sheet';
export { PropertyUpdateRelationshipActionSheetContainerContent } from './relationship-sheet';
export { PROPERTY_ACTIONS_SHEET_ID, PROPERTY_UPDATE_RELATIONSHIP_SHEET_ID } from './sheet-payloads';
