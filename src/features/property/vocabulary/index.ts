export { getAgentValuationUrl } from './agent-valuation-url';
export type { EquityRecord, MyHomeProperty } from './records';
export { isValidTabName, TAB_NAME, type TabName } from './tabs';
export {
  BASE_TAXONOMY,
  EDIT_ATTRIBUTES_TAXONOMY,
  HOME_EQUITY_TAXONOMY,
  NUSK_TAXONOMY,
  TAB_TAXONOMY,
} from './taxonomies';
