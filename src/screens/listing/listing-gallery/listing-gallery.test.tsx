import { fireEvent, screen } from '@testing-library/react-native';

import { SCREEN, type ListingDetailsGalleryRouteParams } from '@/navigation';
import { renderScreen } from '@test/render-screen';

import { getGalleryTabs } from './gallery-tabs';

jest.useFakeTimers();

const propertyImage = [{ filename: 'front.jpg' }];
const content = { floorPlan: [{ original: 'plan.png' }, { original: null }] };
const location = { coordinates: { latitude: 51, longitude: -1 } };

/** What only the page of that tab shows. A page is drawn once its tab has been opened. */
const PAGES = {
  Images: () => screen.queryByLabelText('Image 1 of 1'),
  'Floor plans': () => screen.queryByTestId('listing-details-gallery-screen-floorplans-tab'),
  Map: () => screen.queryByTestId('static-map'),
  'Street view': () => screen.queryByText('Street view isn’t available'),
};

function open(listingDetails: object, initialTab?: ListingDetailsGalleryRouteParams['initialTab']) {
  return renderScreen(SCREEN.LISTING_DETAILS_GALLERY, {
    listingDetails,
    initialTab,
  } as ListingDetailsGalleryRouteParams);
}

test.each([
  [
    'floor plan images',
    { content, floorPlan: { pdf: [] } },
    [{ floorPlans: { type: 'image', uris: ['plan.png'] } }],
  ],
  [
    'PDF files, which win over images',
    { content, floorPlan: { pdf: [{ original: 'plan.pdf' }] } },
    [{ floorPlans: { type: 'pdf', uris: [{ original: 'plan.pdf', caption: '' }] } }],
  ],
  ['media without addresses', { propertyImage: [{}], content: { floorPlan: [{}] } }, []],
  ['a place', { location }, [{ key: 'Map' }, { key: 'Street view' }]],
  ['an unknown place', { location: { coordinates: { latitude: 51, longitude: 0 } } }, []],
])('the tabs of a listing with %s', (_name, listing, tabs) => {
  expect(getGalleryTabs(listing)).toMatchObject(tabs);
});

test.each([
  ['Floor plans', 'Floor plans', { content }],
  ['Map', 'Images', { content }],
  ['Map', 'Map', { location }],
] as const)('asked for %s, it opens on %s (%#)', async (initialTab, name, media) => {
  await open({ propertyImage, ...media }, initialTab);
  expect(screen.getByRole('tab', { name })).toBeSelected();
  expect(PAGES[name]()).toBeOnTheScreen();
});

test('a press on another tab opens it with its own page', async () => {
  await open({ propertyImage, content, location });
  for (const name of ['Floor plans', 'Map', 'Street view'] as const) {
    expect(PAGES[name]()).toBeNull();
    fireEvent.press(screen.getByRole('tab', { name }));
    expect(screen.getByRole('tab', { name })).toBeSelected();
    expect(PAGES[name]()).toBeOnTheScreen();
  }
});

test('a listing with nothing to show has the placeholder picture, and without an agent nobody to write to', async () => {
  await open({ title: 'Bare', branchV2: null, analyticsTaxonomy: {} });
  expect(screen.queryByLabelText('Email agent')).toBeNull();
  expect(screen.getByLabelText('No images available')).toBeOnTheScreen();
  expect(screen.queryByRole('tab')).toBeNull();
});
