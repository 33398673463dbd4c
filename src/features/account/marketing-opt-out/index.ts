export { MarketingOptOutCheckbox } from './marketing-opt-out-checkbox';
export { useMarketingOptOut } from './use-marketing-opt-out';
