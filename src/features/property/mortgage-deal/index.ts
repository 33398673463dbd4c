export { getHeading, getProgressStep } from './countdown';
export { getMonthsTillExpiryDateFromToday, getOwnedTrackedPropertyMarketGroup } from './market-group';
