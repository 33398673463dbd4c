import { SCREEN } from '@/navigation';
import { HOME_DETAILS, testFailedFields } from '@test/failed-fields';

testFailedFields([
  {
    name: 'the list of tracked homes',
    account: 'owner',
    route: SCREEN.HOUSE_PRICES_HOME,
    halves: ['housePricesTrackedProperties'],
    // A card reads "Unavailable" in both cases, and may leave out its last sale.
    harmless: [
      ...HOME_DETAILS,
      ...['Property.saleEstimate', 'SaleEstimate.currentPrice'],
      ...['Property.history', 'PropertyHistory.historicSales'],
    ],
  },
  {
    name: 'the map of sold prices',
    account: 'owner',
    route: SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH,
    params: { geoSuggestion: { geoIdentifier: 'oxford', geoLabel: 'Oxford' } },
    halves: ['propertiesSearchResults'],
    harmless: [
      ...HOME_DETAILS,
      // That something went wrong is said of an answer without homes, too.
      ...['PropertiesSearchConnection.edges', 'PropertyEdge.node'],
      // These bring the photos.
      'PropertyHistory.historicListings',
    ],
  },
]);
