import { getListingImages } from './property-card-model';

const photo = (medium: string) => ({ __typename: 'HistoricImage', medium });

test('a sold home shows the photos of its first past listing that has pictures, and no other kind of picture', () => {
  const historicListings = [
    { images: [] },
    { images: [null, { __typename: 'OtherImage' }, photo('front'), photo('garden')] },
    { images: [photo('older')] },
  ];
  expect(getListingImages({ history: { historicListings } as never })).toEqual(['front', 'garden']);
});
