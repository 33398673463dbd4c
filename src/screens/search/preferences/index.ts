export { AddTagsActionSheetContent } from './components/add-tags-sheet';
export {
  SMART_TAG_TOOLTIP_ACTION_SHEET_ID,
  SmartTagTooltipActionSheetContent,
} from './components/smart-tag-tooltip-sheet';
export { TagTierActionSheetContent } from './components/tag-tier-sheet';
export { SearchPreferencesScreen } from './search-preferences-screen';
