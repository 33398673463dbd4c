import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { SCREEN } from '@/navigation';
import { chooseFromPicker } from '@test/choose-from-picker';
import { passTime } from '@test/pass-time';
import { pressBack } from '@test/press-back';
import { FAILS, renderScreen, type RenderOptions } from '@test/render-screen';
import { DOWN } from '@test/sample-answers';
import { typeInto } from '@test/type-into';

const addresses = (...uprns: string[]) => ({
  addressesByPostcode: {
    addresses: uprns.map((uprn) => ({ uprn, fullAddress: `${uprn} High Street`, outcode: 'AB1' })),
  },
});

const BRANCHES = [1, 2, 3, 4, 5, 6, 7, 8].map((branchId) => ({
  branchId,
  branchDisplayName: branchId === 4 ? ' ' : `Agent ${branchId}`,
  address: branchId === 5 ? null : `${branchId} Mill Lane`,
  outcode: 'OX2',
  numberOfSaleListings: 35,
  averageSalePrice: branchId === 8 ? DOWN : 410_000,
  selected: branchId === 2 || branchId === 3,
}));

const SENT = 'Your enquiry has been sent to your chosen agents.';

async function open(changed?: RenderOptions['answers'], user?: object) {
  const answers: NonNullable<RenderOptions['answers']> = {
    addressesByPostcode: addresses('11', '12'),
    valuationAgentsForProperty: { valuationBranchesByUPRN: BRANCHES },
    ...changed,
  };
  return {
    answers,
    ...(await renderScreen(SCREEN.BOOK_AN_AGENT_VALUATION_FORM, undefined, { answers, user })),
  };
}

async function press(...texts: (string | RegExp)[]) {
  for (const text of texts) {
    fireEvent.press(screen.getByText(text));
    await passTime(350);
    await passTime(350);
  }
}

async function type(label: string, text: string) {
  typeInto(screen.getByLabelText(label), text);
  await passTime(10);
}

async function findAddresses() {
  // A keyboard that completes it adds a blank.
  await type('Your postcode', ' ab12cd ');
  await press('Select address');
}

async function reachDetails(plan = ['Next', 'Next']) {
  await findAddresses();
  chooseFromPicker('Your address', '12 High Street');
  await press('Select address', ...plan);
  await type('Full name', "Mary-Jane van O'Neil ");
  await type('Email address', 'mj@example.com ');
  await type('Telephone number', '07700 900123');
}

