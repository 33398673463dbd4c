export { ListingReportScreen } from './listing-report-screen';
