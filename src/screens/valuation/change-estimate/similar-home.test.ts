import { mapBuyerDemandListing, type SimilarListing } from './similar-home';

test('a similar home tells its kind, its price and how far it is from one’s own', () => {
  const listing = {
    uprn: '8',
    propertyType: 'semi_detached',
    pricing: { price: 250_000 },
    location: { postalCode: 'OX4 1AA', coordinates: { latitude: 51.75, longitude: -1.21 } },
  } as SimilarListing;
  const own = { latitude: 51.76, longitude: -1.25 } as Parameters<typeof mapBuyerDemandListing>[1];

  expect(mapBuyerDemandListing(listing, own)).toMatchObject({
    id: '8',
    propertyType: 'Semi-detached',
    outcode: 'OX4',
    price: '£250,000',
    distanceText: '1.8 Miles',
  });
});
