import { mapBuyerDemandListing, type SimilarListing } from './similar-home';

const HOME = { latitude: 51.75, longitude: -1.25 };

const card = (listing: object, address = HOME) =>
  mapBuyerDemandListing({ uprn: '1', ...listing } as SimilarListing, address as never);

const north = (degrees: number) => ({
  location: { coordinates: { ...HOME, latitude: HOME.latitude + degrees } },
});

it.each([
  [{ pricing: { price: 250_000 } }, { price: '£250,000' }],
  [{ pricing: { price: 0 } }, { price: 'Price not available' }],
  [{ pricing: null }, { price: 'Price not available' }],
  [{ pricing: { price: undefined } }, { price: undefined }],
  [
    { totalBedrooms: 4, bathrooms: 2, livingRooms: 1 },
    { rooms: { bedrooms: 4, bathrooms: 2, livingRooms: 1 } },
  ],
  [{ propertyType: 'semi_detached' }, { propertyType: 'Semi-detached' }],
  [{ propertyType: 'terraced_bungalow' }, { propertyType: 'Terraced bungalow' }],
  [{}, { propertyType: 'Property', outcode: '', images: [], distanceText: undefined }],
  [
    { uprn: null, location: { uprn: '2', postalCode: 'OX4 3DJ' } },
    { id: '2', outcode: 'OX4' },
  ],
  [
    {
      content: [
        { type: 'floor_plan', original: 'a' },
        { type: 'property_image', original: 'b' },
        { type: 'property_image', original: null },
      ],
    },
    { images: ['b'] },
  ],
  [north(0), { distanceText: '0 Miles' }],
  [north(0.0139), { distanceText: '1 Mile' }],
  [north(0.038), { distanceText: '2.6 Miles' }],
  [{ location: { coordinates: { ...HOME, longitude: -1.15 } } }, { distanceText: '4.3 Miles' }],
  [{ location: { coordinates: { latitude: 0, longitude: 0 } } }, { distanceText: undefined }],
])('makes of %j a card with %j', (listing, expected) => {
  expect(card(listing)).toMatchObject(expected);
});
