export { AmendSmartTags, SmartTags } from './smart-tags';
export { useSmartTags } from './use-smart-tags';
