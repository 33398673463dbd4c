export { getAgentValuationUrl } from './agent-valuation-url';
export type { EquityRecord, MyHomeProperty } from './records';
export {
  BASE_TAXONOMY,
  EDIT_ATTRIBUTES_TAXONOMY,
  HOME_EQUITY_TAXONOMY,
  NUSK_TAXONOMY,
  TAB_TAXONOMY,
} from './taxonomies';
