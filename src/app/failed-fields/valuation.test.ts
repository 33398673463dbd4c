import { fireEvent, screen } from '@testing-library/react-native';

import { SCREEN } from '@/navigation';
import { chooseFromPicker } from '@test/choose-from-picker';
import { passTime } from '@test/pass-time';
import { testFailedFields } from '@test/failed-fields';
import { typeInto } from '@test/type-into';

const UPRN = '105';

async function press(...texts: (string | RegExp)[]) {
  for (const text of texts) {
    const [control] = screen.queryAllByText(text);
    if (control) fireEvent.press(control);
    // A save reads the home first.
    for (let request = 0; request < 3; request++) await passTime(350);
  }
}

async function findAgents() {
  const type = (label: string, text: string) => typeInto(screen.getByLabelText(label), text);
  type('Your postcode', 'AB1 2CD');
  await press('Select address');
  // Offline there is none.
  if (!screen.queryByLabelText(/^Your address, /)) return;
  chooseFromPicker('Your address', '1 Meadow Close, Oxford, AB1 2CD');
  await press('Select address', 'Next', 'Next');
  type('Full name', 'Mary Moss');
  type('Email address', 'mary@example.com');
  type('Telephone number', '07700 900123');
  await press('Next');
}

testFailedFields([
  {
    name: '“Manage your estimates”',
    account: 'owner',
    route: SCREEN.ESTIMATE_PREFERENCE,
    params: { uprn: UPRN },
    halves: ['myHomeProperty'],
  },
  {
    name: '“Personalise your estimate”',
    account: 'newcomer',
    route: SCREEN.CHANGE_ESTIMATE_QUESTIONS,
    params: { uprn: UPRN },
    advance: () => press('House', 'Semi-detached', /I’m the legal homeowner/, 'Continue'),
    halves: ['buyerDemandByPriceGroup'],
    harmless: [
      // That something went wrong is said of a home that is not there, too.
      'Query.property',
      // A card leaves out what it lacks.
      ...['propertyType', 'totalBedrooms', 'bathrooms', 'livingRooms', 'content', 'location'].map(
        (field) => `SearchServiceResponseListing.${field}`,
      ),
      ...['SearchServiceLocation.postalCode', 'SearchServiceLocation.coordinates'],
      ...['Coordinates.latitude', 'Coordinates.longitude', 'Media.original', 'Media.type'],
      // Without it no estimate can be made from the home. Once no home is left, its failure is told.
      'SearchServiceLocation.uprn',
    ],
  },
  {
    name: '“Book an agent valuation”',
    account: 'newcomer',
    route: SCREEN.BOOK_AN_AGENT_VALUATION_FORM,
    advance: findAgents,
    halves: ['valuationAgentsForProperty'],
    // An agent's card leaves out what it lacks.
    harmless: ['outcode', 'address', 'numberOfSaleListings', 'averageSalePrice'].map(
      (field) => `ValuationBranch.${field}`,
    ),
  },
]);