async function reachAgents(plan?: string[]) {
  await reachDetails(plan);
  await press('Next');
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('sends one lead for the agents in the order chosen, which a failed consent does not fail', async () => {
  const { sent, events, route, getLimit } = await open({ updateUnregisteredUserConsents: FAILS });
  await reachDetails();
  await type('Message (optional)', 'After six');
  await press('Phone', 'Next');
  expect(screen.getByText('Sell my property - 0 – 3 months')).toBeOnTheScreen();
  expect(screen.getAllByText(/£410,000/)).not.toEqual([]);
  expect(screen.getAllByText(/\b35\b/)).not.toEqual([]);
  expect(screen.getByText('1 Mill Lane, OX2')).toBeOnTheScreen();
  expect(screen.queryByText(/null|undefined/)).toBeNull();
  expect(screen.getByRole('checkbox', { name: 'Agent 2' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Agent 1' })).not.toBeChecked();
  await press('Show more agents', 'Agent 8', 'Agent 2', 'Agent 1', /to know what Quarvo/);
  const button = screen.getByTestId('contact-agents-button');
  fireEvent.press(button);
  fireEvent.press(button);
  await passTime(350);

  expect(sent('addressesByPostcode')).toEqual([{ postcode: 'AB1 2CD' }]);
  expect(sent('sendStandardValuationLead')).toEqual([
    {
      lead: {
        uprn: 12,
        branchIds: [3, 8, 1],
        name: "Mary-Jane van O'Neil",
        email: 'mj@example.com',
        phone: '07700 900123',
        message: 'After six',
        contactPreference: 'PHONE',
        transactionType: 'SALE',
        typeOfEnquiry: 'SELL',
        urgency: 'ZERO_TO_THREE_MONTHS',
        url: '/valuation',
        v2Seed: expect.any(String),
      },
    },
  ]);
  expect(getLimit('sendStandardValuationLead')).toBe(60);
  expect(sent('updateUnregisteredUserConsents')).toMatchObject([
    { input: { email: 'mj@example.com', consents: [{ id: 22, agreed: false }] } },
  ]);
  expect(screen.getByText(SENT)).toBeOnTheScreen();
  expect(screen.getAllByText(/^Agent \d$/).map(({ children }) => children.join(''))).toEqual([
    'Agent 3',
    'Agent 8',
    'Agent 1',
  ]);
  expect(screen.queryByText('Your plan')).toBeNull();

  const places = (event: unknown) =>
    JSON.stringify(event)
      .match(/(?<="index":")\d/g)
      ?.join('');
  expect(events('Vendor Result Impression').map(places)).toEqual(['123567', '8']);
  expect(events('Vendor Lead Sent').map(places)).toEqual(['123']);

  // No step is left to go back to.
  fireEvent.press(screen.getByTestId('android-back-button'));
  await passTime(350);
  expect(route()?.name).toBe(SCREEN.MY_HOME);
});

it('takes the first address of a postcode unless another is chosen', async () => {
  const { sent } = await open();
  await findAddresses();
  await press('Select address', 'Next', 'Next');
  expect(screen.getByText('11 High Street')).toBeOnTheScreen();

  await type('Full name', 'Mary Jones');
  await type('Email address', 'mj@example.com');
  await type('Telephone number', '07700.900123');
  await press('Next');
  expect(sent('valuationAgentsForProperty')).toMatchObject([{ uprn: '11', transactionType: 'SALE' }]);
});

it('asks again for agents that have failed, and sends nothing once the box of each is unticked', async () => {
  const { answers, sent } = await open({ valuationAgentsForProperty: FAILS });
  await reachAgents();
  answers.valuationAgentsForProperty = { valuationBranchesByUPRN: BRANCHES };
  await press('Try again');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Agent 2', checked: true }));
  expect(screen.getByText('Send my details to 1 agents')).toBeOnTheScreen();

  await press('Agent 3', 'Please select an agent to contact');
  expect(sent('sendStandardValuationLead')).toEqual([]);
});

it('says where no agent works', async () => {
  await open({ valuationAgentsForProperty: { valuationBranchesByUPRN: [] } });
  await reachAgents();
  expect(screen.getByText(/can’t find any agents for your property/)).toBeOnTheScreen();
});

it('folds away no agent who would get the lead', async () => {
  const branches = [...BRANCHES, { branchId: 9, branchDisplayName: 'Agent 9', selected: true }];
  await open({ valuationAgentsForProperty: { valuationBranchesByUPRN: branches } });
  await reachAgents();
  expect(screen.getByText('Agent 9')).toBeOnTheScreen();
  expect(screen.queryByText('Agent 8')).toBeNull();

  await press('Show more agents', 'Agent 8', 'Show fewer agents');
  expect(screen.getByText('Agent 8')).toBeOnTheScreen();
  // A card does not vanish under the finger that unticks it.
  await press('Agent 9');
  expect(screen.getByText('Agent 9')).toBeOnTheScreen();
});

it.each([
  ['a visitor’s', undefined, 'updateUnregisteredUserConsents'],
  ['a user’s', {}, 'updateUserConsents'],
])('honours %s opt-out that was ticked while the lead was on its way', async (_, user, operation) => {
  const answers = {
    sendStandardValuationLead: () => new Promise<object>((resolve) => setTimeout(resolve, 3000, {})),
  };
  const { sent } = await open(answers, user);
  await reachAgents();
  await press('Send my details to 2 agents', /to know what Quarvo/);
  // All else has been sent as it is, and stays so.
  for (const label of ['Agent 2', 'Edit your plan', 'Go back']) {
    fireEvent.press(screen.getByLabelText(label));
    await passTime(350);
  }
  expect(screen.getByRole('checkbox', { name: 'Agent 2' })).toBeChecked();
  await passTime(3000);
  await passTime(350);
  expect(sent(operation)).toMatchObject([{ input: { consents: [{ id: 22, agreed: false }] } }]);
});

it.each([
  [['Let my property', 'Next', '6+ months', 'Next'], 'RENT', 'LET', 'MORE_THAN_SIX_MONTHS'],
  [
    ['Remortgaging / Renovation / Purchasing', 'Next', '3 – 6 months', 'Next'],
    'SALE',
    'REMORTGAGE',
    'THREE_TO_SIX_MONTHS',
  ],
  [['Just curious', 'Next'], 'SALE', 'CURIOUS', undefined],
  [['Next', 'Just curious', 'Next'], 'SALE', 'CURIOUS', undefined],
])('after %j it asks for letting agents and sends a %s lead', async (...given) => {
  const [plan, transactionType, typeOfEnquiry, urgency] = given;
  const { sent } = await open({}, { hasOptedOutOfFirstParty: true });
  await reachDetails(plan);
  await press('Email', 'Next');
  expect(screen.queryByText(/to know what Quarvo/)).toBeNull();
  await press('Send my details to 2 agents');

  expect(sent('valuationAgentsForProperty')).toMatchObject([{ uprn: '12', transactionType: 'RENT' }]);
  const [{ lead } = {}] = sent('sendStandardValuationLead');
  expect({ urgency: undefined, ...(lead as object) }).toMatchObject({
    transactionType,
    typeOfEnquiry,
    urgency,
    contactPreference: 'EMAIL',
    userId: 7,
  });
  expect(sent('updateUserConsents')).toEqual([]);
});

it('leads whoever remortgages to a broker', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open();
  await findAddresses();
  await press('Select address');
  expect(screen.queryByText('Get expert advice')).toBeNull();
  await press(/^Remortgaging/, 'Get expert advice');
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/\/get-started\?/));
});

it.each([
  ['has no addresses', addresses(), /couldn’t find any addresses/],
  ['fails', FAILS, 'Sorry, something went wrong. Please try again.'],
])('does not go on with an earlier address when a new postcode %s', async (_, answer, message) => {
  const { answers } = await open();
  await reachDetails();
  fireEvent.press(screen.getByLabelText('Edit your property location'));
  await passTime(350);
  await press('Select address');

  answers.addressesByPostcode = answer;
  await type('Your postcode', 'OX1 1AA');
  await press('Select address', 'Select address');
  expect(screen.getByText('Step 1 of 4')).toBeOnTheScreen();
  expect(screen.queryByText('Your address')).toBeNull();
  expect(screen.getByRole('alert')).toHaveTextContent(message);
});

it('drops the addresses of a postcode that was changed while they were on their way', async () => {
  await open({
    addressesByPostcode: () => new Promise((resolve) => setTimeout(resolve, 3000, addresses('11'))),
  });
  await type('Your postcode', 'AB1 2CD');
  await press('Select address');
  await type('Your postcode', 'OX1 1AA');
  await passTime(3000);
  expect(screen.queryByText('Your address')).toBeNull();
});

it.each([
  ['Full name', 'Mary', 'Please enter your full name'],
  ['Telephone number', '07012 345678', 'Please enter a valid phone number'],
  ['Message (optional)', 'a'.repeat(401), 'Information must be no longer than 400 characters.'],
])('holds back a wrong %s', async (label, text, message) => {
  await open();
  await reachDetails();
  await type(label, text);
  await press('Next');
  expect(screen.getByText(message)).toBeOnTheScreen();
});

const refusal = (errorCode: string) => ({
  sendStandardValuationLead: { __typename: 'ValuationResultError', errorCode },
});

it.each([refusal('BAD_REQUEST'), FAILS])(
  'keeps the chosen agents for a retry of a lead that did not arrive',
  async (answer) => {
    const { answers, sent } = await open({ sendStandardValuationLead: answer });
    await reachAgents();
    await press('Agent 1', 'Send my details to 3 agents');
    expect(screen.getByRole('alert')).toHaveTextContent('Oops! Something went wrong. Please try again.');
    expect(sent('updateUnregisteredUserConsents')).toEqual([]);

    answers.sendStandardValuationLead = {};
    await press('Retry');
    expect(screen.getByText(SENT)).toBeOnTheScreen();
    // Nothing was said about the way to reach the user.
    const untouched = { message: '', contactPreference: 'NO_PREFERENCE' };
    expect(sent('sendStandardValuationLead')).toMatchObject([
      {},
      { lead: { branchIds: [2, 3, 1], ...untouched } },
    ]);
  },
);

it('asks again for an e-mail address that the server refuses', async () => {
  const { answers, sent } = await open({ sendStandardValuationLead: refusal('INVALID_EMAIL_MX') });
  await reachAgents();
  await press('Send my details to 2 agents');
  expect(screen.getByText('Step 3 of 4')).toBeOnTheScreen();
  expect(screen.getByText('Please enter a valid email address')).toBeOnTheScreen();

  answers.sendStandardValuationLead = {};
  const others = BRANCHES.map((branch) => ({ ...branch, selected: branch.branchId === 5 }));
  answers.valuationAgentsForProperty = { valuationBranchesByUPRN: others };
  await type('Email address', 'mj@example.org');
  await press('Next', 'Send my details to 2 agents');
  expect(screen.getByText(SENT)).toBeOnTheScreen();
  expect(sent('sendStandardValuationLead')).toMatchObject([
    { lead: { branchIds: [2, 3] } },
    { lead: { branchIds: [2, 3], email: 'mj@example.org' } },
  ]);
});

it('keeps the chosen agents on the way back, and starts afresh for another intent or home', async () => {
  const { answers, sent } = await open({ sendStandardValuationLead: refusal('INVALID_EMAIL_MX') });
  await reachAgents();
  await press('Agent 2', 'Agent 3', 'Agent 5', 'Send my details to 1 agents');
  await type('Email address', 'mj@example.org');
  await press('Next');
  fireEvent.press(screen.getByTestId('android-back-button'));
  await passTime(350);
  answers.sendStandardValuationLead = refusal('BAD_REQUEST');
  await press('Next', 'Send my details to 1 agents');
  expect(sent('sendStandardValuationLead')).toMatchObject([
    { lead: { branchIds: [5] } },
    { lead: { branchIds: [5] } },
  ]);

  fireEvent.press(screen.getByLabelText('Edit your plan'));
  await passTime(350);
  await press('Just curious', 'Next', 'Next');
  expect(screen.getByText('Send my details to 2 agents')).toBeOnTheScreen();

  await press('Agent 2');
  fireEvent.press(screen.getByLabelText('Edit your property location'));
  await passTime(350);
  await press('Select address');
  chooseFromPicker('Your address', '11 High Street');
  await press('Select address', 'Next', 'Next');
  expect(screen.getByText('Send my details to 2 agents')).toBeOnTheScreen();
});

it('goes back step by step, and keeps what was typed', async () => {
  const { route } = await open();
  await reachAgents();
  fireEvent.press(screen.getByTestId('android-back-button'));
  await passTime(350);
  expect(screen.getByLabelText('Telephone number')).toHaveDisplayValue('07700 900123');

  for (const step of ['2', '1']) {
    await pressBack();
    await passTime(350);
    expect(screen.getByText(`Step ${step} of 4`)).toBeOnTheScreen();
  }
  fireEvent.press(screen.getByTestId('android-back-button'));
  await passTime(350);
  expect(route()?.name).toBe(SCREEN.MY_HOME);
});
