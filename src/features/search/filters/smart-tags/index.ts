export { getSmartTagsOptions } from './get-smart-tags-options';
export { AmendSmartTags, SmartTags } from './smart-tags';
export { useSmartTags } from './use-smart-tags';
