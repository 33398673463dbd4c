import { SCREEN } from '@/navigation';
import { HOME_DETAILS, testFailedFields } from '@test/failed-fields';

testFailedFields([
  {
    name: 'the Sell tab',
    account: 'owner',
    route: SCREEN.MY_HOME,
    halves: ['myHomeProperty', 'myHomeHistory', 'personalisedEstimate', 'buyerDemandData'],
    harmless: ['Property.saleEstimate', 'BucketStatsV2.impressionsMonthlyPercentageChange'],
  },
  {
    name: 'the Local Area tab',
    account: 'owner',
    route: SCREEN.MY_HOME,
    params: { initialTab: 'Local Area' },
    halves: ['myHomeProperty'],
    harmless: ['Property.saleEstimate', ...HOME_DETAILS],
  },
  {
    name: 'the market potential report',
    account: 'newcomer',
    route: SCREEN.BUYER_DEMAND,
    params: { uprn: '105' },
    halves: ['getPropertyInsightsAndMatchedAgents', 'getSortedListings', 'personalisedEstimate'],
  },
]);
