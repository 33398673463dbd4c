export { getHeading, getProgressStep } from './countdown';
export { getOwnedTrackedPropertyMarketGroup } from './market-group';
