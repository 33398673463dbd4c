import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { openInTabs, SCREEN } from '@/navigation';
import { showHome } from '@/services/current-user';
import { getItem, setItem } from '@/storage';
import { chooseFromPicker } from '@test/choose-from-picker';
import { passTime } from '@test/pass-time';
import { pressBack } from '@test/press-back';
import { FAILS, renderScreen } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';

const KNOWN = { propertyType: 'Semi-Detached House', bedrooms: 12, bathrooms: 1, livingRooms: 2 };
const INTENT = ['reasonUpdatingNow-0', 'mainReason-1', 'sellIntent-no'];
const STATEMENTS = ['legal-homeowner-checkbox', 'no-immediate-effect-checkbox', 'edit-freeze-checkbox'];
const NEXT = 'next-button';

async function press(...testIDs: string[]) {
  for (const testID of testIDs) {
    fireEvent.press(screen.getByTestId(testID));
    await passTime(350);
  }
}

async function open(known: object, answer: object = { createUserSubmittedAttributes: true }) {
  const address = { fullAddress: '105 High Street' };
  const attributes = { propertyType: 'Flat', bedrooms: 1, userSubmitted: known };
  const answers = {
    // What the form doesn't need of the home is down.
    myHomeProperty: {
      property: { uprn: '105', address, attributes, saleEstimate: DOWN, trackedProperty: DOWN },
    },
    CreateUserSubmittedAttributes: answer,
  };
  const options = { user: {}, answers, prepare: () => showHome('105') };
  const view = await renderScreen(SCREEN.EDIT_ATTRIBUTES_SCREEN, { uprn: '105' }, options);
  if (known !== DOWN) await press(NEXT);
  return { ...view, answers };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('asks for a change and for every answer, then saves once', async () => {
  const { sent, route, toasts } = await open(KNOWN);
  expect(screen.getByText('Semi-detached house', { includeHiddenElements: true })).toBeOnTheScreen();
  // Changed, and changed back.
  chooseFromPicker('Bathrooms', '2');
  chooseFromPicker('Bathrooms', '1');
  await press(NEXT);
  expect(screen.getByText('Update your property details to continue')).toBeOnTheScreen();
  expect(screen.getByText('12 bed', { includeHiddenElements: true })).toBeOnTheScreen();

  chooseFromPicker('Property type', 'Semi-detached bungalow');
  expect(screen.queryByText('Update your property details to continue')).toBeNull();
  await press(NEXT, NEXT, 'sellIntent-yes');
  expect(screen.getByTestId('sellIntent-yes')).toBeChecked();
  expect(screen.getAllByText('This field is required')).toHaveLength(2);
  await press(...INTENT, NEXT, NEXT);
  expect(screen.getAllByText('This field is required')).toHaveLength(3);
  // Their short labels don't tell what is declared.
  for (const box of screen.getAllByRole('checkbox'))
    expect(within(box).getByText(box.props.accessibilityHint)).toBeOnTheScreen();

  await press(...STATEMENTS, 'back-button');
  await pressBack();
  await press(NEXT, NEXT);
  fireEvent.press(screen.getByTestId(NEXT));
  await press(NEXT);

  expect(sent('CreateUserSubmittedAttributes')).toEqual([
    {
      input: {
        ...KNOWN,
        uprn: '105',
        propertyType: 'Semi-Detached Bungalow',
        reason: 'want_accurate_estimate',
        reasonUpdatingNow: 'property_has_changed',
        sellIntent: 'sell_intent_no',
      },
    },
  ]);
  expect(route()?.name).toBe(SCREEN.MY_HOME);
  expect(toasts()).toMatchObject([{ type: 'info', heading: 'Property details updated' }]);
});

it('lets no answer be changed during the save, which outdates the counts of an unfinished estimate', async () => {
  const unfinished = 'question-set:form:change-estimate:105';
  const { toasts } = await open(
    KNOWN,
    () => new Promise((resolve) => setTimeout(resolve, 3000, { createUserSubmittedAttributes: true })),
  );
  setItem(unfinished, { bedrooms: '2', bathrooms: '1', livingRooms: '1' });
  chooseFromPicker('Receptions', '3');
  await press(NEXT, ...INTENT, NEXT, ...STATEMENTS, NEXT, 'back-button', 'back-button');
  chooseFromPicker('Bedrooms', '3 bed');
  expect(screen.getByText('12 bed', { includeHiddenElements: true })).toBeOnTheScreen();

  // The toast names the home to whoever has gone on.
  act(() => openInTabs(SCREEN.ACCOUNT));
  await passTime(3000);
  expect(getItem(unfinished)).toBeNull();
  expect(toasts()).toMatchObject([{ heading: 'Property details updated', text: '105 High Street' }]);
});

it.each([
  ['a type outside the ten', { ...KNOWN, propertyType: 'Castle' }, 'Property type', 'Detached house'],
  ['a count of none', { ...KNOWN, livingRooms: null }, 'Receptions', '1'],
])('refuses %s until it is put right', async (_, attributes, picker, entry) => {
  const refusal = () => screen.queryByText('Please fill out all required fields correctly');
  await open(attributes);
  chooseFromPicker('Bathrooms', '2');
  await press(NEXT);
  expect(refusal()).toBeOnTheScreen();
  chooseFromPicker(picker, entry);
  expect(refusal()).toBeNull();
});

it.each([FAILS, { createUserSubmittedAttributes: false }])(
  'keeps every answer when nothing was stored',
  async (answer) => {
    const { sent, toasts, events, route } = await open(KNOWN, answer);
    chooseFromPicker('Bedrooms', '3 bed');
    await press(NEXT, ...INTENT, NEXT, ...STATEMENTS, NEXT);
    expect(toasts()).toMatchObject([{ type: 'error', heading: 'Something went wrong' }]);

    await press(NEXT, 'home-values-lookup-screen-back-button');
    expect(sent('CreateUserSubmittedAttributes')).toHaveLength(2);
    expect(events('Exit Edit Attributes')).toHaveLength(1);
    expect(route()?.name).toBe(SCREEN.MY_HOME);
  },
);

it('does not ask for details anew that could not be loaded', async () => {
  const { answers } = await open(DOWN);
  expect(screen.queryByText('Property type')).toBeNull();

  answers.myHomeProperty.property.attributes.userSubmitted = KNOWN;
  fireEvent.press(screen.getByText('Try again'));
  await passTime(350);
  await press(NEXT);
  expect(screen.getByText('12 bed', { includeHiddenElements: true })).toBeOnTheScreen();
});
