import { fireEvent, render, screen } from '@testing-library/react-native';

import { GlobalSheetContext } from '@/design-system/sheet';
import { mapListingToMobileResult, type ListingItem } from '@/features/listing/model';
import { navigate, SCREEN } from '@/navigation';

import { PropertyAttributes } from './components/property-attributes';
import { ListingCardContainer } from './listing-card-container';
import type { ListingCardProps } from './types';

jest.mock('@/navigation', () => ({ ...jest.requireActual('@/navigation'), navigate: jest.fn() }));
jest.mock('@/features/listing/saved', () => ({ SaveListingButton: () => null }));
jest.mock('@/services/flags', () => ({
  ...jest.requireActual('@/services/flags'),
  useIsFlagOn: () => true,
}));

const home = mapListingToMobileResult({
  listingId: '7',
  title: '2 bed flat for sale',
  address: 'Mill Lane, Oxford',
  price: '£350,000',
  features: [{ iconId: 'bed', content: 2 }],
  tags: [{ content: 'Chain free' }, { content: 'Shared ownership' }],
  highlights: [{ label: 'South-facing' }],
  gallery: ['a.jpg', 'b.jpg'],
  branch: { logoUrl: 'lyle.png' },
  sizeSqft: 700,
});

const sheets = { showSheet: jest.fn(), hideSheet: jest.fn() };
const qualified = (qualifierLabel: string) => ({ pricing: { ...home.pricing, qualifierLabel } });

function renderCard(listing: Partial<ListingItem>, props: Partial<ListingCardProps> = {}) {
  render(
    <GlobalSheetContext value={sheets}>
      <ListingCardContainer listing={{ ...home, ...listing }} {...props} />
    </GlobalSheetContext>,
  );
}

beforeEach(() => jest.clearAllMocks());

test.each<[string, Partial<ListingItem>, Partial<ListingCardProps>, shown: string[], absent: string[]]>([
  [
    'a plain home',
    {},
    {},
    ['£350,000', 'Mill Lane, Oxford', 'CHAIN FREE', '~ 700 sq ft'],
    ['SHARED OWNERSHIP', 'Shared ownership', '1/1'],
  ],
  ["a developer's home", { agent: { ...home.agent, isDeveloper: true } }, {}, ['Shared ownership'], []],
  ['a guide price', qualified('Guide price'), {}, ['Guide price', '£350,000'], []],
  ['no usable price', qualified('POA'), {}, ['Price coming soon'], ['POA', '£350,000']],
  ['a studio', { attributes: { bathrooms: 1 } }, {}, ['~ 700 sq ft'], []],
  ['a size without rooms', { attributes: {} }, {}, [], ['~ 700 sq ft']],
  ['a premium home', { isPremium: true }, {}, ['PREMIUM'], ['South-facing']],
  [
    'a premium home in full',
    { isPremium: true, isFeatured: true },
    { form: 'result' },
    ['PREMIUM', 'South-facing', '1/2'],
    ['FEATURED'],
  ],
  [
    'a home to rent that has just been reduced',
    { flag: 'Reduced', availableFrom: '1st Aug 2099' },
    { form: 'result' },
    ['REDUCED', 'Available from 1st Aug 2099'],
    ['Available immediately'],
  ],
  ['a new home', { flag: 'Just added' }, { form: 'new-home' }, ['NEW BUILD'], ['JUST ADDED', 'CHAIN FREE']],
  [
    'a small card',
    { isFeatured: true },
    { form: 'small', scarcityLabel: 'hotProperty' },
    ['2 bed flat for sale'],
    ['FEATURED', 'Mill Lane, Oxford', 'Hot property'],
  ],
])('draws %s', (_, listing, props, shown, absent) => {
  renderCard(listing, props);
  expect([...shown, ...absent].filter((text) => screen.queryByText(text))).toEqual(shown);
});

test.each<[string, Partial<ListingItem>, Partial<ListingCardProps>, unknown[]]>([
  [
    'opens its listing',
    { featuredType: 'f' },
    {},
    [[SCREEN.LISTING_DETAILS, { listingId: '7', featuredType: 'f' }]],
  ],
  ['does nothing once expired', { isExpired: true }, {}, []],
  [
    'opens an expired listing in My Home',
    { isExpired: true },
    { listingScreenType: 'my-home' },
    [[SCREEN.MY_HOME_LISTING_CARD, { listingId: '7' }]],
  ],
])('a press %s', (_, listing, props, destinations) => {
  const onPress = jest.fn();
  renderCard(listing, { ...props, onPress });
  fireEvent.press(
    screen.getByLabelText(
      '£350,000, 2 bed flat for sale, Mill Lane, Oxford, 2 bedrooms, Floor area approximately 700 sq ft',
    ),
  );

  expect(jest.mocked(navigate).mock.calls).toEqual(destinations);
  expect(onPress).toHaveBeenCalledTimes(destinations.length);
});

test('shows by a logo whose home it is', () => {
  renderCard({});
  expect(screen.getByTestId('listing-card-agent-logo')).toBeOnTheScreen();
});

test('below the first of two photos, a premium home in full shows only the other one', () => {
  renderCard({ isPremium: true }, { form: 'result' });
  expect(screen.getAllByTestId('grouped-image')).toHaveLength(1);
});

test('a press on a photo opens the listing too', () => {
  renderCard({}, { form: 'result' });
  fireEvent.press(screen.getAllByTestId('carousel-image')[0]!);
  expect(navigate).toHaveBeenCalledWith(SCREEN.LISTING_DETAILS, expect.objectContaining({ listingId: '7' }));
});

test('a kind of match that the server has come to know since shows no pill', () => {
  const semanticKeywordsMatch = { score: 1, matchQuality: 'GOOD' as 'GREAT', keywords: [] };
  renderCard({ semanticKeywordsMatch }, { showSemanticMatchIndicator: true });
  expect(screen.queryByText(/match/)).toBeNull();
});

test('explains a match without opening the listing', () => {
  const semanticKeywordsMatch = { score: 1, matchQuality: 'PARTIAL' as const, keywords: [] };
  renderCard({ tags: [], semanticKeywordsMatch }, { showSemanticMatchIndicator: true });
  fireEvent.press(screen.getByText('Partial match'));

  expect(sheets.showSheet).toHaveBeenCalledWith('semantic-match-indicator-action-sheet', {
    title: 'Partial match',
    payload: { matchType: 'PARTIAL' },
  });
  expect(navigate).not.toHaveBeenCalled();
});

test('TalkBack reads a count once, and each text whose label does not say it', () => {
  const attributes = { propertyType: 'FLAT', bedrooms: 4 };
  render(<PropertyAttributes attributes={attributes} floorArea={{ value: 65, unitsLabel: 'sq. m' }} />);
  const isRead = (text: string) => screen.getByText(text).props.importantForAccessibility !== 'no';
  expect(['Flat', '4', '65 sq. m'].map(isRead)).toEqual([true, false, true]);
});
