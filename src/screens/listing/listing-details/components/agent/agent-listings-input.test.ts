import { getAgentListingsInput } from './agent-listings-input';

const HOME = { listingId: 1, price: '£1', title: 'Flat', address: 'Oxford', listingUris: { detail: '/1' } };

test.each([
  [15, 'sale', '15 properties for sale'],
  [1, 'rent', '1 property to rent'],
  [0, 'sale', null],
])('%d homes for %s', (total, transactionType, title) => {
  expect(getAgentListingsInput({ total, transactionType })).toEqual({ title, listings: [] });
});

test('incomplete homes are left out; a card takes the second size and the last count of each room', () => {
  const features = [
    { iconId: 'bed', content: '2' },
    { iconId: 'bed', content: '3' },
    { iconId: 'bed', content: '' },
    { iconId: 'bath', content: '2' },
    { iconId: 'chair', content: '1' },
    { iconId: 'pool', content: '1' },
  ];
  const input = getAgentListingsInput({
    listings: [
      { ...HOME, listingUris: null },
      { ...HOME, price: '' },
      { ...HOME, features, image: { responsiveImgList: [{ src: 'small' }, { src: 'medium' }] } },
      { ...HOME, listingId: '2', image: { responsiveImgList: [{ src: 'small' }] } },
    ],
  });

  expect(input?.listings).toMatchObject([
    {
      listingId: '1',
      image: { src: 'medium' },
      amenities: { bedrooms: '3', bathrooms: '2', livingRooms: '1' },
    },
    { listingId: '2', image: { src: undefined } },
  ]);
});
