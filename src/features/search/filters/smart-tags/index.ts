export { AmendSmartTags, SmartTags } from './smart-tags';
export { useIsAwaitingSmartTags, useSmartTags } from './use-smart-tags';
