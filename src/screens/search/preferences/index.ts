export { ADD_TAGS_ACTION_SHEET_ID, AddTagsActionSheetContent } from './components/add-tags-sheet';
export {
  SMART_TAG_TOOLTIP_ACTION_SHEET_ID,
  SmartTagTooltipActionSheetContent,
} from './components/smart-tag-tooltip-sheet';
export { TAG_TIER_ACTION_SHEET_ID, TagTierActionSheetContent } from './components/tag-tier-sheet';
export { SearchPreferencesScreen } from './search-preferences-screen';
