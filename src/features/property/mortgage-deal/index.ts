export { getHeading, getProgressStep } from './countdown';
export {
  getMonthsTillExpiryDateFromToday,
  getOwnedTrackedPropertyMarketGroup,
  type MarketGroup,
} from './market-group';
