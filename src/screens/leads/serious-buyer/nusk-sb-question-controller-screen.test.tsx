import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, SCREEN } from '@/navigation';
import { initialNuskSBFormState, writeNuskLeadData, type SenderPropertyStatus } from '@/state/serious-buyer';
import { store } from '@/state/store';
import { initEncryptedStorage } from '@/storage';
import { passTime } from '@test/pass-time';
import { renderScreen } from '@test/render-screen';

const LEAD = {
  name: 'J Smith',
  email: 'j@example.com',
  phone: '1',
  postcode: null,
  message: null,
  wantsToView: null,
};
const LIVE_THERE = "Yes - I'll live there";
const WITH_MORTGAGE = "Yes – I'll be using a mortgage";

const PARAMS = { listingId: '5', section: 'for-sale', pricing: { internalValue: 300_000 } };

function open(senderPropertyStatus?: SenderPropertyStatus) {
  return renderScreen(SCREEN.NUSK_SB_QUESTIONS, PARAMS, {
    state: { seriousBuyer: { ...initialNuskSBFormState, proceedTime: 'asap', score: 1 } },
    prepare: () => senderPropertyStatus && writeNuskLeadData({ ...LEAD, senderPropertyStatus }),
  });
}

async function answer(...labels: string[]) {
  for (const label of labels) {
    fireEvent.press(label === 'Go back' ? screen.getByLabelText(label) : screen.getByText(label));
    await passTime(300);
  }
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const expectStep = (now: number, max: number) =>
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now, max });
const stored = () => store.getState().seriousBuyer;

beforeAll(initEncryptedStorage);
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('takes a first-time buyer the short way, and scores the answers', async () => {
  const { route } = await open('first_time_buyer');
  expectStep(1, 8);
  expect(screen.getByLabelText('ASAP')).not.toBeChecked();
  await answer('ASAP', LIVE_THERE, WITH_MORTGAGE);
  expectStep(4, 10);
  await answer('Confirmed', 'No', 'More than two');

  type('Deposit', '25k');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  type('Deposit', '0');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  expect(screen.getByText('Please enter an amount above £0')).toBeOnTheScreen();
  type('Deposit', '£30,000');
  expect(screen.queryByText('Please enter an amount above £0')).toBeNull();
  await answer('Next');
  type('Applicant 1 annual income', '50000');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  type('Applicant 2 annual income', '30000');
  await answer('Next', 'Go back', 'Go back', 'Go back');
  expect(stored()).toMatchObject({ numberOfApplicants: 3, annualIncomeTwo: 30_000 });
  expect(screen.getByLabelText('More than two')).toBeChecked();
  expect(screen.getByText(/^Most lenders will only consider/)).toBeOnTheScreen();

  await answer('One', 'Next', 'Next', 'No');
  expectStep(10, 10);
  await answer('Make an offer');
  expect(stored()).toMatchObject({ annualIncomeTwo: null, score: 90, quarvoBorrowingMin: 250_000 });
  expect(route()).toMatchObject({
    name: SCREEN.LEAD_FORM_CONFIRMATION_SCREEN,
    params: { listingId: '5', exitTo: undefined },
  });
});

it('asks about a sale only somebody who has to sell', async () => {
  await open('property_to_sell');
  await answer('ASAP', LIVE_THERE, 'Yes');
  expect(screen.getByText('What stage is your sale at?')).toBeOnTheScreen();
  expectStep(4, 11);

  await answer('Go back', 'No');
  expect(screen.getByText('Do you currently have a mortgage?')).toBeOnTheScreen();
  expectStep(4, 10);

  await answer('Go back');
  expect(screen.getByText('Do you need to sell a property to buy this one?')).toBeOnTheScreen();
});

it('asks before it is closed, and then gives its place to the listing', async () => {
  const { route } = await open();
  const close = screen.getByLabelText('Exit serious buyer');
  fireEvent.press(close);
  await answer("Show I'm a serious buyer");
  expect(route()?.name).toBe(SCREEN.NUSK_SB_QUESTIONS);

  fireEvent.press(close);
  await answer('Exit anyway');
  expect(route()).toMatchObject({ name: SCREEN.LISTING_DETAILS, params: { listingId: '5' } });
});

it('does not let a double tap answer the next question', async () => {
  await open();
  await answer('ASAP', LIVE_THERE);
  const tap = () => fireEvent.press(screen.getByText('No'), { nativeEvent: { pageX: 100, pageY: 600 } });
  tap();
  tap();
  expect(screen.getByText('Do you currently have a mortgage?')).toBeOnTheScreen();
});

it.each([
  ["No - I'll rent it out", WITH_MORTGAGE, 'btl'],
  [LIVE_THERE, 'No', 'conveyancing'],
  ["No - I'll rent it out", 'No', 'conveyancing'],
])('ends early and unscored after "%s" and "%s"', async (intention, mortgage, exitTo) => {
  const { route } = await open('first_time_buyer');
  await answer('ASAP', intention, mortgage);
  expect(route()).toMatchObject({ name: SCREEN.LEAD_FORM_CONFIRMATION_SCREEN, params: { exitTo } });
  expect(stored().score).toBeNull();
});

it('returns to the listing once the confirmation is closed', async () => {
  const { route } = await renderScreen(SCREEN.LISTING_DETAILS, { listingId: '5' });
  act(() => navigate(SCREEN.NUSK_SB_QUESTIONS, PARAMS));
  await passTime(300);
  await answer('ASAP', LIVE_THERE, 'No', 'No', 'No');
  fireEvent.press(screen.getByLabelText('Close'));
  await passTime(300);
  expect(route()).toMatchObject({ name: SCREEN.LISTING_DETAILS, params: { listingId: '5' } });
});
