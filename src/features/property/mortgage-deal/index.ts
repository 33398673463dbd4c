export { getHeading, getProgressStep, type HeadingParts } from './countdown';
export {
  getMonthsTillExpiryDateFromToday,
  getOwnedTrackedPropertyMarketGroup,
  type MarketGroup,
} from './market-group';
