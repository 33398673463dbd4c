import { IMAGE_CDN_URL } from '@/config';

import { mapListingDataToListingItem } from './map-listing-data';
import { mapListingToMobileResult, type SearchResultListing } from './map-search-listing';
import { extractRegularIds, mapGqlToRest } from './map-search-reply';

/** What a listing and its item say alike. */
const FACTS = {
  title: '2 bed flat',
  address: 'Lime Walk',
  isPremium: true,
  availableFrom: '1 May',
  flag: 'Reduced',
  sizeSqft: 900,
  shortPriceTitle: '£450k',
  lastPublishedDate: '2026-05-01',
  transactionType: 'RENT',
};

describe('a listing of a search', () => {
  test.each<[string, SearchResultListing, object]>([
    [
      'nothing',
      {},
      {
        listingId: '',
        imageUris: [],
        agent: { branchId: '', logoUri: '' },
        attributes: { bedrooms: 0, bathrooms: 0, livingRooms: 0 },
        pricing: { value: 0, label: '' },
        isFeatured: false,
        location: undefined,
        sizeSqft: null,
      },
    ],
    ['a rent', { price: '£1,500 pcm' }, { pricing: { value: 1500, label: '£1,500 pcm' } }],
    ['no figure', { price: 'POA' }, { pricing: { value: NaN, label: 'POA' } }],
    [
      'rooms, one of them twice',
      {
        features: [
          { iconId: 'bed', content: 2 },
          { iconId: 'bath', content: 2 },
          { iconId: 'chair', content: 1 },
          { iconId: 'bed', content: 3 },
        ],
      },
      { attributes: { bedrooms: 3, bathrooms: 2, livingRooms: 1 } },
    ],
    [
      'pictures',
      { image: { src: 'https://x/main.jpg' }, gallery: ['a.jpg', 'https://x/b.jpg'] },
      { imageUris: ['https://x/main.jpg', `${IMAGE_CDN_URL}/645/430/a.jpg`, 'https://x/b.jpg'] },
    ],
    [
      'a place on the meridian',
      { location: { coordinates: { latitude: 51, longitude: 0 } } },
      { location: { coordinates: { latitude: 51, longitude: 0 } } },
    ],
    ['an agent', { branch: { logoUrl: 'lyle.png' } }, { agent: { logoUri: 'lyle.png' } }],
    ['half a place', { location: { coordinates: { latitude: 51 } } }, { location: undefined }],
    ['a featured type', { featuredType: 'featured' }, { isFeatured: true, featuredType: 'featured' }],
    ['facts of its own', FACTS, FACTS],
  ])('with %s', (_, listing, item) => {
    expect(mapListingToMobileResult(listing)).toMatchObject(item);
  });
});

describe('the reply of a search', () => {
  test('is complete even when the server sends nothing', () => {
    expect(mapGqlToRest({}, 3)).toEqual({
      analyticsTaxonomy: { outcodes: [] },
      listings: { regular: [], featured: [], extended: [] },
      geoData: { radius: null },
      pagination: { totalResults: 0, totalResultsWasLimited: false, pageNumber: 3 },
    });
    expect(mapGqlToRest({}, NaN).pagination.pageNumber).toBe(1);
  });

  test.each([
    [
      [-1.2, 51.7],
      [-1.2, 51.7],
    ],
    [[-1.2], undefined],
    [[1, 2, 3], undefined],
  ])('keeps the centre %j as %j', (coordinates, kept) => {
    expect(mapGqlToRest({ geoData: { coordinates } }, 1).geoData.coordinates).toEqual(kept);
  });

  test('keeps the items of earlier pages identical', () => {
    const first = { listingId: '1' };
    const onePage = mapGqlToRest({ listings: { regular: [first] } }, 1);
    const twoPages = mapGqlToRest({ listings: { regular: [first, { listingId: '2' }] } }, 2);
    expect(twoPages.listings.regular?.[0]).toBe(onePage.listings.regular?.[0]);
  });

  test('gives the ids that are numbers', () => {
    const regular = ['123', 'x', '', '123'].map((listingId) => ({ listingId }));
    expect(extractRegularIds(mapGqlToRest({ listings: { regular } }, 1))).toEqual([123, 123]);
  });
});

test("maps a listing's own record, leaving out rooms that it does not have", () => {
  const item = mapListingDataToListingItem({
    listingId: '7',
    publicationStatus: 'Expired',
    statusSummary: { __typename: 'Label', label: 'Sold subject to contract' },
    displayAddress: 'Lime Walk',
    counts: { numBedrooms: 3, numBathrooms: 2, numLivingRooms: 0 },
    branch: { branchId: 12, name: 'Lyle', phone: '020 7946 0001', logoUrl: 'lyle.png' },
    branchV2: { isDeveloper: true },
    imagePreview: { src: 'front.jpg' },
    pricing: { internalValue: 5, label: '£5', priceQualifierLabel: 'Guide price' },
  });

  expect(item.attributes).toEqual({ bedrooms: 3, bathrooms: 2 });
  expect(item).toMatchObject({
    isExpired: true,
    publicationStatus: 'Expired',
    statusSummary: { label: 'Sold subject to contract' },
    imageUris: ['front.jpg'],
    address: 'Lime Walk',
    agent: {
      isDeveloper: true,
      branchId: '12',
      branchName: 'Lyle',
      phone: '020 7946 0001',
      logoUri: 'lyle.png',
    },
    pricing: { value: 5, label: '£5', qualifierLabel: 'Guide price', qualifier: '' },
  });
});
